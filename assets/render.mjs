// npm run pictures: renders every SVG below assets/ into the picture beside it, at the size the SVG names.
// With words after "--", only the drawings whose path holds one of them.
import { readFileSync } from "node:fs";
import { relative } from "node:path";
import { writeFontConfig } from "../scripts/lib/browser.mjs";
import { command, Failure, root } from "../scripts/lib/command.mjs";
import { installPackages } from "../scripts/lib/prepare.mjs";
import { filesIn } from "../scripts/lib/step.mjs";

await command(async () => {
  await installPackages();
  // Only our own fonts, so that letters come out the same on every machine.
  process.env.FONTCONFIG_FILE = writeFontConfig();
  const { default: sharp } = await import("sharp");

  const words = process.argv.slice(2);
  const drawings = filesIn("assets")
    .map((file) => relative(root, file))
    .filter((path) => path.endsWith(".svg") && (words.length === 0 || words.some((word) => path.includes(word))));

  // What app.config.ts names has to be PNG. All else is WebP: a third smaller, and the same pixel for pixel.
  const appConfig = readFileSync("app.config.ts", "utf8");
  const pictureOf = (drawing) => {
    const png = drawing.replace(/svg$/, "png");
    return appConfig.includes(png) ? png : drawing.replace(/svg$/, "webp");
  };

  for (const path of drawings) {
    const { width, height } = await sharp(path)
      .png({ compressionLevel: 9, force: false })
      .webp({ lossless: true, exact: true, effort: 6, force: false })
      .toFile(pictureOf(path))
      .catch((error) => {
        throw new Failure(`${path} could not be rendered: mend the drawing.`, error.message);
      });
    console.log(`${path} (${width} × ${height})`);
  }
});
