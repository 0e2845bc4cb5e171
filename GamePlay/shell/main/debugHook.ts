import { warning } from "#engine/log";

/** For developers, in the console: OtherDebugFun("hideBattleView") and whatever else the main screen can do. Gives what ends it. */
export function installDebugHook(main: object): () => void {
  const hooks = globalThis as { OtherDebugFun?: (name: string, ...values: unknown[]) => unknown };
  hooks.OtherDebugFun = (name, ...values) => {
    const own = (main as Record<string, unknown>)[name];
    return typeof own === "function" ? own.apply(main, values) : warning("OtherDebugFun", name);
  };
  return () => {
    hooks.OtherDebugFun = undefined;
  };
}
