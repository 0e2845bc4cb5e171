// What stops on the way do: a small function for each type of roguescript.
import { tab } from "#content/tab";
import type { Script } from "#content/tables/exploration/roguescript";
import { RET } from "#proto/RET";
import { ItemEnum } from "../../../GamePlay/shared/ConstUtils";
import { type Call, Refusal } from "../../Feature";
import { countOf, grant, pay } from "../items";
import { begun, lend, offer, offerTreasures, own, takeable } from "./blessings";
import { crewOf } from "./records";
import { mixed, offered, pass } from "./stages";

/**
 * Turns a row of tab.roguescript into something that happens to the run: run looks up the row's
 * type in effects, applies it and calls pass, which removes the card and deals on. Type 15 is
 * split in two: run only notes it in way.waking, and wake ends the stop once the player has
 * chosen. Health is a percentage, and a hero without an entry in heroes counts as full.
 */
const FULL = 100;
/** Who is down stays down, and nobody goes down here. */
export function heal(call: Call, percent: number): void {
  const { heroes } = call.player.rogue.battleInfo;
  for (const id of crewOf(call.player)) {
    const hp = heroes[id] ?? FULL;
    // At least 1 remains, so damage can't fell anybody: 20 with -30 gives 1, and 90 with 30 gives
    // 100.
    const now = Math.min(Math.max(hp + percent, 1), FULL);
    // A hero at 0 is skipped, since the clamp above would lift him to 1.
    if (hp > 0 && now !== hp) heroes[id] = now;
  }
}
function give(call: Call, count: number, pool: number[]): void {
  for (const id of mixed(pool).slice(0, count)) own(call, id);
}
/** While no menu is begun, any will do. */
const ofBegunMenus = (call: Call): number[] => {
  const pool = takeable(call, begun(call));
  return pool.length ? pool : takeable(call);
};

const effects: { [type in Script["type"]]?: (call: Call, row: Script) => void } = {
  1: (call, { para1 }) => offer(call, para1),
  2: (call, { para1 }) => offerTreasures(call, para1),
  3: (call, { para1 }) => offer(call, para1, ofBegunMenus(call)),
  4: (call, { para1 }) =>
    offer(
      call,
      para1,
      takeable(call, (id) => !call.player.rogue.ownEntries[id]),
    ),
  5: (call, { para1, para2 }) =>
    give(
      call,
      para1,
      takeable(call, (id) => tab.rogueBless[id]!.quality === para2),
    ),
  6: (call, { para1 }) => give(call, para1, takeable(call)),
  7: (call, { para1 }) => give(call, para1, ofBegunMenus(call)),
  8: (call, { para1 }) => heal(call, para1),
  9: (call, { para1 }) => heal(call, -para1),
  10: (call, { para1 }) => lend(call, para1),
  // The next three add to what earlier stops left, while type 14 replaces the discount.
  11: ({ own: { way } }, { para1 }) => void (way.more += para1),
  12: ({ own: { way } }, { para1 }) => void (way.fewer += para1),
  13: ({ own: { way } }, { para1 }) => void (way.free += para1),
  14: ({ player: { rogue } }, { para1 }) => void (rogue.event = { TradeDiscount: para1 }),
  16: (call, { para1 }) => grant(call, [[ItemEnum.RogueCoin, para1]]),
  // Takes only what is there when the purse holds less: a price of 50 with 30 coins costs 30.
  17: (call, { para1 }) => pay(call, ItemEnum.RogueCoin, Math.min(para1, countOf(call, ItemEnum.RogueCoin))),
};
const WAKE = 15;

/** Runs a script, and the stop is over. Those that wake people up wait until the player says whom. */
export function run(call: Call, script: number, stage: number): { id: number } {
  const row = tab.roguescript[script]!;
  if (row.type === WAKE) call.own.way.waking = { stage, script };
  else {
    // The effect comes before pass, which raises progress and may deal a new story's cards.
    effects[row.type]!(call, row);
    pass(call, stage);
  }
  return { id: script };
}

export function wake(call: Call, script: number, chosen: readonly number[]): void {
  const { waking } = call.own.way;
  const { heroes } = call.player.rogue.battleInfo;
  const { para1 = 0, para2 = FULL } = tab.roguescript[waking.script] ?? {};
  if (!waking.stage || script !== waking.script) throw new Refusal(RET.RogueStageNotEntered);
  // Another choice may have ended the stop meanwhile.
  offered(call, waking.stage, () => true);
  const crew = crewOf(call.player);
  // Each must be of the crew, at exactly 0 (no entry means unhurt) and named once. An empty choice
  // fits too and ends the stop with nobody woken.
  const asleep = chosen.every((id, i) => crew.includes(id) && heroes[id] === 0 && chosen.indexOf(id) === i);
  if (!asleep || chosen.length > para1) throw new Refusal(RET.RogueNoDiedHero);
  for (const id of chosen) heroes[id] = para2;
  pass(call, waking.stage);
  call.own.way.waking = { stage: 0, script: 0 };
}
