/*
 * Draws one hook of the wall from the look it is given, and makes the piece hop when it has risen.
 * The hook remembers the piece it drew last and compares the next one with it only when the caller
 * says that the seat is the same.
 */
import { tab } from "#content/tab";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { Lang } from "#main/text";
import { setNumberShow } from "#uikit/numbers";
import { Pressable } from "#uikit/pieces/Pressable";
import { type Equip, gearPicture } from "../gearLook";
import type { gearHookKids } from "../parts";

export interface HookLook {
  /** With the row of weapon as its id. */
  piece: Equip;
  attribute: number;
  worth: number;
  /** A step can be taken now. */
  up?: boolean;
}

export class GearHook extends Pressable<Names<typeof gearHookKids>> {
  private last: Equip | undefined;

  /** `same`: the same seat as last time; then what has risen since flashes. */
  show({ piece, attribute, worth, up = false }: HookLook, same: boolean): void {
    const { ui, last } = this;
    const { id, level, quality } = piece;
    // The object itself is kept, not a copy: if it were changed in place, the next comparison
    // would find it equal and nothing would flash.
    this.last = piece;
    ui.tile.pic = `tex/ui/cell/${quality}`;
    ui.thing.pic = gearPicture(id, quality);
    ui.level.text = level;
    ui.name.text = Lang(tab.weapon[id]!.name);
    ui.name.style = `q${quality as 1}`;
    ui.what.text = Lang(tab.attrDes[attribute]!.name);
    ui.worth.text = `+${setNumberShow(worth)}`;
    ui.up.visible = up;
    // From level 20 to 21 the piece only hops; from quality 2 to 3 it glows as well. A first draw
    // has no last piece and stays still.
    if (same && last && (level > last.level || quality > last.quality)) this.flash(quality > last.quality);
  }
  private flash(bright: boolean): void {
    const { thing, glow } = this.ui;
    stopTweens(thing.node);
    tween(thing.node).to(0.1, { scale: 1.25 }).to(0.22, { scale: 1 }, "backOut").start();
    if (!bright) return;
    stopTweens(glow.node);
    glow.visible = true;
    // A glow that was stopped halfway has lost some opacity, so each one starts from full.
    glow.node.opacity = 255;
    tween(glow.node)
      .to(0.5, { opacity: 0 })
      .call(() => {
        glow.visible = false;
      })
      .start();
  }
}
