; Speaks the language that was chosen when the program was installed.

!include LogicLib.nsh

Var Lang ; "de", "sq", "fr", or "" when nobody was asked
Var Text

!macro ReadLanguage FOLDER
  ClearErrors
  FileOpen $0 "${FOLDER}\program\install-lang.txt" r
  FileRead $0 $Lang
  FileClose $0
!macroend

!macro Say GERMAN ALBANIAN FRENCH
  ${Select} $Lang
    ${Case} "sq"
      StrCpy $Text "${ALBANIAN}"
    ${Case} "fr"
      StrCpy $Text "${FRENCH}"
    ${CaseElse}
      StrCpy $Text "${GERMAN}"
  ${EndSelect}
!macroend
!define Say "!insertmacro Say"
