// Everybody in a war who is here hears at once what has happened in it.
import type { Init, S_Clash, SettleBox } from "#proto/gen/messages";
import type { Call, World } from "../../../Feature";
import { counters, gridsOf, peopleOn, type Side, tasksOf, type War } from "./state";

interface News {
  /** Posts that changed: of this side, by their numbers. */
  of?: Side;
  grids?: readonly number[];
  /** Whose own points and tasks changed. */
  people?: readonly number[];
}

export function tellWar(at: World | Call, war: War, { of, grids = [], people = [] }: News): void {
  const here = at.here();
  for (const [i, side] of war.sides.entries()) {
    const other = war.sides[1 - i];
    for (const id of peopleOn(side)) {
      if (!here.has(id)) continue;
      const { guildTask, playerTask } = tasksOf(side, id);
      const news: Init<Omit<S_Clash, "result">> = {
        [of === side ? "meGrids" : "enemyGrids"]: of && gridsOf(of, grids),
        meGuild: counters(side),
        enemyGuild: other && counters(other),
        guildTask,
      };
      if (people.includes(id))
        Object.assign(news, { player: { score: { score: side.people[id]!.points } }, playerTask });
      at.for(id)?.push("Clash.Notify", news);
    }
  }
}

/** Those of a side see which boxes are open. */
export function tellOfBox(at: World | Call, side: Side, player: number, box: Init<SettleBox>): void {
  const here = at.here();
  for (const id of peopleOn(side))
    if (here.has(id)) at.for(id)?.push("Clash.Notify", { settle: { takenInfos: { [player]: box } } });
}
