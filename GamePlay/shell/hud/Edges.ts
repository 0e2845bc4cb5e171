import type { Node } from "#engine/Node";
import type { Ui } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { getModel } from "#main/ModelManager";
import type { Red } from "#uikit/pieces/small";
import type prefab from "./BattleUIView.prefab";
import { showEntry } from "./EdgePlace";
import { endsSoonest } from "./edgeRules";
import type { Entry } from "./entries";

/** Seconds between two hops of the light. */
const HOP = 6;
/** As high as what can stand between the corners. */
const BADGE = 44;
/** Seconds in which one after the other comes out of the steamer. */
const [COMES, NEXT] = [0.2, 0.03];

/** The upper corners of the street: one light, and a steamer for what finds no place. */
export class Edges {
  private seconds = 0;

  constructor(
    private readonly ui: Pick<Ui<typeof prefab>, "left" | "right" | "elsewhere" | "warm">,
    private readonly isFighting: () => boolean,
    /** Something else stands below the stage's bar. */
    private readonly isCrowded: () => boolean,
  ) {
    ui.right.ui.steamer.onTap(() => this.open(!ui.warm.visible));
    ui.elsewhere.onTap(() => this.open(false));
  }

  everySecond(): void {
    this.seconds++;
    this.refresh();
  }
  /** Places change between two fights. */
  refresh(mayMove = !this.isFighting()): void {
    const { left, right, warm } = this.ui;
    left.refresh(mayMove);
    right.refresh(mayMove);
    this.light();
    if (warm.visible) this.fill();
  }
  set visible(on: boolean) {
    const { left, right } = this.ui;
    left.visible = right.visible = on;
    if (!on) this.open(false);
  }
  get calls(): { entry: Entry; text: string }[] {
    return [...this.ui.left.calls, ...this.ui.right.calls];
  }

  private light(): void {
    const { left, right } = this.ui;
    const places = [...left.places, ...right.places].filter((place) => place.visible);
    const lit = endsSoonest(places, getModel("UserModel").getServerTime());
    for (const place of places) place.light(place === lit);
    if (this.seconds % HOP === 0) lit?.hop();
  }

  // ---- the steamer ----
  open(on: boolean): void {
    const { right, warm, elsewhere } = this.ui;
    if (on === warm.visible) return;
    warm.visible = elsewhere.visible = right.isOpen = on;
    if (!on) return;
    warm.node.replace({ y: this.isCrowded() ? -BADGE : 0 });
    this.fill();
    for (const [i, { entry }] of warm.cells.entries()) {
      const { node } = entry;
      stopTweens(node);
      node.scale = 0;
      tween(node)
        .delay(NEXT * i)
        .to(COMES, { scale: 1 }, "backOut")
        .start();
    }
  }
  private fill(): void {
    const { right, warm } = this.ui;
    if (!right.kept.length) return this.open(false);
    warm.show(right.kept, ({ entry }, kept) => {
      showEntry(entry, kept, right.redOf(kept.row.key));
      const go = entry.node.tap;
      entry.onTap(() => {
        this.open(false);
        go?.();
      });
    });
  }

  showRed(key: string, red: Red): void {
    this.ui.left.showRed(key, red);
    this.ui.right.showRed(key, red);
  }
  /** Where news of a feature flies to. */
  nodeOf(key: string): Node | undefined {
    const { left, right } = this.ui;
    const place = [...left.places, ...right.places].find((place) => place.key === key);
    return place?.node ?? (right.kept.some(({ row }) => row.key === key) ? right.ui.steamer.node : undefined);
  }
}
