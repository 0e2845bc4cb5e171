/*
 * Lets a player's lord, grids, heroes and guns grow, each step checked first, then paid, then
 * written down. Levels and stages belong to the lord and to the grids, so they stay when another
 * hero is seated there; stars belong to the single hero or gun. The handlers only pick the record,
 * and one that does not exist reaches the functions as undefined and is refused.
 */
import { tab } from "#content/tab";
import { TaskCond } from "#content/tables/taskContent";
import { RET } from "#proto/RET";
import { type Grower, levelCap, levelCost, stageCost, teamReady } from "../../GamePlay/heroes/growthRules";
import { type Call, Refusal, type Service } from "../Call";
import { GOLD, grant, pay, STAGE_MATERIAL } from "../items";
import { wholeCount } from "../request";
import { did } from "../tasks";

interface Grows {
  level: number;
  stage: number;
}

function levelUp(call: Call, who: Grower, grows: Grows | undefined, levels: number): void {
  const lordLevel = call.player.heroes.laird.level;
  // The cap is held against the level to be reached, not the present one: 8 and 3 more need a cap
  // of at least 11.
  if (!grows || grows.level + wholeCount(levels) > levelCap(who, grows.stage, lordLevel))
    throw new Refusal(RET.Refused);
  pay(call, GOLD, levelCost(who, grows.level, levels));
  grows.level += levels;
  did(call, TaskCond.LevelUp, levels);
}

function advance(call: Call, who: Grower, grows: Grows | undefined): void {
  const cost = grows && stageCost(who, grows.stage, grows.level);
  // A cost of 0 is allowed; only undefined means that there is no step to take now.
  if (!grows || cost === undefined || !mayAdvance(call, who, grows.stage)) throw new Refusal(RET.Refused);
  pay(call, STAGE_MATERIAL, cost);
  grows.stage++;
}

/** Heroes stay behind the lord, and the lord waits for them. */
function mayAdvance({ player: { heroes, forms } }: Call, who: Grower, stage: number): boolean {
  // With the lord at stage 3 a grid at 2 may advance, one at 3 may not.
  if (who === "hero") return stage < heroes.laird.stage;
  const { grid = {} } = forms.forms.find(({ type }) => type === 0)?.team[0] ?? {};
  const seated = Object.values(grid).map(({ heroGridId }) => heroes.grids[heroGridId]?.level ?? 1);
  return teamReady(stage, seated, Object.keys(heroes.hero).length);
}

function starUp(call: Call, owned: { id: number; star: number } | undefined): void {
  // The row of the present star holds the price of the next; where there is none, growth ends.
  const cost = owned && tab.heroStar[owned.star]?.cost;
  if (!cost) throw new Refusal(RET.Refused);
  pay(call, tab.heroBase[owned.id]!.fr!, cost);
  owned.star++;
}

function merge(call: Call, id: number, type: 1 | 2): void {
  const row = tab.heroBase[id];
  const { hero, gun } = call.player.heroes;
  // Heroes and guns share the table, so the type keeps Merge from making a gun and GunMerge from
  // making a hero.
  if (row?.type !== type || !row.is || hero[id] || gun[id]) throw new Refusal(RET.Refused);
  pay(call, row.fr!, row.cn!);
  grant(call, [[id, 1]]);
}

export const Heroes: Service<"HeroesServer"> = {
  LairdUp: (call, { count }) => void levelUp(call, "lord", call.player.heroes.laird, count),
  LairdAdv: (call) => void advance(call, "lord", call.player.heroes.laird),
  HeroUp: (call, { count, gridId }) => void levelUp(call, "hero", call.player.heroes.grids[gridId], count),
  HeroAdv: (call, { gridId }) => void advance(call, "hero", call.player.heroes.grids[gridId]),
  HeroUpStar: (call, { id }) => void starUp(call, call.player.heroes.hero[id]),
  GunUpStar: (call, { id }) => void starUp(call, call.player.heroes.gun[id]),
  Merge: (call, { id }) => void merge(call, id, 1),
  GunMerge: (call, { id }) => void merge(call, id, 2),
};
