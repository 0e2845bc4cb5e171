/*
 * Shows the posts of both guilds in two lists, one visible at a time as the tabs choose, under a
 * shared sky and stats. UnionGvgModel supplies the contents: draw fills both lists from it and is
 * handed to keepDrawn and followWar, while turn just switches what is visible and what the lower
 * button offers. A tap on a post of the other guild passes through whyNot, which gives a reason
 * for a tip or lets lookAtTheirs go on; a tap at home leads straight to lookAtOurs.
 */
import type { CellOf } from "#engine/list/TableView";
import { screen } from "#engine/screen";
import { BaseView, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { FormationType } from "#shared/FormationType";
import { gotoFormation } from "#uikit/entries";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { followWar } from "../enterWar";
import { UnionGvgPeriod } from "../phases";
import { attacksEach, UnionGvgGridStatus } from "../posts";
import type { Fighter, Grid } from "../UnionGvgModel";
import { isOwn } from "../WarPost";
import { showEnemyGuild, showOwnGuild, showWarLog, showWarRanks } from "../ways";
import { lookAtOurs, lookAtTheirs } from "./lookAtPost";
import type prefab from "./UnionGvgFightView.prefab";
import { AWNING, ROAD } from "./UnionGvgFightView.prefab";

/** The war whose other street the player has been shown. */
const SEEN = "UnionGvgFightViewScroll";
/** Below it there is no room for the road. */
const ROOM = 1460;
/**
 * Index of the tab for the other guild's street; a different choice counts as the own street.
 */
const [THEIRS] = [0, 1];
/**
 * Posts in a row, and the seconds the ride spends on a row: 9 posts make 3 rows and 1.5 seconds.
 */
const [COLUMNS, PER_ROW] = [3, 0.5];
type Cell = CellOf<View<"UnionGvgFightView">["ui"]["theirs"]>;

/** Both streets, post by post: whom one can attack, and who holds what at home. */
export class UnionGvgFightView extends BaseView<typeof prefab> {
  override readonly music = "music/night";
  private readonly model = getModel("UnionGvgModel");

  override oninit(): void {
    const { ui } = this;
    this.resize();
    ui.log.show({ name: I18N("战报"), icon: "tex/ui/icon/book", disc: "gold" });
    ui.log.onTap(showWarLog);
    ui.ranks.show({ name: I18N("排行"), icon: "tex/ui/icon/rank", disc: "purple" });
    ui.ranks.onTap(showWarRanks);
    ui.sky.ui.own.ui.card.onTap(showOwnGuild);
    ui.sky.ui.enemy.ui.card.onTap(showEnemyGuild);
    ui.tabs.changed = () => this.turn();
    ui.go.onTap(() => this.go());
    this.keepDrawn(() => this.draw(), "UnionGvgModel");
    this.turn();
    this.showAround();
    followWar(
      this,
      () => ui.sky.tellTime(),
      () => this.draw(),
    );
  }
  override resize(): void {
    const hasRoad = screen.h >= ROOM;
    this.ui.road.visible = hasRoad;
    // Both lists get the same lower edge, so a change of tab does not shift it. A height of
    // exactly 1460 still has the road.
    for (const street of [this.ui.theirs, this.ui.ours]) street.node.replace({ bottom: hasRoad ? ROAD : AWNING });
  }

  // ---- what is seen
  private get isTheirs(): boolean {
    return this.ui.tabs.chosen === THEIRS;
  }
  /**
   * Both lists stay filled while one is hidden, so a change of tab needs no new drawing of posts.
   */
  private turn(): void {
    const { theirs, ours, go } = this.ui;
    theirs.visible = this.isTheirs;
    ours.visible = !this.isTheirs;
    go.text = this.isTheirs ? I18N("间谍") : I18N("防守阵容");
    go.icon = this.isTheirs ? "tex/war/eyes" : "tex/ui/icon/shield";
    this.drawRed();
  }
  /**
   * The dot belongs to the spy button, hence none on the own street whatever the model says. Tab
   * and model can both change it, so turn and draw both call this.
   */
  private drawRed(): void {
    this.ui.go.red = this.isTheirs && this.model.getSpyRed();
  }
  private draw(): void {
    const { ui, model } = this;
    ui.sky.show();
    ui.stats.show();
    this.drawRed();
    const [me, enemy] = [model.getEnterMe(), model.getEnterEnemy()];
    const [own, others] = [model.fightersById(me), model.fightersById(enemy)];
    ui.ours.show(model.gridsToArray(me), ({ post }, grid) => post.show({ grid, who: own.get(grid.playerId ?? 0) }), {
      post: (grid) => lookAtOurs(grid),
    });
    ui.theirs.show(model.gridsToArray(enemy), (cell, grid) => this.fill(cell, grid, others.get(grid.playerId ?? 0)), {
      post: (grid) => this.knock(grid),
    });
  }
  private fill({ post }: Cell, grid: Grid, fighter: Fighter | undefined): void {
    const { status = UnionGvgGridStatus.Lock, stats = [] } = grid;
    // An attack of one's own wins over a post that is used up, in the same order as in whyNot, so
    // stamp and tip agree.
    const stamp = isDone(grid) ? I18N("尝过了") : stats.length >= attacksEach() ? I18N("卖完了") : undefined;
    // The mark ends with the first attack on the post.
    const isFound = status === UnionGvgGridStatus.spy && !stats.length;
    // The holder is withheld while the post is locked, and a grid without a status counts as
    // locked.
    post.show({ grid, who: status === UnionGvgGridStatus.Lock ? undefined : fighter, isFound, stamp });
  }
  /** Once in each war the player rides along the other street, from its end. */
  private showAround(): void {
    const { model, ui } = this;
    const rows = Math.ceil(model.gridsToArray(model.getEnterEnemy()).length / COLUMNS);
    // The mark stores openTime, so a war with another openTime gets its ride. Outside the battle
    // it returns before writing, and the ride is not used up.
    if (model.getPeriod()[0] !== UnionGvgPeriod.Battle || getLoaclDataWithUId(SEEN) === model.openTime) return;
    setLoaclDataWithUId(SEEN, model.openTime);
    const seconds = PER_ROW * rows;
    ui.theirs.scrollTo(rows * COLUMNS);
    this.delayCall(
      100,
      () => {
        ViewManager.Instance().weakLock(SEEN, seconds);
        ui.theirs.scrollTo(0, seconds);
      },
      1,
      SEEN,
    );
  }

  // ---- what can be done
  private go(): void {
    if (this.isTheirs) ShowDialog("unionGvg", "UnionGvgSpyDialog");
    else gotoFormation(FormationType.ClashDefense, { notShowOkBtn: true });
  }
  /**
   * A post that could be attacked but has no holder stays silent.
   */
  private knock(grid: Grid): void {
    const why = this.whyNot(grid);
    if (why) ShowTips(why);
    else if (grid.playerId) lookAtTheirs(grid);
  }
  /**
   * Prepare is asked first so that its own text wins over the one for phases below Battle. Then
   * come the player's remaining attacks, and last what concerns this post.
   */
  private whyNot(grid: Grid): string | undefined {
    const [phase] = this.model.getPeriod();
    if (phase === UnionGvgPeriod.Prepare) return I18N("他们还在布置，{12:00}开打");
    if (phase < UnionGvgPeriod.Battle) return I18N("休赛中");
    if (this.model.attacksLeft <= 0) return I18N("今天的挑战用完了");
    if (isDone(grid)) return I18N("这一家您已经尝过了");
    if ((grid.stats?.length ?? 0) >= attacksEach()) return I18N("卖完了，别家看看");
    return phase === UnionGvgPeriod.Battle ? undefined : I18N("今天打完了，{12:00}再来");
  }
}
/**
 * A post without stats counts as not yet attacked.
 */
const isDone = ({ stats = [] }: Grid): boolean => stats.some(({ playerId }) => isOwn(playerId));
