// The way to the ladder of duels, and what it says of itself from outside.
import { ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { ask, enter } from "#net/ask";
import { DateTool } from "#shared/DateTool";
import type { Line } from "../../shell/hub/rooms";
import { SeasonTime } from "./RollArenaModel";
import { showDuelBoard } from "./showDuelBoard";

const ladder = () => getModel("RollArenaModel");

export const duelsRest = (): boolean => ladder().season?.type === SeasonTime.Between;
/** Between seasons there is only the last one's leaderboard to see. */
export function enterDuels(): void {
  if (ViewManager.Instance().getCurViewName() === "RollArenaView") return;
  if (duelsRest()) return showDuelBoard();
  enter("DuelServer", "Enter", {}, ({ duelGame }) => {
    ladder().setEnterData(duelGame);
    ShowView("rollArena", "RollArenaView");
  });
}

export function duelLines(): Line[] {
  const { type, left = 0 } = ladder().season ?? {};
  const time = format(I18N("剩余：{0}"), DateTool.leftTimeFormat(left));
  const rank = ladder().getMyMainRank();
  const clock = { icon: "tex/ui/icon/clock", text: type === SeasonTime.Runs ? time : I18N("休赛中") } as const;
  return [clock, { text: rank ? format(I18N("第{0}名"), rank) : I18N("暂无排行") }];
}
/** The player's place, for the lines. */
export const askForPlace = (): void =>
  ask("DuelServer", "GetCrossSelfRank", {}, ({ myRank = 0 }) => ladder().setMyMainRank(myRank));
