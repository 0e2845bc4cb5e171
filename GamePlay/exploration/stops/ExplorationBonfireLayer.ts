/*
 * Lets the player pick one cup and sends the choice to the server. A tap moves the selection and
 * redraws; the run's button calls `drink`, which on success fades the other cups, shows what the
 * script did and then leaves the layer. `sent` blocks taps and a second drink from the request
 * until the layer is shown again or the server refuses.
 */
import { tab } from "#content/tab";
import { tween } from "#engine/tween";
import { BaseLayer } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import type { ExplorationChooseView } from "../run/ExplorationChooseView";
import { showEvent } from "../run/showEvent";
import type prefab from "./ExplorationBonfireLayer.prefab";

const cups = ["hot-beverage", "bubble-tea", "cup-with-straw"] as const;
const FADE = 0.2;

/** The coffee machine: one cup for everybody, and each does something else. */
export class ExplorationBonfireLayer extends BaseLayer<typeof prefab, { run: ExplorationChooseView }> {
  private selectIndex = 0;
  /** A cup is on its way. */
  private sent = false;

  override oninit(): void {
    this.onShow();
  }
  override onShow(): void {
    this.sent = false;
    this.draw();
    this.inData.run.offer({ text: I18N("干杯！") }, () => this.drink());
  }
  /**
   * No stage, or a stage without ids, counts as an empty menu.
   */
  private get ids(): readonly number[] {
    return this.inData.run.stage?.ext?.ids ?? [];
  }
  private draw(): void {
    const { drinks } = this.ui;
    // Keeps the selection inside the menu: if the third cup was chosen and two are left, index 2
    // becomes 1.
    this.selectIndex = Math.min(this.selectIndex, this.ids.length - 1);
    drinks.show(
      this.ids,
      (cell, script, i) => {
        // Undoes the fade of an earlier choice, which would leave this cup invisible if the cell
        // is used again.
        cell.cell.node.opacity = 255;
        cell.cup.pic = `tex/treats/${cups[i] ?? cups[0]}`;
        cell.text.text = Lang(tab.roguescript[script]!.des);
        cell.ring.visible = i === this.selectIndex;
      },
      {
        cell: (_script, i) => {
          if (this.sent) return;
          this.selectIndex = i;
          this.draw();
        },
      },
    );
  }
  private drink(): void {
    const { run } = this.inData;
    const stageId = run.stage!.id;
    const scriptId = this.ids[this.selectIndex];
    if (this.sent || !scriptId) return;
    this.sent = true;
    // Taken before the request goes out, because the health dialog needs the values from before
    // the drink.
    const [before] = getModel("ExplorationModel").getAllHpNotFullHero(2);
    send("RogueServer", "SelectBonFire", { stageId, scriptId }, (reply) => {
      // A refusal gives the choice back, so the player can try again.
      if (reply.code !== RET.Success) return void (this.sent = false);
      for (const [i, { cell }] of this.ui.drinks.cells.entries())
        if (i !== this.selectIndex) tween(cell.node).to(FADE, { opacity: 0 }).start();
      // Waits 200 ms, just as long as the fade, and runs once.
      this.delayCall(1000 * FADE, () => showEvent({ reply, before }, () => run.exitCurLayer()), 1);
    });
  }
}
