import { tab } from "#content/tab";
import { tween } from "#engine/tween";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, Lang, LangWithParam } from "#main/text";
import { ask } from "#net/ask";
import type prefab from "./ActDividenCardDialog.prefab";
import { DIVIDEND } from "./cardRules";

/** The card that shares what the street earns. It costs nothing, and comes to whoever has got far enough. */
export class ActDividenCardDialog extends BaseDialog<typeof prefab> {
  /** The stage that must be won, by its place. */
  private readonly last = tab.monthCard[DIVIDEND]!.active![0]![1];
  private isMine = false;

  private get stage(): number {
    return tab.stage[getModel("BattleModel").getStageId()]!.ib;
  }

  override oninit(): void {
    const { ui, last } = this;
    ui.hello.text = Lang("MONTHCARD_FENHONG_DES_3");
    ui.about.text = LangWithParam("MONTHCARD_FENHONG_DES_7", [last]);
    ui.rules.show(Lang("MONTHCARD_FENHONG_DES_17").split("\n"), ({ rule }, text) => void (rule.text = text));
    ui.way.text = Lang("MONTHCARD_FENHONG_DES_4");
    ui.ok.onTap(() => this.tapped());
    this.keepDrawn(() => this.refresh(), "BattleModel");
  }
  private refresh(): void {
    const { ui, stage, last, isMine } = this;
    const goal = last + 1;
    ui.goal.visible = !isMine;
    ui.progress.show(Math.min(stage, goal), goal);
    ui.ok.text = Lang(isMine ? "MONTHCARD_FENHONG_DES_16" : "MONTHCARD_FENHONG_DES_6");
    ui.ok.color = isMine || stage > last ? "main" : "off";
  }

  private tapped(): void {
    if (this.isMine) return this.close();
    if (this.stage <= this.last) return ShowTips(LangWithParam("MONTHCARD_FENHONG_DES_20", [this.last]));
    ask("SubscribeServer", "ActiveByCond", { cardId: DIVIDEND }, () => this.celebrate());
  }
  private celebrate(): void {
    const { ui } = this;
    this.isMine = true;
    getModel("ActivityModel").saveNewFlags(1, false);
    ui.hello.text = format(Lang("MONTHCARD_FENHONG_DES_9"), getModel("UserModel").getUserName());
    ui.about.text = Lang("MONTHCARD_FENHONG_DES_8");
    this.refresh();
    tween(ui.card.node).to(0.12, { scale: 1.25 }).to(0.3, { scale: 1 }, "backOut").start();
  }
}
