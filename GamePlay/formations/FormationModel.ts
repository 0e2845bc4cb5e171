import { tab } from "#content/tab";
import type { HeroBase } from "#content/tables/heroes/heroBase";
import { getModel } from "#main/ModelManager";
import { playerData } from "#main/playerData";
import type { Team } from "#proto/gen/messages";
import { startingTeams } from "#shared/editedTeams";
import { type ClientMode, FormationStore } from "#shared/FormationStore";
import { castableSkills, FormationType, FormationUtils, isSeatOpen } from "#shared/FormationUtils";
import { attackOf } from "#shared/teamChanges";
import { activeBonds, type Bond, type CampCount, countCamps, emptyTeam, heroesOf } from "#shared/teams";
import { bestFirst } from "../heroes/bestFirst";
import { teamBonus } from "../heroes/power/powers";
import { isVisible } from "../heroes/visible";

const { PVE } = FormationType;

/** The player's formations: their power, camps and bonds, and what waits to be done about them. */
export class FormationModel extends FormationStore {
  /** "Don't ask again", until the game ends. */
  private readonly quiet = new Set<string | number>();

  /** Powers are asked for when they are shown. */
  updatePower(): void {}

  // ---- what a team is worth ----
  getPowerByFormationType(type: FormationType, teamIndex: number, clientMode?: ClientMode): number {
    const kind = this.getDataByType(type, false, clientMode) ? type : PVE;
    const team = this.getDataByType(kind, false, clientMode)?.[teamIndex];
    if (!team) return 0;
    const heroes = getModel("HeroesModel");
    const own = heroesOf(team).map((id) => heroes.getHeroPowerById(id, kind, teamIndex, clientMode));
    const more = heroes.getGunDataById(team.gunId).power + teamBonus(playerData, team);
    return own.reduce((sum, power) => sum + power, more);
  }
  /** `extraHeroes` help from outside; without a type they count alone. */
  getFormationCampNum(
    type: FormationType | null,
    teamIndex = 0,
    extraHeroes: readonly { id: number }[] = [],
    clientMode?: ClientMode,
  ): { [camp: number]: CampCount } {
    const teams = type === null ? null : (this.getDataByType(type, false, clientMode) ?? this.getDataByType(PVE));
    const seated = Object.values(teams?.[teamIndex]?.grid ?? {}).map(({ heroId }) => heroId);
    return countCamps([...seated, ...extraHeroes.map(({ id }) => id)]);
  }
  getFormationHeroNumByJobId(job: number, type = PVE, teamIndex = 0, clientMode?: ClientMode): number {
    const heroes = this.getHeroArrayByFormationType(type, teamIndex, clientMode);
    return heroes.filter((id) => tab.heroBase[id]?.lb1 === job).length;
  }
  getFormationFateData(type = PVE, teamIndex = 0): Bond[] | null {
    const clientMode = (tab.bzxz[type]?.team ?? 1) > 1 ? 1 : undefined;
    const model = getModel("HeroesModel");
    const heroes = this.getHeroArrayByFormationType(type, teamIndex, clientMode, true);
    const bonds = activeBonds(heroes, (id) =>
      Object.values(model.getDataById(id, type, teamIndex, clientMode, true)?.skills ?? {})
        .filter(({ lock }) => !lock)
        .map(({ skillId }) => skillId),
    );
    return bonds.length ? bonds : null;
  }

  // ---- what waits ----
  getUnlockPosNum(): number {
    return Object.keys(FormationUtils.POS_TYPE.PVE).filter((seat) => isSeatOpen(Number(seat))).length;
  }
  /** A recommended line-up is complete, a seat is free for somebody who is owned, or a main gun is new. */
  getRedPoint(): boolean {
    const heroes = getModel("HeroesModel");
    if (getModel("GuideModel").isGuiding()) return false;
    return heroes.getFormationRed() || this.hasSeatToFill() || heroes.formationPveNewGun;
  }
  private hasSeatToFill(): boolean {
    const grid = this.getGridDataByFormationType() ?? {};
    const seated = new Set(Object.values(grid).map(({ heroId }) => heroId));
    const { AT_JIN, AT_YUAN } = FormationUtils.HERO_AT_TYPE;
    const free = Object.keys(getModel("HeroesModel").getData().hero).map(Number);
    const waiting = new Set(free.filter((id) => !seated.has(id)).map(attackOf));
    return Object.entries(FormationUtils.POS_TYPE.PVE).some(
      ([seat, allowed]) =>
        isSeatOpen(Number(seat)) && !grid[Number(seat)] && waiting.has(allowed[AT_YUAN] ? AT_YUAN : AT_JIN),
    );
  }
  /** One of two teams has a free seat, and somebody is free. */
  getTeamRedPoint(type: FormationType, teamIndex: number, clientMode?: ClientMode): boolean {
    if (tab.bzxz[type]?.team !== 2) return false;
    const teams = this.getDataByType(type) ?? this.getDataByType(type, false, clientMode);
    if (!teams?.[teamIndex]) return false;
    const filled = this.getHeroNumByFormationType(type, teamIndex, 1);
    const other = this.getHeroNumByFormationType(type, 1 - teamIndex, 1);
    return this.getUnlockPosNum() > filled && getModel("HeroesModel").getHeroNum() - filled - other > 0;
  }
  checkCanStartBattle(type: FormationType): boolean {
    const count = tab.bzxz[type]?.team;
    if (count !== 2) return count === 1;
    const teams = this.getDataByType(type) ?? this.getDataByType(type, false, 1) ?? [];
    return teams.length >= count && teams.every(({ grid, gunId }) => gunId || Object.keys(grid).length);
  }

  // ---- the start of two teams ----
  getClientFormationData(type: FormationType, teamCount = 1): Team[] {
    const heroes = getModel("HeroesModel");
    return (
      this.getDataByType(type) ??
      startingTeams(
        this.getDataByType(PVE)?.[0] ?? emptyTeam(),
        {
          heroes: this.getClientSortHeroData().map(({ id }) => id),
          guns: heroes.getOwnerGun().map(({ id }) => id),
          skills: castableSkills(),
        },
        teamCount,
      )
    );
  }
  /** Heroes without a seat in the main line's formation, the best first. */
  getClientSortHeroData() {
    return getModel("HeroesModel")
      .getSortHeroData()
      .filter(({ formationCode }) => formationCode > FormationUtils.maxPositionCount)
      .sort(bestFirst);
  }

  /** Owned guns, those whose parts are complete, and those that may already be known. */
  isShowGunInList({ config, lock, canMerge }: { config: HeroBase; lock?: number; canMerge?: number }): boolean {
    return !!lock || !!canMerge || isVisible(config);
  }

  setFmTipFlag(key: string | number): void {
    this.quiet.add(key);
  }
  getfmTipFlag(key: string | number): boolean {
    return this.quiet.has(key);
  }
}
