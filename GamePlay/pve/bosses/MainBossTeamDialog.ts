import { tab } from "#content/tab";
import type { CellOf } from "#engine/list/TableView";
import { BaseDialog, ShowDialog } from "#main/BaseView";
import type { View } from "#main/registry";
import { format, I18N } from "#main/text";
import { HttpUtils, type StoredReplay } from "#net/HttpUtils";
import type { AvatarInfo, MainBossRecord } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { getTimeFormat } from "#shared/dates/texts";
import { IconUtils } from "#uikit/IconUtils";
import { heroPicture } from "#uikit/icons/heroPicture";
import { setPowerNumberShow } from "#uikit/numbers";
import { playerName } from "#uikit/playerName";
import { showCrew } from "#uikit/popups/battles/showLineUp";
import type { ServerBattleInfo } from "../../battle/fighters/server";
import type { BattleResultRecord } from "../../battle/sim/types";
import { placeOf } from "./bossRules";
import type prefab from "./MainBossTeamDialog.prefab";
import { named } from "./rivals";

type Cell = CellOf<View<"MainBossTeamDialog">["ui"]["records"]>;
const best = ["power", "time", "first"] as const;
const [MINUTES_AND_SECONDS, DATE] = [4, 3];

/** The best victories over a rival. */
export class MainBossTeamDialog extends BaseDialog<typeof prefab, { stage: MainBossRecord; rival: number }> {
  private readonly replays = new Map<number, StoredReplay>();

  /** One battle can be the best in more than one way. */
  private get victories(): number[] {
    return [...new Set(best.map((of) => this.inData.stage[of] ?? 0))];
  }
  override oninit(): void {
    const { rival } = this.inData;
    this.showBoss(rival);
    this.refresh();
    for (const id of this.victories)
      HttpUtils.getBattleReplay(id, (replay) => {
        this.replays.set(id, replay);
        this.refresh();
      });
  }
  /** Whose people they have beaten. */
  private showBoss(rival: number): void {
    const { ui } = this;
    const { chapter, name, wave } = tab.mainBossStage[rival]!;
    const { name: bossName, pic, bubble, stageNum } = tab.mainBossChapter[chapter]!;
    ui.boss.show(`tex/hero/${pic}`);
    ui.bossName.text = bossName;
    ui.says.text = bubble;
    // The last rival is the boss in person.
    ui.guardPlace.visible = placeOf(rival).n < stageNum;
    ui.guard.show(heroPicture(wave[1]!));
    ui.rival.text = name;
  }
  private refresh(): void {
    const { stage } = this.inData;
    this.ui.records.show(
      this.victories,
      (cell, id) => {
        const ways = best.filter((of) => (stage[of] ?? 0) === id);
        this.fill(cell, ways, this.replays.get(id));
      },
      { report: (id) => this.showReport(this.replays.get(id)) },
    );
  }

  private fill(cell: Cell, ways: readonly (typeof best)[number][], replay: StoredReplay | undefined): void {
    const { info, result } = replay?.battleReplay ?? {};
    const fighter = (info as unknown as ServerBattleInfo | undefined)?.fighters?.[0];
    cell.report.visible = !!replay;
    cell.name.text = replay ? playerName(String(replay.name1 ?? "")) : "";
    IconUtils.setHeadPicByAvatarInfo(cell.head, fighter?.avatarInfo as Partial<AvatarInfo>, true);
    const told = {
      power: () => format(I18N("战力最低：{0}"), setPowerNumberShow(Number(fighter?.ftPower ?? 0))),
      time: () => format(I18N("赢得最快：{0}"), DateTool.getTiming(result?.battleTime ?? 0, MINUTES_AND_SECONDS)),
      first: () => format(I18N("首胜：{0}"), getTimeFormat(1000 * Number(replay?.time ?? 0), DATE, true)),
    };
    cell.what.text = replay ? ways.map((of) => told[of]()).join("\n") : "";
    showCrew(cell, Object.values(fighter?.hero ?? {}));
  }
  private showReport(replay: StoredReplay | undefined): void {
    const { info, result } = replay?.battleReplay ?? {};
    if (info && result)
      ShowDialog("common", "CommonBattleCountDialog", named(result as BattleResultRecord, info.stageId!));
  }
}
