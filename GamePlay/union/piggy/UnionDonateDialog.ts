/*
 * Runs the screen where a guild feeds a shared fund and takes boxes once it is high enough.
 * oninit() takes over the log it is given, wires the fixed buttons and hands draw() to keepDrawn
 * with the models it depends on; draw() then reads fund, boxes and gifts afresh. A tap on a gift
 * leads to give() or watch(), and a successful claim from either ends in given(). The log lives
 * only in `gifts`, not in a model, so given() has to redraw it itself.
 */
import { GOLD, GUILD_COINS } from "#content/items";
import { tab } from "#content/tab";
import type { CellOf } from "#engine/list/TableView";
import { stopTweens, tween } from "#engine/tween";
import { BaseDialog, HintSide, ShowHintView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N } from "#main/text";
import { ask } from "#net/ask";
import type { Donation, SC_GetDonate } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { SystemUtils } from "#shared/SystemUtils";
import { claim } from "#uikit/claim";
import { itemPicture } from "#uikit/icons/itemLook";
import { written } from "#uikit/numbers";
import { playerName } from "#uikit/playerName";
import { UnionDonateRState } from "../donations";
import { type Line, linesOf } from "./givers";
import type prefab from "./UnionDonateDialog.prefab";

type Parts = View<"UnionDonateDialog">["ui"];
type Cell<L extends "boxes" | "gifts" | "log"> = CellOf<Parts[L]>;

/**
 * Ids of rows in tab.unionDonate. leftOf() needs a count for each of them, so a new kind has to be
 * added there too.
 */
const KINDS = [1, 2, 3] as const;
const SNACK = 1;
/** A row of advertiseAdd, and where one gets rid of videos. */
const [VIDEO, NO_VIDEOS] = [17, 183];
/** The coins in the belly: their height when it is empty, and what they rise until it is full. */
const [EMPTY, RISE] = [-178, 160];
/** In units from the middle of the dialog: where the slot is, and how far above it coins turn. */
const SLOT = { x: 0, y: 490 };
const { No, Available, Received } = UnionDonateRState;

/** The guild's piggy bank: three ways to feed it, and boxes for everybody when it has had enough. */
export class UnionDonateDialog extends BaseDialog<typeof prefab, { logs: Donation[] }> {
  private readonly model = getModel("UnionModel");
  private readonly videos = getModel("AdvertiseModel");
  /** The newest first. */
  private gifts: Donation[] = [];
  /**
   * How full the belly was when last drawn, from 0 to 1. While it is 0 the coins are put at their
   * height at once; only later changes are animated.
   */
  private full = 0;

  override oninit(): void {
    const { ui } = this;
    // Copied first, because reverse() works in place and would turn round the array of whoever
    // opened the dialog.
    this.gifts = [...(this.inData.logs ?? [])].reverse();
    ui.best.show({ name: I18N("谁最大方"), icon: "tex/ui/icon/rank", disc: "gold" });
    ui.best.onTap(() => ask("GuildServer", "GetDonate", {}, (ranking) => this.showBest(ranking)));
    ui.veil.onTap(() => this.hideBest());
    ui.noVideos.onTap(() => SystemUtils.systemJump(NO_VIDEOS, undefined, true));
    this.drawLog();
    this.keepDrawn(() => this.draw(), "UnionModel", "ItemModel", "UserModel", "MonthModel");
  }

  private draw(): void {
    // A change in a model may mean that the player is no longer in a guild; what follows needs
    // one.
    if (!this.model.checkHasUnion()) return this.close();
    const { ui, model } = this;
    const { section, expMax } = model.getUnionCfg();
    const fund = model.getDonateFund();
    ui.fund.text = written(fund);
    ui.most.text = `/${written(expMax)}`;
    // Capped, so that 1200 of 1000 counts as 1 and the coins stop at -178 + 160 = -18 instead of
    // rising on. Half full is -98.
    this.fill(Math.min(fund / expMax, 1));
    ui.boxes.show(section, (cell, need, i) => this.drawBox(cell, need, i + 1, fund));
    ui.gifts.show(KINDS, (cell, kind) => this.drawGift(cell, kind));
  }
  /** Coins rise in its belly. */
  private fill(full: number): void {
    const { coins } = this.ui;
    const y = EMPTY + RISE * full;
    stopTweens(coins.node);
    if (this.full) tween(coins.node).to(0.5, { y }, "backOut").start();
    else coins.node.y = y;
    this.full = full;
  }

  // ---- boxes
  private drawBox(cell: Cell<"boxes">, need: number, n: number, fund: number): void {
    const { model } = this;
    const state = model.getDonateRState(n);
    // Of the boxes that can't be taken yet, only the one the model points to is drawn large and
    // says how much is missing.
    const isNext = state === No && n === model.dRewardIndex;
    cell.glow.visible = isNext || state === Available;
    cell.glow.node.scale = isNext ? 1 : 0.74;
    cell.box.pic = `tex/piggy/${state === Received ? "open" : "shut"}/${n}`;
    cell.box.node.scale = isNext ? 1.2 : 1;
    cell.box.node.replace({ y: isNext ? 10 : 0 });
    cell.tick.visible = state === Received;
    cell.lacks.visible = isNext || state === Available;
    cell.more.text = isNext ? format(I18N("还差{0}"), need - fund) : I18N("领取");
    cell.need.color = isNext ? "main" : "good";
    // Only the next box has a bar that is partly filled; the others are either reached, 1, or not,
    // 0.
    const progress = isNext ? model.dRewardProgress : Number(fund >= need);
    cell.need.show(progress, 1, written(need));
    this.hop(cell, state === Available);
    cell.spot.onTap(() => (state === Available ? this.open() : this.peek(cell, n)));
  }
  /** What can be taken can't wait. */
  private hop({ box: { node } }: Cell<"boxes">, can: boolean): void {
    // Each redraw comes through here, so the old hop is ended and the box set upright first;
    // otherwise it could stay tilted or be moved by two tweens at once.
    stopTweens(node);
    node.angle = 0;
    if (!can) return;
    tween(node)
      .repeat(Number.POSITIVE_INFINITY, (t) =>
        t.to(0.08, { angle: 6 }).to(0.16, { angle: -6 }).to(0.08, { angle: 0 }).delay(0.9),
      )
      .start();
  }
  private open(): void {
    // The request names no box, so it is the same whichever one was tapped.
    claim("GuildServer", "DonateReward", {});
  }
  private peek({ box }: Cell<"boxes">, n: number): void {
    // Boxes count from 1, the table's awards from 0.
    const items = this.model.getUnionCfg().sectionAward1[n - 1]!;
    ShowHintView("globalPrefab", "Wd100_1", box.node, HintSide.Above, { items });
  }

  // ---- ways to give
  private leftOf(kind: (typeof KINDS)[number]): number {
    const { model } = this;
    const given = { 1: model.getDonateTime1(), 2: model.getDonateTime2(), 3: model.getDonateTime3() }[kind];
    // Never below 0: with a maximum of 3 and 4 given, -1 would pass as something left in the
    // checks for `!left`.
    return Math.max(tab.unionDonate[kind]!.max - given, 0);
  }
  private drawGift(cell: Cell<"gifts">, kind: (typeof KINDS)[number]): void {
    const { des, exp, max, cost, contribute } = tab.unionDonate[kind]!;
    const left = this.leftOf(kind);
    const isFree = kind === SNACK;
    // Videos take over only when the free snacks of the day are used up; from then on the count,
    // the word and the tap all follow the videos.
    const byVideo = isFree && !left && this.videos.isOffered(VIDEO);
    const isSpared = getModel("MonthModel").getBuyMonthCardCanFreeAd();
    const [count, most] = byVideo ? [this.videos.getAdLeft(VIDEO), this.videos.getAdMaxTimes(VIDEO)] : [left, max];
    cell.light.visible = isFree && left > 0;
    cell.card.pic = cell.light.visible ? "tex/ui/panel/stripDone" : "tex/ui/panel/strip";
    cell.name.text = I18N(des);
    cell.dish.pic = `tex/piggy/dish/${kind}`;
    cell.gain.text = `+${exp}`;
    cell.icon.pic = itemPicture(GUILD_COINS);
    cell.own.text = contribute;
    cell.coin.onTap(() =>
      ShowHintView("globalPrefab", "Wd100_1", cell.coin.node, HintSide.Above, { items: [[GUILD_COINS, contribute]] }),
    );
    cell.left.text = `${count}/${most}`;
    cell.left.style = count ? "gain" : "lack";
    cell.give.color = !count ? "off" : isFree ? "main" : "second";
    cell.give.icon = isFree ? "" : cost[0] === GOLD ? "tex/ui/icon/gold" : "tex/ui/icon/diamond";
    cell.give.text = this.wordFor(kind, count, byVideo, isSpared);
    cell.red.show(isFree && left > 0);
    cell.give.onTap(() => (byVideo ? this.watch() : this.give(kind, cell)));
    // The link stands outside the cells, so only the snack may decide about it; the other kinds
    // would overwrite its answer.
    if (isFree) this.ui.noVideos.visible = byVideo && !isSpared;
  }
  private wordFor(kind: number, count: number, byVideo: boolean, isSpared: boolean): string {
    if (kind !== SNACK) return written(tab.unionDonate[kind]!.cost[1]);
    if (byVideo) return isSpared ? I18N("免费") : I18N("看个视频");
    return count ? I18N("免费") : I18N("喂过了");
  }
  private give(kind: (typeof KINDS)[number], cell: Cell<"gifts">): void {
    const { cost, des } = tab.unionDonate[kind]!;
    const [item, count] = cost;
    // Checked before the day's count, so a player who has neither the items nor a turn left hears
    // about the items.
    if (getModel("ItemModel").getItemNumById(item) < count)
      return ShowTips(format(I18N("{0}不足"), I18N(tab.item[item]!.name)));
    if (!this.leftOf(kind)) return ShowTips(format(I18N("今天的{0}喂完了"), I18N(des)));
    claim("GuildServer", "Donate", { id: kind }, ({ log }) => this.given(log, cell), { type: 2 });
  }
  private watch(): void {
    if (!this.videos.getAdLeft(VIDEO)) return ShowTips(I18N("今天没有视频了"));
    // The donation is claimed in the callback, not on the tap. No cell is passed on, so the coin
    // starts from the middle.
    this.videos.playAd(
      VIDEO,
      2,
      false,
      () => claim("GuildServer", "FreeDonateByAD", {}, ({ log }) => this.given(log), { type: 2 }),
      "guildPiggy",
    );
  }
  /** A coin flies into the slot, and it stands in the list. */
  private given(log: Donation | undefined, from?: Cell<"gifts">): void {
    if (this._closeFlag) return;
    // Without an entry in the reply the list stays as it is, but the coin still flies.
    if (log) this.gifts.unshift(log);
    this.drawLog();
    const { coin } = this.ui;
    // Dish and coin have different parents, so the dish's place goes through world coordinates
    // into those of the coin's parent.
    const start = from ? coin.node.parent!.toLocal(...placeOf(from.dish.node)) : { x: 0, y: 0 };
    coin.visible = true;
    // After two quick gifts, the end of the first flight would otherwise hide the coin in the
    // middle of the second.
    stopTweens(coin.node);
    tween(coin.node)
      .set({ x: start.x, y: start.y, scale: 1 })
      .to(0.35, { x: SLOT.x, y: SLOT.y + 60 }, "quadOut")
      .to(0.12, { y: SLOT.y, scale: 0.5 }, "quadIn")
      .call(() => {
        coin.visible = false;
      })
      .start();
  }

  // ---- who gave what
  private drawLog(): void {
    const lines = linesOf(this.gifts);
    this.ui.quiet.visible = !lines.length;
    this.ui.log.show(lines, (cell, line) => this.drawLine(cell, line));
  }
  private drawLine(cell: Cell<"log">, { time, gift }: Line): void {
    cell.day.visible = !gift;
    cell.entry.visible = !!gift;
    if (!gift) {
      // Entries carry seconds, DateTool gets milliseconds.
      cell.date.text = DateTool.getTimeFormat(1000 * time, 3, true);
      return;
    }
    const { des } = tab.unionDonate[gift.id ?? SNACK]!;
    cell.time.text = DateTool.getTimeFormat(1000 * time, 4, true).slice(0, 5);
    cell.what.text = format(I18N("UNION_UI_60"), gift.name ? playerName(gift.name) : I18N("有人"), I18N(des));
    cell.fund.text = `+${gift.count ?? 0}`;
  }
  private showBest({ donate = [], myDonate, myRank }: SC_GetDonate): void {
    if (this._closeFlag) return;
    const { ui } = this;
    // Sorted here as a copy, with a missing value counting as 0, so the order of the reply doesn't
    // matter.
    const best = [...donate].sort((a, b) => (b.value ?? 0) - (a.value ?? 0));
    // Three rows whatever the reply holds: with a single giver the second and third have no name
    // and show 0.
    ui.places.show([0, 1, 2], (cell, i) => {
      cell.place.text = i + 1;
      cell.who.text = best[i]?.name ? playerName(best[i].name) : I18N("暂无");
      cell.value.text = best[i]?.value ?? 0;
    });
    // A rank of 0 means none, just like a missing one, and gives a dash.
    ui.place.text = myRank || "–";
    ui.who.text = getModel("UserModel").getUserName();
    ui.value.text = myDonate ?? 0;
    ui.ranking.visible = ui.veil.visible = true;
  }
  private hideBest(): void {
    this.ui.ranking.visible = this.ui.veil.visible = false;
  }
}

/**
 * The node's own origin in world coordinates, as a pair so that it can be spread into toLocal().
 */
const placeOf = (node: { toWorld(x: number, y: number): { x: number; y: number } }): [number, number] => {
  const { x, y } = node.toWorld(0, 0);
  return [x, y];
};
