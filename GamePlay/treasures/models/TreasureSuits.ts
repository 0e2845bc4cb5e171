import { tab } from "#content/tab";
import type { SkillBase } from "#content/tables/skills/skillBase";
import type { SkillPlayer } from "#content/tables/skills/skillPlayer";
import type { TreasureSuit } from "#content/tables/treasures/treasureSuit";
import { getModel } from "#main/ModelManager";
import { SystemUtils } from "#shared/SystemUtils";
import { getLoaclDataWithUId } from "#uikit/playerStorage";
import { skillAt } from "../rules/suitWords";
import { lentByTreasures } from "../rules/talentRules";
import { CAST, castPower, isComplete, starOf, suitOfSkill, suitStar } from "../rules/treasureRules";
import { TreasureAlbum } from "./TreasureAlbum";

/** A skill that can be used now; without a suit it is one of everybody's. */
export interface UsableSkill {
  suitCfg?: TreasureSuit;
  /** A row of skillPlayer; of suits that are always in effect also of skillBase. */
  id: number;
  treasureSkillId: number;
}
export const SEEN = "TreasureSkillLayer_redMap";
const LINES = 4;
const SLOTS = [1, 2, 3, 4];
const PVE = 0;

/** Suits of treasures and the skills that they wake. */
export class TreasureSuits extends TreasureAlbum {
  private talents: number[] | undefined;
  protected override changed(): void {
    this.talents = undefined;
  }

  // ---- suits ----
  /** `kind`: 1 those that are begun, 2 by quality, 3 by kind of skill; `direction` 1 upwards, -1 downwards. */
  getSuitList(kind?: 1 | 2 | 3, direction?: 1 | -1): TreasureSuit[] {
    const begun = ({ treasure }: TreasureSuit): number => Number(treasure.some((id) => this.getTreasureInfo(id)));
    const all = (Object.values(tab.treasureSuit) as TreasureSuit[])
      .filter(
        (suit) => suit.treasure.every((id) => this.checkTreasureCanShow(id)) && (begun(suit) || !this.isShy(suit)),
      )
      .sort((a, b) => a.order - b.order);
    if (!kind || !direction) return all;
    const by = { 1: begun, 2: ({ color }: TreasureSuit) => color, 3: ({ skillType }: TreasureSuit) => -skillType }[
      kind
    ];
    return all.sort((a, b) => direction * (by(a) - by(b)));
  }
  getSuitStarLv(suit: number): number | undefined {
    return tab.treasureSuit[suit] && suitStar(suit, this.getTreasureData());
  }
  checkSuitActive(suit: number): boolean {
    return isComplete(suit, this.getTreasureData());
  }
  checkNewSuitActive(treasure: number): boolean {
    const { suit } = tab.treasure[treasure] ?? {};
    return !!suit && this.checkSuitActive(suit);
  }
  /** Suits never call. */
  checkSuitRed(): boolean {
    return false;
  }
  getSuitActSkill(suit: number): readonly [kind: 1 | 2, skill: number] {
    return skillAt(suit, this.getSuitStarLv(suit) ?? 0);
  }
  getSuitSkillInfo(suit: number): {
    currLv: number;
    suitCfg: TreasureSuit;
    skillId: number;
    skillCfg: SkillBase | SkillPlayer;
    lab: number;
    list: { lv: number; skill: readonly [kind: 1 | 2, skill: number] }[];
  } {
    const suitCfg = tab.treasureSuit[suit]!;
    const [kind, skillId] = this.getSuitActSkill(suit);
    const cast = kind === 2 ? tab.skillPlayer[skillId]! : undefined;
    return {
      currLv: this.getSuitStarLv(suit)!,
      suitCfg,
      skillId,
      skillCfg: cast ?? tab.skillBase[skillId]!,
      lab: cast?.lab ?? 0,
      list: tab.treasureSkill[suitCfg.skillIndex]!.skill.map((skill, i) => ({ lv: i + 1, skill })),
    };
  }
  /** Around the present star: two that are reached and two that are not, where there are so many. */
  getSuitSkillDesList(suit: number): number[] {
    const { skillDes } = tab.treasureSuit[suit]!;
    const star = this.getSuitStarLv(suit) ?? 0;
    const next = skillDes.findIndex((from) => from > star);
    const first = (next < 0 ? skillDes.length : next) - LINES / 2;
    const start = Math.max(Math.min(first, skillDes.length - LINES), 0);
    return skillDes.slice(start, start + LINES);
  }
  getActivedTals(refresh = false): readonly number[] {
    if (refresh) this.talents = undefined;
    return (this.talents ??= lentByTreasures(this.getTreasureData()));
  }

  // ---- skills for the slots of a team ----
  /** What an active treasure casts at its star. */
  getTreasureSkill(treasure: number): number | undefined {
    return tab.treasure[treasure]?.skill?.[starOf(this.getTreasureInfo(treasure)) - 1];
  }
  /** Those that are cast, or with `passive` those that need no slot; everybody's own are always among them. */
  getTreasureSuitIdByMainSkill(passive = false): UsableSkill[] {
    const suits = Object.values(tab.treasureSuit).flatMap((suitCfg): UsableSkill[] => {
      const fits = (suitCfg!.skillType === CAST) !== passive && this.checkSuitActive(suitCfg!.id);
      if (!fits) return [];
      const [, id] = this.getSuitActSkill(suitCfg!.id);
      return [{ suitCfg, id, treasureSkillId: suitCfg!.skillIndex }];
    });
    const own = (tab.initial[1]?.treasureSkill ?? []).filter((id) => SystemUtils.isOpen(`skill${id}`));
    return [...suits, ...own.map((id) => ({ id: tab.treasureSkill[id]!.skill[0]![1], treasureSkillId: id }))];
  }
  getSuitIdByTreasureSkillId(treasureSkill: number): number | undefined {
    return suitOfSkill(treasureSkill);
  }
  getSkillIdByTreasureSkillId(treasureSkill: number): number | undefined {
    const suit = suitOfSkill(treasureSkill);
    return suit && this.checkSuitActive(suit) ? this.getSuitActSkill(suit)[1] : undefined;
  }
  getTreasureSkillPower(treasureSkill: number): number {
    return castPower(treasureSkill, this.getTreasureData());
  }

  // ---- what is new ----
  private hasUnseen(passive: boolean): boolean {
    const seen = (getLoaclDataWithUId(SEEN) ?? {}) as { [suit: number]: true };
    return this.getTreasureSuitIdByMainSkill(passive).some(({ suitCfg }) => suitCfg && !seen[suitCfg.id]);
  }
  getNewShow(): boolean {
    return this.hasUnseen(false);
  }
  getNewShowB(): boolean {
    return this.hasUnseen(true);
  }
  treasrueBSkillRed(): boolean {
    return this.getNewShow() || this.getNewShowB();
  }
  /** A slot is empty and there is something for it, or a skill is new. */
  getSkillRed(): boolean {
    const skills = getModel("FormationModel").getDataByType(PVE)?.[0]?.skills ?? {};
    const more = this.getTreasureSuitIdByMainSkill().length > Object.keys(skills).length;
    const free = SLOTS.some((slot) => !skills[slot] && SystemUtils.isOpen(`skill${slot}`));
    return (more && free) || this.treasrueBSkillRed();
  }
}
