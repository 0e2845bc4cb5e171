import { ACTIVE_DAYS, WAR_NEEDS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { BaseDialog, HintSide, ShowHintView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import type { GuildPlayerInfo, SC_GetMembers } from "#proto/gen/messages";
import { DAY_SECS } from "#shared/dates/days";
import type prefab from "./UGvgUnsignUpDialog.prefab";

const BEST = 1;

/** What the guild still lacks for the war. */
export class UGvgUnsignUpDialog extends BaseDialog<typeof prefab, SC_GetMembers> {
  override oninit(): void {
    const { ui } = this;
    const { members } = this.inData;
    const [level, people, active] = Setting[WAR_NEEDS];
    const needs = [
      [Lang("UNION_HELP_TEXT_9"), getModel("UnionModel").getUnionLevel(), level],
      [I18N("成员{0}人"), members.length, people],
      [I18N("最近来过的{0}人"), members.filter(isActive).length, active],
    ] as const;
    ui.needs.show(needs, (cell, [what, has, needed]) => {
      const isMet = has >= needed;
      cell.what.text = format(what, needed);
      cell.has.text = `${has}/${needed}`;
      cell.has.visible = !isMet;
      cell.met.visible = isMet;
    });
    ui.prizes.show(tab.unionPvpRankTotal[BEST]!.award);
    ui.rules.onTap(() => ShowHintView("globalPrefab", "Wd5_7", ui.rules.node, HintSide.Below, { desc: "WAR_RULES" }));
  }
}
const isActive = ({ online, lastLoginOut, enterTime }: GuildPlayerInfo): boolean =>
  online || getModel("UserModel").getServerTime() - (lastLoginOut || enterTime) < DAY_SECS * Setting[ACTIVE_DAYS];
