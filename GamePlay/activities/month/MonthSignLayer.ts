/*
 * Draws the month's cookies, the gifts along their bar and the line about missed days, and sends
 * the player's claims to the server. A refresh derives everything shown from the model and the
 * rules, and it also follows each successful claim. The status that draws a day's cell decides
 * what a tap on it does, too. The only changing state kept here is the total that the list was
 * last scrolled for.
 */
import type { CellOf } from "#engine/list/TableView";
import { showPrize } from "#uikit/showPrize";
import "./textStyles";
import { Setting } from "#content/tab";
import type { MonthDay } from "#content/tables/activities/sign";
import type { MonthGift } from "#content/tables/activities/signCount";
import type { Ui } from "#engine/prefab";
import { BaseLayer, HintSide, ShowDialog, ShowHintView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { barFill } from "#uikit/barFill";
import { claim } from "#uikit/claim";
import { itemLook } from "#uikit/icons/itemLook";
import { openItem } from "#uikit/icons/openItem";
import { dialogWd1_1 } from "#uikit/openPopups";
import { fitPicture } from "#uikit/pieces/fitPicture";
import type { ActLayerInitData } from "../pages";
import type prefab from "./MonthSignLayer.prefab";
import { SIGN_BUQIAN_Status } from "./MonthSignModel";
import { BOX, chancesLeft, daysOf, ENDS, giftsOf, previewOf, SIGN_ITEM_Status } from "./monthRules";

type Cell = CellOf<Ui<typeof prefab>["days"]>;
const { normal, reward, reOpt, vipReward, get } = SIGN_ITEM_Status;
/**
 * BAR is the length along which gifts are placed, LAST the scale of the final gift and PICTURE the
 * size for a day's picture. COLUMNS must match the columns of the days list in the prefab, or
 * scrolling misses its row.
 */
const [BAR, LAST, PICTURE, COLUMNS] = [612, 1.2, 56, 5];
/**
 * The opacity of the picture on a day that can be made up for; other days have 255.
 */
const EATEN = 150;
const MONTHS = ["1月", "2月", "3月", "4月", "5月", "6月", "7月", "8月", "9月", "10月", "11月", "12月"];

/** A cookie for each day of the month. */
export class MonthSignLayer extends BaseLayer<typeof prefab, ActLayerInitData> {
  private readonly model = getModel("MonthSignModel");
  private scrolled = 0;

  /**
   * Read anew at each use: setData stores a new object for each record it gets, so one kept here
   * would go stale.
   */
  private get month() {
    return this.model.getActData(this.inData.openId);
  }

  override oninit(): void {
    const { ui } = this;
    ui.rules.onTap(() => this.explain());
    // UserModel matters as well, because the VIP level decides whether a second cookie can be
    // taken.
    this.keepDrawn(() => this.refresh(), "MonthSignModel", "UserModel");
  }

  private refresh(): void {
    const { ui, model, month } = this;
    const { today } = model;
    const rows = daysOf(today);
    const { word, picture } = previewOf(today);
    ui.host.pic = `tex/hero/${picture}`;
    ui.word.text = word;
    ui.dates.text = format(I18N("{0}\n1日–{1}日"), I18N(MONTHS[today.month - 1]!), rows.length);
    this.showGifts(rows.length);
    this.showMissed();

    const statuses = model.statuses(this.inData.openId);
    // Rows and statuses both come from daysOf in the same order, so they pair up by index.
    const days = rows.map((row, i) => ({ row, status: statuses[i]! }));
    ui.days.show(days, (cell, { row, status }) => this.showDay(cell, row, status), {
      cookie: ({ row, status }) => this.tap(row, status),
      claim: ({ row, status }) => this.tap(row, status),
    });
    const { totalSignIn = 0 } = month;
    // Scrolls only when the total has changed, so that other redraws leave the player's position
    // alone. With 12 cookies it asks for 12 - 1 - 5 = 6, one row before the latest. The first time
    // `scrolled` is still 0, so the second argument is 0, too.
    if (totalSignIn !== this.scrolled)
      ui.days.scrollTo(Math.max(totalSignIn - 1 - COLUMNS, 0), this.scrolled ? 0.3 : 0);
    this.scrolled = totalSignIn;
  }

  /**
   * Sets each property on each call, also back to its plain value, as a cell may be drawn again
   * with another status. Only the first price of the reward is shown.
   */
  private showDay(cell: Cell, { day, vip, reward: [[itemId, count]] }: MonthDay, status: SIGN_ITEM_Status): void {
    const { icon, quality, count: amount = "" } = itemLook({ itemId, count });
    const isEaten = status === get || status === vipReward;
    // The status vipReward says only that the second cookie is untaken; the player's level must
    // still reach `vip` before it waits.
    const twice = status === vipReward && this.vipLevel >= vip!;
    const bakes = status === reOpt && chancesLeft(this.month) > 0;
    const waits = status === reward || twice || bakes;
    cell.ring.visible = waits;
    // Crumbs alternate by day: day 3 gets crumbs2, day 4 crumbs1.
    cell.dough.pic = isEaten
      ? `tex/month/crumbs${(day % 2) + 1}`
      : status === reOpt
        ? "tex/month/dough"
        : `tex/month/cookie${quality}`;
    cell.thing.visible = !isEaten;
    cell.thing.pic = icon;
    fitPicture(cell.thing, PICTURE);
    // The button needs its place.
    cell.thing.node.replace({ y: waits ? 16 : 0 });
    cell.count.node.replace({ bottom: waits ? 48 : 14 });
    cell.thing.node.opacity = status === reOpt ? EATEN : 255;
    cell.count.text = isEaten ? "" : amount;
    cell.disc.visible = !isEaten;
    cell.number.text = day;
    // A day with `vip` keeps its slip until the status is `get`, when both portions are taken.
    cell.twice.visible = !!vip && status !== get;
    // The day stands below it.
    const top = cell.twice.visible ? 14 : 0;
    cell.disc.node.replace({ top });
    cell.number.node.replace({ top: top + 4 });
    cell.twiceText.text = vip ? format(I18N("贵宾{0}双倍"), vip) : "";
    // Without a chance left a missed day has no button, but a tap on its cookie still leads to
    // guide().
    cell.claim.visible = waits;
    cell.claim.text = status === reOpt ? I18N("补烤") : I18N("领取");
    cell.red.show(waits);
  }
  private get vipLevel(): number {
    return getModel("UserModel").getViplevel();
  }

  private showGifts(length: number): void {
    const { ui, model, month } = this;
    const { totalSignIn = 0, takenTotalId = 0, takenFull = false } = month;
    const gifts = giftsOf(model.today);
    const due = model.giftsDue(this.inData.openId);
    const counts = gifts.map(({ count }) => count);
    ui.fill.show(totalSignIn, length);
    // Comes after show(), so that the fill follows the gifts' uneven places in ENDS and not the
    // plain share of the month.
    ui.fill.ui.fill.progress = barFill(totalSignIn, counts, ENDS);
    ui.gifts.show(gifts, ({ whole, gift, need }, row, i) => {
      const isBox = i === BOX;
      // Gifts before the box count as taken up to the highest id claimed; the box has a flag of
      // its own.
      const isTaken = isBox ? takenFull : row.id <= takenTotalId;
      const [itemId, count] = row.reward[0]!;
      // The second gift, for example, stands at 612 * 0.33, about 202.
      whole.node.replace({ x: BAR * ENDS[i]! });
      gift.node.scale = isBox ? LAST : 1;
      need.text = row.count;
      const waits = due.includes(row);
      if (!isBox) {
        // There is nothing to choose in these gifts, so the index is -1.
        const take = () => this.claimGift(row.id, -1);
        return showPrize(gift, { itemId, count, isGetSp: isTaken }, waits ? take : undefined);
      }
      gift.show({ icon: "tex/ui/icon/gift", quality: 6, state: isTaken ? "taken" : undefined, red: waits });
      gift.onTap(() => this.open(row));
    });
  }
  /** The last gift: what is in it can always be seen. */
  private open({ id, count, reward: showData, rewardType }: MonthGift): void {
    const clickCallBack = (index: number) => {
      // Read when the player chooses, not when the dialog opens, so a change in between counts.
      const { totalSignIn = 0, takenFull } = this.month;
      if (totalSignIn < count) ShowTips(I18N("签到天数不足"));
      else if (takenFull) ShowTips(I18N("奖励已领取"));
      else this.claimGift(id, index);
    };
    ShowDialog("common", "ChooseRewardDialog", { showData, get: true, isNotChoose: rewardType === 1, clickCallBack });
  }

  private claimGift(id: number, index: number): void {
    claim("ActMonthSignServer", "TakeReward", { openId: this.inData.openId, id, index }, () => this.refresh());
  }

  private showMissed(): void {
    const { ui, model, month } = this;
    const { openId } = this.inData;
    ui.missed.visible = model.checkCanRoac(openId);
    const { showNum, fullSign } = SIGN_BUQIAN_Status;
    const status = model.getRetroStatus(openId);
    ui.chances.text =
      status === showNum
        ? format(I18N("补签次数：{0}"), chancesLeft(month))
        : status === fullSign
          ? I18N("一块没落下")
          : I18N("今天补过了，明天再烤");
  }
  /** How chances are earned. */
  private explain(): void {
    const { act, actnum, pay } = previewOf(this.model.today);
    const { active = 0, recharge = 0 } = this.month.retroactive ?? {};
    const desc = [
      format(Lang("SIGN_SUPP_ILLUSTRATE1"), actnum + pay.length),
      format(Lang("SIGN_SUPP_ILLUSTRATE2"), act, active, actnum),
      format(Lang("SIGN_SUPP_ILLUSTRATE4"), recharge, pay.length),
    ].join("\n");
    ShowHintView("globalPrefab", "Wd5_7", this.ui.rules.node, HintSide.Above, { desc });
  }

  /**
   * A day that is done, or a second cookie above the player's level, falls through and nothing
   * happens. The claims name no day: TakeDayReward brings all that wait, UseRetroactive the next
   * missed one.
   */
  private tap({ vip = 0, reward: [[itemId, count]] }: MonthDay, status: SIGN_ITEM_Status): void {
    const { openId } = this.inData;
    if (status === normal) openItem({ itemId, count });
    else if (status === reward || (status === vipReward && this.vipLevel >= vip))
      claim("ActMonthSignServer", "TakeDayReward", { openId }, () => this.refresh());
    else if (status === reOpt && chancesLeft(this.month) > 0)
      claim("ActMonthSignServer", "UseRetroactive", { openId }, () => this.refresh());
    else if (status === reOpt) this.guide();
  }
  /** There is no chance left: the way to the next one. */
  private guide(): void {
    const { act, actnum, pay } = previewOf(this.model.today);
    const { active = 0, recharge = 0 } = this.month.retroactive ?? {};
    // Once `active` has reached `actnum`, tasks bring no further chance, so the explanation is
    // shown instead of the way there. The same goes while purchases can still add chances and the
    // level reaches the setting.
    if (active >= actnum || (recharge < pay.length && this.vipLevel >= Setting[30001])) return this.explain();
    dialogWd1_1({
      rxdesc: format(Lang("SIGN_GUIDE_ACT"), act),
      lab1: I18N("前往"),
      lab2: I18N("放弃"),
      callback1: () => ShowDialog("task", "TaskDialog", {}),
    });
  }
}
