import { tab } from "#content/tab";
import type { SeasonHeroes } from "#content/tables/exploration/rogueAddition";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { Rogue } from "#proto/gen/messages";
import { DateTool } from "#uikit/DateTool";
import { FormationType } from "../formations/FormationType";
import { heroesOf, seatsOf } from "../formations/teams";
import { mergeChanges } from "../startup/player/mergeChanges";
import { BENCH, blesses, type Favoured, favouredBy } from "./runRules";

const DAY = 86_400;
const isEmpty = (value: unknown): boolean =>
  typeof value === "object" && value !== null && !Object.keys(value as object).length;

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

/** The adventure that the player is on: its stages, who sits on the bench, and how everybody feels. */
export class ExplorationModel extends BaseModel<void, Partial<Rogue>> {
  setData(record: Rogue): void {
    this._baseData = record;
    this.reflashData();
  }
  /** Blessings, treasures and the state of heroes come one by one; of everything else what came counts, unless it is empty. */
  updateData({ battleInfo, ownEntries, ownTreasures, talent, ...changes }: Rogue): void {
    const own = this._baseData;
    for (const [key, now] of Object.entries(changes)) if (!isEmpty(now)) Object.assign(own, { [key]: now });
    mergeChanges(own, { ownEntries, ownTreasures });
    if (battleInfo) own.battleInfo = mergeChanges(own.battleInfo, battleInfo);
    if (talent) own.talent = mergeChanges(own.talent, talent);
    this.reflashData();
  }
  getData(): Partial<Rogue> {
    return this._baseData;
  }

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
    const bench = this.getStandByHeroData() ?? {};
    const [heroes, forms] = [getModel("HeroesModel"), getModel("FormationModel")];
    return BENCH.flatMap((slot) => {
      const hero = heroes.getHeroDataByHeroId(bench[slot] ?? 0);
      if (!hero) return [];
      const { id, power, stage, level } = hero;
      const inFormation = forms.checInFormation(id).code ?? NO_SEAT;
      return { id, power, stage, level, quality: tab.heroBase[id]!.qu, inFormation };
    });
  }
  /** What is left of a hero's health, 0 to 1. */
  getHeroHpByHeroId(heroId: number): number {
    return (this._baseData.battleInfo?.heroes[heroId] ?? 100) / 100;
  }

  // ---- who gains from the season ----
  private get additions(): SeasonHeroes[] {
    const { addition = [] } = tab.rogueSeason[this._baseData.seasonId ?? 0] ?? {};
    return addition.flatMap((id) => tab.rogueAddition[id] ?? []);
  }
  /** All of the season, also those whose time has not come or is over. */
  getSeasonAddHero(): Favoured {
    return favouredBy(this.additions);
  }
  /** 1 much, 2 a little, 0 nothing, as of now. */
  getAddHeroValue(heroId: number): 0 | 1 | 2 {
    const [much, little] = favouredBy(this.additions.filter(isOn));
    return much.has(heroId) ? 1 : little.has(heroId) ? 2 : 0;
  }

  /** The team's power with all that the adventure adds to it. */
  getAllPower(): number {
    const [team] = getModel("FormationModel").getDataByType(FormationType.Rogue) ?? [];
    const { seasonId = 0, ownEntries = {} } = this._baseData;
    const [much = 0, little = 0] = tab.rogueAddition[seasonId]?.upbuff.map(([, value]) => value) ?? [];
    const blessings = Object.keys(ownEntries).map(Number);
    return seatsOf(team).reduce((sum, [, { heroId, power }]) => {
      const season = [0, much, little][this.getAddHeroValue(heroId)]!;
      const own = blessings.filter((id) => blesses(id, heroId)).map((id) => tab.rogueBless[id]!.zhanli);
      return sum + [season, ...own].reduce((value, perMille) => value * (1 + perMille / 1000), power);
    }, 0);
  }

  /** Somebody on the team still stands. */
  mayFight(): boolean {
    const [team] = getModel("FormationModel").getDataByType(FormationType.Rogue, true) ?? [];
    return heroesOf(team).some((id) => this.getHeroHpByHeroId(id) > 0);
  }
}

function isOn({ type, begin, finish }: SeasonHeroes): boolean {
  const user = getModel("UserModel");
  const opened = DateTool.getOclockime(user.serverOpenTime());
  const at = (moment: string | number, days: number) =>
    type === 1 ? opened + (Number(moment) - days) * DAY : DateTool.getTimeByStrForServer(String(moment)) / 1000;
  const now = user.getServerTime();
  return at(begin, 1) < now && now < at(finish, 0);
}
