// What the board says about a team, as things stand now.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import type { Team } from "#proto/gen/messages";
import { HeroesUtils } from "../../heroes/HeroesUtils";
import { type FormationType, FormationUtils, SEATS } from "../FormationUtils";
import { campGoal, countCamps, heroesOf, seatsOf } from "../teams";
import type { SeatLook } from "./BoardSeat";
import type { StageLook } from "./BoardStage";

export const levelText = (level: number): string => format(I18N("等级 {0}"), level);
const artOf = (id: number): string => getModel("HeroesModel").getHeroArtByHeroId(id, 1)!.art;
/** The picture of a hero or gun on the team's cart. */
export const standing = (id: number): string => `tex/ui/formation/stand/${artOf(id)}`;

/** `why`: what opens a seat that is still closed. */
export function stageLook(team: Team, why: (seat: number) => string | undefined): StageLook {
  const heroes = getModel("HeroesModel");
  const seats: { [seat: number]: SeatLook } = {};
  for (const seat of SEATS) {
    const place = team.grid[seat];
    if (!place) {
      seats[seat] = { opens: why(seat) };
      continue;
    }
    const { heroId: id, heroGridId } = place;
    seats[seat] = {
      hero: {
        id,
        art: artOf(id),
        name: HeroesUtils.nameOf(id, heroes.getGridStageByGridId(heroGridId)),
        level: levelText(heroes.getGridLevelByGridId(heroGridId)),
        camp: HeroesUtils.getHeroCampPath(id),
        job: HeroesUtils.getHeroJobPath(tab.heroBase[id]!.lb1),
      },
    };
  }
  const { gunId: id } = team;
  return {
    seats,
    gun: id
      ? { id, art: artOf(id), name: HeroesUtils.nameOf(id), level: levelText(heroes.getLairdData().level) }
      : undefined,
    camps: campLooks(heroesOf(team)),
  };
}

/** Gold asks for just one more. */
function campLooks(heroes: readonly number[]): StageLook["camps"] {
  const counts = countCamps(heroes);
  return Object.keys(tab.camp).map((key) => {
    const camp = Number(key);
    const count = counts[camp]!.campNum;
    const { next, reached } = campGoal(camp, count);
    const state = count + 1 === next ? "Near" : reached ? "On" : "";
    return { icon: HeroesUtils.getHeroCampPath(0, camp), count: `${count}/${next}`, state };
  });
}

const NO_SEAT = 9999;
/** Everybody who is owned: the team first, then the best. */
export function heroesInOrder(type: FormationType): number[] {
  const teams = getModel("FormationModel").getDataByType(type) ?? [];
  const codes = new Map(
    teams.flatMap(seatsOf).map(([seat, { heroId }]) => [heroId, FormationUtils.posSort[seat - 1]!] as const),
  );
  return Object.values(getModel("HeroesModel").getData().hero)
    .map(({ id, star }) => ({ id, star, row: tab.heroBase[id]!, seat: codes.get(id) ?? NO_SEAT }))
    .sort(
      (a, b) =>
        a.seat - b.seat ||
        b.row.qu - a.row.qu ||
        b.star - a.star ||
        a.row.lb2 - b.row.lb2 ||
        a.row.lb1 - b.row.lb1 ||
        a.id - b.id,
    )
    .map(({ id }) => id);
}
