import { BaseDialog, ShowDialog } from "#main/BaseView";
import { format, I18N } from "#main/text";
import { HttpUtils, type StoredReplay } from "#net/HttpUtils";
import type { AvatarInfo } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import type { ServerBattleInfo } from "../../../battle/fighters/server";
import type { BattleResultRecord } from "../../../battle/sim/types";
import { IconUtils } from "../../IconUtils";
import { setPowerNumberShow } from "../../numbers";
import { showLineUp } from "./showLineUp";
import type prefab from "./Wd3_11.prefab";

export interface Passed {
  /** Stored battles: who cleared the stage first, and who with the least power. Nothing: nobody has. */
  passData?: { first: number; lowPower: number };
  /** The first of them. */
  battleData?: StoredReplay;
}
/** A day is enough. */
const DATE = 3;
type Side = ServerBattleInfo["fighters"] & object;

/** How others have cleared a stage. */
export class Wd3_11 extends BaseDialog<typeof prefab, Passed> {
  /** By tab, as far as they were fetched. */
  private readonly records: (StoredReplay | undefined)[] = [];

  override oninit(): void {
    const { record, none, tabs, report } = this.ui;
    const { passData, battleData } = this.inData;
    record.visible = !!passData && !!battleData;
    if (!passData || !battleData)
      return none.show(I18N("还没有人通关。您来当第一个？"), I18N("战斗"), () => this.close());
    let shown = battleData;
    const show = (replay: StoredReplay) => {
      shown = replay;
      this.show(replay);
    };
    this.records[0] = battleData;
    const ids = [passData.first, passData.lowPower];
    tabs.changed = (tab) => {
      const known = this.records[tab];
      if (known) return show(known);
      HttpUtils.getBattleReplay(ids[tab]!, (replay) => {
        this.records[tab] = replay;
        if (tabs.chosen === tab) show(replay);
      });
    };
    report.onTap(() =>
      ShowDialog("common", "CommonBattleCountDialog", shown.battleReplay.result as BattleResultRecord),
    );
    this.show(battleData);
  }

  private show({ name1, time, battleReplay }: StoredReplay): void {
    const { head, name, power, time: when } = this.ui;
    const side = (battleReplay.info!.fighters as unknown as Side)[0]!;
    IconUtils.setHeadPicByAvatarInfo(head, side.avatarInfo as Partial<AvatarInfo>, true);
    name.text = String(name1 ?? "");
    power.text = setPowerNumberShow(Number(side.ftPower ?? 0));
    when.text = format(I18N("通关时间：{0}"), DateTool.getTimeFormat(1000 * Number(time ?? 0), DATE, true));
    showLineUp(this.ui, side);
  }
}
