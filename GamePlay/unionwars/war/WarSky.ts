/*
 * Fills the sky with both guilds' cards and points, a bun that slides towards whoever leads, and
 * the phase's name with its time. `show` reads it all from the models and ends in `tellTime`,
 * which can also run alone to refresh just those two texts. Up to and including Matching the rival
 * is left blank and both scores count as 0.
 */
import { tab } from "#content/tab";
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import type { WarGuild as Guild } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { shortNumber } from "#uikit/numbers";
import { GuildCard } from "./GuildCard";
import type { warGuildKids, warSkyKids } from "./parts";
import { UnionGvgPeriod } from "./phases";
import { WarStanding } from "./UnionGvgModel";

/** One side of it. */
export class WarGuild extends GuildCard<Names<(typeof warGuildKids)["left"]>> {
  showPoints(guild: Partial<Guild> | undefined, points: number, hasWon: boolean): void {
    this.show(guild);
    this.ui.points.text = shortNumber(points);
    this.ui.crown.visible = hasWon;
  }
}

/** How far the bun slides to either side: all the way long before one of them has everything. */
const [REACH, STRETCH] = [120, 4];
const SLIDES = 0.3;

/** Both guilds and their points, and how long the phase still lasts. */
export class WarSky extends Piece<Names<typeof warSkyKids>> {
  show(): void {
    const { own, enemy, bun } = this.ui;
    const model = getModel("UnionGvgModel");
    const [phase] = model.getPeriod();
    const { name, avatar, flag, power } = getModel("UnionModel").getUnionGuildData();
    const [mine, theirs] = [model.getEnterMe().info, model.getEnterEnemy().info];
    const isDrawn = phase > UnionGvgPeriod.Matching;
    const [a, b] = isDrawn ? [mine?.score ?? 0, theirs?.score ?? 0] : [0, 0];
    // Without a rival the scores would be 0 to 0 and `a >= b` would hand out a crown, hence
    // `!!theirs`. A tie crowns both.
    const isOver = phase === UnionGvgPeriod.Settlement && !!theirs;
    own.showPoints(
      { name, avatar, flag, power, dispTimes: isDrawn ? mine?.dispTimes : 0 } as Partial<Guild>,
      a,
      isOver && a >= b,
    );
    enemy.showPoints(isDrawn ? theirs : undefined, b, isOver && b >= a);
    // Whoever leads has the bun on their side.
    const lead = a + b ? (STRETCH * (b - a)) / (a + b) : 0;
    // At 300 to 100, lead is 4 * -200 / 400 = -2, clamped to -1, so x is -120; 55 to 45 gives -0.4
    // and x = -48.
    const x = REACH * Math.min(Math.max(lead, -1), 1);
    stopTweens(bun.node);
    tween(bun.node).to(SLIDES, { x }, "quadOut").start();
    this.tellTime();
  }
  tellTime(): void {
    const model = getModel("UnionGvgModel");
    const [phase, end] = model.getPeriod();
    const row = tab.unionPvpConfig[phase];
    // A guild sitting this war out still sees the time left, but not the phase's own words.
    const isOff = phase > UnionGvgPeriod.Matching && model.getSignUpState() === WarStanding.Off;
    this.ui.phase.text = !row ? I18N("休赛中") : isOff ? I18N("今天轮空") : Lang(row.des1);
    this.ui.ends.text = row ? DateTool.timeTo(end) : "";
  }
}
