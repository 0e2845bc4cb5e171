// A player's records, each read when it is first used. What is new in them since they were written has its first value.
import { isRecord } from "../GamePlay/startup/player/mergeChanges";
import type { Start } from "./Feature";
import { firstValues, type Own, type Player } from "./player";
import type { Draft } from "./storage/Draft";

const firsts: { [of in "data" | "own"]?: ReturnType<typeof firstValues> } = {};

export function kept(draft: Draft, of: "data", start: Start): Player;
export function kept(draft: Draft, of: "own", start: Start): Own;
export function kept(draft: Draft, of: "data" | "own", start: Start): object {
  const first = (firsts[of] ??= firstValues(of));
  return new Proxy(
    {},
    {
      get(_, key: string) {
        const value = first.get(key);
        return value && draft.get(`${of}/${key}`, (old) => completed(old, value(start)[key]));
      },
      set(_, key: string, value) {
        draft.set(`${of}/${key}`, value);
        return true;
      },
      has: (_, key: string) => first.has(key),
      ownKeys: () => [...first.keys()],
      getOwnPropertyDescriptor: (_, key: string) =>
        first.has(key) ? { enumerable: true, configurable: true } : undefined,
    },
  );
}

const completed = (old: unknown, value: unknown) =>
  isRecord(old) && isRecord(value) ? { ...value, ...old } : (old ?? value);
