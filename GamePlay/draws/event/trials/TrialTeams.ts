/*
 * Answers questions about the team saved for a trial stage, read afresh each time from the theme
 * record that a subclass supplies through themeOf. The checks on heroes, gun, skills, camps and
 * bonds look only at the first saved team. Locks and lent guns come from the stage's table row
 * instead and need no saved team.
 */
import { tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { Team, TimeLimitDrawPSingleInfo } from "#proto/gen/messages";
import {
  activeBonds,
  type Bond,
  type CampCount,
  countCamps,
  emptyTeam,
  heroesOf,
  plainTeam,
  seatOf,
} from "#shared/teams";
import { fixedHeroes, fixedOn, seatOrder, TRIAL, trialStar } from "./trialRules";

/** A trial stage: of which event, in which of its themes. */
type Trial = [openId: number, themeId: number, stageId: number];

/** The teams with which the player tries a star. */
export abstract class TrialTeams<Tag> extends BaseModel<Tag> {
  abstract themeOf(openId: number, themeId: number): TimeLimitDrawPSingleInfo | undefined;

  /**
   * An absent theme, an absent stage and an empty team list all count as nothing saved: the result
   * is null, or one empty team with withDefault.
   */
  getFormationData(openId: number, themeId: number, stageId: number, withDefault = false): Team[] | null {
    const saved = this.themeOf(openId, themeId)?.formation[stageId]?.team;
    return saved?.length ? saved.map(plainTeam) : withDefault ? [emptyTeam()] : null;
  }
  private team(...trial: Trial): Team | undefined {
    return this.getFormationData(...trial)?.[0];
  }
  checInFormation(heroId: number, ...trial: Trial): boolean {
    return this.getGridId(heroId, ...trial) !== null;
  }
  /**
   * Gun 0 is never in the team, even when the saved gunId is 0 too.
   */
  checkGunInFormation(gunId: number, ...trial: Trial): boolean {
    return !!gunId && this.team(...trial)?.gunId === gunId;
  }
  checkSkillInFormation(skillId: number, ...trial: Trial): boolean {
    return Object.values(this.team(...trial)?.skills ?? {}).some(({ id }) => id === skillId);
  }
  getGridId(heroId: number, ...trial: Trial): number | null {
    return seatOf(this.team(...trial), heroId)?.[0] ?? null;
  }
  /** Growth that nobody on the team uses, in the order in which seats are taken. */
  getFreeFmHeroGridId(...trial: Trial): number[] {
    // Growth goes by heroGridId, which can differ from the seat's key. With the order 3, 4, 5, 6,
    // 1, 2 and growth 3 and 1 in use, 4, 5, 6, 2 remain.
    const used = Object.values(this.team(...trial)?.grid ?? {}).map(({ heroGridId }) => heroGridId);
    return seatOrder(trial[2]).filter((seat) => !used.includes(seat));
  }
  getGirdPosLockStatus(stageId: number, seat: number): boolean {
    return !!fixedOn(stageId, seat);
  }
  getLockHeroData(stageId: number): number[] {
    return fixedHeroes(stageId);
  }
  getFormationCampNum(...trial: Trial): { [camp: number]: CampCount } | undefined {
    const team = this.team(...trial);
    return team && countCamps(heroesOf(team));
  }
  /** All skills are open. */
  getFormationFateData(...trial: Trial): Bond[] | null {
    const heroes = getModel("HeroesModel");
    const bonds = activeBonds(heroesOf(this.team(...trial)), (id) => {
      const { skills } = heroes.getNotHaveHeroDataById(id, heroes.HeroMaxStage, trialStar(trial[2], id))!;
      return Object.values(skills).flatMap(({ lock, skillId }) => (lock ? [] : skillId));
    });
    return bonds.length ? bonds : null;
  }

  // ---- the guns that a stage lends ----
  getAllGunData(stageId: number) {
    // An unknown stage lends nothing, but each lent id needs a row in heroBase, since its qu is
    // read at once.
    return (tab.ysg[stageId]?.zp ?? []).map((id) => {
      const config = tab.heroBase[id]!;
      return { config, use: 0, lock: 1, qu: config.qu, star: TRIAL.star };
    });
  }
  getGunDataById(id: number) {
    return { id, star: TRIAL.star, power: null };
  }
}
