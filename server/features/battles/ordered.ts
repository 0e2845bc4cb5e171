// Battles that play themselves: a feature orders them, they are fought beside all requests, and the feature hears the end.
import { setImmediate as othersTurn } from "node:timers/promises";
import { error } from "#engine/log";
import type { BattleResultRecord, Init, ServerBattleInfo } from "#proto/gen/messages";
import type { BattleMode } from "../../../GamePlay/battle/sim/enums";
import { type Call, shared, sharedMap, type World } from "../../Feature";
import type { Game } from "../../Game";
import { features } from "../../player";
import { endsOf } from "./ends";
import { fought, newBattle, type Setting } from "./fight";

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
 * Has all that a feature ordered fought now: for one that can't go on before, as when a clock was set forward. What does
 * not matter to it any more is dropped.
 */
export function finishFights(world: World, by: string, matters: (about: any) => boolean = () => true): void {
  const ordered = waiting(world).ids.flatMap((id) => {
    const order = orders(world).get(id)!;
    return order.by === by ? [{ id, ...order }] : [];
  });
  const wanted = ordered.filter(({ about }) => matters(about));
  const ends = endsOf(world, wanted);
  for (const [i, { id }] of wanted.entries()) settle(world, id, ends[i]);
  for (const { id } of ordered) close(world, id);
}

const busy = new WeakSet<Game>();

/** Has them fought until none is left. What a fault leaves waits for the next login. */
export async function goOnFighting(game: Game): Promise<void> {
  if (busy.has(game)) return;
  busy.add(game);
  try {
    for (;;) {
      const ids = game.closed ? [] : game.look((world) => [...waiting(world).ids]);
      if (!ids.length) break;
      // Where there are no workers everything else has its turn after each.
      const together = game.workers ? ids : ids.slice(0, 1);
      await Promise.all(together.map((id) => fightOne(game, id)));
    }
  } catch (e) {
    error("ordered battles", e);
  }
  busy.delete(game);
}

async function fightOne(game: Game, id: number): Promise<void> {
  const infoOf = () => (game.closed ? undefined : game.look((world) => orders(world).get(id)?.info));
  // When the clock has jumped, much of it is settled at once.
  await othersTurn();
  const info = infoOf();
  if (!info) return;
  const result = game.workers ? await game.workers.fight({ info }, true) : fought(info);
  if (!infoOf()) return;
  try {
    game.transact((world) => settle(world, id, result));
  } catch (e) {
    // What fails once would fail for ever, and hold up the rest.
    error("the end of a battle", e);
    game.transact((world) => void close(world, id));
  }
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
