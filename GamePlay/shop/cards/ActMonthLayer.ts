/*
 * Draws the page of cards that bring something every day: crates for the days that wait, gifts,
 * perks, and the buttons to claim and to buy. Opening it picks the cards that may be shown and
 * ties the tabs to them. From then on `page` decides which card is drawn, and the state for that
 * drawing is read once and handed to its parts. Card data stays in MonthModel, while the layer
 * keeps the list of seen pages, stored on the device, and a string of what was last drawn. A timer
 * compares that string with the present, so a new day appears without news from the server.
 */
import { DIAMONDS } from "#content/items";
import { tab } from "#content/tab";
import type { Price } from "#content/tables/items/itemBuy";
import type { MonthCard } from "#content/tables/offers/monthCard";
import { BaseLayer, ReflashMergeType, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { DateTool } from "#shared/DateTool";
import { claim } from "#uikit/claim";
import { fitShow } from "#uikit/fitShow";
import { IconUtils } from "#uikit/IconUtils";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { TweenUtils } from "#uikit/TweenUtils";
import type { ActLayerInitData } from "../../activities/pages";
import { diamonds, gold } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import type { TopUserInfo } from "../../shell/topBar/TopUserInfo";
import type prefab from "./ActMonthLayer.prefab";
import { perksOf } from "./cardPerks";
import { DIVIDEND, isInForce, MonthState, NO_VIDEOS } from "./cardRules";

const FIT = { drawn: 540, largest: 1 };
const DAY = 86_400;
/** Crates that fit on the doorstep; how they stand there, from the ground up. */
const leaning = [0, 2, -3, 3, -2];
const [MIDDLE, GROUND, HIGH] = [344, 512, 74];

/** Kept on this device: 1 for pages that were seen, -1 for those that cost something and were not. */
const SEEN = "MonthFirstRedPoint";
/**
 * Both marks are truthy, so a plain truth test on an entry asks whether there is one, not whether
 * the page was seen.
 */
const [YES, NOT_YET] = [1, -1];

/** The morning delivery: a page for each card that brings something every day. */
export class ActMonthLayer extends BaseLayer<typeof prefab, ActLayerInitData> {
  override reflashType: number = ReflashMergeType.Part;
  private readonly model = getModel("MonthModel");
  private cards: MonthCard[] = [];
  private page = 0;
  private seen: number[] = [];
  private shown = "";

  private get card(): MonthCard {
    // Needs `page` to be a valid index into `cards`; `oninit` and `turn` are what set it.
    return this.cards[this.page]!;
  }

  override getTopNodeData(): TopNodeData {
    return { showNode: [gold, diamonds] };
  }
  override oninit(): void {
    const { ui, model } = this;
    this.resize();
    const ids = tab.activity[this.inData.actId]!.task ?? [];
    // The cinema sells the one without videos; what it brings lies here.
    const isHere = (row: MonthCard) => row.id !== NO_VIDEOS || model.getBuyCardById(row.id);
    // Keeps the order of the activity's `task` list. The card without videos must be in force to
    // get past the first test, and then has to pass the model's visibility rules like the others.
    this.cards = ids.map((id) => tab.monthCard[id]!).filter((row) => isHere(row) && model.checkIsCanVis(row));
    this.seen = getLoaclDataWithUId(SEEN) ?? [YES, ...this.cards.map(({ cost }) => (cost ? NOT_YET : YES))];
    setLoaclDataWithUId(SEEN, this.seen);
    // Runs two past the listed ids, so that tabs without a card are hidden as well.
    for (let i = 0; i < ids.length + 2; i++) ui.tabs.showTab(i, i < this.cards.length);
    for (const [i, { tabNam }] of this.cards.entries()) ui.tabs.rename(i, Lang(tabNam));
    // `findIndex` gives -1 when no card was asked for or the one asked for is not shown; the first
    // page opens then.
    this.page = Math.max(
      this.cards.findIndex(({ id }) => id === model.getSelectCardId()),
      0,
    );
    // The request counts for one opening. Left in place, it would decide the next one too.
    model.setSelectCardId(0);
    ui.tabs.choose(this.page);
    // Attached after the first page is chosen, so `page` must already be set above for the first
    // drawing.
    ui.tabs.changed = (i) => this.turn(i);
    ui.claim.onTap(() => this.claim());
    this.keepDrawn(() => this.refresh(), "MonthModel");
    this.registerListenerInView("RechargeModel", this, (grant) => {
      // Searches the whole card table, not just the pages here: a purchase of product 8 finds card
      // 3 whichever page is open.
      const config = grant && Object.values(tab.monthCard).find((row) => row!.payId === grant.rechargeId);
      if (config && getModel("RechargeModel").celebrates(grant)) ShowDialog("activity", "MonthGetDialog", { config });
    });
    // When nothing has moved, only the countdown of the double period is written anew; crates and
    // gifts are left alone.
    this.delayCall(1000, () => (this.stand() === this.shown ? this.tellDouble() : this.refresh()));
  }
  /** How things stand: a card's days begin at the hour of its purchase, also while somebody looks. */
  private stand(): string {
    // State, claimable days and days left of every card in one string. A pass just bought with 30
    // days gives "1,1,30", and "2,0,30" once claimed.
    const { model } = this;
    return this.cards
      .map(({ id }) => [model.getCardStateByID(id), model.getDayTimes(id), model.getDaysLeft(id)])
      .join();
  }
  /** The street shrinks where the screen is low. */
  override resize(): void {
    const { stage, show } = this.ui;
    fitShow(this.node, stage.node, show.node, FIT);
  }
  gotoSelectCard(card: number): void {
    // Goes through the tabs, whose `changed` handler leads to `turn`; a card that has no page here
    // is passed over.
    const page = this.cards.findIndex(({ id }) => id === card);
    if (page >= 0) this.ui.tabs.choose(page);
  }
  private turn(page: number): void {
    this.page = page;
    if (this.seen[page]) this.seen[page] = YES;
    setLoaclDataWithUId(SEEN, this.seen);
    this.refresh();
  }

  private refresh(): void {
    const { ui, model, cards, seen, card } = this;
    // Must be set with every drawing, or the timer would find a difference each time and draw it
    // all again.
    this.shown = this.stand();
    for (const [i, { id }] of cards.entries()) ui.tabs.red(i, model.getCardRedByID(id) || seen[i] === NOT_YET);
    const state = model.getCardStateByID(card.id);
    this.showCrates(state);
    this.showGifts(state);
    this.showWays(state);
    this.tellDouble();
  }
  /** One for every day that waits, today's on top; the empty one once all is claimed, a full one for whoever has no card. */
  private showCrates(state: MonthState): void {
    const { ui, model, card } = this;
    const isOwned = isInForce(state);
    // A card that is not in force counts as one day, which gives the full crate. An owned card
    // with 0 days also gets one crate, drawn as opened.
    const days = isOwned ? model.getDayTimes(card.id) : 1;
    const shown = Math.min(Math.max(days, 1), leaning.length);
    const now = getModel("UserModel").getServerTime();
    ui.crates.show([...Array(shown).keys()], ({ whole, picture, day }, i) => {
      // The last crate is on top and stands for today: with three shown, `ago` runs 2, 1, 0.
      const ago = shown - 1 - i;
      // Positions climb in steps of 74 from -402: -402, -328, -254 and so on.
      whole.node.replace({ x: MIDDLE, y: 110 - GROUND + HIGH * i });
      whole.node.angle = leaning[i]!;
      picture.pic = ago ? `tex/cards/crate${1 + (i % 3)}` : days ? "tex/cards/crate" : "tex/cards/opened";
      // The lowest crate stands for the days that found no room. With 8 waiting, 5 are shown and
      // it reads ×4; the four above it are the other days.
      const isHeap = !i && days > shown;
      day.text = !isOwned
        ? I18N("每天")
        : isHeap
          ? `×${days - shown + 1}`
          : ago
            ? dayName(now - ago * DAY)
            : I18N("今天");
    });
    ui.people.pic = days ? "tex/cards/pushes" : "tex/cards/waves";
  }
  /** What the dividend card pays tomorrow is a surprise. */
  private showGifts(state: MonthState): void {
    const { ui, model, card } = this;
    const dividend = model.getExtraData(card.id);
    // The model hands out tomorrow's dividend as soon as today's is taken, so any state but
    // Available means that the row at hand must not be revealed.
    const isHidden = !!dividend && state !== MonthState.Available;
    const gifts: readonly Price[] = dividend?.gift ?? card.item;
    ui.every.text = card.id !== DIVIDEND ? I18N("每天都有") : isHidden ? I18N("明天的分红") : I18N("今天的分红");
    ui.gifts.show(gifts, ({ gift }, [itemId, count]) => {
      if (isHidden) gift.show({ icon: "tex/ui/icon/question", quality: 4, count: "" });
      else IconUtils.updateItem(gift, { itemId, count, click: 2 });
      if (isHidden) gift.onTap(() => {});
    });
    const isOver = state === MonthState.outTime;
    // The model counts today as a day left. Once today's reward is taken it is subtracted, so 30
    // becomes 29, and the last day shows 0 instead of going below.
    const days = isInForce(state)
      ? Math.max(model.getDaysLeft(card.id) - Number(state === MonthState.Received), 0)
      : card.time;
    ui.leaf.visible = !!card.time;
    ui.days.text = isOver ? 0 : (days ?? "");
    ui.left.text = isOver ? I18N("已过期") : isInForce(state) ? Lang("CARD_DAYS_LEFT") : I18N("天");
    ui.endless.visible = !card.time;
    ui.perks.show(perksOf(card), ({ icon, name, gain }, perk) => {
      icon.pic = perk.icon;
      name.text = perk.name;
      gain.text = perk.gain;
    });
    const total = dividend?.totalDiamond;
    ui.total.text = total ? format(I18N("已经分到{0}钻石"), total) : "";
  }

  private showWays(state: MonthState): void {
    const { ui, model, card } = this;
    // A card that costs nothing shows the claim button even when it is not in force.
    const isOwned = isInForce(state) || !card.cost;
    const canClaim = state === MonthState.Available;
    const days = model.getDayTimes(card.id);
    const perDay = card.item.find(([item]) => item === DIAMONDS)?.[1] ?? 0;
    ui.claim.visible = isOwned;
    // With nothing to claim, or no diamonds among the gifts, the spread adds nothing and the
    // button has no price. Three days at 100 show 300.
    ui.claim.show({
      text: canClaim ? (days > 1 ? format(I18N("领取{0}天"), days) : I18N("领取")) : I18N("已领取"),
      ...(canClaim && perDay && { icon: "tex/ui/icon/diamond", cost: days * perDay }),
      color: canClaim ? "main" : "off",
      red: canClaim,
    });
    // A card in force can be bought again when the model says it can be renewed: near its end, or
    // in a double period.
    ui.buy.visible = !!card.payId && (!isInForce(state) || model.isShowSBtn(card.id));
    // Past this point `payId` is known to be set, which the `!` below relies on.
    if (!ui.buy.visible) return;
    const more = isOwned && card.time ? format(I18N("+{0}天"), card.time) : I18N("买下它");
    ui.buy.show({ what: Lang(card.mcNam), text: more, product: card.payId!, color: isOwned ? "second" : "good" });
  }
  private tellDouble(): void {
    const { ui, model, card } = this;
    // Stays false outside a double period, which hides the sign.
    const left = model.isShowTwoTips(card.id) && model.getShowTimeTips(card.id);
    ui.doubled.visible = !!left;
    if (left) ui.double.text = format(I18N("买一送一：{0}"), left);
  }

  private claim(): void {
    const { model, card } = this;
    if (!model.getCardRedByID(card.id)) return ShowTips(I18N("奖励已领取"));
    // Read before the request goes out: once the claim is recorded the model answers 0, and no
    // diamonds would fly.
    const days = model.getDayTimes(card.id);
    claim("SubscribeServer", "TakeRwd", { ids: [card.id] }, () => this.send(days), { type: 2 });
  }
  /** Diamonds go where they are counted, crate by crate. */
  private send(days: number): void {
    const icon = (this.parentView?.topUserInfo as TopUserInfo | undefined)?.getTopNodeById(DIAMONDS);
    // Six diamonds a day up to 30, which five days reach.
    if (icon) TweenUtils.BoomItem(this.ui.people.node, icon, "tex/ui/icon/diamond", Math.min(6 * days, 30));
  }
}

/**
 * A function, so the names are looked up when a crate is drawn and not when the module loads.
 */
const week = () => [I18N("周一"), I18N("周二"), I18N("周三"), I18N("周四"), I18N("周五"), I18N("周六"), I18N("周日")];
/**
 * Relies on `getWhichDay` counting from 1 for Monday to 7 for Sunday.
 */
const dayName = (time: number): string => week()[DateTool.getWhichDay(time) - 1]!;
