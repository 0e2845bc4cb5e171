// What the shop's people say during the tutorial.
import { tab } from "#content/tab";
import { build } from "#engine/build";
import type { Component } from "#engine/Component";
import { log } from "#engine/log";
import type { Node } from "#engine/Node";
import { platform } from "#engine/platform";
import { box, rich, row, sprite, type Ui } from "#engine/prefab";
import { tween } from "#engine/tween";
import { Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";

const speech = box(
  { pic: "tex/ui/panel/bubble" },
  {
    _line: row(
      { pad: 24, gap: 20 },
      { who: sprite("", { w: 96, h: 96 }), text: rich("", { w: 440, style: "heading" }) },
    ),
  },
);
type Speech = { node: Node; ui: Ui<typeof speech> };
let shown: Speech | undefined;

function makeSpeech(): Speech {
  const ui: Record<string, Component> = {};
  return { node: build(speech.d, ui), ui: ui as unknown as Speech["ui"] };
}
function say({ ui }: Speech, { image, cn }: { image: string; cn: string }): void {
  ui.who.pic = `tex/ui/heroIcon/${image}`;
  ui.text.text = Lang(cn);
}

/** A row of "talk": one of the cast, and the key of the text. */
export function showLayerTip(talk: { image: string; cn: string }, at: { posX?: number; posY?: number } = {}): void {
  const views = ViewManager.Instance();
  if (!shown || shown.node.isDestroying()) {
    shown = makeSpeech();
    views.layers.GuideTipLayer.add(shown.node);
  }
  say(shown, talk);
  shown.node.setPositionXY(at.posX ?? 0, at.posY ?? 0);
  shown.node.visible = true;
  views.setGuideLayerTipVisible(true);
}
export function hideLayerTip(): void {
  if (shown) shown.node.visible = false;
}

/** Says a row of "talk" in a place of a screen, once on this device; gives the bubble when it shows. */
export function showWeakGuide(place: Component, talkId: number, storageKey: string): Node | undefined {
  const talk = tab.talk[talkId];
  if (!talk || !storageKey) {
    log("showWeakGuide: 引导参数有问题", talkId, storageKey);
    return undefined;
  }
  if (platform.storage.get(storageKey) === "true") return undefined;
  platform.storage.set(storageKey, "true");
  const speech = makeSpeech();
  say(speech, talk);
  place.node.add(speech.node);
  if (talk.time1)
    tween(speech.node)
      .delay(talk.time1)
      .call(() => speech.node.destroy())
      .start();
  return speech.node;
}
