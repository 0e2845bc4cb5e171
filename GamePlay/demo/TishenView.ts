import { BaseView, ShowDialog } from "#main/BaseView";
import { format, I18N } from "#main/text";
import { BattleInstance } from "../battle/flow/BattleInstance";
import type { BattleInstance_Show } from "../battle/flow/modes/BattleInstance_Show";
import type { BattleResult } from "../battle/screens/results/BattleResult";
import { BattleEvent, BattleMode } from "../battle/sim/enums";
import { addLayer } from "../shell/main/layers";
import { demoBattle } from "./crew";
import type prefab from "./TishenView.prefab";

/** There is a free sample for each. */
const BATTLES = 3;
/** ms between a battle's end and the next one. */
const PAUSE = 1000;

/** The trial version: three battles that play themselves. Nothing is asked, sent or kept. */
export class TishenView extends BaseView<typeof prefab> {
  override preloadResList: readonly string[] = ["ui/mainView/BattleResult"];
  battle!: BattleInstance_Show;
  private result!: BattleResult;
  /** Battles that have begun, and those won. */
  private run = 0;
  won = 0;

  override setEnterData(): void {
    this.battle = BattleInstance.Create(BattleMode.Tishen, false) as BattleInstance_Show;
    const resources = [...this.preloadResList];
    this.battle.PreLoadRes(resources);
    this.preloadResList = resources;
    this.atEnd(() => this.battle.destroy(), "battle");
  }
  override oninit(): void {
    const { battle } = this;
    this.ui.field.show(battle, false);
    addLayer<BattleResult>(this, ["mainView", "BattleResult"], 1, (result) => {
      this.result = result;
    });
    battle.SetBattleCallback(BattleEvent.END, (win) => this.ended(win));
    this.begin();
  }
  private begin(): void {
    const { sample1, sample2, sample3, stage } = this.ui;
    for (const [i, sample] of [sample1, sample2, sample3].entries()) sample.visible = i >= this.won;
    stage.text = format(I18N("第{0}关"), this.won + 1);
    this.battle.Init(demoBattle(this.run++));
  }
  private ended(win: boolean): void {
    this.result.viewShow(win);
    if (win) this.won++;
    this.battle.NextAfterClear(PAUSE, () => {
      if (this.won < BATTLES) return this.begin();
      const again = () => {
        this.won = 0;
        this.begin();
      };
      ShowDialog("demo", "DemoEndDialog", { again });
    });
  }
  override update(): void {
    this.battle.Update();
  }
}
