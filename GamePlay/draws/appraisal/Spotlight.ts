/*
 * Runs the stage on which a draw is revealed, in front of the moving shelves. `rest` sets the
 * quiet state, while `play` locks the view, starts the race and plans two delayed calls: `stop`
 * ends the race and shows the best of what came, then the lock is lifted and `seen` hands control
 * back to the caller. The states share the same nodes, so each of them hides what an earlier one
 * may have left visible.
 */
import { tab } from "#content/tab";
import { Node } from "#engine/Node";
import { type ParticleKind, Particles } from "#engine/Particles";
import type { Ui } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import type { AnyView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import type { ShownItem } from "#proto/gen/messages";
import { treasureOf } from "../../treasures/rules/treasureRules";
import { cardSound } from "../cardSound";
import type { Batch } from "../prices";
import type prefab from "./DrawTreasureDialog.prefab";
import type { Shelves } from "./Shelves";

type Places = Pick<
  Ui<typeof prefab>,
  "rush" | "burst" | "treasure" | "bang" | "thrown" | "title" | "news" | "newsText" | "bid"
>;

/** Seconds that the shelves race, and that the treasure is looked at. */
const RACE: Record<Batch, number> = { 1: 0.8, 10: 1.8 };
const LOOK = 1.3;
const LOCK = "DrawTreasureDialog:show";
/** Texts of what somebody bids. */
const BIDS = 6;

/**
 * The upper end of `life` matters twice: `stop` also uses it as the time after which the node of
 * the particles is removed.
 */
const flying = (pic: string, rate: number): ParticleKind => ({
  pic,
  rate,
  burst: true,
  life: [0.9, 1.5],
  speed: [500, 1150],
  direction: [10, 170],
  gravity: -1500,
  area: [120, 60],
  scale: [1, 0.7],
  spin: [-400, 400],
});
const kitchen = ["spoon", "fork", "tomato", "egg", "garlic"].map((name) => flying(`tex/ui/appraisal/${name}`, 2));
const thrown = [flying("tex/ui/chests/corn", 16), ...kitchen];

/** Who stands in the light: one that sleeps still, or the best that came. */
export class Spotlight {
  /** The first one stands there from the start. */
  private bids = 1;

  constructor(
    private readonly view: AnyView,
    private readonly ui: Places,
    private readonly shelves: Shelves,
  ) {}

  /** Somebody whom the player does not have yet, if there is anybody. */
  rest(best: readonly number[]): void {
    const { ui } = this;
    const owned = (id: number) => !!getModel("TreasureModel").getTreasureInfo(id);
    // When all are owned the first one stands there awake. The list must not be empty, or there is
    // no id to present.
    const id = best.find((one) => !owned(one)) ?? best[0]!;
    ui.burst.visible = ui.bang.visible = ui.news.visible = false;
    this.present(id, owned(id) ? "awake" : "sleep");
  }
  /** The shelves race and stop with a bang: there it is. */
  play(count: Batch, came: readonly ShownItem[], seen: () => void): void {
    const { view, shelves, ui } = this;
    view.lock(LOCK);
    ui.burst.visible = ui.bang.visible = ui.news.visible = ui.treasure.visible = false;
    ui.title.text = "……";
    shelves.racing = ui.rush.visible = true;
    AudioManager.playSound("sound/draw");
    view.delayCall(1000 * RACE[count], () => this.stop(came), 1, "stop");
    // Both delays count from the start of the race: after ten draws the reveal comes at 1800 ms
    // and this at 3100 ms, so the lock also covers the time for looking.
    const end = () => {
      view.unlock(LOCK);
      seen();
    };
    view.delayCall(1000 * (RACE[count] + LOOK), end, 1, "seen");
  }

  private stop(came: readonly ShownItem[]): void {
    const { ui, shelves } = this;
    shelves.racing = ui.rush.visible = false;
    const { id, old, count } = best(came);
    // A whole treasure comes under its own id, pieces under that of an item. With `old` set, the
    // treasure to show is taken from there.
    const isWhole = !!tab.treasure[id];
    const treasure = treasureOf(old?.id ?? id);
    this.present(treasure, isWhole || old ? "sing" : "awake");
    AudioManager.playSound(isWhole || old ? cardSound(tab.treasure[treasure]!.qu) : "sound/cardGood");
    ui.treasure.drop(() => isWhole && ui.treasure.hop());
    ui.news.visible = true;
    ui.newsText.text = isWhole ? I18N("新") : `+${count}`;
    // Goes round from 1 to 6: the first reveal shows text 2, and after 6 comes 1 again.
    this.bids = (this.bids % BIDS) + 1;
    ui.bid.text = Lang(`APPRAISAL_BID_${this.bids}`);
    for (const { node } of [ui.burst, ui.bang]) {
      // A tween still running from an earlier reveal would write the same scale as the new one.
      stopTweens(node);
      node.visible = true;
      node.scale = 0.2;
      tween(node).to(0.14, { scale: 1.12 }, "quadOut").to(0.1, { scale: 1 }).start();
    }
    for (const kind of thrown) {
      // Each reveal adds one node for each kind, and without the delayed `destroy` they would pile
      // up under `thrown`.
      const node = ui.thrown.node.add(new Node("thrown"));
      new Particles(node).start(kind);
      tween(node)
        .delay(kind.life[1])
        .call(() => node.destroy())
        .start();
    }
  }
  private present(id: number, mood: "sleep" | "awake" | "sing"): void {
    const { ui } = this;
    ui.treasure.visible = true;
    ui.treasure.show({ id, mood });
    ui.title.text = Lang(tab.treasure[id]!.name);
  }
}

/** Whole ones before pieces, then by quality. */
function best(came: readonly ShownItem[]): ShownItem {
  // A whole treasure of quality 5 weighs 25, one with `old` of quality 7 weighs 17, and plain
  // pieces of quality 7 weigh 7. The steps of ten keep the kinds apart as long as qualities differ
  // by less than ten.
  const worth = ({ id, old }: ShownItem) =>
    (tab.treasure[id] ? 20 : old ? 10 : 0) + tab.treasure[treasureOf(old?.id ?? id)]!.qu;
  // Sorting works in place, hence the copy. Among equals the one that came first wins, and an
  // empty list would leave nothing to show.
  return [...came].sort((a, b) => worth(b) - worth(a))[0]!;
}
