// What the phone's back button does: as a tap on the × or the arrow of the topmost screen.
import type { Component } from "#engine/Component";
import { guarded } from "#engine/log";
import type { Node } from "#engine/Node";
import { Box } from "#engine/Sprite";
import { AudioManager } from "#main/AudioManager";
import type { AnyView } from "#main/BaseView";
import type { View } from "#main/registry";
import { I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#shared/notice";

const ways = new Set(["tex/ui/btn/back", "tex/ui/btn/close"]);

/** The uppermost × or arrow that somebody sees there. */
function wayOut(node: Node): Node | undefined {
  if (!node.shown) return undefined;
  for (const kid of [...node.drawOrder].reverse()) {
    const found = wayOut(kid);
    if (found) return found;
  }
  return node.tap && node.comp instanceof Box && ways.has(node.comp.pic) ? node : undefined;
}

/** Some leave by a larger button or picture, or with a tap beside them. */
function otherWay({ ui, swallowLayer }: AnyView): Node | undefined {
  const { close } = ui as { close?: Component };
  return [close?.node, swallowLayer].find((node) => node?.shown && node.tap);
}

/** `leave`: the player wants to go. */
export async function goBack(leave: () => void): Promise<void> {
  const views = ViewManager.Instance();
  const { LockLayer, weakLockLayer, GuideLayer } = views.layers;
  const { top } = views;
  // Who must answer something, wait or follow a finger can't go anywhere.
  if (!top || views.urgent.length || [LockLayer, weakLockLayer, GuideLayer].some(({ visible }) => visible)) return;
  if (views.explains) return views.CloseHintView();
  const way = wayOut(top.rootNode) ?? otherWay(top);
  if (way) {
    AudioManager.playSound("sound/close");
    return void guarded("back button", way.tap!);
  }
  if (top !== views.views[0]) return;
  const bar = top.className === "MainView" ? (top as unknown as View<"MainView">).bottomUiNode : undefined;
  if (bar && !bar.isInBattleLayer) return bar.gotoLayer(1);
  const stays = await ask({
    title: I18N("要走了吗？"),
    desc: I18N("店里有大家看着，您放心。"),
    lab1: I18N("留下"),
    lab2: I18N("退出"),
  });
  if (!stays) leave();
}
