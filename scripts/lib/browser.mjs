// The browser of the walks and its fonts come out of npm packages, so that nothing is installed by hand.
import { createReadStream, createWriteStream, mkdirSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { pipeline } from "node:stream/promises";
import { createBrotliDecompress } from "node:zlib";
import { buildPath, root } from "./command.mjs";
import { filesIn, replaceFolder, step } from "./step.mjs";

const fonts = ["noto-sans-jp/400Regular", "noto-sans-jp/700Bold", "noto-color-emoji/400Regular"];

/** Writes a fontconfig file that knows Japanese letters and emoji and nothing else; gives its path. */
export function writeFontConfig() {
  const element = (name, path) => `<${name}>${path.replaceAll("&", "&amp;").replaceAll("<", "&lt;")}</${name}>`;
  const lines = [
    "<fontconfig>",
    ...fonts.map((font) => element("dir", join(root, "node_modules/@expo-google-fonts", font))),
    element("cachedir", buildPath("fonts", "cache")),
    '<match><edit name="family" mode="append" binding="weak"><string>Noto Sans JP</string></edit></match>',
    "</fontconfig>",
  ];
  mkdirSync(buildPath("fonts"), { recursive: true });
  writeFileSync(buildPath("fonts", "fonts.conf"), lines.join("\n"));
  return buildPath("fonts", "fonts.conf");
}

/** Gives how Playwright starts the browser; nothing where Playwright's own Chromium has to serve. */
export async function unpackBrowser() {
  if (process.platform !== "linux" || process.arch !== "x64") return {};

  const source = join(root, "node_modules/@sparticuz/chromium");
  const folder = buildPath("browser");
  // The package's own unpacking writes to the system's temporary folder and takes a half-written file for good.
  await step(
    { name: "browser", saying: "Unpacking the browser", files: filesIn(join(source, "package.json")), result: folder },
    () =>
      replaceFolder(folder, async (passing) => {
        const { extract } = await import("tar-fs");
        const unpack = (name, into) =>
          pipeline(createReadStream(join(source, "bin", name)), createBrotliDecompress(), into);
        await Promise.all([
          unpack("chromium.br", createWriteStream(join(passing, "chromium"), { mode: 0o755 })),
          unpack("swiftshader.tar.br", extract(passing)),
          unpack("al2023.tar.br", extract(passing)),
        ]);
      }),
  );

  return {
    executablePath: join(folder, "chromium"),
    env: {
      LD_LIBRARY_PATH: join(folder, "lib"),
      FONTCONFIG_FILE: writeFontConfig(),
      // As the browser sets them itself while it starts. Were they new, one thread would move the environment that
      // the others are reading, and now and then the browser crashed.
      DBUS_SESSION_BUS_ADDRESS: "disabled:",
      FC_FONTATIONS: "1",
    },
  };
}
