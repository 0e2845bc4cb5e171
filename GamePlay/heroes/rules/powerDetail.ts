// What a hero's power is made of, to compare it with the server's.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { camps } from "../../later/camps";
import { mining } from "../../later/mining";
import { streamers } from "../../later/streamers";
import { treasures } from "../../later/treasures";
import { union } from "../../later/union";
import { vehicles } from "../../later/vehicles";
import type { HeroRecord } from "../models/records";
import { ownParts, skinPower } from "./heroPower";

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

export function powerDetail(hero: HeroRecord, level: number, stage: number, star: number): PowerDetail {
  const heroes = getModel("HeroesModel");
  const { sc, scG, scE, scSt, lb1, lb2 } = tab.heroBase[hero.id]!;
  const { gear, set, item, awakening } = ownParts(hero, hero.equips);
  const [vehicle, vehicleShare] = vehicles.power(hero.bookId, hero.id);
  const [camp, mine] = [camps.power(lb2, lb1), mining.power()];
  const lord = tab.heroStage[heroes.getData().laird.stage]?.scE ?? 0;
  // The handbook gives no power yet.
  const handbook = { share: 0, flat: 0 };
  return {
    power: heroes.getHeroPower(hero, level, stage, star),
    heroBase: [sc, level, scG, (tab.heroStage[stage]?.sc ?? 0) / 1000, scE[stage - 1] ?? 0],
    addPro: [
      ...[vehicleShare, lord / 1000, handbook.share, set / 1000, camp.share / 10000, item[0] / 1000],
      ...[mine.share, streamers.power()],
    ],
    addPro2: [(tab.heroStar[star]?.sc ?? 1) / 1000, awakening[0] / 1000],
    add: [scSt[star - 1] ?? 0, handbook.flat, vehicle, item[1], awakening[1], union.power(lb1)],
    equipPower: gear,
    treasurePower: treasures.power(),
    treasureCareerPower: treasures.power(lb1),
    armsPower: camp.flat,
    headFramePower: getModel("UserModel").getTitleAttrAndPower().power,
    skinPower: skinPower(heroes.activeSkins),
    minerPower: mine.flat,
  };
}
