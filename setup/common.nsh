; What the setup program and the program's own start have in common.

; Debian's NSIS also makes 64-bit programs, which is what Node is; others make 32-bit ones.
!if /FileExists "${NSISDIR}/Stubs/lzma_solid-amd64-unicode"
  Target amd64-unicode
!else
  Unicode true
!endif

Name "Pelmor"
Icon "Pelmor.ico"
OutFile "${OUT}"
RequestExecutionLevel user
ManifestDPIAware true
; Without it, buttons look like those of Windows 95.
XPStyle on
; Two builds of one version are the same file.
SetDateSave off

VIProductVersion "${VERSION}.0"
VIAddVersionKey ProductName "Pelmor"
VIAddVersionKey FileDescription "Pelmor"
VIAddVersionKey FileVersion "${VERSION}"
VIAddVersionKey ProductVersion "${VERSION}"
VIAddVersionKey LegalCopyright "Pelmor"
