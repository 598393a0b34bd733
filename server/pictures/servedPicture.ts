/*
 * Turns picture records into JPEG replies and checks uploaded bytes. servedPicture finds a record
 * by name and shares its rendering through a module-wide map; render chooses the source by the
 * picture's kind. inspectPicture uses neither and only tells whether bytes can be read as a photo.
 */
import { readFile } from "node:fs/promises";
import { join } from "node:path";
import { BadRequest, type Reply } from "../http";
import { keyOf } from "../world/pictures";
import type { ServedPicture } from "../world/records";
import type { World } from "../world/world";
import { drawEvening } from "./evening";
import { drawPortrait } from "./portrait";
import { drawPoster } from "./poster";

// Loaded with the first picture, so that the server starts quickly.
const open = async (input: Buffer | string) => (await import("sharp")).default(Buffer.from(input));

const forms = {
  medium: { width: 600, blur: undefined },
  small: { width: 120, blur: undefined },
  "medium-blur": { width: 600, blur: 32 },
  "small-blur": { width: 120, blur: 7 },
};

export const jpegOf = async (drawing: Buffer | string) => (await open(drawing)).jpeg().toBuffer();

async function render({ picture, form }: ServedPicture) {
  if (picture.kind === "asset") return jpegOf(await readFile(join(__dirname, "../../assets", picture.path)));
  if (picture.kind === "poster") return drawPoster(picture);
  if (picture.kind === "news") return jpegOf(drawEvening(picture.height));

  // Only uploads and portraits get this far, so the form changes nothing for assets, posters and
  // news.
  const { width, blur } = forms[form];
  const source = await open(picture.kind === "upload" ? picture.bytes : await drawPortrait(picture));
  // Without an angle, rotate applies the photo's EXIF orientation, which the JPEG written below no
  // longer carries. JPEG has no transparency, hence the white ground.
  const sized = source.rotate().resize({ width }).flatten({ background: "#fff" });
  return (blur ? sized.blur(blur) : sized).jpeg({ quality: 85 }).toBuffer();
}

const rendered = new Map<string, Promise<Buffer>>();

export async function servedPicture(world: World, name: string): Promise<Reply> {
  const served = world.pictures.get(name);
  if (!served) throw new BadRequest("There is no such picture.", 404);

  // The map keeps the promise, not the finished bytes, so requests that come during a rendering
  // wait for the same one.
  const body = rendered.get(keyOf(served)) ?? render(served);
  rendered.set(keyOf(served), body);
  return { status: 200, type: "image/jpeg", body: await body, isCacheable: true };
}

/** Format and size of a photo that can be read to its end; nothing for any other bytes. */
export async function inspectPicture(bytes: Buffer) {
  try {
    const picture = await open(bytes);
    const { format, width, height } = await picture.metadata();
    if (!["jpeg", "png", "webp"].includes(format)) return undefined;
    // Metadata can be read from the header alone; stats decodes the pixels, so a file cut short
    // fails here.
    await picture.stats();
    return { format, width, height };
  } catch {
    return undefined;
  }
}
