const { createHash } = require("node:crypto");
const { request } = require("node:http");
const { join } = require("node:path");
const { getConfig } = require("expo/config");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

// The browser build writes the settings into a cached file: without this, a changed setting is lost.
config.cacheVersion = createHash("sha256")
  .update(JSON.stringify(getConfig(__dirname).exp.extra))
  .digest("hex");

// The default cache lies in the system's temporary folder, where it belongs to whoever built first.
const CacheStore = config.cacheStores[0].constructor;
config.cacheStores = [new CacheStore({ root: join(__dirname, ".build", "metro") })];
config.resolver.blockList = [config.resolver.blockList, /[\\/]\.build[\\/]/].flat();

// A module runs when something of it is first used, not at the start. So no module may do work when it is loaded.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Beside its reports, the crash service brings a recorder of sessions, feedback forms, and watchers of AI services,
// databases and web routers. Its own set-up for Metro leaves the recorder out in the same way.
const besideCrashReports =
  /@sentry-internal[\\/]replay|@sentry.*[\\/](feedback|[a-z-]*ai[\\/]|lang(chain|graph)|mcp-server|supabase|(react|tanstack)router)/;

// The bundler keeps whole packages, and these two parts would add three quarters of a megabyte that nothing runs.
config.resolver.resolveRequest = (context, name, platform) => {
  // The client parses and prints documents; it neither validates nor executes them.
  const found = context.resolveRequest(context, name === "graphql" ? "graphql/language" : name, platform);
  return besideCrashReports.test(found.filePath) ? { type: "empty" } : found;
};

// `npm run dev`: app and local server share one address, or the control door could not sign the app in.
const localServerPort = process.env.LOCAL_SERVER_PORT;
const localServerPaths = /^\/(graphql|control|start|pages|line|upload_files|messages|pictures|measurement)([/?]|$)/;
const loopback = /^(::1$|(::ffff:)?127\.)/;

if (localServerPort) {
  config.server.enhanceMiddleware = (metro) => (incoming, outgoing, next) => {
    if (!localServerPaths.test(incoming.url)) return metro(incoming, outgoing, next);
    if (!loopback.test(incoming.socket.remoteAddress)) return outgoing.writeHead(403).end();

    const { method, url: path, headers } = incoming;
    const handedOn = request({ host: "127.0.0.1", port: localServerPort, method, path, headers }, (answer) =>
      answer.pipe(outgoing.writeHead(answer.statusCode, answer.headers)),
    );
    incoming.pipe(handedOn).on("error", () => outgoing.destroy());
  };
}

module.exports = config;
