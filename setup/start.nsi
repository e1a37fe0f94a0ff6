; Pelmor.exe: starts the host without its console. It runs as long as the program does, which tells the setup program
; when files may be replaced.

!include common.nsh
SilentInstall silent
CRCCheck off

Section
  SetOutPath $EXEDIR
  ExecShellWait "" "$EXEDIR\node.exe" '"$EXEDIR\program\main.js"' SW_HIDE
SectionEnd
