// A player's records, each read when it is first used. What is new in them since they were written has its first value.
import { isRecord } from "../GamePlay/startup/player/mergeChanges";
import type { Start } from "./Feature";
import { firstValues, type Own, type Player } from "./player";
import type { Draft } from "./storage/Draft";

const firsts: { [of in "data" | "own"]?: ReturnType<typeof firstValues> } = {};

export function kept(draft: Draft, of: "data", start: Start): Player;
export function kept(draft: Draft, of: "own", start: Start): Own;
export function kept(draft: Draft, of: "data" | "own", start: Start): object {
  const all = (firsts[of] ??= firstValues(of));
  return new Proxy(
    {},
    {
      get(_, key: string) {
        const known = all.get(key);
        return known && draft.get(`${of}/${key}`, (old) => completed(old, known.fields, () => known.first(start)[key]));
      },
      set(_, key: string, value) {
        draft.set(`${of}/${key}`, value);
        return true;
      },
      has: (_, key: string) => all.has(key),
      ownKeys: () => [...all.keys()],
      getOwnPropertyDescriptor: (_, key: string) =>
        all.has(key) ? { enumerable: true, configurable: true } : undefined,
    },
  );
}

/** First values take a while to make: most records need none. */
function completed(old: unknown, fields: readonly string[], first: () => unknown): unknown {
  if (!isRecord(old)) return old ?? first();
  return fields.every((field) => field in old) ? old : { ...(first() as object), ...old };
}
