// The picture that makes a vehicle known at a glance.

import type { Vehicle } from "../../../core/fleet/vehicle.ts";
import { pickPicture } from "../../ui/index.tsx";
import { change } from "../records.ts";

const WIDTH = 640;
const QUALITY = 0.84;

export async function takePhoto({ id }: Vehicle): Promise<void> {
  const photo = await pickPicture("image/*", read, "environment");
  if (!photo) return;
  change(id, (vehicle) => {
    vehicle.photo = photo;
  });
}

async function read(file: File): Promise<string> {
  const picture = await createImageBitmap(file, { imageOrientation: "from-image" });
  const height = Math.round((WIDTH * picture.height) / picture.width);
  const canvas = Object.assign(document.createElement("canvas"), { width: WIDTH, height });
  const pen = canvas.getContext("2d");
  if (!pen) throw new Error("There is nothing to draw on.");
  // A JPEG has no transparent parts; without paper below them they would be black.
  pen.fillStyle = "#fff";
  pen.fillRect(0, 0, WIDTH, height);
  pen.drawImage(picture, 0, 0, WIDTH, height);
  return canvas.toDataURL("image/jpeg", QUALITY);
}
