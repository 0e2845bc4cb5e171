// The way into the arena, and what it says of itself from outside.
import { tab } from "#content/tab";
import { ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { enter } from "#net/ask";
import { DateTool } from "#shared/DateTool";
import type { Line } from "../../shell/hub/rooms";

const arena = () => getModel("ArenaModel");

export function enterArena(): void {
  if (ViewManager.Instance().getCurViewName() === "ArenaView") return;
  // What the server forgets with the answer.
  const places = { peakOldRank: arena().getPeakOldRank(), peakNewRank: arena().getPeakNewRank() };
  enter("ArenaServer", "Enter", {}, (entered) => {
    arena().setEnterData(entered);
    ShowView("arena", "ArenaView", places);
  });
}

export function arenaLines(): Line[] {
  const { stage = 0, score = 0 } = arena().getData();
  const left = DateTool.secondsTo(arena().seasonEndTime);
  const time = left > 0 ? format(I18N("剩余：{0}"), DateTool.leftTimeFormat(left)) : I18N("赛季已结束");
  const name = tab.arenaStage[stage]?.name;
  const league = name ? `${Lang(name)} ${score}` : I18N("暂无段位");
  return [{ icon: "tex/ui/icon/clock", text: time }, { text: league }];
}
/** Somebody has taken the player's place in the city. */
export const isOvertaken = (): boolean => {
  const [before = 0, now = 0] = [arena().getPeakOldRank(), arena().getPeakNewRank()];
  return !!before && now > before;
};
