/*
 * Draws the level cup and the chest price, either at once through `show` or as a slow rise through
 * `grow`, and flies a paid chest to its place through `pay`. The values last drawn are kept in
 * `shown`, which is where `grow` starts its rise. So `show` has to come first, or the rise would
 * begin at zero. Scores are drawn by `write` and the tea by `fillCup`, in both the still and the
 * moving case.
 */
import { tab } from "#content/tab";
import { Node } from "#engine/Node";
import type { Ui } from "#engine/prefab";
import { Sprite } from "#engine/Sprite";
import { stopTweens, tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, Lang } from "#main/text";
import type { Chest } from "#proto/gen/messages";
import { TweenUtils } from "#uikit/TweenUtils";
import type prefab from "./BoxMainView.prefab";
import { stepsDue } from "./chestRules";

const STAR = "tex/ui/mark/starL1";
const MOST_STARS = 10;
/** Seconds that each star adds to the rise of score and tea. */
const BEAT = 0.1;

type Card = Pick<Ui<typeof prefab>, "cup" | "tea" | "level" | "next" | "score" | "claim" | "prize" | "state" | "due">;

/** What opening chests brings beside their contents: a cup that fills, and a score that pays for the next chest. */
export class ScoreCard {
  /**
   * `level` and `score` hold the goal as soon as a rise begins, whereas `full` follows the tea at
   * each step, because `fillCup` writes it.
   */
  private shown = { level: 0, full: 0, score: 0 };

  constructor(private readonly ui: Card) {}

  show(record: Chest): void {
    const { level, exp, score } = record;
    // A rise that still runs would write its own values over the ones set below.
    for (const rising of [this.ui.tea, this.ui.score]) stopTweens(rising);
    this.ui.level.text = format(Lang("CHEST_LEVEL"), level);
    this.write(record);
    this.fillCup(exp / tab.chestLv[level]!.exp);
    // `fillCup` has just put the new fill into `shown`, and the spread carries it over.
    this.shown = { ...this.shown, level, score };
  }

  /** Stars fly from the chest into the cup, then the tea and the score rise. */
  grow(record: Chest, opened: number, from: Node, air: Node): void {
    const { cup } = this.ui;
    const stars = Math.min(opened, MOST_STARS);
    const arrived = () => {
      AudioManager.playSound("sound/star");
      stopTweens(cup.node);
      cup.node.scale = 1.12;
      tween(cup.node).to(0.12, { scale: 1 }).start();
    };
    TweenUtils.flyEffect(air, STAR, cup.node.toWorld(), from.toWorld(0, 150), stars, arrived);
    const { level, exp, score } = record;
    const before = this.shown;
    // Three chests give 0.7 seconds, ten or more give 1.4.
    const seconds = 0.4 + BEAT * stars;
    const full = exp / tab.chestLv[level]!.exp;
    const rise = tween(this.ui.tea).delay(0.3);
    // On a new level the tea goes to the brim, empties and rises to its new place: from 0.6 to 1,
    // to 0, then to 0.25. Several levels at once still empty the cup a single time, and only the
    // last level is told.
    if (level > before.level)
      rise
        .run(seconds, (t) => this.fillCup(before.full + (1 - before.full) * t))
        .call(() => this.tellLevel(level))
        .run(0.2, (t) => this.fillCup(1 - t))
        .run(0.3, (t) => this.fillCup(full * t));
    else rise.run(seconds, (t) => this.fillCup(before.full + (full - before.full) * t));
    rise.start();
    // Going through `write` at each step lets button and picture change just when the rising score
    // reaches the price.
    tween(this.ui.score)
      .delay(0.3)
      .run(seconds, (t) => this.write({ ...record, score: Math.round(before.score + (score - before.score) * t) }))
      .start();
    // This must be a new object. The tweens interpolate from `before.full` while `fillCup` writes
    // into `shown`; if both were one object, the starting point would move along with the tea.
    this.shown = { ...before, level, score };
  }
  private tellLevel(level: number): void {
    this.ui.level.text = format(Lang("CHEST_LEVEL"), level);
    ShowTips(format(Lang("CHEST_UP"), tab.chestLv[level]!.gold));
  }

  /** The chest that was paid flies down to the others of its kind. */
  pay(icon: string, to: Node | undefined, air: Node, landed: () => void): void {
    // Without a target nothing flies, but the caller still hears that it is over.
    if (!to) return landed();
    const node = air.add(new Node("paid"));
    new Sprite(node, { t: "sprite", pic: `tex/ui/item/${icon}` });
    node.setSize(96, 96);
    const { x, y } = this.ui.claim.node.toWorld();
    const start = air.toLocal(x, y);
    node.setPositionXY(start.x, start.y);
    const done = () => {
      node.destroy();
      landed();
    };
    TweenUtils.nodeBMove({
      time: 0.5,
      node,
      endPos: to.toWorld(),
      mixX: 150,
      maxX: 200,
      mixY: 100,
      maxY: 150,
      callBack: done,
    });
  }

  private write({ score, progress }: Chest): void {
    const { ui } = this;
    const step = tab.chestObtain[progress]!;
    const { name, icon } = tab.chest[step.ob]!;
    // A count, and 0 picks the unpaid look below: at a price of 100 and a score of 70 it is 0, and
    // the text names the 30 that lack.
    const due = stepsDue({ score, progress });
    ui.next.text = due
      ? format(Lang("CHEST_READY"), Lang(name))
      : format(Lang("CHEST_NEXT"), step.sc - score, Lang(name));
    ui.score.show(score, step.sc);
    ui.claim.pic = due ? "tex/ui/btn/sq/main" : "tex/ui/btn/sq/off";
    ui.prize.pic = `tex/ui/item/${icon}${due ? "Awake" : ""}`;
    ui.prize.grey = !due;
    ui.state.text = due ? Lang("CHEST_TAKE") : Lang("CHEST_FEN");
    ui.due.show(getModel("GuideModel").isGuiding() ? false : due);
  }
  private fillCup(full: number): void {
    this.shown.full = full;
    this.ui.tea.setFill("column", 0, full);
  }
}
