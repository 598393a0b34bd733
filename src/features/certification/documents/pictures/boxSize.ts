import type { Size } from "~/platform/pictures/photos";

/** The box in a picture's proportions whose longer side is `base`. */
export function boxSize({ width, height }: Size, base: number): Size {
  return width > height
    ? { width: base, height: (base * height) / width }
    : { width: (base * width) / height, height: base };
}
