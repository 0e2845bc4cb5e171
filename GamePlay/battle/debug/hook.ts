import { warning } from "#engine/log";
import { BattleInstance } from "../flow/BattleInstance";
import { BattleRender_Debug } from "./BattleRender_Debug";
import { tools } from "./tools";

type Operations = Record<string, unknown>;

/** Lets the console run anything by its name: a tool, or what a battle, its picture or its console can do. */
export function installHook(): void {
  (globalThis as { DebugFunction?: unknown }).DebugFunction = (name: string, ...values: unknown[]): unknown => {
    const battle = BattleInstance.latest;
    if (!battle || battle.destroyed) return warning("no battle runs");
    if (tools[name]) return tools[name](battle, ...values);
    const { render } = battle;
    for (const one of [battle, render, render instanceof BattleRender_Debug ? render.gm : {}] as Operations[]) {
      const operation = one[name];
      if (typeof operation === "function") return operation.apply(one, values);
    }
    return warning("DebugFunction", name);
  };
}
