import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { send } from "#net/ServerManager";
import type { AvatarInfo } from "#proto/gen/messages";
import { IconUtils } from "#uikit/IconUtils";
import { setNumberShow } from "#uikit/numbers";
import { playerName } from "#uikit/playerName";
import type { BattleResultRecord, HeroStat } from "../../sim/types";
import type prefab from "./CommonBattleCountDialog.prefab";
import type { line } from "./CommonBattleCountDialog.prefab";
import { LINE, LINES } from "./measures";
import { healed, type Line, linesOf, mostOf } from "./rows";

/** Stages back from the last one won that can be looked at. */
const BACK = 2;

export interface Statistics extends BattleResultRecord {
  /** A main-line stage: the player can step through the last ones. */
  curPassId?: number;
  /** Pictures of those who are no players, by side. */
  battleInfo?: { fighters: readonly { avatarEx?: string }[] };
}

type Cell = Ui<typeof line>;
type Of<K extends Line["kind"]> = Extract<Line, { kind: K }>;

/** Who did what in a battle. */
export class CommonBattleCountDialog extends BaseDialog<typeof prefab, Statistics> {
  override oninit(): void {
    this.ui.older.onTap(() => this.step(-1));
    this.ui.newer.onTap(() => this.step(1));
    this.refresh();
  }

  private refresh(): void {
    const { ui, inData } = this;
    const lines = linesOf(inData);
    const most = mostOf(inData);
    this.showStage();
    ui.lines.node.replace({ h: LINE * Math.min(lines.length, LINES) });
    ui.lines.show(lines, (cell, line) => {
      cell.versus.visible = line.kind === "versus";
      cell.head.visible = line.kind === "head";
      cell.unit.visible = "stat" in line;
      cell.stripe.visible = "stat" in line && line.striped;
      if (line.kind === "head") this.showHead(cell, line);
      else if ("stat" in line) showUnit(cell, line, most);
    });
  }
  private showHead(cell: Cell, { side, camp, won }: Of<"head">): void {
    const art = this.inData.battleInfo?.fighters[camp]?.avatarEx;
    if (art) cell.face.show({ face: `tex/ui/heroIcon/${art}` });
    else IconUtils.setHeadPicByAvatarInfo(cell.face, side.avatarInfo as Partial<AvatarInfo>, true, true);
    cell.head.pic = `tex/ui/panel/${won ? "lord" : "card"}`;
    cell.name.text = side.playerName ? playerName(side.playerName) : "";
    cell.end.pic = `tex/ui/pill/${won ? "green" : "label"}`;
    cell.endText.text = won ? I18N("胜") : I18N("负");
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
    stage.text = format(I18N("第{0}关"), n);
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

/** Where nobody did anything a share is no number, and its bar stays empty. */
function showUnit(
  cell: Cell,
  line: Of<"gun" | "hero" | "skill">,
  [damage, heal, hurt]: ReturnType<typeof mostOf>,
): void {
  const { stat } = line;
  showWho(cell, line);
  cell.damageText.text = setNumberShow(stat.damage);
  cell.damage.progress = stat.damage / damage;
  // What was shielded looks out from behind what was healed.
  cell.healText.text = setNumberShow(healed(stat));
  cell.shield.progress = healed(stat) / heal;
  cell.heal.progress = stat.heal / heal;
  cell.hurtText.text = setNumberShow(stat.hurt);
  cell.hurt.progress = stat.hurt / hurt;
}
function showWho({ unitFace, skill }: Cell, line: Of<"gun" | "hero" | "skill">): void {
  const { id, level } = line.stat;
  skill.visible = line.kind === "skill";
  unitFace.visible = !skill.visible;
  if (line.kind === "skill")
    return skill.show({ icon: `tex/ui/iconSkill/${id}`, quality: tab.skillPlayer[id]?.pz ?? 1, fills: true, level });
  const { star, skinId, awakenId: hangCode }: Partial<HeroStat> = line.stat;
  // Awakened as they were in the battle, the player's own heroes too.
  IconUtils.updateCommanderIcon(unitFace, { itemId: id, level, star, skinId, hangCode, otherPlayer: true });
}
