import { tab } from "#content/tab";
import type { Bar } from "#engine/controls";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { send } from "#net/ServerManager";
import type { AvatarInfo } from "#proto/gen/messages";
import { IconUtils } from "#uikit/IconUtils";
import { setNumberShow } from "#uikit/numbers";
import type { ItemCell } from "#uikit/pieces/cells";
import type { BattleResultRecord } from "../../sim/types";
import type prefab from "./CommonBattleCountDialog.prefab";
import { healed, type Line, linesOf, mostOf } from "./rows";

/** Stages back from the last one won that can be looked at. */
const BACK = 2;

export interface Statistics extends BattleResultRecord {
  /** A main-line stage: the player can step through the last ones. */
  curPassId?: number;
  /** Pictures of those who are no players, by side. */
  battleInfo?: { fighters: readonly { avatarEx?: string }[] };
}

/** Who did what in a battle. */
export class CommonBattleCountDialog extends BaseDialog<typeof prefab, Statistics> {
  override oninit(): void {
    this.ui.older.onTap(() => this.step(-1));
    this.ui.newer.onTap(() => this.step(1));
    this.refresh();
  }

  private refresh(): void {
    const { ui, inData } = this;
    const [damage, heal, hurt] = mostOf(inData);
    this.showStage();
    ui.lines.show(linesOf(inData), (cell, line) => {
      cell.head.visible = line.kind === "head";
      cell.unit.visible = line.kind !== "head";
      if (line.kind === "head") {
        const { side, camp, won } = line;
        const art = inData.battleInfo?.fighters[camp]?.avatarEx;
        if (art) cell.face.show({ face: `tex/ui/heroIcon/${art}` });
        else IconUtils.showHead(cell.face, (side.avatarInfo ?? {}) as Partial<AvatarInfo>);
        cell.name.text = side.playerName ?? "";
        cell.end.text = won ? I18N("胜") : I18N("负");
        return;
      }
      const { stat } = line;
      showUnit(cell.icon, line);
      const fill = (text: { text: string | number }, to: Bar, value: number, most: number) => {
        text.text = setNumberShow(value);
        to.progress = most ? value / most : 0;
      };
      fill(cell.damageText, cell.damage, stat.damage, damage);
      fill(cell.healText, cell.heal, healed(stat), heal);
      fill(cell.hurtText, cell.hurt, stat.hurt, hurt);
    });
  }

  // ---- the last stages of the main line ----
  /** The last stage that was won. */
  private get last(): number {
    const model = getModel("BattleModel");
    return Math.max(model.getStageLvById(model.getStageId()) - 1, 1);
  }
  private showStage(): void {
    const { stages, older, newer, stage } = this.ui;
    const { curPassId } = this.inData;
    const n = curPassId ? tab.stage[curPassId]!.ib : 0;
    stages.visible = n > 0;
    stage.text = format(I18N("第 {0} 关"), n);
    older.visible = n > 1 && n > this.last - BACK;
    newer.visible = n > 0 && n < this.last;
  }
  private step(by: number): void {
    const id = getModel("BattleModel").getBattleStageLevel()[tab.stage[this.inData.curPassId!]!.ib + by];
    if (!id) return;
    send("BattleServer", "StageStat", { id }, ({ code, stat }) => {
      if (code !== 1 || !stat?.stat.length || this._closeFlag) return;
      this.inData = { ...(stat as BattleResultRecord), curPassId: id };
      this.refresh();
    });
  }
}

function showUnit(icon: ItemCell, line: Exclude<Line, { kind: "head" }>): void {
  const { id, level } = line.stat;
  if (line.kind === "skill")
    icon.show({ icon: `tex/ui/iconSkill/${id}`, quality: tab.skillPlayer[id]?.pz ?? 1, fills: true, level });
  else IconUtils.updateItem(icon, { itemId: id, level, notShowCount: true });
}
