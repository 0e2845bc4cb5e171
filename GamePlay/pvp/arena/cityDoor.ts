// Whether the city's cup is open to the player, and until when.
import { tab } from "#content/tab";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { DateTool } from "#shared/DateTool";
import { SystemUtils } from "#shared/SystemUtils";
import { cityStage } from "./arenaRules";

/** The server can close it. */
const SWITCH = 2;
const arena = () => getModel("ArenaModel");
const now = () => getModel("UserModel").getServerTime();
const strongEnough = () => (arena().getData().stage ?? 0) >= cityStage();
const stageName = () => Lang(tab.arenaStage[cityStage()]!.name);

/** Also after its end; whoever may not go in reads why. */
export function mayEnterCity(): boolean {
  const { cityOpenTime } = arena();
  const why = !SystemUtils.systemSwitch(SWITCH)
    ? Lang("ARENA_TIPS_2")
    : now() < cityOpenTime
      ? format(I18N("巅峰场在{0}后开启"), DateTool.timeTo(cityOpenTime, 8))
      : !strongEnough()
        ? format(I18N("达到{0}段位可参赛"), stageName())
        : !arena().getData().hasSignUp
          ? I18N("已错过报名阶段！")
          : "";
  if (why) ShowTips(why);
  return !why;
}

/** What stands beside its tab: when it opens or ends, and what is still missing. */
export function cityLook(): { text: string; open: boolean; runs: boolean } {
  const { cityOpenTime, seasonEndTime } = arena();
  const runs = now() > cityOpenTime && now() <= seasonEndTime;
  if (!SystemUtils.systemSwitch(SWITCH)) return { text: Lang("ARENA_TIPS_3"), open: false, runs: false };
  if (now() > seasonEndTime) return { text: I18N("已结束"), open: false, runs: false };
  const left = DateTool.timeTo(runs ? seasonEndTime : cityOpenTime, 8);
  const time = format(I18N(runs ? "{0}后结束" : "{0}后开启"), left);
  const need = strongEnough() ? "" : format(I18N("，达到{0}进入"), stageName());
  return { text: time + need, open: runs && strongEnough(), runs };
}
