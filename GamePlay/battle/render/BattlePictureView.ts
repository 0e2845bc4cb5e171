import { tab } from "#content/tab";
import { BaseView } from "#main/BaseView";
import type { ServerBattleInfo } from "../fighters/server";
import { BattleInstance } from "../flow/BattleInstance";
import { BattleEvent, BattleMode } from "../sim/enums";
import type prefab from "./BattlePictureView.prefab";
import { mainLine } from "./mainLine";

interface Shown {
  /** Of the main line; each victory leads to the next. */
  stage: number;
  /** Another battle, again and again. */
  record?: ServerBattleInfo;
  speed?: number;
  /** So many enemies are always on the field. */
  crowd?: number;
}

/** ms from the end of a battle to the next. */
const PAUSE = 1500;
/** Who fills the field, and how far from its middle they come, in cells. */
const crowd = [201, 202, 204, 205, 206, 207, 208];
const middle = { x: 19, y: 30, wide: 9, high: 13 };

/** A battle that plays itself: its picture without the game around it. */
export class BattlePictureView extends BaseView<typeof prefab, Shown> {
  private battle!: BattleInstance;
  private gold = 0;

  override oninit(): void {
    const { ui, inData } = this;
    const battle = new BattleInstance(inData.record?.typeId ?? BattleMode.Mainline);
    this.battle = battle;
    this.atEnd(() => battle.destroy());
    ui.field.show(battle);
    battle.SetGoldIcon(ui.gold.node);
    battle.SetBoxIcon(ui.box.node);
    battle.SetBattleCallback(BattleEvent.COIN, (amount) => {
      this.gold += amount;
      ui.count.text = `${this.gold}`;
    });
    battle.SetBattleCallback(BattleEvent.END, (win) =>
      battle.NextAfterClear(PAUSE, () => this.begin(battle.curStageID + (win ? 1 : 0))),
    );
    this.begin(inData.stage);
  }

  private begin(stage: number): void {
    const { record, speed = 1 } = this.inData;
    const { battle, ui } = this;
    ui.stage.text = record ? BattleMode[record.typeId]! : tab.stage[stage]!.name;
    battle.Init(record ? structuredClone(record) : mainLine(stage));
    battle.SetBattleSpeed(speed);
    battle.SetAutoBattle(true);
  }

  override update(): void {
    this.fill();
    this.battle.Update();
  }
  private fill(): void {
    const logic = this.battle.logic;
    for (let n = logic.pawns.size; n < (this.inData.crowd ?? 0); n++) {
      const angle = Math.random() * 2 * Math.PI;
      const x = middle.x + middle.wide * Math.cos(angle);
      const y = middle.y + middle.high * Math.sin(angle);
      logic.addPawns.push(logic.CreatePawnAlpha(crowd[n % crowd.length]!, 40, 0, x, y));
    }
  }
}
