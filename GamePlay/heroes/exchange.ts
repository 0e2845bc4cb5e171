// Somebody else takes a place on a team and with it the level, rank and gear there: who it is, whether the player means
// it, and then the change itself.
import { ShowDialog, ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import type { FormationGrid } from "#proto/gen/messages";
import { FormationType } from "#shared/FormationUtils";
import { exchanged } from "#shared/teamChanges";
import { seatOf } from "#shared/teams";

/** Whose place it is, and on which team. */
export interface Spot {
  heroId: number;
  formationType: FormationType;
  formationIndex?: number;
  /** Nobody there is the player's own: all of them have this growth. */
  lent?: { level: number; stage: number };
  /** The hero only shows there: the place is free, and whoever comes gets this. */
  free?: FormationGrid;
}

/** The hero's place there, with its growth; none for whoever is not on the team. */
export function placeOf({ heroId, formationType, formationIndex = 0, free }: Spot): FormationGrid | undefined {
  if (free) return free;
  const forms = getModel("FormationModel");
  const teams = forms.getSaveClientFormationDataByType(formationType) ?? forms.getDataByType(formationType, true);
  return seatOf(teams?.[formationIndex], heroId)?.[1];
}

export function confirmExchange(spot: Spot, switchId: number, rightCallback: () => void): void {
  const layerData = { title: I18N("无损换人"), leftLab: I18N("取消"), rightLab: I18N("确定") };
  ShowDialog("formationView", "FormationCommonDialog", { ...spot, type: 3, switchId, layerData, rightCallback });
}

/** In the main line's team, from the hero's own pages; `done` hears who came. */
export function exchangeInMainLine(heroId: number, done: (newcomer: number) => void): void {
  const spot: Spot = { heroId, formationType: FormationType.PVE };
  const exchange = (newcomer: number) => {
    const team = getModel("FormationModel").getDataByType(FormationType.PVE)![0]!;
    const form = { type: FormationType.PVE, team: [exchanged(team, heroId, newcomer)] };
    ask("FormationServer", "Save", { form }, () => {
      ShowTips(Lang("HERO_22"));
      done(newcomer);
    });
  };
  const switchCall = (newcomer: number) => confirmExchange(spot, newcomer, () => exchange(newcomer));
  ShowView("formationView", "FormationListDialog", { ...spot, switchCall });
}

/** How strong a hero is, or would be, with the growth of a place. */
export function powerOn(heroId: number, place: FormationGrid | undefined): number {
  const heroes = getModel("HeroesModel");
  const hero = heroes.getDataById(heroId)!;
  if (!place) return heroes.getHeroPower(hero);
  const { level, stage } = { level: 1, stage: 0, ...heroes.getGridDataByGridId(place.heroGridId) };
  const equips = heroes.getGridDataByGridId(place.heroEquipId)?.equips ?? [];
  return heroes.getHeroPower({ ...hero, equips }, level, stage);
}
