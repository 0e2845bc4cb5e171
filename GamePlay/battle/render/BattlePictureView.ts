import { tab } from "#content/tab";
import type { Touch } from "#engine/input";
import { Node } from "#engine/Node";
import { Box } from "#engine/Sprite";
import { screen } from "#engine/screen";
import { BaseView } from "#main/BaseView";
import type { ServerBattleInfo } from "../fighters/server";
import { getNpcSkills } from "../fighters/npcSide";
import { BattleInstance } from "../flow/BattleInstance";
import { BattleConst } from "../sim/BattleConst";
import { BattleEvent, BattleMode } from "../sim/enums";
import type prefab from "./BattlePictureView.prefab";

/** ms from the end of a stage to the next. */
const PAUSE = 1500;

/** A main-line stage that plays itself, one after the other: the battle's picture without the game around it. */
export class BattlePictureView extends BaseView<typeof prefab, { stage: number; speed?: number }> {
  private battle!: BattleInstance;
  private gold = 0;

  override oninit(): void {
    const { ui } = this;
    const battle = new BattleInstance(BattleMode.Mainline);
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
    this.ui.stage.text = tab.stage[stage]!.name;
    this.battle.Init(mainLine(stage));
    this.battle.SetBattleSpeed(this.inData.speed ?? 1);
    this.battle.SetAutoBattle(true);
  }

  private cellAt(x: number, y: number): [number, number] {
    const at = this.battle.GetRenderNode()!.getChildByPath("shake/node")!.toLocal(x, y);
    return [at.x / BattleConst.CellSize, at.y / BattleConst.CellSize];
  }

  override update(): void {
    this.battle.Update();
  }
}

/** A stage with what players have by then. */
function mainLine(stageId: number): ServerBattleInfo {
  const { heroes, level, stage, star, lord } = tab.pace[stageId]!;
  const hero = heroes.map((id, i) => [i + 1, { id, level, stage, star, skills: getNpcSkills(id, stage) }]);
  const skill = [4001, 4002, 4003, 4004].slice(0, stage).map((id) => ({ id, level: 1 }));
  const fighter = {
    id: 1,
    hero: Object.fromEntries(hero),
    laird: { level: lord, stage },
    mainGunId: 1000,
    guns: { 1000: { star } },
    skill,
    skills: [],
  };
  return { id: stageId, seed: stageId, typeId: BattleMode.Mainline, stageId, fighters: [fighter] };
}
