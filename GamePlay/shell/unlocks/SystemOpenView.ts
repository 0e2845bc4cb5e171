import { Setting } from "#content/tab";
import type { SystemOpen } from "#content/tables/shell/systemOpen";
import type { Node } from "#engine/Node";
import { hasPicture } from "#engine/pictures";
import { DESIGN_HEIGHT, screen } from "#engine/screen";
import { stopTweens, tween } from "#engine/tween";
import { BaseDialog, BgType, ShowAnimType } from "#main/BaseView";
import { EventManager } from "#main/EventManager";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { scatter } from "#uikit/pieces/Shine";
import { holdRewardTips } from "#uikit/rewardTips";
import type prefab from "./SystemOpenView.prefab";
import { CROWD, SIGN, WORDS } from "./SystemOpenView.prefab";
import { buttonOf, onScreen } from "./tellNews";

type Asked =
  /** What has opened: by stages first, or by days. */
  | { sysOpenLevel: true }
  | { sysOpenDay: true }
  /** One feature of a screen that keeps its own record, and maybe has a button of its own for it. */
  | { systemOpen: SystemOpen; flyNode?: Node };

const SECONDS = 5;
/** ms after which a tap is meant for the news, and not for what was there before it. */
const SEEN = 1000;
/** ms by which each tap and each moment after it brings the end nearer. */
const STEP = 100;
const TAP_DELAY = 304;

const scene = ["tex/opened/sky"];
/** For whoever has no shop of their own. */
const OTHER = "tex/opened/shop/other";
const shopOf = ({ si }: SystemOpen): string => {
  const own = `tex/opened/shop/${si}`;
  return hasPicture(own) ? own : OTHER;
};
/** The sky changes from one to the next. */
const skies = [0xa9e0f5, 0xffd9b8, 0xbfe6b0] as const;
/** Room beside the name on the roof, and from one bulb to the next. */
const [SIDES, LEAST, MOST, BULB] = [120, 380, 680, 46];
/** Where a countdown's ring begins: above. */
const TOP = 0.25;
/** What the lowest screens lack, and by how much people are smaller there. */
const [LACKS, SMALLER] = [194, 0.18];
/** By how much there the coin hangs higher, and sign and words lower. */
const [COIN_UP, SIGN_DOWN, LOWER] = [22, 14, 14];
/** Degrees by which the ribbon's halves rise before they are cut, and swing once they hang. */
const [TIGHT, SWING] = [13, 5];

/** Tells of new features, one after the other; each flies to its place on the main screen. */
export class SystemOpenView extends BaseDialog<typeof prefab, Asked> {
  override readonly sound = "sound/unlock";
  override showAnimType: number = ShowAnimType.None;
  /** Its sky covers all; once that is gone, the street shows where the news flies. */
  override bgType: number = BgType.None;
  private lists: SystemOpen[][] = [];
  private row!: SystemOpen;
  /** Runs when it has arrived. */
  private after!: () => void;
  private seconds = 0;
  private patience = 0;
  private tapsCount = false;

  override setEnterData(): void {
    const { inData } = this;
    if ("systemOpen" in inData) this.lists = [[inData.systemOpen]];
    else {
      const model = getModel("SystemOpenModel");
      const [stages, days] = [model.newByStage(onScreen), model.newByDay(onScreen)];
      this.lists = "sysOpenLevel" in inData ? [stages, days] : [days, stages];
      model.setLastStageId();
    }
    // Nobody counts down before there is something to see.
    this.preloadResList = [...scene, ...this.lists.flat().map(shopOf)].filter(hasPicture);
  }
  override oninit(): void {
    const hurry = () => void (this.tapsCount && this.hurry());
    this.swallowLayer!.tap = hurry;
    this.ui.go.onTap(hurry);
    this.atEnd(holdRewardTips(), "reward tips");
    this.resize();
    this.next();
  }

  /** On a low screen nobody's feet are below the words, and the coin doesn't cover the sign. */
  override resize(): void {
    const { crowd, ribbonLeft, ribbonRight, words, marquee, now, picture } = this.ui;
    const low = Math.min(Math.max((DESIGN_HEIGHT - screen.h) / LACKS, 0), 1);
    const shorter = CROWD.h * SMALLER * low;
    crowd.node.scale = 1 - SMALLER * low;
    crowd.node.replace({ top: CROWD.top - shorter / 2 });
    for (const { node } of [ribbonLeft, ribbonRight]) node.replace({ top: CROWD.ribbon - shorter / 2 });
    words.node.replace({ bottom: WORDS - LOWER * low });
    marquee.node.replace({ top: SIGN.name + SIGN_DOWN * low });
    now.node.replace({ top: SIGN.now + SIGN_DOWN * low });
    picture.node.replace({ top: SIGN.coin - COIN_UP * low });
  }

  private next(shown = 0): void {
    const [list] = this.lists;
    if (!list) return this.close();
    const row = list[shown];
    if (row) return this.show(row, () => this.next(shown + 1));
    this.lists.shift();
    if ("systemOpen" in this.inData || !list.length) return this.next();
    const ids = list.map(({ id }) => id);
    // Both lists can have the same feature.
    this.lists = this.lists.map((rest) => rest.filter(({ id }) => !ids.includes(id)));
    getModel("SystemOpenModel").keepTold(ids);
    this.next();
  }

  private show(row: SystemOpen, after: () => void): void {
    const { news, picture, icon, des, ring, time } = this.ui;
    this.row = row;
    this.after = after;
    this.patience = Setting[TAP_DELAY] * 1000;
    news.visible = picture.visible = ring.visible = time.visible = true;
    icon.pic = `tex/ui/${row.icon}`;
    des.text = Lang(row.des ?? "");
    this.showShop(row);
    this.cut();
    picture.node.setPositionXY(picture.node.laidX, picture.node.laidY);
    picture.node.scale = 0.85;
    this.countDown(SECONDS);
    tween(picture.node)
      .to(0.1, { scale: 1.1 })
      .to(0.1, { scale: 0.95 })
      .to(0.1, { scale: 1 })
      .call(() => {
        this.delayCall(SEEN, () => void (this.tapsCount = true), 1, "taps");
        this.delayCall(1000, () => this.countDown(this.seconds - 1), 0, "countdown");
      })
      .start();
    tween(ring)
      .run(SECONDS, (t) => ring.setFill("radial", TOP, t - 1))
      .start();
  }
  /** One shop for all: its window, its sign and the sky above it change. */
  private showShop(row: SystemOpen): void {
    const { sky, shop, thing, marquee, name, above, below } = this.ui;
    sky.tint = skies[row.id % skies.length]!;
    shop.pic = shopOf(row);
    thing.visible = shop.pic === OTHER;
    thing.pic = `tex/ui/${row.icon}`;
    name.text = Lang(row.name);
    const w = Math.min(Math.max(name.size(Number.POSITIVE_INFINITY)[0] + SIDES, LEAST), MOST);
    marquee.node.replace({ w });
    const bulbs = Array.from({ length: Math.floor((w - 20) / BULB) }, (_, i) => i);
    let turn = 0;
    const light = () => {
      turn++;
      for (const [i, line] of [above, below].entries())
        line.show(bulbs, ({ bulb }, n) => {
          bulb.pic = (n + i + turn) % 2 ? "tex/opened/bulb" : "tex/opened/bulbOn";
        });
    };
    light();
    this.deleteDelayCallByKey("bulbs");
    this.delayCall(500, light, 0, "bulbs");
  }
  /** The ribbon snaps, and its halves fall. */
  private cut(): void {
    const { ribbonLeft, ribbonRight, confetti } = this.ui;
    for (const [{ node }, up] of [
      [ribbonLeft, 1],
      [ribbonRight, -1],
    ] as const) {
      stopTweens(node);
      node.angle = TIGHT * up;
      tween(node)
        .delay(0.2)
        .to(0.25, { angle: -SWING * up }, "quadIn")
        .to(0.3, { angle: 0 }, "backOut")
        .start();
    }
    confetti.node.deleteAllChildren();
    scatter(confetti.node, { burst: true, rate: 5, area: [330, 60] });
  }
  private countDown(seconds: number): void {
    this.seconds = seconds;
    if (seconds) this.ui.countdown.text = format(I18N("{0}秒"), seconds);
    else this.flyAway();
  }
  /** A tap: it goes soon, with each further tap a little sooner. */
  private hurry(): void {
    this.deleteDelayCallByKey("countdown");
    this.patience -= STEP;
    if (this.patience <= 0) this.flyAway();
    else this.delayCall(STEP, () => this.hurry(), 1, "hurry");
  }

  private flyAway(): void {
    const { news, picture, burst, ring, time } = this.ui;
    this.tapsCount = false;
    stopTweens(ring);
    ring.visible = time.visible = false;
    EventManager.emit("E_Check_treasure_guide");
    for (const key of ["countdown", "hurry", "taps"]) this.deleteDelayCallByKey(key);
    const { inData } = this;
    const target = ("systemOpen" in inData && inData.flyNode) || buttonOf(this.row.btn ?? "");
    const world = target?.toWorld() ?? { x: 0, y: 0 };
    const { x, y } = picture.node.parent!.toLocal(world.x, world.y);
    news.visible = false;
    tween(picture.node)
      .to(0.35, { x, y, scale: 0.3 }, "quadIn")
      .delay(0.1)
      .call(() => {
        picture.visible = false;
        burst.visible = true;
        burst.node.setPositionXY(x, y);
        burst.node.scale = 0.3;
        burst.node.opacity = 255;
      })
      .start();
    tween(burst.node).delay(0.45).to(0.45, { scale: 1.6, opacity: 0 }, "quadOut").call(this.after).start();
  }
}
