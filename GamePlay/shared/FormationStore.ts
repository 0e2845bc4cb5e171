import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { FormationGrid, Formations, Team } from "#proto/gen/messages";
import { type EditedForm, shownTeams } from "./editedTeams";
import { FormationType, FormationUtils } from "./FormationUtils";
import { freeIds, heroesOf, plainTeam, sameTeam, seatOf, seatsOf } from "./teams";

/** What listeners hear: the main line's first team changed, or a formation of another kind did. */
export enum FormationRefleshType {
  None,
  Change,
  Power,
  OtherFormation,
}
/** Teams that are still being edited: 1 as they will be saved, 2 as they are shown. */
export type ClientMode = 1 | 2;

/** Kinds with two teams, which are saved together once both are ready. */
const edited: ReadonlySet<FormationType> = new Set([
  FormationType.DuelAttack,
  FormationType.DuelDefense,
  FormationType.WarRoll,
]);
const TEAMS = 2;
const { PVE } = FormationType;
const copy = (teams: readonly Team[]): Team[] => structuredClone(teams) as Team[];

/** The saved formations, those being edited, and where heroes sit in them. */
export class FormationStore extends BaseModel<FormationRefleshType> {
  private forms: { [type: number]: Team[] } = {};
  private drafts: { [type: number]: Team[] } = {};

  // ---- what the server says ----
  setData({ forms }: Formations): void {
    this.forms = Object.fromEntries(forms.map(({ type, team }) => [type, team.map(plainTeam)]));
  }
  updateData({ forms }: Formations): void {
    const due = new Set<FormationRefleshType>();
    for (const { type, team } of forms) {
      const teams = team.map(plainTeam);
      const old = this.forms[type];
      // The main line fights with its first team only.
      const same = old && teams.every((t, i) => !old[i] || (type === PVE && i > 0) || sameTeam(old[i], t));
      if (!same) due.add(type === PVE ? FormationRefleshType.Change : FormationRefleshType.OtherFormation);
      this.forms[type] = teams;
    }
    // Whoever left the team leaves the growth of the seat there.
    if (due.has(FormationRefleshType.Change)) getModel("HeroesModel").getHeroData();
    for (const tag of [FormationRefleshType.Change, FormationRefleshType.OtherFormation])
      if (due.has(tag)) this.reflashData(tag);
  }
  /** Deleted: the main line's formation stands in again. */
  resetData(type: FormationType): void {
    if (!this.forms[type]) return;
    delete this.forms[type];
    this.reflashData(FormationRefleshType.OtherFormation);
  }

  // ---- teams ----
  getDataByType(type: FormationType, fallbackToPVE = false, clientMode?: ClientMode): Team[] | null {
    if (clientMode) return this.getFormationDataByType(type, clientMode);
    return this.forms[type] ?? (fallbackToPVE ? this.forms[PVE] : null) ?? null;
  }
  getFormationDataByType(type: FormationType, clientMode: ClientMode): Team[] | null {
    if (!edited.has(type)) return this.forms[type] ?? null;
    return clientMode === 1 ? this.getSaveClientFormationDataByType(type) : this.getClientFormationDataByType(type);
  }
  protected team(type: FormationType, index: number, clientMode?: ClientMode): Team | undefined {
    return this.getDataByType(type, false, clientMode)?.[index];
  }

  // ---- teams being edited ----
  setSaveClientFormationData({ type, team }: EditedForm): void {
    this.drafts[type] = team;
  }
  getSaveClientFormationDataByType(type: FormationType): Team[] | null {
    return this.drafts[type] ? copy(this.drafts[type]) : null;
  }
  /** With what the other team has on places that are still empty here. */
  getClientFormationDataByType(type: FormationType, teamCount = TEAMS): Team[] | null {
    return this.drafts[type] ? shownTeams(copy(this.drafts[type]), teamCount) : null;
  }
  clearSaveClientFormationData(type: FormationType): void {
    delete this.drafts[type];
  }
  clearAllSaveClientFormationData(): void {
    this.drafts = {};
  }

  // ---- where heroes and guns are ----
  /** The place of a hero in lists; no code without a seat. */
  checInFormation(heroId: number, type = PVE, clientMode?: ClientMode): { code?: number } {
    const seats = (this.getDataByType(type, false, clientMode) ?? []).flatMap(
      (team) => seatOf(team, heroId)?.[0] ?? [],
    );
    return seats.length ? { code: FormationUtils.posSort[seats.at(-1)! - 1] } : {};
  }
  getHeroInFormation(heroId: number, type: FormationType, teamIndex: number, clientMode?: ClientMode): boolean {
    return this.getGridIdByHeroIdAndFormationType(heroId, type, teamIndex, clientMode) !== null;
  }
  getGridIdByHeroIdAndFormationType(
    heroId: number,
    type: FormationType,
    teamIndex: number,
    clientMode?: ClientMode,
  ): number | null {
    return seatOf(this.team(type, teamIndex, clientMode), heroId)?.[0] ?? null;
  }
  /** The growth seat, and the equipment seat, that a hero of the first team uses. */
  getPVEGridIdByHeroId(heroId: number, type = PVE): number | null {
    return seatOf(this.team(type, 0), heroId)?.[1].heroGridId ?? null;
  }
  getPVEEquipIdByHeroId(heroId: number, type = PVE): number | null {
    return seatOf(this.team(type, 0), heroId)?.[1].heroEquipId ?? null;
  }
  getPveGridPowerByHeroId(heroId: number): number | null {
    return seatOf(this.team(PVE, 0), heroId)?.[1].power ?? null;
  }
  getHeroTeamIndex(heroId: number, type = PVE, clientMode?: ClientMode): number | null {
    return found(this.getDataByType(type, false, clientMode), (team) => !!seatOf(team, heroId));
  }
  getGunTeamIndex(gunId: number, type = PVE, clientMode?: ClientMode): number | null {
    return found(this.getDataByType(type, false, clientMode), (team) => team.gunId === gunId);
  }

  // ---- who is in a team ----
  getHeroByFormationType(type = PVE, teamIndex = 0, clientMode?: ClientMode): FormationGrid[] {
    return seatsOf(this.team(type, teamIndex, clientMode)).map(([, place]) => place);
  }
  getHeroNumByFormationType(type = PVE, teamIndex = 0, clientMode?: ClientMode): number {
    return this.getHeroByFormationType(type, teamIndex, clientMode).length;
  }
  getHeroArrayByFormationType(type = PVE, teamIndex = 0, clientMode?: ClientMode, fallbackToPVE?: boolean): number[] {
    return heroesOf(this.getDataByType(type, fallbackToPVE, clientMode)?.[teamIndex]);
  }
  getGridDataByFormationType(type = PVE, teamIndex = 0): Team["grid"] | null {
    return this.team(type, teamIndex)?.grid ?? null;
  }
  /** On equal power the one on the lower seat. */
  getPowerMaxHeroIdByFormationType(type = PVE, teamIndex = 0): number | null {
    const places = Object.values(this.getGridDataByFormationType(type, teamIndex) ?? {});
    const best = places.reduce<FormationGrid | undefined>((a, b) => (b.power > (a?.power ?? 0) ? b : a), undefined);
    return best?.heroId ?? null;
  }
  getFreeFmHeroGridId(type: FormationType, teamIndex: number, clientMode?: ClientMode): number[] {
    return freeIds(this.team(type, teamIndex, clientMode), "heroGridId");
  }
  getFreeFmHeroEquipId(type: FormationType, teamIndex: number, clientMode?: ClientMode): number[] {
    return freeIds(this.team(type, teamIndex, clientMode), "heroEquipId");
  }

  compareOldAndNewFormationData(old: readonly Team[], now: readonly Team[] | null, teamIndex = 0): boolean {
    const [a, b] = [old[teamIndex], now?.[teamIndex]];
    return !a || !b || sameTeam(a, b);
  }
  compareFormationData(teams: readonly Team[], type = PVE, teamIndex = 0): boolean {
    return this.compareOldAndNewFormationData(teams, this.getDataByType(type), teamIndex);
  }
}

function found(teams: Team[] | null, f: (team: Team) => boolean): number | null {
  const i = teams?.findIndex(f) ?? -1;
  return i < 0 ? null : i;
}
