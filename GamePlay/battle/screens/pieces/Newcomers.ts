import { tab } from "#content/tab";
import { loadPictures } from "#engine/assets";
import { Piece } from "#engine/build";
import { layout } from "#engine/layout";
import type { Node } from "#engine/Node";
import type { Names } from "#engine/prefab";
import { tween } from "#engine/tween";
import { type AnyView, ShowDialog } from "#main/BaseView";
import { Lang } from "#main/text";
import type { newcomersKids } from "../parts";

const SLIDE = 140;
const faceOf = (prompt: number): string | undefined =>
  tab.prompt[prompt] && `tex/ui/heroIcon/${tab.prompt[prompt].art}`;

/** Enemies who come for the first time: a tap lets them introduce themselves. */
export class Newcomers extends Piece<Names<typeof newcomersKids>> {
  /** Side by side, the first stands at the edge. */
  private get places() {
    const { first, second, third } = this.ui;
    return this.node.place!.dir === "row" ? [third, second, first] : [first, second, third];
  }
  private awaited: readonly string[] = [];

  /** Each comes after so many seconds. Whoever was to come until now does not come any more. `onCome`: and how to meet them. */
  expect(
    view: AnyView,
    duc: readonly (readonly [prompt: number, seconds: number])[] = [],
    onCome?: (prompt: number, meet: () => void) => void,
  ): void {
    for (const key of this.awaited) view.deleteDelayCallByKey(key);
    for (const place of this.places) place.visible = false;
    // Nobody arrives without a face.
    loadPictures(duc.flatMap(([prompt]) => faceOf(prompt) ?? [])).catch(() => {});
    this.awaited = duc.map(([prompt, seconds]) => {
      const key = `newcomer ${prompt}`;
      view.delayCall(1000 * seconds, () => this.showEnemyDesIcon(prompt, onCome), 1, key);
      return key;
    });
  }
  private showEnemyDesIcon(prompt: number, onCome?: (prompt: number, meet: () => void) => void): void {
    const place = this.places.find((place) => !place.visible);
    const row = tab.prompt[prompt];
    if (!place || !row) return;
    const { node } = place;
    place.visible = true;
    place.show({ name: Lang(row.name), icon: faceOf(prompt)!, disc: "red" });
    const meet = () => this.introduce(prompt, node);
    place.onTap(meet);
    onCome?.(prompt, meet);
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
