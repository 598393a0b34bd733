// The browser build of the app, and the workbench beside it.
import { readFile } from "node:fs/promises";
import { extname, join } from "node:path";
import { BadRequest, html, type Reply } from "../http";

const built = join(__dirname, "../../.build");

const types: Record<string, string> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript; charset=utf-8",
  ".css": "text/css",
  ".json": "application/json",
  ".png": "image/png",
  ".webp": "image/webp",
  ".jpg": "image/jpeg",
  ".svg": "image/svg+xml",
  ".ico": "image/x-icon",
  ".ttf": "font/ttf",
};

async function file(folder: "app" | "workbench", path: string): Promise<Reply | undefined> {
  // Joined to the root first, no ".." leads out of the folder.
  const body = await readFile(join(built, folder, join("/", path))).catch(() => undefined);
  return body && { status: 200, type: types[extname(path)] ?? "application/octet-stream", body };
}

function decoded(path: string) {
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
}

/** Every address that is no file answers the app's page, so that an address can carry an app link's path. */
export async function builtFile(address: string) {
  const path = decoded(address);
  const inWorkbench = /^\/workbench(\/.*|$)/.exec(path)?.[1];
  const notBuilt = html("The app is not built yet: run npm start.", 503);
  if (inWorkbench !== undefined)
    return (await file("workbench", inWorkbench)) ?? (await file("workbench", "index.html")) ?? notBuilt;

  // The workbench's script asks for its pictures at the root too.
  if (path.startsWith("/assets/")) {
    const asset = (await file("app", path)) ?? (await file("workbench", path));
    if (!asset) throw new BadRequest("There is no such file.", 404);
    return asset;
  }
  return (await file("app", path)) ?? (await file("app", "index.html")) ?? notBuilt;
}
