import { tab } from "#content/tab";
import type { CampAddition } from "#content/tables/formations/campAddition";
import { BattleMode } from "../sim/enums";
import { type Attrs, addValues, newAttrs } from "./attrs";
import { heroRow } from "./growth";
import type { ServerBattleInfo, ServerFighterInfo, ServerHero } from "./server";

export interface ArmsInfo {
  /** In ten-thousandths: for everyone, by camp, by job. */
  baseAddPro: number;
  campAddPro: number[];
  jobAddPro: number[];
  attr: Attrs;
}

/** The seats of the camps and who stands on them. */
export function getArmsInfo(arms: ServerFighterInfo["arms"], army: ServerFighterInfo["army"]): ArmsInfo {
  const info: ArmsInfo = { baseAddPro: 0, campAddPro: [], jobAddPro: [], attr: newAttrs() };
  let staffed = 0;
  for (const camp in arms)
    for (const grid in arms[camp]!.grids) {
      const seat = tab.campInfo[grid]!;
      const { type, param } = tab.camp[seat.camp]!;
      const own = type === 1 ? info.campAddPro : info.jobAddPro;
      info.baseAddPro += seat.up;
      own[param] = (own[param] ?? 0) + seat.upEx;
      const { heroId, star } = arms[camp]!.grids[grid]!;
      if (!heroId || !star) continue;
      staffed++;
      const hero = heroRow(heroId);
      info.baseAddPro += hero.camp?.[star - 1] ?? 0;
      own[param]! += hero.campex?.[star - 1] ?? 0;
    }
  if (army?.level) addValues(info.attr, tab.campBonus[army.level]!.attr, staffed);
  return info;
}

type Counted = Pick<ServerHero, "id"> & Partial<ServerHero>;
/** By side, everybody who counts for the bonus of the camps. A match counts all its line-ups. */
export function campHeroes(server: ServerBattleInfo): [Counted[], Counted[]] {
  const { fighters = [], owner = [], target = [], stageAssist, typeId, stageId } = server;
  const all = (...sides: (ServerFighterInfo | undefined)[]) =>
    sides.flatMap((side) => Object.values(side?.hero ?? {})).filter((hero) => hero !== undefined);
  const boss = typeId === BattleMode.MBoss ? tab.mainBossStage[stageId!]!.wave.slice(1) : [];
  return [
    [...all(fighters[0], ...owner), ...(stageAssist ? [stageAssist] : [])],
    [...all(fighters[1], ...target), ...boss.map((id) => ({ id }))],
  ];
}
/** By side, how many heroes each camp has; some count twice. */
export function countBattleInfo(server: ServerBattleInfo): [number[], number[]] {
  const [own, enemy] = campHeroes(server);
  const count = (heroes: readonly Counted[], table = 0) => {
    const counts = [0, 0, 0, 0, 0];
    for (const { id } of heroes) {
      const { lb2, lb3 } = heroRow(id, table);
      counts[lb2]! += lb3 ? 2 : 1;
    }
    return counts;
  };
  return [count(own), count(enemy, Number(server.typeId === BattleMode.MBoss))];
}

/** What a line-up gets for having several heroes of a camp: of each camp the highest tier it reaches. */
export function countCampAddMap(counts: readonly number[], maxTier: number): Attrs {
  const attrs = newAttrs();
  for (const row of Object.values(tab.campAddition)) {
    const count = counts[row!.camp] ?? 0;
    for (let tier = maxTier; count > 0 && tier > 0; tier--) {
      const reached = row![`add${tier}` as keyof Pick<CampAddition, "add1">]?.filter(([heroes]) => count >= heroes);
      if (!reached?.length) continue;
      for (const [, attribute, value] of reached) attrs[attribute]! += value;
      break;
    }
  }
  return attrs;
}
