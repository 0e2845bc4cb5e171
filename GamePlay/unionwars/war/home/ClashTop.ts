/*
 * Shows both guilds, their fighters and the board whose two colours share its width by points.
 * `show` takes the stage from its caller and the rest from the models, then passes the scores on
 * to the board and the result. `points` and `share` remember what was last aimed at, so new scores
 * roll on from there. `tellTime` is separate because it also runs each second.
 */
import { tab } from "#content/tab";
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import type { WarGuild } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { written } from "#uikit/numbers";
import { UnionGvgPeriod } from "../phases";
import { WarStanding } from "../UnionGvgModel";
import type { Stage } from "./ClashStreet";
import { BOARD, type clashTopKids, RIM } from "./parts";

const SLIDES = 0.3;
/** Nobody is pushed off the board. */
const LEAST = 0.08;

/** Both guilds, the lit board between them, and the moon, which is the clock. */
export class ClashTop extends Piece<Names<typeof clashTopKids>> {
  /**
   * Undefined until the first `show`, whose numbers therefore stand at once and don't roll up from
   * 0.
   */
  private points: [number, number] | undefined;
  private share = 0.5;

  override ready(): void {
    this.ui.otherEnd.node.setScaleXY(-1, 1);
  }
  /** Of both guilds, as long as their rival is known. */
  show(stage: Stage): void {
    const { own, enemy, boxer, fixer, noodle, otherEnd } = this.ui;
    const model = getModel("UnionGvgModel");
    const isDrawn = model.getPeriod()[0] > UnionGvgPeriod.Matching;
    const { name, avatar, flag, power } = getModel("UnionModel").getUnionGuildData();
    // Before the rival is drawn both are undefined, which leaves the enemy's card without a guild
    // and both scores at 0.
    const [mine, theirs] = isDrawn ? [model.getEnterMe().info, model.getEnterEnemy().info] : [];
    own.show({ name, avatar, flag, power, dispTimes: mine?.dispTimes } as Partial<WarGuild>);
    enemy.show(theirs);
    const isOver = stage === "over";
    own.ui.seen.visible = enemy.ui.seen.visible = !isOver;
    noodle.visible = otherEnd.visible = !isOver;
    const [a, b] = [mine?.score ?? 0, theirs?.score ?? 0];
    // Called once for each side with the scores swapped: at 300 to 100 the boxer wins and the
    // fixer loses, and at a tie both win.
    const state = (points: number, other: number) =>
      isOver ? (points >= other ? "win" : "lose") : stage === "on" ? "pull" : "wait";
    boxer.pic = `tex/clash/boxer/${state(a, b)}`;
    fixer.pic = `tex/clash/fixer/${state(b, a)}`;
    this.drawBoard(stage, a, b);
    this.drawResult(isOver, a - b);
    this.tellTime(stage);
  }

  private drawBoard(stage: Stage, a: number, b: number): void {
    const { red, blue, dark, ownPoints, theirPoints, when, until, moon, clock } = this.ui;
    const isLit = stage !== "wait";
    red.visible = blue.visible = ownPoints.visible = theirPoints.visible = clock.visible = isLit;
    dark.visible = when.visible = !isLit;
    until.visible = !isLit && getModel("UnionGvgModel").getPeriod()[0] > UnionGvgPeriod.None;
    moon.pic = isLit ? "tex/clash/moon" : "tex/clash/moonSleeps";
    ownPoints.style = a > b ? "leads" : "trails";
    theirPoints.style = b > a ? "leads" : "trails";
    // 300 to 100 gives 0.75. 1000 to 10 would give 0.99 and is held at 0.92. With no points at all
    // the board is split evenly, which also avoids dividing by 0.
    const share = isLit && a + b ? Math.min(Math.max(a / (a + b), LEAST), 1 - LEAST) : 0.5;
    const [from, to] = [this.share, share];
    const was = this.points ?? [a, b];
    this.points = [a, b];
    // Set to the goal before the slide has run. A call with the same scores meanwhile stops the
    // slide and stands at the end; one with new scores starts from the earlier goal.
    this.share = to;
    stopTweens(this);
    // What is new slides and rolls; what is known stands there at once.
    if (from === to && was[0] === a && was[1] === b) this.stand(to, a, b);
    else
      tween(this)
        .run(
          SLIDES,
          (t) =>
            this.stand(
              from + (to - from) * t,
              Math.round(was[0] + (a - was[0]) * t),
              Math.round(was[1] + (b - was[1]) * t),
            ),
          "quadOut",
        )
        .start();
  }
  private stand(share: number, a: number, b: number): void {
    const { red, blue, bun, ownPoints, theirPoints } = this.ui;
    // At a share of 0.75 red gets three quarters of the board less the rim, blue one quarter less
    // the rim, and the bun sits a quarter of the board right of the middle, where they meet.
    red.node.replace({ w: BOARD.w * share - RIM });
    blue.node.replace({ w: BOARD.w * (1 - share) - RIM });
    bun.node.replace({ x: BOARD.w * (share - 0.5) });
    ownPoints.text = written(a);
    theirPoints.text = written(b);
  }
  private drawResult(isOver: boolean, lead: number): void {
    const { banner, result } = this.ui;
    // A war can end without a rival; there is then no result to announce.
    banner.visible = isOver && !!getModel("UnionGvgModel").getEnterEnemy().info;
    banner.pic = lead >= 0 ? "tex/clash/banner" : "tex/clash/bannerLost";
    result.style = lead >= 0 ? "won" : "lost";
    // The sign has picked the words already, so the number goes in without it.
    if (lead) result.text = format(lead > 0 ? I18N("赢了{0}分！") : I18N("差了{0}分"), written(Math.abs(lead)));
    else result.text = I18N("打平，都算赢！");
  }
  /** Once a second. */
  tellTime(stage: Stage): void {
    const { what, ends, when, until } = this.ui;
    const model = getModel("UnionGvgModel");
    const [phase, end] = model.getPeriod();
    const row = tab.unionPvpConfig[phase];
    const isOff = phase > UnionGvgPeriod.Matching && model.getSignUpState() === WarStanding.Off;
    const says = !row ? I18N("休赛中") : isOff ? I18N("今天轮空") : Lang(stage === "over" ? row.des2 : row.des1);
    // Both places get the same text whatever the stage; `drawBoard` decides whether `when` and
    // `until` are seen.
    what.text = when.text = says;
    ends.text = until.text = row ? DateTool.timeTo(end) : "";
  }
}
