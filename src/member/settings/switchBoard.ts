import { makeVar } from "@apollo/client";

export type Positions<Key extends string> = Record<Key, boolean>;
export type Change<Key extends string> = Partial<Positions<Key>>;

/** Neither of these fails. */
type Server<Key extends string> = {
  send(change: Change<Key>): Promise<"accepted" | "refused" | "unanswered">;
  /** What the server holds now; nothing when it cannot be asked. */
  read(): Promise<Positions<Key> | undefined>;
};

/** A send carries every key that has been pressed so far, or exactly one that has changed. */
export type KeysPerSend = "pressed" | "one";

/** Switches that move at once, while their sends go one at a time, so that no two can arrive in the wrong order. */
export function createSwitchBoard<Key extends string>(
  start: Positions<Key>,
  keysPerSend: KeysPerSend,
  server: Server<Key>,
) {
  const shownVar = makeVar(start);
  const pressed = new Set<Key>();
  let accepted = start;
  let isSending = false;

  const only = (keys: Key[], positions: Positions<Key>) =>
    Object.fromEntries(keys.map((key) => [key, positions[key]])) as Change<Key>;

  function nextKeys() {
    const changed = [...pressed].filter((key) => shownVar()[key] !== accepted[key]);
    return keysPerSend === "pressed" && changed.length > 0 ? [...pressed] : changed.slice(0, 1);
  }

  /** Moves those switches to what the server holds that still show `before`; the others have been pressed since. */
  function follow(keys: Key[], before: Positions<Key>) {
    const untouched = keys.filter((key) => shownVar()[key] === before[key]);
    shownVar({ ...shownVar(), ...only(untouched, accepted) });
    return untouched;
  }

  async function send(keys: Key[]) {
    const sent = shownVar();
    const outcome = await server.send(only(keys, sent));
    if (outcome === "accepted") accepted = { ...accepted, ...only(keys, sent) };
    const putBack = follow(keys, sent);
    if (outcome !== "unanswered") return;

    // The change may have happened all the same.
    const before = shownVar();
    const held = await server.read();
    if (held) accepted = { ...accepted, ...only(keys, held) };
    follow(putBack, before);
  }

  async function sendAll() {
    isSending = true;
    for (let keys = nextKeys(); keys.length > 0; keys = nextKeys()) await send(keys);
    isSending = false;
  }

  function set(key: Key, value: boolean) {
    pressed.add(key);
    shownVar({ ...shownVar(), [key]: value });
    if (!isSending) void sendAll();
  }

  return { shownVar, set, isSending: () => isSending };
}

export type SwitchBoard<Key extends string> = ReturnType<typeof createSwitchBoard<Key>>;
