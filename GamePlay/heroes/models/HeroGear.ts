import { attr } from "#content/attr";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { playerData } from "#main/playerData";
import type { Attrs } from "../../battle/fighters/attrs";
import { type EquipInfo, getEquipInfo, getExclusiveInfo, getHeroHangInfo, ownPieces } from "../../battle/fighters/gear";
import { getBaseAttr } from "../../battle/fighters/getBaseAttr";
import { checkEquips, checkPiece, EQUIP_ITEM, type EquipCheck, type PieceCheck } from "../../gear/equipment/equipRules";
import { strengths } from "../../strengths.gen";
import { growthPower } from "../rules/heroPower";
import { HeroMastery } from "./HeroMastery";
import type { HeroRecord } from "./records";

/** The badge of a seat: it counts the lowest of the four pieces. */
export interface EquipMaster {
  /** 0 without pieces. */
  masterLev: number;
  /** Percent by attribute. */
  attr: [attribute: number, percent: number][];
  /** Places of the pieces that are further than the badge. */
  qualityTab: number[];
  /** Number of its picture. */
  qu: number;
}
interface Core {
  atk: number;
  def: number;
  hp: number;
}

const whole = (attrs: Attrs): Attrs => attrs.map(Math.trunc);

/** What heroes wear and own: equipment of the seat, and the item that only this hero can have. */
export class HeroGear extends HeroMastery {
  // ---- equipment ----
  /** A copy that says which pieces of equipment the hero wears; records only know their kinds. */
  getHeroEquipId<H extends Pick<HeroRecord, "id" | "equips">>(hero: H): H {
    return { ...structuredClone(hero), equips: ownPieces(hero.id, hero.equips) };
  }
  getSingleEquipCanUp(piece: HeroRecord["equips"][number]): PieceCheck {
    const have = getModel("ItemModel").getCountByItemId(EQUIP_ITEM);
    return checkPiece(piece, this.getData().laird.level, have);
  }
  getHeroEquipCanUp({ equips }: Pick<HeroRecord, "equips">): EquipCheck {
    return checkEquips(equips.map((piece) => this.getSingleEquipCanUp(piece)));
  }
  /** A level or a quality can be paid for what the hero wears. */
  canRaiseGear(heroId: number): boolean {
    const { code, itemEnough } = this.getHeroEquipCanUp(this.getDataById(heroId)!);
    return !!code && !!itemEnough;
  }
  /** What the pieces are worth on this hero, together and each. */
  getEquipAttr(hero: HeroRecord): EquipInfo {
    const { id, stage, star, equips } = hero;
    const growth = { stage, star, lairdStage: this.getData().laird.stage };
    const pieces = { id, equips: ownPieces(id, equips) };
    const info = getEquipInfo(pieces, growth, this.getHeroBaseAttr(hero).bonuses);
    return { ...info, weaponAttr: whole(info.weaponAttr), weaponSingle: info.weaponSingle.map(whole) };
  }
  getEquipMasterData({ equips }: Pick<HeroRecord, "equips">): EquipMaster {
    const reached = ({ lv, num }: { lv: number; num: number }) =>
      equips.filter(({ quality }) => quality >= lv).length >= num;
    const last = Object.values(tab.weaponM)
      .filter((row) => reached(row!))
      .at(-1);
    const masterLev = last?.lv ?? 0;
    return {
      masterLev,
      attr: last ? masterAttr(last) : [],
      qualityTab: equips.flatMap(({ quality }, i) => (quality > masterLev ? [i] : [])),
      qu: masterLev,
    };
  }

  // ---- the hero's own item ----
  /** Of the hero and its equipment alone: what the player's other systems add stays out. */
  getExclusivePower(hero: HeroRecord): number {
    const who = { row: tab.heroBase[hero.id]!, hero, equips: hero.equips };
    const { gear } = strengths.equipment.power(playerData, who);
    const { systems = 0, flat = 0 } = strengths.ownItem.power(playerData, who) ?? {};
    const growth = strengths.awakening.power(playerData, who)?.growth;
    const byStar = who.row.scSt[hero.star - 1] ?? 0;
    return growthPower(hero, 0, { gear, systems, growth, flat: flat - byStar });
  }
  /** The hero with the item as it is now, and with its next level. */
  getExclusiveAttr(hero: HeroRecord, type = 0): { baseAttr: Core; nextAttr: Core } {
    const seat = getModel("FormationModel").getPVEGridIdByHeroId(hero.id, type);
    const { level, stage } = (seat && this.getGridDataByGridId(seat)) || { level: 1, stage: 0 };
    const growth = { stage, star: hero.star, lairdStage: this.getData().laird.stage };
    const heroHangInfo = getHeroHangInfo(hero);
    const at = (itemLevel: number): Core => {
      const exclusiveInfo = getExclusiveInfo(hero, itemLevel);
      const attrs = getBaseAttr(hero.id, 0, level - 1, { ...growth, exclusiveInfo, heroHangInfo });
      return { atk: Math.trunc(attrs[attr.atk]!), def: Math.trunc(attrs[attr.def]!), hp: Math.floor(attrs[attr.hp]!) };
    };
    const now = hero.exclusiveWeaponLevel;
    const next = tab.heroExclusiveUp[hero.id * 100 + now + 1] ? now + 1 : now;
    return { baseAttr: at(now), nextAttr: at(next) };
  }
}

/** What a row of the badge gives, in percent. */
export const masterAttr = ({ ac, hc }: { ac: number; hc: number }): EquipMaster["attr"] => [
  [attr.atk, ac / 10],
  [attr.hp, hc / 10],
];
