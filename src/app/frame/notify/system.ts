// Notices of the operating system, for a window that nobody looks at.

export function tellSystem(title: string, body: string): void {
  if (document.hasFocus() && !document.hidden) return;
  try {
    if (Notification.permission === "default") void Notification.requestPermission();
    if (Notification.permission !== "granted") return;
    const notice = new Notification(title, { body });
    notice.onclick = () => {
      window.focus();
      notice.close();
    };
  } catch {
    // Some systems have none; the bell tells the same.
  }
}
