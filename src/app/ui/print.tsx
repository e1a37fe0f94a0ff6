// Prints a sheet of its own instead of the screen.

import { type ComponentChildren, render } from "preact";
import { slot } from "./layers.ts";

/** A picture that takes longer is printed without. */
const PATIENCE = 3000;

/** The title becomes the proposed name of a PDF. */
export async function printSheet(content: ComponentChildren, title: string): Promise<void> {
  const root = slot("print-root");
  render(content, root);
  const pictures = root.querySelectorAll<HTMLImageElement>("img, image");
  await Promise.all(Array.from(pictures, isDrawable));
  await nextFrame();
  await nextFrame();

  const before = document.title;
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

/** Pictures inside a drawing can be decoded like any other. */
function isDrawable(picture: HTMLImageElement): Promise<unknown> {
  const tooLate = new Promise((resolve) => setTimeout(resolve, PATIENCE));
  return Promise.race([picture.decode().catch(() => undefined), tooLate]);
}

function nextFrame(): Promise<unknown> {
  return new Promise(requestAnimationFrame);
}
