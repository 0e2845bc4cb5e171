import { tab } from "#content/tab";
import { Piece } from "#engine/build";
import { layout } from "#engine/layout";
import type { Node } from "#engine/Node";
import type { Names } from "#engine/prefab";
import { tween } from "#engine/tween";
import { type AnyView, ShowDialog } from "#main/BaseView";
import { Lang } from "#main/text";
import type { newcomersKids } from "../parts";

const SLIDE = 140;

/** Enemies who come for the first time: a tap lets them introduce themselves. */
export class Newcomers extends Piece<Names<typeof newcomersKids>> {
  /** Side by side, the first stands at the edge. */
  private get places() {
    const { first, second, third } = this.ui;
    return this.node.place!.dir === "row" ? [third, second, first] : [first, second, third];
  }
  private awaited: readonly string[] = [];

  /** Each comes after so many seconds. Whoever was to come until now does not come any more. */
  expect(view: AnyView, duc: readonly (readonly [prompt: number, seconds: number])[] = []): void {
    for (const key of this.awaited) view.deleteDelayCallByKey(key);
    for (const place of this.places) place.visible = false;
    this.awaited = duc.map(([prompt, seconds]) => {
      const key = `newcomer ${prompt}`;
      view.delayCall(1000 * seconds, () => this.showEnemyDesIcon(prompt), 1, key);
      return key;
    });
  }
  private showEnemyDesIcon(prompt: number): void {
    const place = this.places.find((place) => !place.visible);
    const row = tab.prompt[prompt];
    if (!place || !row) return;
    const { node } = place;
    place.visible = true;
    place.show({ name: Lang(row.name), icon: `tex/ui/heroIcon/${row.art}`, disc: "red" });
    place.onTap(() => this.introduce(prompt, node));
    // Beside others it stands elsewhere than alone.
    layout();
    const inwards = this.node.place!.left === undefined ? -1 : 1;
    node.x = node.laidX - inwards * SLIDE;
    tween(node)
      .to(0.2, { x: node.laidX + inwards * 12 }, "quadOut")
      .to(0.1, { x: node.laidX })
      .start();
  }
  private introduce(bossDucId: number, endNode: Node): void {
    ShowDialog("heroView", "HeroDesDia", { bossDucId, endNode }, undefined, () => {
      endNode.visible = false;
    });
  }
}
