import { tab } from "#content/tab";
import { playClip } from "#engine/clip";
import type { Ui } from "#engine/prefab";
import { screen } from "#engine/screen";
import { stopTweens, tween } from "#engine/tween";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { send } from "#net/ServerManager";
import type { AvatarInfo } from "#proto/gen/messages";
import { IconUtils } from "#uikit/IconUtils";
import { faceLook } from "#uikit/icons/faceLook";
import { setNumberShow } from "#uikit/numbers";
import { playerName } from "#uikit/playerName";
import type { BattleResultRecord, HeroStat } from "../../sim/types";
import type prefab from "./CommonBattleCountDialog.prefab";
import { AROUND, ARROWS, type line, ROWS } from "./CommonBattleCountDialog.prefab";
import { type Best, bestOf, type Deed, deeds, type Line, linesOf, type Unit } from "./rows";
import { verdict } from "./verdict";

/** Stages back from the last one won that can be looked at. */
const BACK = 2;
/** Seconds until the sausages are as long as what was done. */
const GROWS = 0.4;

export interface Statistics extends BattleResultRecord {
  /** A main-line stage: the player can step through the last ones. */
  curPassId?: number;
  /** Pictures of those who are no players, by side. */
  battleInfo?: { fighters: readonly { avatarEx?: string }[] };
}

type Cell = Ui<typeof line>;
type Head = Extract<Line, { kind: "head" }>;
const places = ["left", "middle", "right"] as const;

/** Who did what in a battle. */
export class CommonBattleCountDialog extends BaseDialog<typeof prefab, Statistics> {
  /** What the frames are for, from left to right: the sausages show what the middle one does. */
  private readonly wall: [Deed, Deed, Deed] = ["healed", "damage", "hurt"];
  /** So much of each sausage has grown: what comes in by scrolling later is as long as all others. */
  private grown = 0;

  override oninit(): void {
    this.ui.older.onTap(() => this.step(-1));
    this.ui.newer.onTap(() => this.step(1));
    this.refresh();
  }

  private refresh(): void {
    const { ui, inData, wall } = this;
    const bests = wall.map((deed) => bestOf(inData, deed));
    for (const [i, place] of places.entries()) {
      ui[place].show(wall[i]!, bests[i]);
      ui[place].onTap(i !== 1 && bests[i] ? () => this.hang(i) : undefined);
    }
    // Where a frame is free, he hangs there.
    ui.selfie.visible = bests.every(Boolean);
    this.showStage();
    this.showLines(bests[1]);
    const throne = ui.king.node.parent!;
    stopTweens(throne);
    playClip(throne, "crowned");
  }
  override resize(): void {
    const { lines, stages } = this.ui;
    const room = screen.h - AROUND - (stages.visible ? ARROWS : 0);
    lines.node.replace({ h: heightOf(linesOf(this.inData).slice(1), room) });
  }
  /** In the large frame. */
  private hang(i: number): void {
    const { wall } = this;
    [wall[i], wall[1]] = [wall[1], wall[i]!];
    this.refresh();
  }

  private showLines(best: Best | undefined): void {
    const { ui, inData, wall } = this;
    const [first, ...lines] = linesOf(inData);
    ui.verdict.text = best ? verdict(wall[1], best) : "";
    if (first?.kind === "head") this.showHead(ui, first);
    this.resize();
    this.grown = 0;
    ui.lines.show(lines, (cell, line) => {
      cell.versus.visible = line.kind === "versus";
      cell.head.visible = line.kind === "head";
      cell.unit.visible = "stat" in line;
      if (line.kind === "head") this.showHead(cell, line);
      else if ("stat" in line) this.showUnit(cell, line, best);
    });
    stopTweens(ui.lines);
    tween(ui.lines)
      .run(
        GROWS,
        (part) => {
          this.grown = part;
          for (const cell of ui.lines.cells) cell.ui.sausage.grow(part);
        },
        "quadOut",
      )
      .start();
  }
  private showHead({ face, name, end, endText }: Pick<Cell, "face" | "name" | "end" | "endText">, head: Head): void {
    const { side, camp, won } = head;
    const art = this.inData.battleInfo?.fighters[camp]?.avatarEx;
    if (art) face.show({ face: `tex/ui/heroIcon/${art}` });
    else IconUtils.setHeadPicByAvatarInfo(face, side.avatarInfo as Partial<AvatarInfo>, true, true);
    name.text = side.playerName ? playerName(side.playerName) : "";
    end.pic = `tex/ui/pill/${won ? "green" : "label"}`;
    endText.text = won ? I18N("胜") : I18N("负");
  }
  private showUnit(cell: Cell, unit: Unit, best: Best | undefined): void {
    const [first, shown, second] = this.wall;
    const { stat } = unit;
    const isBest = stat === best?.unit.stat;
    const did = deeds[shown](stat);
    showWho(cell, unit);
    cell.best.visible = cell.crown.visible = isBest;
    cell.sausage.visible = did > 0;
    cell.sausage.show(did / (best?.most ?? 1), isBest, this.grown);
    cell.total.text = setNumberShow(did);
    cell.total.style = isBest ? "bestOnWall" : "onWall";
    cell.firstIcon.pic = `tex/report/${first}`;
    cell.firstText.text = setNumberShow(deeds[first](stat));
    cell.secondIcon.pic = `tex/report/${second}`;
    cell.secondText.text = setNumberShow(deeds[second](stat));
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

/** Of more than there is room for, the last one that shows is cut in half: somebody who fought, not what stands between. */
function heightOf(lines: readonly Line[], room: number): number {
  let [all, people] = [0, 0];
  for (const { kind } of lines) {
    const isBetween = kind === "head" || kind === "versus";
    all += isBetween ? ROWS[kind] : ROWS.unit;
    if (all > room) return isBetween ? people - ROWS.unit / 2 : room;
    if (!isBetween) people = all;
  }
  return all;
}
function showWho({ unitFace, skill }: Cell, { kind, stat }: Unit): void {
  const { id, level } = stat;
  skill.visible = kind === "skill";
  unitFace.visible = !skill.visible;
  if (kind === "skill")
    return skill.show({ icon: `tex/ui/iconSkill/${id}`, quality: tab.skillPlayer[id]?.pz ?? 1, fills: true, level });
  const { skinId, awakenId: hangCode }: Partial<HeroStat> = stat;
  // Awakened as they were in the battle, the player's own heroes too. Numbers matter here, not marks.
  const look = faceLook({ itemId: id, level, skinId, hangCode, otherPlayer: true });
  unitFace.show({ ...look, stars: undefined, camp: undefined, job: undefined });
}
