; Pelmor.exe: starts the host without its console. It runs as long as the program does, which tells the setup program
; when files may be replaced.

!include common.nsh
!include words.nsh
SilentInstall silent
CRCCheck off

Section
  SetOutPath $EXEDIR
  ClearErrors
  ; Virus scanners read encrypted connections too, with a certificate that only the system knows.
  ExecShellWait "" "$EXEDIR\node.exe" '--use-system-ca "$EXEDIR\program\main.js"' SW_HIDE
  ; Virus scanners take away what they don't know.
  ${If} ${Errors}
  ${OrIfNot} ${FileExists} "$EXEDIR\program\main.js"
    !insertmacro ReadLanguage $EXEDIR
    ${Say} "Pelmor ist nicht mehr vollständig. Bitte installieren Sie es noch einmal; Ihre Daten bleiben erhalten." \
      "Pelmor nuk është më i plotë. Ju lutem instalojeni edhe një herë; të dhënat tuaja mbeten." \
      "Pelmor n’est plus complet. Veuillez l’installer à nouveau ; vos données sont conservées."
    MessageBox MB_OK|MB_ICONSTOP $Text
  ${EndIf}
SectionEnd
