import { tab } from "#content/tab";
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import type { WarGuild as Guild } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { setPowerNumberShow, shortNumber } from "#uikit/numbers";
import { nameHere } from "#uikit/playerName";
import type { warGuildKids, warSkyKids } from "./parts";
import { UnionGvgPeriod } from "./phases";
import { WarStanding } from "./UnionGvgModel";

/** One side of it. */
export class WarGuild extends Piece<Names<(typeof warGuildKids)["left"]>> {
  /** Nobody knows the other one before the draw. */
  show(guild: Partial<Guild> | undefined, points: number, hasWon = false): void {
    const { ui } = this;
    ui.badge.show(guild?.avatar, guild?.flag);
    ui.nobody.visible = !guild;
    ui.name.text = guild?.name ? nameHere(guild.name) : I18N("还不知道是谁");
    ui.power.text = guild ? setPowerNumberShow(guild.power ?? 0) : "???";
    ui.spies.text = guild?.dispTimes ?? 0;
    ui.points.text = shortNumber(points);
    ui.crown.visible = hasWon;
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
    const isOver = phase === UnionGvgPeriod.Settlement && !!theirs;
    own.show(
      { name, avatar, flag, power, dispTimes: isDrawn ? mine?.dispTimes : 0 } as Partial<Guild>,
      a,
      isOver && a >= b,
    );
    enemy.show(isDrawn ? theirs : undefined, b, isOver && b >= a);
    // Whoever leads has the bun on their side.
    const lead = a + b ? (STRETCH * (b - a)) / (a + b) : 0;
    const x = REACH * Math.min(Math.max(lead, -1), 1);
    stopTweens(bun.node);
    tween(bun.node).to(SLIDES, { x }, "quadOut").start();
    this.tellTime();
  }
  tellTime(): void {
    const model = getModel("UnionGvgModel");
    const [phase, end] = model.getPeriod();
    const row = tab.unionPvpConfig[phase];
    const isOff = phase > UnionGvgPeriod.Matching && model.getSignUpState() === WarStanding.Off;
    this.ui.phase.text = !row ? I18N("休赛中") : isOff ? I18N("今天轮空") : Lang(row.des1);
    this.ui.ends.text = row ? DateTool.timeTo(end) : "";
  }
}
