import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ask } from "#net/ask";
import { dialogWd1_1 } from "#uikit/openPopups";
import { toTab } from "../../shell/tabs/toTab";
import { leavingCost } from "../recruiting";
import { UnionLevel } from "../titles";

const MINUTES = 60;

/** Says first what it costs. Whoever leads hands over the guild before, or closes it as the last one. */
export function askToLeave(title: UnionLevel, members: number): void {
  const leads = title === UnionLevel.HUIZHANG;
  if (leads && members > 1) return ShowTips(I18N("先把商会交给别人，再走不迟"));
  const { coins, minutes } = leavingCost(getModel("UnionModel").player.leaveNum ?? 0);
  const cost = format(I18N("{0}%的商会币得留在这儿。"), coins / 10);
  const wait = minutes ? format(I18N("{0}小时以后才能再加入别的商会。"), minutes / MINUTES) : "";
  dialogWd1_1({
    rxdesc: `${I18N(leads ? "您是最后一位，走了商会就关门。" : "真的要离开商会吗？")}\n${cost}${wait}`,
    callback1: () => ask("GuildServer", "Leave", {}, () => toTab(6)(undefined)),
  });
}
