import type { Picture } from "#content/pictures.gen";
import { tab } from "#content/tab";
import type { Component } from "#engine/Component";
import type { Node } from "#engine/Node";
import { tween } from "#engine/tween";
import type { View } from "#main/registry";
import { Lang } from "#main/text";
import { fitShow } from "#uikit/fitShow";
import { showTags } from "../page/words";
import { FEAST } from "./parts";

type Ui = Pick<View<"VtuberShowView">["ui"], "stage" | "show" | "case" | "guest" | "name" | "tags" | "confetti">;
/** Nobody closes it before they have seen it, in ms. */
export const LEAST = 400;

/** They should not come late. */
export const guestPictures = (id: number): string[] => [`tex/streamers/figure/${tab.vtuber[id]!.icon}`];

/** Who it is for, and how it begins: the guest jumps up, and confetti comes down. */
export function showFeast(root: Node, ui: Ui, id: number): void {
  const { qu, icon, name } = tab.vtuber[id]!;
  ui.case.pic = `tex/streamers/case/${qu}` as Picture;
  ui.guest.pic = `tex/streamers/figure/${icon}` as Picture;
  ui.name.text = Lang(name);
  ui.name.style = `q${qu as 2 | 3 | 4 | 5}`;
  showTags(ui.tags, id);
  fitShow(root, ui.stage.node, ui.show.node, FEAST);
  const rise = ({ node }: Component, by: number, seconds: number) => {
    node.y = node.laidY + by;
    tween(node).to(seconds, { y: node.laidY }, "backOut").start();
  };
  rise(ui.guest, -260, 0.35);
  rise(ui.confetti, 300, 0.9);
}
/** What is read comes after that, one after the other. */
export function fadeIn(parts: readonly Component[]): void {
  for (const [i, { node }] of parts.entries()) {
    node.opacity = 0;
    tween(node)
      .delay(0.2 + 0.1 * i)
      .to(0.1, { opacity: 255 })
      .start();
  }
}
