import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { Roll_Wall_Status } from "../../GamePlay/pvp/championship/phases";
import type { Habit } from "./playing/Habit";

const model = () => getModel("RollWarModel");

const isOn = (): boolean => model().checkIsOpen() && model().getRollWarStatus() !== Roll_Wall_Status.None;

/** Cheers for the winner as often as the day allows; while the rounds are played nobody of these is here to bet. */
export default {
  door: "rollWar",
  visit() {
    ask("WarRollServer", "Enter", {});
    const { like, maxLike, top3Info } = model().getHallData();
    const [winner] = top3Info;
    for (let left = winner ? maxLike - like : 0; left; left--) ask("WarRollServer", "Like", { id: winner!.id! });
  },
  news() {
    const { seasonId } = model();
    const { myRank, top3Info } = model().getHallData();
    return [
      ...(isOn() ? [`championship ${seasonId}`] : []),
      ...(top3Info[0] ? [`a champion: ${top3Info.map(({ id }) => id)}`] : []),
      ...(myRank ? [`championship: place ${myRank}`] : []),
    ];
  },
} satisfies Habit;
