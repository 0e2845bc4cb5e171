import { tab } from "#content/tab";
import type { Touch } from "#engine/input";
import { Node } from "#engine/Node";
import { Box } from "#engine/Sprite";
import { screen } from "#engine/screen";
import { BaseView } from "#main/BaseView";
import type { ServerBattleInfo } from "../fighters/server";
import { BattleInstance } from "../flow/BattleInstance";
import { BattleConst } from "../sim/BattleConst";
import { BattleEvent, BattleMode } from "../sim/enums";
import type prefab from "./BattlePictureView.prefab";
import { mainLine } from "./mainLine";

/** ms from the end of a stage to the next. */
const PAUSE = 1500;

interface Shown {
  /** Of the main line; each victory leads to the next. */
  stage: number;
  /** Another battle, again and again. */
  record?: ServerBattleInfo;
  speed?: number;
  /** So many enemies are always on the field. */
  crowd?: number;
}
/** Who fills it, and where they come from. */
const crowd = [201, 202, 204, 205, 206, 207, 208];

/** A main-line stage that plays itself, one after the other: the battle's picture without the game around it. */
export class BattlePictureView extends BaseView<typeof prefab, Shown> {
  private battle!: BattleInstance;
  private gold = 0;

  override oninit(): void {
    const { ui } = this;
    const battle = new BattleInstance(this.inData.record?.typeId ?? BattleMode.Mainline);
    this.battle = battle;
    this.atEnd(() => battle.destroy());
    ui.battle.node.add(battle.GetRenderNode()!);
    battle.SetUINode(this.cover());
    battle.SetGoldIcon(ui.gold.node);
    battle.SetBoxIcon(ui.box.node);
    battle.SetBattleCallback(BattleEvent.COIN, (amount) => {
      this.gold += amount;
      ui.count.text = `${this.gold}`;
    });
    battle.SetBattleCallback(BattleEvent.END, (win) =>
      battle.NextAfterClear(PAUSE, () => this.begin(battle.curStageID + (win ? 1 : 0))),
    );
    const aim = ({ x, y }: Touch) => battle.OnTouchStart(...this.cellAt(x, y));
    ui.front.node.touch = {
      start: (t) => void aim(t),
      move: aim,
      end: () => battle.OnTouchEnd(),
    };
    this.begin(this.inData.stage);
  }

  /** Lies over the battle between two streets. */
  private cover(): Node {
    const black = new Node("black");
    black.setSize(screen.w, screen.h);
    black.opacity = 0;
    new Box(black).pic = "tex/ui/panel/shade";
    this.ui.front.node.add(black);
    return this.ui.front.node;
  }

  private begin(stage: number): void {
    const { record } = this.inData;
    this.ui.stage.text = record ? BattleMode[record.typeId]! : tab.stage[stage]!.name;
    this.battle.Init(record ? structuredClone(record) : mainLine(stage));
    this.battle.SetBattleSpeed(this.inData.speed ?? 1);
    this.battle.SetAutoBattle(true);
  }

  private cellAt(x: number, y: number): [number, number] {
    const at = this.battle.GetRenderNode()!.getChildByPath("shake/node")!.toLocal(x, y);
    return [at.x / BattleConst.CellSize, at.y / BattleConst.CellSize];
  }

  override update(): void {
    this.fill();
    this.battle.Update();
  }
  private fill(): void {
    const logic = this.battle.GetLogic();
    for (let n = logic.pawns.size; n < (this.inData.crowd ?? 0); n++) {
      const angle = Math.random() * 2 * Math.PI;
      const [x, y] = [19 + 9 * Math.cos(angle), 30 + 13 * Math.sin(angle)];
      logic.addPawns.push(logic.CreatePawnAlpha(crowd[n % crowd.length]!, 40, 0, x, y));
    }
  }
}
