import { BaseDialog, ShowDialog } from "#main/BaseView";
import type { View } from "#main/registry";
import { format, I18N } from "#main/text";
import { HttpUtils, type StoredReplay } from "#net/HttpUtils";
import type { AvatarInfo, MainBossRecord } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { IconUtils } from "#uikit/IconUtils";
import { setPowerNumberShow } from "#uikit/numbers";
import { playerName } from "#uikit/playerName";
import { showCrew } from "#uikit/popups/battles/showLineUp";
import type { ServerBattleInfo } from "../../battle/fighters/server";
import type { BattleResultRecord } from "../../battle/sim/types";
import type prefab from "./MainBossTeamDialog.prefab";
import { named } from "./rivals";

type Cell = Parameters<Parameters<View<"MainBossTeamDialog">["ui"]["records"]["show"]>[1]>[0];
const best = ["power", "time", "first"] as const;
const MINUTES_AND_SECONDS = 4;

/** The best victories over a rival. */
export class MainBossTeamDialog extends BaseDialog<typeof prefab, { stage: MainBossRecord }> {
  private readonly replays = new Map<number, StoredReplay>();

  override oninit(): void {
    const { stage } = this.inData;
    this.refresh();
    // One battle can be the best in more than one way.
    for (const id of new Set(best.map((of) => stage[of] ?? 0)))
      HttpUtils.getBattleReplay(id, (replay) => {
        this.replays.set(id, replay);
        this.refresh();
      });
  }
  private refresh(): void {
    const { stage } = this.inData;
    this.ui.records.show(best, (cell, of) => this.fill(cell, of, this.replays.get(stage[of] ?? 0)), {
      report: (of) => this.showReport(this.replays.get(stage[of] ?? 0)),
    });
  }

  private fill(cell: Cell, of: (typeof best)[number], replay: StoredReplay | undefined): void {
    const { info, result } = replay?.battleReplay ?? {};
    const fighter = (info as unknown as ServerBattleInfo | undefined)?.fighters?.[0];
    cell.report.visible = !!replay;
    cell.name.text = replay ? playerName(String(replay.name1 ?? "")) : "";
    IconUtils.setHeadPicByAvatarInfo(cell.head, fighter?.avatarInfo as Partial<AvatarInfo>, true);
    const told = {
      power: () => format(I18N("战力最低：{0}"), setPowerNumberShow(Number(fighter?.ftPower ?? 0))),
      time: () => format(I18N("赢得最快：{0}"), DateTool.getTiming(result?.battleTime ?? 0, MINUTES_AND_SECONDS)),
      first: () => format(I18N("最早打赢：{0}"), DateTool.getTimeFormat1(1000 * Number(replay?.time ?? 0), 2)),
    };
    cell.what.text = replay ? told[of]() : "";
    showCrew(cell, Object.values(fighter?.hero ?? {}));
  }
  private showReport(replay: StoredReplay | undefined): void {
    const { info, result } = replay?.battleReplay ?? {};
    if (info && result)
      ShowDialog("common", "CommonBattleCountDialog", named(result as BattleResultRecord, info.stageId!));
  }
}
