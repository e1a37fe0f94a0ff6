// Prints a sheet of its own instead of the screen.

import { type ComponentChildren, render } from "preact";
import { slot } from "./layers.ts";

/** The title becomes the proposed name of a PDF. */
export function printSheet(content: ComponentChildren, title: string): void {
  const root = slot("print-root");
  const before = document.title;
  render(content, root);
  document.title = title;
  addEventListener(
    "afterprint",
    () => {
      document.title = before;
      render(null, root);
    },
    { once: true },
  );
  print();
}
