import { createHmac, randomUUID } from "node:crypto";
import type { Picture, PictureForm, ServedPicture, StoredDocument } from "./records";
import type { Visit, World } from "./world";

export const uploadedPicture = (bytes: Buffer): Picture => ({ kind: "upload", name: randomUUID(), bytes });

export const keyOf = ({ picture, form }: ServedPicture) =>
  `${picture.kind === "upload" ? picture.name : JSON.stringify(picture)} ${form}`;

/** Nobody can work an address out from another one, so the blurred one gives no way to the clear one. */
export function addressOf({ world, origin }: Visit, picture: Picture, form: PictureForm) {
  const name = `${createHmac("sha256", world.secret).update(keyOf({ picture, form })).digest("hex").slice(0, 32)}.jpg`;
  world.pictures.set(name, { picture, form });
  return `${origin}/pictures/${name}`;
}

/** Keeps a document for the operator, and gives the path by which a submission refers to it. */
export function storeDocument(world: World, document: StoredDocument) {
  const path = `${document.kind}/${randomUUID()}.jpg`;
  world.documents.set(path, document);
  return path;
}
