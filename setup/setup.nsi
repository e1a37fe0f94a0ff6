; Installs the program for the user who starts it, in one step: the language.
;
;   /S            asks nothing and shows nothing: an update
;   --force-run   starts the program afterwards also then, and says why if that is the old version

!include common.nsh
; Not for Pelmor.exe: it would write a temporary file before it starts, and not start on a full disk.
SetCompressor /SOLID lzma
!include FileFunc.nsh
!include nsDialogs.nsh
!include WinVer.nsh
!include WordFunc.nsh
!include words.nsh

!define REMOVAL "Software\Microsoft\Windows\CurrentVersion\Uninstall\Pelmor"

; What is needed first, because everything is packed in one piece.
ReserveFile /plugin System.dll
ReserveFile /plugin nsDialogs.dll

; Beside the user's other programs. The firms' data lie elsewhere.
InstallDir "$LOCALAPPDATA\Programs\Pelmor"
InstallDirRegKey HKCU "${REMOVAL}" "InstallLocation"
BrandingText " "
Caption "Pelmor"
SubCaption 3 " "
UninstallIcon "Pelmor.ico"
UninstallCaption "Pelmor"
UninstallSubCaption 1 " "
SetFont "Segoe UI" 9
ShowInstDetails nevershow
ShowUninstDetails nevershow
AutoCloseWindow true
; The system's own words, for messages of NSIS.
LoadLanguageFile "${NSISDIR}/Contrib/Language files/German.nlf"
LoadLanguageFile "${NSISDIR}/Contrib/Language files/Albanian.nlf"
LoadLanguageFile "${NSISDIR}/Contrib/Language files/French.nlf"

Page custom askLanguage checkSystem
Page instfiles "" hideButtons
UninstPage instfiles "" un.hideButtons

Var IsAwaited ; "yes" when somebody waits for the program
Var Name
Var Old ; holds the replaced version until the new one is complete

; Everything that is installed; what other programs may hold comes first.
!macro Each DO
  !insertmacro ${DO} "program"
  !insertmacro ${DO} "node.exe"
  !insertmacro ${DO} "Uninstall.exe"
  !insertmacro ${DO} "Pelmor.exe"
!macroend

!macro Replace NAME
  StrCpy $Name "${NAME}"
  Call replace
!macroend

!macro PutBack NAME
  ${If} ${FileExists} "$Old\${NAME}"
    Rename "$INSTDIR\${NAME}" "$INSTDIR\new\${NAME}"
    Rename "$Old\${NAME}" "$INSTDIR\${NAME}"
  ${EndIf}
!macroend

; NSIS unpacks everything into a temporary file first, so that it takes its room twice.
!macro CheckSpace FOLDER
  SectionGetSize 0 $0
  IntOp $0 $0 / 512
  ${GetRoot} ${FOLDER} $1
  ${DriveSpace} "$1\" "/D=F /S=M" $1
  ${If} $1 <= $0
    Call giveUp
  ${EndIf}
!macroend

!macro Hide CONTROL
  GetDlgItem $0 $HWNDPARENT ${CONTROL}
  ShowWindow $0 ${SW_HIDE}
!macroend

; For both programs: NSIS keeps the functions of the installation and of the removal apart.
!macro Shared UN
  ; The buttons of an assistant with many pages, and the line above them.
  Function ${UN}hideButtons
    !insertmacro Hide 1
    !insertmacro Hide 2
    !insertmacro Hide 3
    FindWindow $0 "Static" "" $HWNDPARENT
    ShowWindow $0 ${SW_HIDE}
  FunctionEnd

  ; The program still writes its last change. Its file can't be opened for writing as long as it runs.
  Function ${UN}waitForEnd
    ${DoWhile} ${FileExists} "$INSTDIR\Pelmor.exe"
      ClearErrors
      FileOpen $0 "$INSTDIR\Pelmor.exe" a
      ${IfNot} ${Errors}
        FileClose $0
        ${Break}
      ${EndIf}
      ${Say} "Pelmor ist noch offen. Sobald Sie es schließen, geht es weiter." \
        "Pelmor është ende i hapur. Sapo ta mbyllni, vazhdon vetë." \
        "Pelmor est encore ouvert. Fermez-le pour continuer."
      SetDetailsPrint textonly
      DetailPrint $Text
      SetDetailsPrint none
      Sleep 250
    ${Loop}
  FunctionEnd
!macroend
!insertmacro Shared ""
!insertmacro Shared "un."

Function .onInit
  ; A double click too many starts a second one.
  System::Call 'kernel32::CreateMutex(p 0, i 0, t "Pelmor-Setup") ?e'
  Pop $0
  ${If} $0 = 183 ; ERROR_ALREADY_EXISTS
    Quit
  ${EndIf}
  !insertmacro ReadLanguage $INSTDIR
  ${GetParameters} $0
  ClearErrors
  ${GetOptions} $0 "--force-run" $0
  ${IfNot} ${Errors}
  ${OrIfNot} ${Silent}
    StrCpy $IsAwaited "yes"
  ${EndIf}

  ; Many open the program by the file that they once downloaded. The older version couldn't read the firm's data.
  ReadRegStr $0 HKCU "${REMOVAL}" "DisplayVersion"
  ${VersionCompare} "$0" "${VERSION}" $0
  ${If} $0 = 1
  ${AndIf} ${FileExists} "$INSTDIR\Pelmor.exe"
  ${AndIf} ${FileExists} "$INSTDIR\node.exe"
  ${AndIf} ${FileExists} "$INSTDIR\program\main.js"
    Call startProgram
    Quit
  ${EndIf}
FunctionEnd

; ---- The one question ----

Function askLanguage
  ${If} $Lang == ""
    ${If} $LANGUAGE = ${LANG_ALBANIAN}
      StrCpy $Lang "sq"
    ${ElseIf} $LANGUAGE = ${LANG_FRENCH}
      StrCpy $Lang "fr"
    ${Else}
      StrCpy $Lang "de"
    ${EndIf}
  ${EndIf}
  nsDialogs::Create 1018
  Pop $0
  Call hideButtons
  ${NSD_CreateButton} 25% 5% 50% 26% "Deutsch"
  Pop $0
  ${NSD_OnClick} $0 chooseGerman
  ${NSD_CreateButton} 25% 37% 50% 26% "Shqip"
  Pop $1
  ${NSD_OnClick} $1 chooseAlbanian
  ${NSD_CreateButton} 25% 69% 50% 26% "Français"
  Pop $2
  ${NSD_OnClick} $2 chooseFrench
  ; Enter takes the language of last time, at first the system's.
  ${If} $Lang == "sq"
    StrCpy $0 $1
  ${ElseIf} $Lang == "fr"
    StrCpy $0 $2
  ${EndIf}
  ${NSD_SetFocus} $0
  nsDialogs::Show
FunctionEnd

!macro Choose FUNCTION LANG
  Function ${FUNCTION}
    StrCpy $Lang "${LANG}"
    SendMessage $HWNDPARENT 0x408 1 0 ; the next page
  FunctionEnd
!macroend
!insertmacro Choose chooseGerman "de"
!insertmacro Choose chooseAlbanian "sq"
!insertmacro Choose chooseFrench "fr"

Function checkSystem
  ${IfNot} ${AtLeastWin10}
    ${Say} "Pelmor braucht Windows 10 oder neuer." \
      "Pelmor ka nevojë për Windows 10 ose më të ri." \
      "Pelmor a besoin de Windows 10 ou d’une version plus récente."
    MessageBox MB_OK|MB_ICONSTOP $Text
    Quit
  ${EndIf}
FunctionEnd

; ---- Installing ----

Section
  ${Say} "Pelmor wird installiert …" "Pelmor po instalohet …" "Pelmor s’installe …"
  DetailPrint $Text
  SetDetailsPrint none

  ; Everything is written beside the old version, which stays whole until then.
  RMDir /r "$INSTDIR\new"
  RMDir /r "$INSTDIR\old"
  !insertmacro CheckSpace $INSTDIR
  !insertmacro CheckSpace $TEMP
  ClearErrors
  SetOverwrite try
  SetOutPath "$INSTDIR\new"
  File /r "${FILES}/*"
  WriteUninstaller "$INSTDIR\new\Uninstall.exe"
  ${If} $Lang != ""
    FileOpen $0 "$INSTDIR\new\program\install-lang.txt" w
    FileWrite $0 $Lang
    FileClose $0
  ${EndIf}
  ; Windows doesn't move the folder that a program works in.
  SetOutPath $INSTDIR
  ${If} ${Errors}
    Call giveUp
  ${EndIf}

  Call waitForEnd
  ; A node.exe that an assistant still runs can be moved, but neither replaced nor removed.
  CreateDirectory "$INSTDIR\old"
  GetTempFileName $Old "$INSTDIR\old"
  Delete $Old
  CreateDirectory $Old
  !insertmacro Each Replace
  RMDir /r "$INSTDIR\new"
  RMDir /r "$INSTDIR\old"

  ; An update doesn't bring back what the user has removed.
  ReadRegStr $0 HKCU "${REMOVAL}" "DisplayVersion"
  ${If} $0 == ""
  ${OrIfNot} ${Silent}
    CreateShortcut "$SMPROGRAMS\Pelmor.lnk" "$INSTDIR\Pelmor.exe"
    CreateShortcut "$DESKTOP\Pelmor.lnk" "$INSTDIR\Pelmor.exe"
  ${EndIf}
  WriteRegStr HKCU "${REMOVAL}" "DisplayName" "Pelmor"
  WriteRegStr HKCU "${REMOVAL}" "DisplayVersion" "${VERSION}"
  WriteRegStr HKCU "${REMOVAL}" "Publisher" "Pelmor"
  WriteRegStr HKCU "${REMOVAL}" "DisplayIcon" "$INSTDIR\Pelmor.exe"
  WriteRegStr HKCU "${REMOVAL}" "InstallLocation" $INSTDIR
  WriteRegStr HKCU "${REMOVAL}" "UninstallString" '"$INSTDIR\Uninstall.exe"'
  WriteRegStr HKCU "${REMOVAL}" "QuietUninstallString" '"$INSTDIR\Uninstall.exe" /S'
  WriteRegDWORD HKCU "${REMOVAL}" "NoModify" 1
  WriteRegDWORD HKCU "${REMOVAL}" "NoRepair" 1
  SectionGetSize 0 $0
  WriteRegDWORD HKCU "${REMOVAL}" "EstimatedSize" $0
SectionEnd

Function replace
  ${For} $0 1 240
    Rename "$INSTDIR\$Name" "$Old\$Name"
    ClearErrors
    Rename "$INSTDIR\new\$Name" "$INSTDIR\$Name"
    ${IfNot} ${Errors}
      Return
    ${EndIf}
    ; Virus scanners look into new files first.
    Sleep 250
  ${Next}
  !insertmacro Each PutBack
  Call giveUp
FunctionEnd

Function giveUp
  ; Windows doesn't remove the folder that a program works in.
  SetOutPath $TEMP
  RMDir /r "$INSTDIR\new"
  RMDir $INSTDIR
  ${If} ${Silent}
    ; The program is still closing for its update.
    Call waitForEnd
  ${EndIf}
  ${Say} "Pelmor konnte nicht installiert werden. Bitte schaffen Sie Platz auf der Festplatte oder starten Sie den Computer neu." \
    "Pelmor nuk mund të instalohej. Ju lutem lironi vend në disk ose rindizni kompjuterin." \
    "Pelmor n’a pas pu être installé. Veuillez libérer de la place sur le disque ou redémarrer l’ordinateur."
  ${If} $IsAwaited != ""
    MessageBox MB_OK|MB_ICONSTOP|MB_TOPMOST|MB_SETFOREGROUND $Text
  ${EndIf}
  ; After an update that failed, the user goes on with the old version.
  ${If} ${Silent}
    Call startProgram
  ${EndIf}
  SetErrorLevel 2
  Quit
FunctionEnd

; NSIS stops by itself when the disk gets full meanwhile.
Function .onInstFailed
  Call giveUp
FunctionEnd

Function .onInstSuccess
  Call startProgram
FunctionEnd

Function startProgram
  ${If} $IsAwaited != ""
    Exec '"$INSTDIR\Pelmor.exe"'
  ${EndIf}
FunctionEnd

; ---- Removing ----

Function un.onInit
  !insertmacro ReadLanguage $INSTDIR
  ${Say} "Pelmor von diesem Computer entfernen? Die Daten Ihrer Firmen bleiben erhalten." \
    "Ta heqim Pelmor nga ky kompjuter? Të dhënat e firmave tuaja mbeten." \
    "Supprimer Pelmor de cet ordinateur ? Les données de vos entreprises sont conservées."
  MessageBox MB_OKCANCEL|MB_ICONQUESTION $Text /SD IDOK IDOK +2
  Quit
FunctionEnd

Section Uninstall
  SetAutoClose true
  Call un.waitForEnd
  SetDetailsPrint none
  Delete "$SMPROGRAMS\Pelmor.lnk"
  Delete "$DESKTOP\Pelmor.lnk"
  ; An assistant may still run it.
  GetTempFileName $0
  Delete $0
  Rename "$INSTDIR\node.exe" $0
  Delete $0
  Delete "$INSTDIR\Pelmor.exe"
  Delete "$INSTDIR\Uninstall.exe"
  RMDir /r "$INSTDIR\program"
  RMDir /r "$INSTDIR\new"
  RMDir /r "$INSTDIR\old"
  ; Only if nothing of the user's lies there.
  RMDir $INSTDIR
  DeleteRegKey HKCU "${REMOVAL}"
SectionEnd
