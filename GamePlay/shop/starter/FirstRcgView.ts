/*
 * Shows the Starter as three tiers, sells it, and hands out the gifts of the days that wait. What
 * is drawn comes from the model's record and its row in `firstRecharge`; `refresh` draws it again
 * when the model changes, while `resize` only places things. A purchase comes back through the
 * listener on `RechargeModel`, a claim through the reply in `take`; both show the rewards and then
 * close the dialog.
 */
import { tab } from "#content/tab";
import type { Price } from "#content/tables/items/itemBuy";
import { worthInYuan } from "#content/worth";
import { tween } from "#engine/tween";
import { BaseDialog, HintSide, ReflashMergeType, ShowHintView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { fitShow } from "#uikit/fitShow";
import { IconUtils } from "#uikit/IconUtils";
import { showRewardView } from "#uikit/rewards";
import { showRoleUseBattle } from "#uikit/trialBattle";
import type prefab from "./FirstRcgView.prefab";
import { keepSeen } from "./seen";
import { DAYS, dayOf, isEmpty, waiting } from "./starterRules";

/**
 * `drawn` equals the height of `show` in the prefab.
 */
const FIT = { drawn: 440, largest: 1, free: 190 };
/** How far the tiers stand apart, and the height from which on the screen has room for that. */
const [STEP, LOW_STEP, TALL] = [180, 165, 1480];
/** Of a tier's picture, from its middle to its rim. */
const RIM = 80;

/** A lunch carrier with a tier for each of three days, and a hero in it. */
export class FirstRcgView extends BaseDialog<typeof prefab> {
  override reflashType: number = ReflashMergeType.Part;
  private readonly model = getModel("ActivityFirstRcgModel");

  /**
   * Read anew each time, since `setData` replaces the list of records. The model must have one
   * while the dialog is open.
   */
  private get record() {
    return this.model.getData()!;
  }
  private get row() {
    return tab.firstRecharge[this.record.openId!]!;
  }
  /**
   * The first gift of any tier whose item id is also a hero's. It searches the row and not
   * `gifts`, where the hero may already be turned into pieces.
   */
  private get hero() {
    return tab.heroBase[this.row.gift.flat().find(([item]) => tab.heroBase[item])![0]]!;
  }

  /** Whoever has the hero already gets the pieces that would have made them. */
  private get gifts(): readonly Price[][] {
    const { hero, row, model } = this;
    // Asked first whether it was bought: a buyer usually owns the hero because of this very
    // purchase, and would otherwise see pieces in his place.
    if (model.checkFirBuy() || !getModel("HeroesModel").getHeroData()[hero.id]) return row.gift;
    return row.gift.map((tier) =>
      tier.map(([item, count]): Price => (item === hero.id ? [hero.fr!, count * hero.cn!] : [item, count])),
    );
  }

  override oninit(): void {
    const { ui, hero, row, model } = this;
    // Counts as seen once it opens, whether or not anything is bought.
    keepSeen();
    model.updateShowIngView(true);
    this.atEnd(() => model.updateShowIngView(false));
    ui.hero.text = Lang(hero.name);
    ui.camp.pic = `tex/ui/icon/${tab.camp[hero.lb2]!.icon}`;
    ui.trial.onTap(() => showRoleUseBattle(row.skillShow));
    ui.team.onTap(() =>
      ShowHintView("formationView", "FormationEffectHint3", ui.team.node, HintSide.Above, {
        heroId: hero.id,
        hideArrow: true,
      }),
    );
    // Has to come before `resize`, which places the cells that this fills.
    this.refresh();
    this.resize();
    this.keepDrawn(() => this.refresh(), "ActivityFirstRcgModel");
    this.registerListenerInView("RechargeModel", this, (grant) => {
      // Grants for other products pass through the same model and are left alone.
      if (grant?.rechargeId === row.rechargeId) showRewardView({ rewardData: grant, callBack: () => this.close() });
    });
    // Drops the guest by 60 at once and lets them spring back up, so they end where they began.
    this.onStands = () => tween(ui.guest.node).by(0, { y: -60 }).by(0.3, { y: 60 }, "backOut").start();
  }
  /** Tiers move together where the screen is low, and whoever looks out of them shrinks. */
  override resize(): void {
    const { ui, node } = this;
    const step = node.h < TALL ? LOW_STEP : STEP;
    const foot = ui.tiers.node.place!.bottom as number;
    // The first day is on top: with a step of 180 the middles lie at 460, 280 and 100 above the
    // foot.
    for (const [i, { whole }] of ui.tiers.cells.entries()) whole.node.replace({ y: (DAYS - i) * step - RIM });
    // The upper rim of the top tier: 318 + 3 * 180 = 858, or 813 on a low screen. Stage, name and
    // fist hang on it.
    const rim = foot + DAYS * step;
    ui.stage.node.replace({ bottom: rim });
    ui.name.node.replace({ bottom: rim - 22 });
    ui.fist.node.replace({ bottom: rim - 30 });
    fitShow(node, ui.stage.node, ui.show.node, FIT);
  }

  private refresh(): void {
    const { ui, model, record, row, gifts } = this;
    const now = getModel("UserModel").getServerTime();
    const isBought = model.checkFirBuy();
    const due = waiting(record, now);
    ui.tiers.show(gifts, ({ front, steam, day, gifts }, things, i) => {
      const isTaken = !!record.ids?.includes(i + 1);
      front.pic = `tex/starter/tier${i + 1}`;
      steam.visible = due.includes(i + 1);
      // On the first day after the purchase the tiers give -1, 0 and 1: today, tomorrow, third
      // day. Before it, `i - 1` promises the same.
      day.text = isTaken ? "" : dayText(isBought ? i - dayOf(record, now) : i - 1);
      gifts.show(things, ({ gift }, [itemId, count]) =>
        IconUtils.updateItem(gift, { itemId, count, click: 2, isGetSp: isTaken }),
      );
    });
    ui.plain.visible = !isBought;
    ui.buy.visible = !isBought;
    ui.take.visible = isBought;
    ui.buy.show({
      what: I18N("首充礼包"),
      text: I18N("三层都要"),
      note: format(I18N("在店里值{0}元"), worthInYuan(gifts.flat())),
      product: row.rechargeId,
    });
    ui.take.text = due.length ? I18N("领取奖励") : isEmpty(record) ? I18N("已领取") : I18N("关闭");
    ui.take.color = due.length ? "main" : "second";
    // Set with each drawing, because the handler holds the `due` of that drawing.
    ui.take.onTap(() => (due.length ? this.take(due) : this.close()));
  }
  private take(ids: number[]): void {
    ask("FirstRcgServer", "TakeReward", { openId: this.record.openId, ids }, ({ show }) =>
      showRewardView({ rewardData: show, callBack: () => this.close() }),
    );
  }
}

/** `ahead`: days until it can be had, less one. */
function dayText(ahead: number): string {
  if (ahead === 0) return I18N("明日可领");
  // Negative numbers are days that have begun. 1 occurs only for the third tier, so the text can
  // name day 3.
  return ahead === 1 ? I18N("3日可领") : I18N("今日可领");
}
