// Banners and advertisements: a headline and one more line on a quiet ground.
import { join } from "node:path";
import type { Poster } from "../world/records";

/**
 * The two ends of the ground's gradient; ink colours the rings and the frame as well as the text.
 */
const moods = {
  cream: { from: "#FBF6EE", to: "#EBDCC5", ink: "#5C4630" },
  gold: { from: "#8C6239", to: "#C29A68", ink: "#FFFFFF" },
  ink: { from: "#23211F", to: "#4A443F", ink: "#EBD3AE" },
  rose: { from: "#FBEFEC", to: "#E9C9C3", ink: "#7A4540" },
  fog: { from: "#EFEFEE", to: "#DEDEDC", ink: "#8F8E87" },
  pine: { from: "#0F5522", to: "#23843D", ink: "#FFE9A8" },
  sage: { from: "#EEF3EE", to: "#C9D8CD", ink: "#37503F" },
};

// Named by its file: the machine may have no Japanese font of its own.
const fontfile = join(__dirname, "../../node_modules/@expo-google-fonts/noto-sans-jp/700Bold/NotoSansJP_700Bold.ttf");

function groundOf({ width, height, mood }: Poster) {
  const { from, to, ink } = moods[mood];
  // Rings and inset follow the shorter side, so a low band gets small ones: at 1050 × 180 the unit
  // is 180, the inset 9 and a ring's radius 64.8.
  const unit = Math.min(width, height);
  const inset = unit / 20;
  const ring = (x: number) => `<circle cx="${width - x * unit}" cy="${height - 0.15 * unit}" r="${0.36 * unit}"/>`;
  return `
    <svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
      <linearGradient id="ground" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
      <rect width="100%" height="100%" fill="url(#ground)"/>
      <g fill="none" stroke="${ink}">
        <g stroke-opacity=".1" stroke-width="${unit / 30}">${ring(0.1)}${ring(0.5)}</g>
        <rect x="${inset}" y="${inset}" width="${width - 2 * inset}" height="${height - 2 * inset}" stroke-opacity=".35" stroke-width="2"/>
      </g>
    </svg>`;
}

export async function drawPoster(poster: Poster) {
  const { default: sharp } = await import("sharp");
  const { width, height, headline, line, mood } = poster;
  // Without a headline the ground is the whole picture, and line is not drawn either.
  if (!headline)
    return sharp(Buffer.from(groundOf(poster)))
      .jpeg({ quality: 90 })
      .toBuffer();

  const tallest = height / (width > 5 * height ? 3.4 : 4.5); // A low band needs more of its height to be read.
  const size = Math.round(Math.min((0.78 * width) / Math.max(headline.length, 0.56 * line.length), tallest));
  const span = (text: string, points: number) => `<span font="${points}" color="${moods[mood].ink}">${text}</span>`;
  const text = span(headline, size) + (line && `\n${span(line, Math.round(0.56 * size))}`);

  // No position is given, so sharp puts the text in the middle of the ground.
  return sharp(Buffer.from(groundOf(poster)))
    .composite([{ input: { text: { text, font: "Noto Sans JP Bold", fontfile, align: "centre", rgba: true } } }])
    .jpeg({ quality: 90 })
    .toBuffer();
}
