import { HELPS_LISTED } from "#content/settings";
import { Setting } from "#content/tab";
import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import type { GuildHelper } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { playerName } from "#uikit/playerName";
import { helpDays } from "./helpDays";
import type prefab from "./UnionHelpRecordDialog.prefab";
import { APART, DAYS, dayHeight } from "./UnionHelpRecordDialog.prefab";

const WORDS = 5;

/** Who helped the player's wishes come true. */
export class UnionHelpRecordDialog extends BaseDialog<typeof prefab, { helperInfos?: GuildHelper[] } | undefined> {
  override oninit(): void {
    const { ui } = this;
    const days = helpDays(this.inData?.helperInfos ?? []);
    ui.none.visible = !days.length;
    ui.days.visible = ui.kept.visible = !ui.none.visible;
    if (!days.length)
      ui.none.show(I18N("还没有人帮过。许个愿，让大家知道。"), I18N("许个愿"), () => {
        this.close();
        if (!getModel("UnionModel").getOwnUnionHelp()) ShowDialog("unionHelp", "UnionHelpChooseDialog");
      });
    ui.kept.text = format(Lang("UNION_HELP_TEXT_21"), Setting[HELPS_LISTED]);
    const needed = days.reduce((sum, helps) => sum + dayHeight(helps.length) + APART, 0);
    ui.days.node.replace({ h: Math.min(needed, DAYS) });
    ui.days.show(days, (cell, helps) => {
      cell.date.text = DateTool.getTimeFormat(1000 * (helps[0]!.helpTime ?? 0), 3, true);
      cell.helps.show(helps, (line, { helpPlayerName, helpTime = 0, avatarInfo }) => {
        setHeadPicByAvatarInfo(line.head, avatarInfo);
        line.time.text = DateTool.getTimeFormat(1000 * helpTime, 4, true);
        // The same help always reads the same.
        const words = Lang(`UNION_HELP_RECORD_TEXT_${1 + (helpTime % WORDS)}`);
        line.words.text = format(words, helpPlayerName ? playerName(helpPlayerName) : I18N("有人"));
      });
    });
  }
}
