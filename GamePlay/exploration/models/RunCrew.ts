import { tab } from "#content/tab";
import type { SeasonHeroes } from "#content/tables/exploration/rogueAddition";
import { getModel } from "#main/ModelManager";
import type { Team } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { FormationType } from "#shared/FormationType";
import { heroesOf, seatsOf } from "#shared/teams";
import { showPowerRise } from "#uikit/rewards";
import { BENCH, blesses, type Favoured, favouredBy } from "../runRules";
import { RunRecord } from "./RunRecord";

export interface BenchedHero {
  id: number;
  power: number;
  stage: number;
  level: number;
  quality: number;
  /** The place in the main line's team, 9999 without one. */
  inFormation: number;
}
const NO_SEAT = 9999;

/** Where somebody is on the way. */
export enum Whereabouts {
  Out = 1,
  Bench,
  Team,
  Home,
}
/** Somebody and what is left of their health, 0 to 1. */
export interface Health {
  heroId: number;
  leftHpPer: number;
}

/** Who came along, how they feel, and how strong they are together. */
export class RunCrew extends RunRecord {
  // ---- the bench ----
  /** Heroes by slot; an empty slot has none or 0. */
  getStandByHeroData(): { [slot: number]: number } | null {
    return this._baseData.battleInfo?.candidate ?? null;
  }
  getHeroInStandPos(heroId: number): number | null {
    const bench = this.getStandByHeroData() ?? {};
    return BENCH.find((slot) => bench[slot] === heroId) ?? null;
  }
  checkHeroInStandBy(heroId: number): boolean {
    return this.getHeroInStandPos(heroId) !== null;
  }
  getStandByHeroDetailData(): BenchedHero[] {
    const [heroes, forms] = [getModel("HeroesModel"), getModel("FormationModel")];
    return this.benched.flatMap((one) => {
      const hero = heroes.getHeroDataByHeroId(one);
      if (!hero) return [];
      const { id, power, stage, level } = hero;
      const inFormation = forms.checInFormation(id).code ?? NO_SEAT;
      return { id, power, stage, level, quality: tab.heroBase[id]!.qu, inFormation };
    });
  }
  private get benched(): number[] {
    const bench = this.getStandByHeroData() ?? {};
    return BENCH.flatMap((slot) => bench[slot] || []);
  }

  // ---- how everybody feels ----
  /** What is left of a hero's health, 0 to 1. */
  getHeroHpByHeroId(heroId: number): number {
    return (this._baseData.battleInfo?.heroes[heroId] ?? 100) / 100;
  }
  /** The team of the way; until it is saved, the main line's stands in where a battle would take it. */
  protected teamOf(standIn = false): Team | undefined {
    return getModel("FormationModel").getDataByType(FormationType.Rogue, standIn)?.[0];
  }
  get seated(): number[] {
    return heroesOf(this.teamOf());
  }
  private feeling(heroId: number): Health {
    return { heroId, leftHpPer: this.getHeroHpByHeroId(heroId) };
  }
  /** Where somebody is; before the way has a team, who would fight for the main line's. */
  getHeroType(heroId: number): Whereabouts {
    if (heroesOf(this.teamOf(true)).includes(heroId))
      return this.getHeroHpByHeroId(heroId) > 0 ? Whereabouts.Team : Whereabouts.Out;
    return this.checkHeroInStandBy(heroId) ? Whereabouts.Bench : Whereabouts.Home;
  }
  /** All who came along and gain from a blessing: the team, the bench, and those who are out. */
  getChoseHeros(blessing: number): { id: number; type: Whereabouts }[] {
    const [kind, who] = tab.rogueBless[blessing]!.people;
    const all = kind === 3 ? who : Object.keys(tab.heroBase).map(Number);
    return all
      .filter((id) => blesses(blessing, id))
      .map((id) => ({ id, type: this.getHeroType(id) }))
      .filter(({ type }) => type !== Whereabouts.Home)
      .sort((a, b) => b.type - a.type);
  }
  getAllHeroPercent(): number {
    const all = [...this.seated, ...this.benched];
    const percents = all.map((id) => this._baseData.battleInfo?.heroes[id] ?? 100);
    return all.length ? percents.reduce((sum, hp) => sum + hp, 0) / all.length / 100 : 0;
  }
  /** Who could do with some soup; with mode 2 also those of the team who are well. */
  getAllHpNotFullHero(mode: 1 | 2 = 1): [list: Health[], byHero: { [heroId: number]: Health }] {
    const team = this.seated
      .map((id) => this.feeling(id))
      .filter(({ leftHpPer: hp }) => hp > 0 && (mode === 2 || hp < 1));
    const bench = this.benched.map((id) => this.feeling(id)).filter(({ leftHpPer: hp }) => hp > 0 && hp < 1);
    const list = [...team, ...bench];
    return [list, Object.fromEntries(list.map((one) => [one.heroId, one]))];
  }
  getAllDeadHero(): number[] {
    return [...this.seated, ...this.benched].filter((id) => this.getHeroHpByHeroId(id) <= 0);
  }
  getDieHeroInFormation(): boolean {
    return this.seated.some((id) => this.getHeroHpByHeroId(id) <= 0);
  }
  /** Somebody who came along still stands. */
  get anybodyUp(): boolean {
    return [...heroesOf(this.teamOf(true)), ...this.benched].some((id) => this.getHeroHpByHeroId(id) > 0);
  }

  // ---- who gains from the season ----
  private get additions(): SeasonHeroes[] {
    const { addition = [] } = tab.rogueSeason[this.getSeasonId()] ?? {};
    return addition.flatMap((id) => tab.rogueAddition[id] ?? []);
  }
  /** All of the season, also those whose time has not come or is over. */
  getSeasonAddHero(): Favoured {
    return favouredBy(this.additions);
  }
  /** As of now. */
  get heros(): Favoured {
    return favouredBy(this.additions.filter((row) => this.isOn(row)));
  }
  /** What each of both groups gains, in per mille. */
  get rates(): [much: number, little: number] {
    const [much = 0, little = 0] = tab.rogueAddition[this.getSeasonId()]?.upbuff.map(([, value]) => value) ?? [];
    return [much, little];
  }
  private isOn({ type, begin, finish }: SeasonHeroes): boolean {
    const now = getModel("UserModel").getServerTime();
    const moment = (text: string | number) => DateTool.getTimeByStrForServer(String(text)) / 1000 - now;
    const [from, to] =
      type === 1 ? [this.until(Number(begin)), this.until(Number(finish) + 1)] : [moment(begin), moment(finish)];
    return from < 0 && to > 0;
  }

  // ---- power ----
  /** The team's power with all that the adventure adds to it. */
  getAllPower(): number {
    return this.getAllChangePower(0);
  }
  /** The same without one blessing: what it was before that came. */
  getAllChangePower(without: number): number {
    const [much, little] = this.heros;
    const [more, less] = this.rates;
    const blessings = Object.keys(this._baseData.ownEntries ?? {}).map(Number);
    return seatsOf(this.teamOf()).reduce((sum, [, { heroId, power }]) => {
      const season = much.has(heroId) ? more : little.has(heroId) ? less : 0;
      const own = blessings
        .filter((id) => id !== without && blesses(id, heroId))
        .map((id) => tab.rogueBless[id]!.zhanli);
      return sum + [season, ...own].reduce((value, perMille) => value * (1 + perMille / 1000), power);
    }, 0);
  }
  /** Celebrates what a blessing has brought. */
  showPowerChange_Exp(callback?: () => void, lock = false, blessId = 0): void {
    const [oldPower, newPower] = [this.getAllChangePower(blessId), this.getAllPower()];
    if (oldPower !== newPower) showPowerRise({ oldPower, newPower, callback, lock });
  }
}
