/*
 * Shows the gift of a line-up in one of three states and moves it to match. `show` may run again
 * and again on the same nodes, so it first stops what still moves and puts everything back, then
 * starts only what the new state needs.
 */
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import type { Price } from "#shared/itemRules";
import { itemLook } from "#uikit/icons/itemLook";
import { openItem } from "#uikit/icons/openItem";
import type { giftKids } from "./parts";

/**
 * Serves as the wait and as the length of the fading, so the ribbon is gone after 0.9.
 */
const UNTIE = 0.45;
const LOOKS = { tied: undefined, open: "chosen", taken: "taken" } as const;

/** What a complete line-up is worth: tied up until the last one has come. */
export class Gift extends Piece<Names<typeof giftKids>> {
  /** `opens`: the ribbon comes off before the player's eyes. */
  show([itemId, count]: Price, state: keyof typeof LOOKS, opens: boolean, take: () => void): void {
    const { item, ribbon, whole } = this.ui;
    const data = { itemId, count };
    item.show({ ...itemLook(data), state: LOOKS[state] });
    item.onTap(state === "open" ? take : () => openItem(data));
    stopTweens(ribbon.node);
    stopTweens(whole.node);
    whole.node.angle = 0;
    ribbon.node.opacity = 255;
    ribbon.node.scale = 1;
    // An open gift has no ribbon, but while it is being untied there must be one to fade.
    ribbon.visible = state === "tied" || opens;
    if (opens)
      tween(ribbon.node)
        .delay(UNTIE)
        .to(UNTIE, { scale: 1.5, opacity: 0 }, "quadOut")
        .call(() => {
          ribbon.visible = false;
        })
        .start();
    // Rests for 1.6, shakes for 0.28, and goes on until the next `show` stops it.
    if (state === "open")
      tween(whole.node)
        .repeat(Number.POSITIVE_INFINITY, (t) =>
          t.delay(1.6).to(0.08, { angle: 7 }).to(0.12, { angle: -7 }).to(0.08, { angle: 0 }),
        )
        .start();
  }
}
