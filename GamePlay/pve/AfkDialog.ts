import { IDLE_PAUSE } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { BaseDialog, HintSide, ShowDialog, ShowHintView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { S_itemShowType } from "#shared/ConstUtils";
import { DateTool } from "#shared/DateTool";
import { SystemUtils } from "#shared/SystemUtils";
import { claim } from "#uikit/claim";
import { IconUtils } from "#uikit/IconUtils";
import { written } from "#uikit/numbers";
import { showUpVipDialog } from "#uikit/openPopups";
import { MONTH_PASS } from "../shop/cards/cardRules";
import type prefab from "./AfkDialog.prefab";
import { hourly } from "./hourly";
import { earnings } from "./incomeRules";

/** The page of the cards that bring something every day: an entry of the street, and its activity. */
const CARDS: [number, number][] = [[9, 1]];
const HOUR = 3600;
/** Coins beside the till when it is full. */
const HEAP = 10;

/** What the shop has earned while its boss was away. */
export class AfkDialog extends BaseDialog<typeof prefab> {
  private readonly model = getModel("AfkModel");
  /** What the player looks at: places and stages behind and before the running one. */
  private chapter = this.model.currChapter;
  private stage = this.reached;
  /** Of the stage that is looked at, unless it is the running one. */
  private morale?: number;

  /** The main line goes on meanwhile. */
  private get reached(): number {
    return getModel("BattleModel").getStageId();
  }

  override oninit(): void {
    const { ui, model } = this;
    model.setEnterFlag();
    this.atEnd(() => model.setEnterFlag(false), "entered");
    ui.take.onTap(() => this.take());
    ui.quick.onTap(() => this.quickWork());
    ui.chapter.onTap(() => this.takeChapters());
    ui.left.onTap(() => this.showPlace(this.chapter - 1));
    ui.right.onTap(() => this.showPlace(this.chapter + 1));
    ui.more.onTap(() => {
      ui.details.visible = !ui.details.visible;
      this.offerPass();
      this.refreshChapters();
    });
    ui.bonus.onTap(() => ShowHintView("common", "ComLanHint", ui.bonus.node, HintSide.Below, {}));
    ui.morale.refresh(true);
    this.keepDrawn(() => this.refreshDrops(), "MainBossModel");
    this.keepDrawn(() => this.offerPass(), "MonthModel");
    ui.pass.onTap(() => SystemUtils.jumpActivity(CARDS));
    this.registerListenerInView("ItemModel", this, () => this.refreshQuick());
    this.registerListenerInView("BattleModel", this, () => {
      ui.morale.refresh(true, this.morale);
      this.showPlace(this.chapter);
      this.refreshChapters();
    });
    this.delayCall(1000, () => this.refreshTime());
    this.refreshTime();
    this.showPlace(this.chapter);
    this.refreshRates();
    this.refreshQuick();
    this.refreshChapters();
  }

  /** Whoever has the month pass needs no more of it. */
  private offerPass(): void {
    const { details, pass } = this.ui;
    pass.visible =
      details.visible && !getModel("MonthModel").getBuyCardById(MONTH_PASS) && SystemUtils.checkActivityOpen(CARDS);
  }
  private refreshTime(): void {
    const [worked, most] = [this.model.getWorkedTime(), this.model.getAfkMaxTime()];
    const full = worked >= most;
    const [[, gold]] = earnings(this.model.getAfkCfgByStageId(this.reached)!, worked, this.model.getBonus());
    const words = full ? I18N("钱箱满啦，{0}金币等您收") : I18N("伙计们已经挣了{0}金币");
    this.ui.worked.text = format(words, written(Math.floor(gold)));
    this.ui.bar.show(worked, most, `${DateTool.getTiming(worked)} / ${DateTool.getTiming(most)}`);
    this.ui.earned.show("tex/ui/icon/gold", Math.ceil((HEAP * worked) / most));
    const { take } = this.ui;
    take.red = full;
    take.color = this.wait > 0 ? "off" : "main";
    take.text = this.wait > 0 ? format(I18N("再等{0}秒"), this.wait) : I18N("收下");
  }
  /** Seconds until it can be taken again. */
  private get wait(): number {
    return this.model.preTime + Setting[IDLE_PAUSE] - getModel("UserModel").getServerTime();
  }
  /** The stages of a chapter; a tap tells what the shop earns there. */
  private showPlace(chapter: number): void {
    const { ui, model, reached } = this;
    this.chapter = chapter;
    const { name, stage1, stage2 } = tab.chapter[chapter]!;
    const number = (stage: number) => tab.stage[stage]!.ib;
    ui.place.text = format(I18N("{0} {1}~{2}关"), Lang(name), number(stage1), number(stage2));
    ui.left.visible = chapter > 1;
    ui.right.visible = chapter < model.canPreChapter;
    ui.stages.show(
      model.getAfkStages(chapter),
      (cell, stage) => {
        cell.ground.pic = `tex/ui/panel/${stage === this.stage ? "lord" : stage <= reached ? "card" : "inset"}`;
        cell.number.text = number(stage);
        cell.number.style = stage === reached ? "gain" : stage < reached ? "value" : "sideValue";
      },
      {
        ground: (stage) => {
          this.stage = stage;
          this.showPlace(chapter);
          this.refreshRates();
          this.askForMorale(stage);
        },
      },
    );
  }
  private refreshRates(): void {
    const { ui } = this;
    const perHour = earnings(this.model.getAfkCfgByStageId(this.stage)!, HOUR, this.model.getBonus());
    for (const [i, n] of ([1, 2, 3] as const).entries()) {
      const [itemId, count] = perHour[i]!;
      IconUtils.updateItem(ui[`item${n}`], { itemId, click: 2 });
      ui[`rate${n}`].text = format(I18N("{0}/小时"), hourly(count));
    }
  }
  /** What the beaten bosses bring along, and who would be next. */
  private refreshDrops(): void {
    const { brought, drops, later, closed, bonus } = this.ui;
    const bosses = getModel("MainBossModel");
    const why = SystemUtils.whyClosed("mainBoss");
    const open = why === undefined;
    brought.visible = open;
    closed.visible = !open;
    closed.text = why ?? "";
    const extra = getModel("ActivityModel").getExtraDropActivityRewards() ?? [];
    drops.show(
      this.model.getBonus().drops.map((item) => [item, 0] as const),
      ([item]) => ({
        notShowCount: true,
        ...(extra.includes(item) && { showType: S_itemShowType.TimeLimitDrop }),
      }),
    );
    const next = open && bosses.getRwChapterData().find(({ id }) => id > bosses.getCurUnLockChapter());
    later.visible = !!next;
    if (next) {
      // The number that this boss has on Boss Street.
      IconUtils.updateItem(later, { itemId: next.item, click: 2, darkF: true, addition: { text: `${next.id}` } });
    }
    const { rate1, exrt2, all } = this.model.getBonus();
    bonus.visible = !!(rate1 || exrt2 || all);
  }
  private askForMorale(stage: number): void {
    if (!getModel("BattleModel").getShowMorale()) return;
    ask("BattleServer", "StageMorale", { id: stage }, ({ morale }) => {
      if (stage !== this.stage) return;
      this.morale = stage === this.reached ? undefined : morale;
      this.ui.morale.refresh(true, this.morale);
    });
  }
  private take(): void {
    if (this.wait > 0) return ShowTips(format(I18N("再等{0}秒就能领"), this.wait));
    claim("AfkServer", "TakeReward", {}, () => this.close());
  }

  // ---- two hours' work at once ----
  private refreshQuick(): void {
    const { free, left, of, price } = this.model.getQuickWork();
    const enough = getModel("ItemModel").getDiamonNum() >= price;
    const paid = left > 0 && free <= 0;
    this.ui.quick.show({
      text: left > 0 ? I18N("快速打工") : I18N("次数用尽"),
      ...(paid && { icon: "tex/ui/icon/diamond", cost: price, enough }),
      color: left > 0 && (enough || !paid) ? "second" : "off",
      red: free > 0,
    });
    this.ui.counter.text = format(I18N("今天还能快速打工{0}/{1}次"), left, of);
  }
  private quickWork(): void {
    const { free, left, price } = this.model.getQuickWork();
    if (left <= 0) return showUpVipDialog() ? ShowTips(I18N("今日快速打工次数不足！")) : undefined;
    if (free <= 0 && getModel("ItemModel").getDiamonNum() < price) return ShowTips(I18N("钻石不足！"));
    claim("AfkServer", "Quick", {}, () => this.refreshQuick());
  }

  // ---- finished chapters ----
  private refreshChapters(): void {
    const due = this.model.checkCanGetReward();
    const { chapter, details } = this.ui;
    chapter.visible = due || details.visible;
    chapter.text = due ? I18N("领取街区通关奖励") : I18N("街区通关奖励");
    chapter.color = due ? "good" : "second";
    chapter.red = due;
  }
  /** Those that wait; else what there will be. */
  private takeChapters(): void {
    if (!this.model.checkCanGetReward()) return ShowDialog("afkDialog", "AfkRewardDialog");
    claim("BattleServer", "TakeChapter", {});
  }
}
