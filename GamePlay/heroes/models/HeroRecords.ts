import { tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { Formation, Heroes, HeroPowers, Team } from "#proto/gen/messages";
import type { ClientMode } from "#shared/FormationStore";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { heroSkills, skillStages } from "../rules/heroSkills";
import { MAIN_GUN } from "../rules/mainGun";
import {
  type GunRecord,
  gunRecord,
  type HeroRecord,
  type HeroState,
  heroRecord,
  lairdRecord,
  notOwned,
  type SeatRecord,
} from "./records";

const NEW_GUN = "FormationPveNewGun";
type Kind = Formation["type"];
const entries = <T>(map: { [id: number]: T }): [id: number, entry: T][] =>
  Object.entries(map).map(([id, entry]) => [Number(id), entry]);

/** The owned heroes, the seats on which they grow, the lord and the main guns. */
export class HeroRecords extends BaseModel<undefined, HeroState> {
  override _baseData: HeroState = { hero: {}, grids: {}, gun: {}, laird: lairdRecord({}) };
  /** Heroes who carry the growth of a seat, and what everybody is worth without one. */
  private readonly seated = new Set<number>();
  private unseatedPower: HeroPowers["powers"] = {};
  private newGun = false;
  private listed?: readonly number[];

  // ---- what the server says ----
  setData(heroes: Heroes): void {
    this._baseData = { hero: {}, grids: {}, gun: {}, laird: lairdRecord({}) };
    this.seated.clear();
    this.unseatedPower = {};
    this.updateData(heroes, false, true);
    this.newGun = !!getLoaclDataWithUId(NEW_GUN);
  }
  updateData(changes: Heroes, announcePower = true, isLogin = false): void {
    const { hero, grids, gun } = this._baseData;
    if (changes.laird) this._baseData.laird = lairdRecord(changes.laird);
    for (const [id, sent] of entries(changes.hero)) if (tab.heroBase[id]?.is) hero[id] = heroRecord(id, sent, hero[id]);
    for (const [id, sent] of entries(changes.grids)) {
      const old = grids[id];
      const equips = Object.hasOwn(sent, "equips") || !old ? sent.equips : old.equips;
      grids[id] = { level: sent.level || old?.level || 1, stage: sent.stage, equips };
    }
    for (const [id, sent] of entries(changes.gun)) {
      if (!tab.heroBase[id]?.is) continue;
      if (!isLogin && !gun[id]) this.formationPveNewGun = true;
      gun[id] = gunRecord(id, sent, gun[id]?.power);
    }
    for (const [id, power] of entries(changes.gunPower)) if (power && gun[id]) gun[id].power = power;
    if (!isLogin && Object.keys(changes.grids).length) this.getHeroData();
    if (announcePower) getModel("FormationModel").updatePower();
    this.reflashData();
  }
  updateHeroPowers({ powers }: HeroPowers): void {
    Object.assign(this.unseatedPower, powers);
    for (const [id, power] of entries(powers)) {
      const hero = this._baseData.hero[id];
      if (hero && !this.seated.has(id)) hero.power = power;
    }
    getModel("FormationModel").updatePower();
  }

  // ---- heroes ----
  getData(): HeroState {
    return this._baseData;
  }
  /** All owned heroes, with the growth that they have in the first team of this formation. */
  getHeroData(type: Kind = 0, fallback?: boolean): HeroState["hero"] {
    for (const id of this.seated) this.setHeroLevelAndStageByHeroId(id);
    this.seated.clear();
    this.seat(getModel("FormationModel").getDataByType(type, fallback)?.[0]);
    return this._baseData.hero;
  }
  /** One hero, with the growth that a team gives; of those who are not owned, what they would be. */
  getDataById(
    heroId: number,
    type: Kind = 0,
    teamIndex = 0,
    clientMode?: ClientMode,
    fallback?: boolean,
  ): HeroRecord | null {
    const hero = this._baseData.hero[heroId];
    if (!hero) return this.getNotHaveHeroDataById(heroId);
    this.seat(getModel("FormationModel").getDataByType(type, fallback, clientMode)?.[teamIndex]);
    return hero;
  }
  private seat(team: Team | undefined): void {
    for (const { heroId, heroGridId, heroEquipId, power } of Object.values(team?.grid ?? {})) {
      const hero = this._baseData.hero[heroId];
      if (!hero) continue;
      const { level = 1, stage = 0 } = this._baseData.grids[heroGridId] ?? {};
      this.setHeroLevelAndStageByHeroId(heroId, level, stage);
      hero.equips = this._baseData.grids[heroEquipId]?.equips ?? [];
      hero.power = power;
      this.seated.add(heroId);
    }
  }
  setHeroLevelAndStageByHeroId(heroId: number, level = 1, stage = 0): void {
    const hero = this._baseData.hero[heroId];
    if (!hero) return;
    if (hero.stage !== stage) hero.skills = heroSkills(heroId, hero.star, stage);
    Object.assign(hero, { level, stage, equips: [], power: this.unseatedPower[heroId] ?? 0 });
  }
  getHeroDataByHeroId(heroId: number): HeroRecord | null {
    return this._baseData.hero[heroId] ?? null;
  }
  getNotHaveHeroDataById(heroId: number, stage?: number, star?: number): HeroRecord | null {
    return notOwned(heroId, stage, star);
  }
  checkHaveHeroById(heroId: number): boolean {
    return !!this._baseData.hero[heroId];
  }
  ifHaveHero(heroId: number): boolean {
    return this.checkHaveHeroById(heroId);
  }
  /** The stages that open skills: by job, counted from 0, and by slot. */
  getSkillStage(): number[][] {
    return skillStages();
  }
  /** The heroes of the list that the player looks at, for pages that lead on through it. */
  getHeroListLayerData(): readonly number[] | undefined {
    return this.listed;
  }
  setHeroListLayerData(heroIds: readonly number[]): void {
    this.listed = heroIds;
  }
  getHeroNum(): number {
    return Object.keys(this._baseData.hero).length;
  }
  getHasHeroMaxStar(): number {
    return Math.max(0, ...Object.values(this._baseData.hero).map(({ star }) => star));
  }

  // ---- levels in the main line, whichever formation was looked at last ----
  protected mainSeatLevels(): number[] {
    return getModel("FormationModel")
      .getHeroByFormationType()
      .filter(({ heroId }) => this.ifHaveHero(heroId))
      .map(({ heroGridId }) => this.getGridLevelByGridId(heroGridId));
  }
  getHeroMostlevel(): number {
    return Math.max(this.getHeroNum() ? 1 : 0, ...this.mainSeatLevels());
  }
  getNowHeroAllLevel(): number {
    return this.mainSeatLevels().reduce((sum, level) => sum + level, 0);
  }

  // ---- seats ----
  getGridDataByGridId(gridId: number): SeatRecord | null {
    return this._baseData.grids[gridId] ?? null;
  }
  getGridLevelByGridId(gridId: number): number {
    return this._baseData.grids[gridId]?.level || 1;
  }
  getGridStageByGridId(gridId: number): number {
    return this._baseData.grids[gridId]?.stage ?? 0;
  }

  // ---- the lord and the main guns ----
  getLairdData(): HeroState["laird"] {
    const { laird } = this._baseData;
    laird.power = this.getGunDataById(this.mainGunId).power;
    return laird;
  }
  /** The gun that fights in the main line. */
  get mainGunId(): number {
    return getModel("FormationModel").getDataByType(0)?.[0]?.gunId ?? 0;
  }
  getGunDataById(gunId: number): Pick<GunRecord, "id" | "star" | "power"> & Partial<GunRecord> {
    return this._baseData.gun[gunId] ?? { id: gunId, star: 0, power: 0 };
  }
  getOwnerGun(): GunRecord[] {
    return Object.values(this._baseData.gun).filter(({ id, star }) => tab.heroBase[id]?.type === MAIN_GUN && star > 0);
  }
  /** A gun that was not yet looked at on the formation board. */
  get formationPveNewGun(): boolean {
    return this.newGun;
  }
  set formationPveNewGun(on: boolean) {
    this.newGun = on;
    setLoaclDataWithUId(NEW_GUN, on);
  }
}
