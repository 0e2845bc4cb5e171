/*
 * Lets the player pick among the heroes who are out and asks the server to revive them. The script
 * row sets the limit, `chosen` holds the picks, and each tap draws the list anew from it. Success
 * closes the dialog; any other answer brings out the close button and keeps the picks for another
 * try.
 */
import { tab } from "#content/tab";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import type prefab from "./ExplorationFuhuoDialog.prefab";
import { runFace } from "./runFace";

const USUAL = 1502;

/** Whoever is out may be woken up, but not everybody. */
export class ExplorationFuhuoDialog extends BaseDialog<typeof prefab, { roguescriptId?: number }> {
  private readonly chosen: number[] = [];

  override oninit(): void {
    const { ui } = this;
    // There is a way out only once a request has failed.
    ui.close.visible = false;
    const heroes = getModel("ExplorationModel").getAllDeadHero();
    ui.text.text = heroes.length ? format(I18N("最多叫醒{0}位"), this.most) : Lang("ROGUE_TEXT_95");
    ui.okBtn.onTap(() => this.wake());
    this.draw(heroes);
  }
  private get script(): number {
    return this.inData?.roguescriptId ?? USUAL;
  }
  private get most(): number {
    return tab.roguescript[this.script]!.para1;
  }
  private draw(heroes: readonly number[]): void {
    this.ui.heroes.show(
      heroes,
      (cell, id) => {
        cell.face.show({ ...runFace(id), dark: true });
        cell.out.text = I18N("累倒了");
        cell.ring.visible = this.chosen.includes(id);
        // The cell has parts for health too, which say nothing about somebody who has none left.
        cell.hp.visible = cell.percent.visible = false;
      },
      { face: (id) => this.choose(id, heroes) },
    );
  }
  private choose(id: number, heroes: readonly number[]): void {
    // A second tap takes a pick back. With a limit of 2, a third hero is refused with a tip until
    // one of the two is tapped again.
    const at = this.chosen.indexOf(id);
    if (at >= 0) this.chosen.splice(at, 1);
    else if (this.chosen.length < this.most) this.chosen.push(id);
    else ShowTips(format(I18N("最多只能叫醒{0}位"), this.most));
    this.draw(heroes);
  }
  private wake(): void {
    // `chosen` may be empty, as when nobody is out; the request still goes, and its answer decides
    // how the dialog can be left.
    send("RogueServer", "ReviveHero", { id: this.script, heroes: this.chosen }, ({ code }) => {
      if (code === RET.Success) this.close();
      else this.ui.close.visible = true;
    });
  }
}
