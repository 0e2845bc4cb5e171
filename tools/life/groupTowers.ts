/*
 * Climbs the camp tower that is open today and then collects what all the towers pay. A visit
 * first saves a team of admitted heroes for the open tower, then takes one floor after another
 * until the button's red dot goes out or a floor can't be passed, and asks for the stage, day and
 * progress rewards last. The loop reads the tower model again before each floor, so it relies on
 * every answer having reached the model by then.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { FormationType } from "#shared/FormationType";
import { inPlaceOfOthers } from "#shared/teamChanges";
import { heroesOf } from "#shared/teams";
import { CAMP_TOWERS, formationOf, nextFloor } from "../../GamePlay/pve/tower/towerRules";
import type { Habit } from "./playing/Habit";
import { sideFight } from "./playing/sideFight";

/** The main line's team, with others in place of those who have to wait outside. */
function gather(id: number): void {
  const camp = tab.towerZ[id]!.zy;
  const isAdmitted = (hero: number) => tab.heroBase[hero]!.lb2 === camp;
  const [team] = getModel("FormationModel").getDataByType(FormationType.PVE)!;
  const seated = heroesOf(team);
  // Strongest first, and without heroes who already have a seat, so that nobody is offered twice
  // as a substitute.
  const free = Object.values(getModel("HeroesModel").getHeroData())
    .sort((a, b) => b.power - a.power)
    .flatMap((hero) => (isAdmitted(hero.id) && !seated.includes(hero.id) ? hero.id : []));
  const form = { type: formationOf(id), team: [inPlaceOfOthers(team!, isAdmitted, free)] };
  ask("FormationServer", "Save", { form });
}

const towers = () => getModel("TowerCampModel");

/** The next floor of the one that is open today; false when nobody gets further. */
function climbs(id: number): boolean {
  const floor = nextFloor(id, towers().getCampTowerPassStageById(id));
  if (!floor) return false;
  // A floor with a type is passed by taking its reward, without a battle, so it needs no challenge
  // to be left.
  if (floor.type) {
    ask("TowerServer", "TakeCampStageReward", { id });
    return true;
  }
  if (!towers().getTowerCampChallengeTime()) return false;
  const won = sideFight(
    0,
    (begun) => ask("TowerServer", "BeginCampBattle", { id }, begun),
    (report) => ask("TowerServer", "EndCampBattle", report),
  );
  towers().setLocalRcord(!won);
  return won;
}

/** Climbs until one battle is lost, and takes what all floors together pay. */
export default {
  door: "tower1",
  glows: () => towers().getCampTowerMainRed(),
  visit() {
    const open = towers().getCurOpenCampTowerId();
    if (open && towers().getCampTowerBtnRed()) gather(open);
    while (open && towers().getCampTowerBtnRed() && climbs(open));
    for (const id of CAMP_TOWERS)
      if (towers().getSingleStageRewardRed(id)) ask("TowerServer", "TakeCampReward", { id });
    if (towers().getDailyRewardRed()) ask("TowerServer", "TakeCampDayReward", {});
    if (towers().getProgressRewardRed()) ask("TowerServer", "TakeCampMinReward", {});
  },
  news: () =>
    CAMP_TOWERS.flatMap((id) => {
      const floors = towers().getSingleCampTowerNum(id);
      // Rounds down to full tens, so the words change once in ten floors: 37 floors give floor 30,
      // and 9 give no news.
      return floors >= 10 ? [`group tower ${id}, floor ${10 * Math.floor(floors / 10)}`] : [];
    }),
} satisfies Habit;
