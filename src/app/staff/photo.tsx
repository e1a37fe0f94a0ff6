// The profile photo: taken with the computer's camera or from a file, cut to a square.

import { useEffect, useRef, useState } from "preact/hooks";
import { byId } from "../../core/base/records.ts";
import type { Employee } from "../../core/staff/employee.ts";
import { t } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { Button, type Close, Icon, modal, Note, pickPicture, toast } from "../ui/index.tsx";
import { change } from "./fields.tsx";

/**
 * Replaces or removes one employee's photo in a small dialog. A frame of the running camera and a
 * chosen file both go through squareOf, and store writes the resulting data URL with change and
 * closes the dialog. While the stream state is set, the video stands in place of the saved photo,
 * and leaving the dialog stops its tracks.
 */
const SIDE = 360;
const QUALITY = 0.86;

export function photoDialog({ id }: Employee): void {
  const dialog = modal({
    title: t("Profilfoto"),
    size: "sm",
    // dialog is read only when close is called, by which time modal has returned it.
    body: () => <Photo id={id} close={() => dialog.close()} />,
    actions: [{ label: t("Schließen") }],
  });
}

function Photo({ id, close }: { id: string; close: Close }) {
  const [stream, setStream] = useState<MediaStream | null>(null);
  const [fault, setFault] = useState("");
  const video = useRef<HTMLVideoElement>(null);
  const photo = byId(firm().employees, id)?.photo;

  // A ref, because openCamera goes on after a wait and has to see the value of that moment; a
  // state would still show what it was at the click.
  const isOpen = useRef(true);
  // However the dialog closes, the camera's light goes out.
  useEffect(() => () => stop(stream), [stream]);
  useEffect(
    () => () => {
      isOpen.current = false;
    },
    [],
  );
  useEffect(() => {
    if (video.current) video.current.srcObject = stream;
  }, [stream]);

  const store = (photo: string) => {
    // False means that the employee is gone; the dialog closes either way, and only the toast
    // differs.
    const isStored = change(id, { photo });
    close();
    if (isStored) toast(t("Foto gespeichert."));
    else toast(t("Dieser Eintrag wurde inzwischen gelöscht."), { kind: "err" });
  };
  const openCamera = async () => {
    setFault("");
    try {
      const wanted = { facingMode: "user", width: { ideal: 960 } };
      const opened = await navigator.mediaDevices.getUserMedia({ video: wanted });
      // The permission may come after the dialog has closed. Such a stream would never reach the
      // state, so no cleanup would stop it.
      if (isOpen.current) setStream(opened);
      else stop(opened);
    } catch (error) {
      console.error(error);
      setFault(
        t("Keine Kamera gefunden oder Zugriff verweigert. Bitte ein Foto als Datei wählen."),
      );
    }
  };
  const choose = async () => {
    const read = async (file: File) => {
      // Turned upright by the orientation in the file, so width and height fit what is seen.
      const picture = await createImageBitmap(file, { imageOrientation: "from-image" });
      return squareOf(picture, picture.width, picture.height);
    };
    const photo = await pickPicture("image/*", read, "user");
    if (photo) store(photo);
  };
  const remove = () => {
    change(id, { photo: undefined });
    close();
  };

  return (
    <div class="photo-dialog">
      {stream ? (
        <video ref={video} autoplay playsinline muted />
      ) : photo ? (
        <img src={photo} alt="" />
      ) : (
        <span class="none">
          <Icon name="camera" />
        </span>
      )}
      {fault && <Note kind="err">{fault}</Note>}
      <div class="actions">
        {stream ? (
          <Button
            cls="btn-primary"
            icon="camera"
            onClick={() => {
              const { current } = video;
              if (current) store(squareOf(current, current.videoWidth, current.videoHeight));
            }}
          >
            {t("Foto aufnehmen")}
          </Button>
        ) : (
          <Button icon="camera" onClick={openCamera}>
            {t("Kamera")}
          </Button>
        )}
        <Button icon="upload" onClick={choose}>
          {t("Datei wählen")}
        </Button>
        {photo && (
          <Button cls="btn-ghost danger-text" icon="trash" onClick={remove}>
            {t("Entfernen")}
          </Button>
        )}
      </div>
    </div>
  );
}

function stop(stream: MediaStream | null): void {
  for (const track of stream?.getTracks() ?? []) track.stop();
}

/** The middle of the picture, as it is stored with the employee. */
function squareOf(picture: CanvasImageSource, width: number, height: number): string {
  // A frame of 1280 × 720 gives side 720 and is cut from x = 280, y = 0, then scaled to 360 × 360.
  // Smaller pictures are enlarged.
  const side = Math.min(width, height);
  const canvas = Object.assign(document.createElement("canvas"), { width: SIDE, height: SIDE });
  const pen = canvas.getContext("2d");
  // A video without its first frame measures 0 × 0; going on would store a plain white square.
  if (!pen || side === 0) throw new Error(t("Das Bild konnte nicht gelesen werden."));
  // A JPEG has no transparent parts; without paper below them they would be black.
  pen.fillStyle = "#fff";
  pen.fillRect(0, 0, SIDE, SIDE);
  pen.drawImage(picture, (width - side) / 2, (height - side) / 2, side, side, 0, 0, SIDE, SIDE);
  return canvas.toDataURL("image/jpeg", QUALITY);
}
