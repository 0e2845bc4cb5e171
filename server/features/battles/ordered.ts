// Battles that play themselves: a feature orders them, they are fought beside all requests, and the feature hears the end.
import { setImmediate as othersTurn } from "node:timers/promises";
import { error } from "#engine/log";
import type { BattleResultRecord, Init, ServerBattleInfo } from "#proto/gen/messages";
import type { BattleMode } from "../../../GamePlay/battle/sim/enums";
import { type Call, shared, sharedMap, type World } from "../../Feature";
import type { Game } from "../../Game";
import { features } from "../../player";
import { fought, foughtInTurns, newBattle, type Setting } from "./fight";

interface Order {
  /** The feature that ordered it, by its file's name. */
  by: string;
  info: Init<ServerBattleInfo>;
  /** What the feature wants to know again at the end. */
  about: unknown;
}
const waiting = shared("fights", () => ({ last: 0, ids: [] as number[] }));
const orders = sharedMap<Order>("fight");

/** Has a battle fought. Its end comes to the feature's fought(), exactly once, also when the server ended meanwhile. */
export function fight(world: World | Call, by: string, mode: BattleMode, setting: Setting, about?: unknown): void {
  const { ids } = waiting(world);
  const id = ++waiting(world).last;
  ids.push(id);
  orders(world).set(id, { by, info: newBattle(id, mode, setting, world.now), about });
  world.afterwards(goOnFighting);
}

/**
 * Fights at once what a feature has ordered: for one that can't go on before, as when a clock was set forward. What does
 * not matter to it any more is dropped.
 */
export function finishFights(world: World, by: string, matters: (about: any) => boolean = () => true): void {
  for (const id of [...waiting(world).ids]) {
    const order = orders(world).get(id)!;
    if (order.by !== by) continue;
    if (matters(order.about)) settle(world, id, fought(order.info));
    else close(world, id);
  }
}

const busy = new WeakSet<Game>();

/** Fights one after the other until none is left. What a fault leaves waits for the next login. */
export async function goOnFighting(game: Game): Promise<void> {
  if (busy.has(game)) return;
  busy.add(game);
  try {
    // When the clock has jumped, much of it is settled at once.
    await othersTurn();
    while (await fightNext(game));
  } catch (e) {
    error("ordered battles", e);
  }
  busy.delete(game);
}

async function fightNext(game: Game): Promise<boolean> {
  const [id] = game.look((world) => waiting(world).ids);
  if (!id) return false;
  const result = await foughtInTurns(game.look((world) => orders(world).get(id)!.info));
  if (game.closed) return false;
  try {
    game.transact((world) => settle(world, id, result));
  } catch (e) {
    // What fails once would fail for ever, and hold up the rest.
    error("the end of a battle", e);
    game.transact((world) => void close(world, id));
  }
  return true;
}

/** Without a result the battle could not be fought: the first side has lost. */
function settle(world: World, id: number, result: BattleResultRecord | undefined): void {
  const order = close(world, id);
  if (!order) return;
  const { by, info, about } = order;
  const [, feature] = features().find(([name]) => name === by) ?? [];
  feature?.fought?.(world, { info, result: result ?? { id, win: false } }, about);
}

function close(world: World, id: number): Order | undefined {
  const order = orders(world).get(id);
  orders(world).delete(id);
  waiting(world).ids = waiting(world).ids.filter((other) => other !== id);
  return order;
}
