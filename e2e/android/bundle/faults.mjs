import { readFileSync } from "node:fs";
import { SourceMap } from "node:module";

/** Collects what goes wrong, each fault once, with the `place` at which the way through the app has arrived. */
export function createFaultList(bundle) {
  const found = new Map();
  let sourceMap;

  function sourceOf(frame) {
    const [, line, column] = /app\.js:(\d+):(\d+)/.exec(frame) ?? [];
    if (!line) return [];
    sourceMap ??= new SourceMap(JSON.parse(readFileSync(`${bundle}.map`, "utf8")));
    const { originalSource, originalLine } = sourceMap.findEntry(line - 1, column - 1);
    return originalSource ? `${originalSource.replace(/^\/+/, "")}:${originalLine + 1}` : [];
  }

  /** One line, which names the sources instead of the compiled bundle. */
  function readable(message) {
    const [first, ...frames] = message.split("\n").filter(Boolean);
    const sources = frames.flatMap(sourceOf);
    const own = sources.filter((source) => !source.includes("node_modules/"));
    // On the drawing thread only the worklet's name tells its file, as in "SwitchTsx1".
    const [, worklet] = /at (?:\w+\.)?([a-zA-Z]+Tsx?\d+) \(eval/.exec(message) ?? [];
    return [first, ...new Set([worklet ?? sources[0], ...own.slice(0, 3)])].filter(Boolean).join(" < ");
  }

  const list = {
    place: "the start",
    /** Counts repetitions too. */
    count: 0,
    add(message) {
      list.count++;
      const what = readable(String(message));
      if (!found.has(what)) found.set(what, list.place);
    },
    all: () => [...found].map(([what, place]) => ({ place, what })),
  };
  return list;
}
