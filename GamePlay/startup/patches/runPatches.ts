// Repairs for a game that is out already. Loaded only when the server has some.
//
// tools/signPatch.ts makes them. A patch for a class returns a table of functions; each takes the place of the method of
// its name in every new instance:
//   return { refresh = function(self, original, ...) original(nil, ...) self.ui.title.text = "…" end }
// A script without a class just runs. Beside Lua's own functions there are:
//   log(_, ...)  tips(_, text)  lang(_, key)  model(_, name)
// Functions of the game get their first argument as "this": plain ones are called with nil before the others.
import { ed25519 } from "@noble/curves/ed25519.js";
import { hexToBytes, utf8ToBytes } from "@noble/hashes/utils.js";
import { error, guarded, log } from "#engine/log";
import { platform } from "#engine/platform";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Class } from "#main/registry";
import { Lang } from "#main/text";
import { Lua, type LuaFunction } from "./Lua";

interface Patches {
  /** Grows with every release of patches. */
  version: number;
  /** Lua by the name of the class that it repairs, or by any other name. */
  scripts: Record<string, string>;
}
const LAST = "PATCH_VERSION";

/** Throws when the text is not signed for this key, or older than what has run on this device. */
export function openPatches(text: string, sign: string, key: string): Patches {
  // Strictly: the lax rules let some keys accept signatures that nobody made.
  if (!ed25519.verify(hexToBytes(sign), utf8ToBytes(text), hexToBytes(key), { zip215: false }))
    throw new Error("the signature is wrong");
  const patches: Patches = JSON.parse(text);
  if (!(patches.version >= (Number(platform.storage.get(LAST)) || 0))) throw new Error(`${patches.version} is too old`);
  return patches;
}

export function runPatches({ version, scripts }: Patches): void {
  const lua = new Lua({ log, tips: ShowTips, lang: Lang, model: getModel });
  const changes = new Map<string, Record<string, LuaFunction>>();
  for (const name in scripts) guarded(`patch ${name}`, () => changes.set(name, lua.run(name, scripts[name]!)));
  Class.patch = (name, made) => {
    const functions = changes.get(name);
    for (const method in functions) repair(made as Record<string, any>, name, method, functions[method]!);
  };
  platform.storage.set(LAST, String(version));
}

/** A patch that fails leaves the method as it was. */
function repair(made: Record<string, any>, name: string, method: string, patch: LuaFunction): void {
  const original = (...args: unknown[]) => made.constructor.prototype[method]?.apply(made, args);
  made[method] = (...args: unknown[]) => {
    try {
      return patch.apply(made, [original, ...args]);
    } catch (e) {
      error(`patch ${name}.${method}`, e);
      return original(...args);
    }
  };
}
