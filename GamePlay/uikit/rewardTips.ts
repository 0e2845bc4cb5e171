// Lines that float by: what the player just got, without stopping the game.
import { build } from "#engine/build";
import type { Component } from "#engine/Component";
import type { Node } from "#engine/Node";
import { rich, row, sprite, type Ui } from "#engine/prefab";
import { screen } from "#engine/screen";
import { tween } from "#engine/tween";
import { I18N, Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { itemLook } from "./icons/itemLook";
import { getItemCfg, qualityOf } from "./itemRows";

const line = row(
  { pic: "tex/ui/pill/tip", h: 72, pad: 28, gap: 12 },
  { icon: sprite("", { w: 52, h: 52 }), text: rich("", { style: "tip", theme: "dark" }) },
);
interface Line {
  node: Node;
  ui: Ui<typeof line>;
  moving: boolean;
}
const PITCH = 80;
const QUICK = 0.1;
const STAY = 0.9;

const free: Line[] = [];
const shown: Line[] = [];

function make(): Line {
  const ui: Record<string, Component> = {};
  const node = build(line.d, ui);
  ViewManager.Instance().layers.TipLayer.add(node, 2);
  return { node, ui: ui as unknown as Line["ui"], moving: false };
}

/** While the lines before still move up, further ones are left out: nobody could read them. */
export function showRewardTips(rewards: readonly { id: number; count: number }[]): void {
  if (shown.some((l) => l.moving)) return;
  for (const l of shown) {
    l.moving = true;
    tween(l.node)
      .by(QUICK, { y: PITCH })
      .call(() => {
        l.moving = false;
      })
      .start();
  }
  for (const [i, { id, count }] of rewards.filter((r) => getItemCfg(r.id)).entries()) {
    const l = free.pop() ?? make();
    const item = getItemCfg(id)!;
    l.ui.icon.pic = itemLook({ itemId: id }).icon;
    l.ui.text.text = `${I18N("获得")} <color=%6${qualityOf(item)}>${Lang(item.name)} x${count}</color>`;
    l.node.visible = true;
    l.node.setPositionXY(0, 0.15 * screen.h + PITCH * i);
    l.node.scale = 0.1;
    shown.push(l);
    tween(l.node)
      .to(QUICK, { scale: 1 })
      .delay(STAY)
      .to(QUICK, { scale: 0.2 })
      .call(() => {
        l.node.visible = false;
        shown.splice(shown.indexOf(l), 1);
        free.push(l);
      })
      .start();
  }
}
