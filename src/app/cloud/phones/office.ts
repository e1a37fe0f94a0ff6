// Where the messages of phones put their pictures, and whom they ask for the weather.

import {
  handlersOf,
  IMG,
  type Office,
  type Picture,
} from "../../../core/cloud/phones/handlers/index.ts";
import { firm } from "../../base/state.ts";
import * as files from "../../files/index.ts";
import { receive } from "../../sites/photos/store.ts";
import { forPlz } from "../../sites/weather.ts";
import { handle } from "./handlers.ts";

const office: Office = {
  // A getter, so that a handler sees the present firm and not the one from when this module was
  // loaded.
  get data() {
    return firm();
  },
  file: (folder, picture, about) => files.add(folder, asFile(picture, about.title), about),
  photo: ({ id }, picture, about) => receive(id, asFile(picture, "foto"), about),
  // The day is both start and end, so the first entry is the one wanted; without an answer it is
  // undefined.
  weather: async (zip, day) => (await forPlz(zip, day, day))?.[0],
};

function asFile({ type, bytes }: Picture, name: string): File {
  return new File([bytes], `${name}.${IMG[type]}`, { type });
}

// Runs on import, which is all that index.ts imports this module for.
handle(handlersOf(office));
