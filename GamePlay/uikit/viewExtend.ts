// What the game adds to the view manager: touches, news, and how a tip, the waiting sign and the pointing finger look.
import { build } from "#engine/build";
import type { Component } from "#engine/Component";
import type { Node } from "#engine/Node";
import { box, col, label, rich, row, type Spec, sprite } from "#engine/prefab";
import type { Box } from "#engine/Sprite";
import type { Label, RichText } from "#engine/text";
import { tween } from "#engine/tween";
import { viewHooks } from "#main/viewHooks";
import { onTouch } from "./overlays/clicks";
import { activeNotice } from "./overlays/marquee";

const make = <U>(part: Spec<Box, U>): { node: Node; ui: U } => {
  const ui: Record<string, Component> = {};
  return { node: build(part.d, ui), ui: ui as U };
};

/** Long ones break into lines before they touch the screen's edges. */
const tip = col(
  { pad: 24 },
  {
    _pill: box(
      { pic: "tex/ui/pill/tip" },
      {
        _text: row(
          { left: 36, right: 36, top: 18, bottom: 18 },
          { plain: label("", "tip"), marked: rich("", { style: "tip", theme: "dark", align: "centre" }) },
        ),
      },
    ),
  },
);
const waiting = box(
  { w: "fill", h: "fill" },
  {
    _pill: col(
      { pic: "tex/ui/pill/tip", pad: 28, gap: 8 },
      { sign: sprite("tex/ui/icon/hourglass"), _text: label("界面加载中", "tip") },
    ),
  },
);
const finger = box({ w: 1, h: 1 }, { hand: sprite("tex/ui/icon/hand", { y: -44 }) });
/** On what the player must tap: a ring around it, and a large hand from below or from above. */
const guiding = box(
  { w: 1, h: 1 },
  {
    ripple: sprite("tex/guide/rippleL"),
    _ring: sprite("tex/guide/ringL"),
    _hand: box(
      { w: 1, h: 1 },
      { tapping: box({ w: 1, h: 1 }, { _hand: sprite("tex/guide/hand", { x: 84, y: -80 }) }) },
    ),
  },
);
const FROM_ABOVE = 4;
/** Seconds from tap to tap. */
const TAPPING = 0.8;

Object.assign(viewHooks, {
  OnGlobalClick: onTouch,
  activeNotice,
  createTips() {
    const { node, ui } = make<{ plain: Label; marked: RichText }>(tip);
    return {
      node,
      show(text: string, isRich: boolean) {
        ui.plain.visible = !isRich;
        ui.marked.visible = isRich;
        if (isRich) ui.marked.text = text;
        else ui.plain.text = text;
      },
    };
  },
  createLoading() {
    const { node, ui } = make<{ sign: Component }>(waiting);
    tween(ui.sign)
      .repeat(Number.POSITIVE_INFINITY, (t) => t.by(1, { angle: -360 }).delay(0.2))
      .start();
    return node;
  },
  createFinger(type) {
    return type === 1 ? pointing() : tapping(type === FROM_ABOVE);
  },
} satisfies Partial<typeof viewHooks>);

function pointing(): Node {
  const { node, ui } = make<{ hand: Component }>(finger);
  tween(ui.hand.node)
    .repeat(Number.POSITIVE_INFINITY, (t) => t.by(0.35, { y: -14 }).by(0.35, { y: 14 }))
    .start();
  return node;
}
function tapping(fromAbove: boolean): Node {
  const { node, ui } = make<{ ripple: Component; tapping: Component }>(guiding);
  const { node: hand } = ui.tapping;
  hand.parent!.angle = fromAbove ? 90 : 0;
  const half = TAPPING / 2;
  tween(hand)
    .repeat(Number.POSITIVE_INFINITY, (t) =>
      t.to(half, { x: 18, y: -18 }, "quadOut").to(half, { x: 0, y: 0 }, "quadIn"),
    )
    .start();
  const { node: ripple } = ui.ripple;
  tween(ripple)
    .repeat(Number.POSITIVE_INFINITY, (t) =>
      t.to(0, { scale: 1, opacity: 255 }).to(TAPPING, { scale: 1.5, opacity: 0 }, "quadOut"),
    )
    .start();
  return node;
}
