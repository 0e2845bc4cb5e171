// What the shop's people say during the tutorial.
import { build } from "#engine/build";
import type { Component } from "#engine/Component";
import type { Node } from "#engine/Node";
import { box, rich, row, sprite, type Ui } from "#engine/prefab";
import { Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";

const speech = row(
  { gap: 6 },
  {
    _who: box({ w: 190, h: 180 }, { who: sprite("", { w: 270, h: 261, bottom: -8 }) }),
    _bubble: row({ pic: "tex/ui/panel/bubble", pad: 26 }, { text: rich("", { w: 380, style: "body" }) }),
  },
);
let shown: { node: Node; ui: Ui<typeof speech> } | undefined;

/** A row of "talk": whose picture, and the key of the text. */
export function showLayerTip(talk: { image: string; cn: string }, at: { posX?: number; posY?: number } = {}): void {
  const views = ViewManager.Instance();
  if (!shown || shown.node.isDestroying()) {
    const ui: Record<string, Component> = {};
    shown = { node: build(speech.d, ui), ui: ui as unknown as Ui<typeof speech> };
    views.layers.GuideTipLayer.add(shown.node);
  }
  const { who, text } = shown.ui;
  who.pic = `tex/${talk.image}`;
  text.text = Lang(talk.cn);
  shown.node.setPositionXY(at.posX ?? 0, at.posY ?? 0);
  views.setGuideLayerTipVisible(true);
}
