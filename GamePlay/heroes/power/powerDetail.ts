// What a hero's power is made of, to compare it with the server's.
import { tab } from "#content/tab";
import type { PlayerData } from "#main/playerData";

import { strengths } from "../../strengths.gen";
import type { Grown } from "../rules/heroPower";
import type { PowerBonuses, Strength, Who } from "./Strength";

export interface PowerDetail {
  power: number;
  /** At level 1, the level, by level, what the stage adds to that, and as it stands. */
  heroBase: [base: number, level: number, perLevel: number, stageShare: number, stagePower: number];
  /** Shares of vehicle, lord's stage, handbook, equipment set, camp and own item; mining and streamers in per mille. */
  addPro: number[];
  /** Shares of the star and the awakening: they count on top of the others. */
  addPro2: [star: number, awakening: number];
  /** As they stand: star, handbook, vehicle, own item, awakening, union. */
  add: number[];
  equipPower: number;
  treasurePower: number;
  treasureCareerPower: number;
  armsPower: number;
  headFramePower: number;
  skinPower: number;
  minerPower: number;
}

/** A system that is still to come adds nothing. */
export function powerDetail(
  data: PlayerData,
  who: Who,
  { level, stage, star }: Grown,
  now: number,
): Omit<PowerDetail, "power"> {
  const { sc, scG, scE, scSt } = who.row;
  const systems: { [name: string]: Strength | undefined } = strengths;
  const of = (name: string, part: keyof PowerBonuses) => systems[name]?.power?.(data, who, now)?.[part] ?? 0;
  const share = (name: string) => of(name, "systems") / 1000;
  const flat = (name: string) => of(name, "flat");
  return {
    heroBase: [sc, level, scG, (tab.heroStage[stage]?.sc ?? 0) / 1000, scE[stage - 1] ?? 0],
    addPro: [
      share("vehicles"),
      (tab.heroStage[data.heroes?.laird?.stage ?? 0]?.scE ?? 0) / 1000,
      ...["handbook", "equipment", "camps", "ownItem"].map(share),
      ...["mining", "streamers"].map((name) => of(name, "systems")),
    ],
    addPro2: [(tab.heroStar[star]?.sc ?? 1) / 1000, of("awakening", "growth") / 1000],
    add: [scSt[star - 1] ?? 0, ...["handbook", "vehicles", "ownItem", "awakening", "union"].map(flat)],
    equipPower: of("equipment", "gear"),
    treasurePower: flat("treasures"),
    treasureCareerPower: flat("treasuresOfJobs"),
    armsPower: flat("camps"),
    headFramePower: flat("titles"),
    skinPower: flat("skins"),
    minerPower: flat("mining"),
  };
}
