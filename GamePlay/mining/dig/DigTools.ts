/*
 * Shows the drill, bomb and laser with their counts, and keeps which of them is chosen. Touching a
 * tile chooses its tool, and dragging a bomb or laser off its tile passes the touch on through
 * `Hands`, so the shaft can preview and dig. Counts come from the models on every `refresh`, while
 * `tick` redraws only when the number of free drills has changed and otherwise just updates the
 * waiting time.
 */
import { BOMB, GOLD_DRILL, LASER, MINING_DRILL } from "#content/items";
import { tab } from "#content/tab";
import type { Touch } from "#engine/input";
import type { Node } from "#engine/Node";
import type { Ui } from "#engine/prefab";
import { stopTweens } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { DateTool } from "#shared/DateTool";
import { itemPicture } from "#uikit/icons/itemLook";
import { globalShowItemDetailHint } from "#uikit/icons/openItem";
import { TweenUtils } from "#uikit/TweenUtils";
import type prefab from "./MineDigView.prefab";
import { DigMode } from "./shaft";

type Parts = Pick<Ui<typeof prefab>, "tools" | "free" | "gold" | "wait">;
/** Minutes and seconds. */
const SHORT = 4;

interface Kind {
  mode: DigMode;
  item: number;
  /** Its video, a row of advertiseAdd. */
  ad: number;
  face: string;
  name: string;
}
const kinds: readonly Kind[] = [
  { mode: DigMode.Drill, item: GOLD_DRILL, ad: 18, face: "tex/mine/drill", name: "钻头" },
  { mode: DigMode.Bomb, item: BOMB, ad: 19, face: "tex/mine/bomb", name: "炸弹" },
  { mode: DigMode.Laser, item: LASER, ad: 20, face: "tex/mine/laser", name: "激光" },
];

interface Hands {
  /** The player does something: whatever ran by itself stops. */
  touched(): void;
  /** A tool is held over the shaft, or let go there. */
  held(touch: Touch): void;
  dropped(touch: Touch): void;
}

/** The three tools below the shaft: tap one and then a cell, or drag it there. */
export class DigTools {
  mode = DigMode.Drill;
  /** Drills that were shown last. */
  private free = 0;
  /**
   * Faces whose tween is running, so that `enliven` acts only on a change.
   */
  private readonly awake = new Set<Node>();
  private readonly model = getModel("MineDigModel");
  private readonly videos = getModel("AdvertiseModel");

  constructor(
    private readonly ui: Parts,
    private readonly hands: Hands,
  ) {
    ui.free.icon = itemPicture(MINING_DRILL);
    ui.gold.icon = itemPicture(GOLD_DRILL);
    ui.free.onTap(() => {
      globalShowItemDetailHint({ itemId: MINING_DRILL, count: 1, click: 2 });
      hands.touched();
    });
    ui.gold.onTap(() => {
      this.explain(GOLD_DRILL);
      hands.touched();
    });
    this.refresh();
    // Tiles and kinds are paired by index, so the order of `kinds` decides which tool a tile
    // stands for.
    for (const [i, { tile }] of ui.tools.cells.entries()) tile.node.touch = this.touchOf(kinds[i]!, tile.node);
  }
  private explain(id: number): void {
    ShowDialog("common", "ItemDetailDialog", { id });
  }
  private touchOf(kind: Kind, node: Node) {
    // The drill can't be dragged. For the others the mode must match, because `choose` may have
    // opened the explanation and left another tool chosen; while the finger is still on the tile
    // it counts as a plain tap.
    const isAway = ({ x, y }: Touch) => kind.mode !== DigMode.Drill && this.mode === kind.mode && !node.hits(x, y);
    return {
      start: () => {
        this.hands.touched();
        this.choose(kind);
        return true;
      },
      move: (touch: Touch) => isAway(touch) && this.hands.held(touch),
      end: (touch: Touch) => isAway(touch) && this.hands.dropped(touch),
    };
  }
  /** Without any, and without a video that would bring some, it says where they are found. */
  private choose(kind: Kind): void {
    // A tool with none left can still be chosen as long as a video is on offer for it.
    if (!this.countOf(kind.mode) && !this.videos.getAdLeft(kind.ad)) return this.explain(kind.item);
    AudioManager.playSound("sound/tab");
    this.use(kind.mode);
  }
  use(mode: DigMode): void {
    this.mode = mode;
    this.refresh();
  }

  countOf(mode: DigMode): number {
    if (mode === DigMode.Bomb) return this.model.getBombCount();
    if (mode === DigMode.Laser) return this.model.getLaserCount();
    // Free and gold drills are one tool: 3 free and 2 gold make 5.
    return this.model.getDrillCount() + this.model.getGoldDrillCount();
  }
  /** Where a tool that was found flies to. */
  nodeOf(item: number): Node {
    const i = kinds.findIndex((kind) => kind.item === item);
    // An item without a tile of its own gives -1, which becomes 0, the drill's tile. MINING_DRILL
    // lands there that way, as `kinds` lists only GOLD_DRILL.
    return this.ui.tools.cells[Math.max(i, 0)]!.face.node;
  }

  refresh(): void {
    const { ui, model } = this;
    const free = model.getDrillCount();
    // Must be stored before `tick` is called below: it compares against this and would otherwise
    // call `refresh` again without end.
    this.free = free;
    ui.free.say(`${free}/${model.getDrillMaxCount()}`);
    ui.gold.show(model.getGoldDrillCount());
    ui.tools.show(
      kinds,
      ({ tile, face, sleep, name, count, video }, { mode, ad, face: pic, name: word }) => {
        const isChosen = mode === this.mode;
        const left = this.countOf(mode);
        // The video stands in for the sleeping sign: with none left, a tile shows one or the
        // other.
        const offers = !left && this.videos.getAdLeft(ad) > 0;
        tile.pic = isChosen ? "tex/ui/btn/main" : "tex/ui/tab/sub";
        face.pic = pic;
        face.node.opacity = left ? 255 : 130;
        sleep.visible = !left && !offers;
        name.text = I18N(word);
        name.style = isChosen ? "subTabOn" : "tab";
        // Free drills hide the gold ones: 3 free and 2 gold show 3, and 0 free and 2 gold show 2.
        count.text = mode === DigMode.Drill && free ? free : left;
        video.visible = offers;
        video.text = `+${tab.advertiseAdd[ad]?.reward?.[0]?.[1] ?? 0}`;
        this.enliven(face.node, isChosen && left > 0);
      },
      { video: ({ ad }) => this.videos.watch(ad, "MineDigView") },
    );
    this.tick();
  }
  /** The chosen tool can hardly wait. */
  private enliven(node: Node, isAwake: boolean): void {
    // `refresh` runs after every strike; without this the tween would start over each time.
    if (isAwake === this.awake.has(node)) return;
    stopTweens(node);
    // A tween stopped halfway leaves the face at some odd size.
    node.scale = 1;
    if (isAwake) TweenUtils.qipaoTween2(node, 0.5);
    if (isAwake) this.awake.add(node);
    else this.awake.delete(node);
  }
  /** Each second: another drill may have come back. */
  tick(): void {
    // The refresh ends in `tick` again, which then finds the counts equal and writes the waiting
    // time.
    if (this.model.getDrillCount() !== this.free) return this.refresh();
    const left = this.model.getDrillLeftRecoverTime();
    this.ui.wait.text = left ? DateTool.getTiming(left, SHORT) : "";
  }
}
