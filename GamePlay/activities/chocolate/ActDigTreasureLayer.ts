import { tab } from "#content/tab";
import { platform } from "#engine/platform";
import type { Ui } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { BaseLayer, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ServerManager, send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { SystemUtils } from "#shared/SystemUtils";
import { barFill } from "#uikit/barFill";
import { claim } from "#uikit/claim";
import { updateItem } from "#uikit/IconUtils";
import { itemPicture } from "#uikit/icons/itemLook";
import { type RewardEntry, showRewardView } from "#uikit/rewards";
import { showPrize } from "#uikit/showPrize";
import { TweenUtils } from "#uikit/TweenUtils";
import type { ActLayerInitData } from "../pages";
import { countDown } from "../room";
import type prefab from "./ActDigTreasureLayer.prefab";
import { Conveyor } from "./Conveyor";
import { barAfter, type Dig, KERNELS, steps, stepsDue } from "./digRules";
import { Workers } from "./Workers";

/** How wide a step of the panel is, and at least the number on its bar. */
const [STEP, LEAST] = [128, 60];
/** Receipts: lines that float by, and the small one. */
const [TIPS, SMALL] = [2, 3] as const;
const DIGGING = "digging";
/** Kept on this device: which bars somebody has been told about. */
const EXPLAINED = "LOCAL_WABAO_LEVEL_SHOWN_";
const places = Array.from({ length: KERNELS }, (_, i) => i + 1);

/** Squares of chocolate, broken open one by one or all at once. */
export class ActDigTreasureLayer extends BaseLayer<typeof prefab, ActLayerInitData> {
  private readonly model = getModel("DigTreasureModel");
  private conveyor!: Conveyor;
  private workers!: Workers;
  private isBusy = false;
  private isOut = false;

  private get dig(): Dig {
    return this.model.getActData(this.inData.openId);
  }
  private get config() {
    return this.model.configOf(this.inData.openId);
  }

  override oninit(): void {
    const { ui, inData, config } = this;
    const { openId } = inData;
    const { title, artTitle = title } = tab.activity[inData.actId]!;
    this.conveyor = new Conveyor(ui, (square) => this.tap(square));
    this.workers = new Workers(ui, this.conveyor);
    ui.title.text = I18N(artTitle);
    ui.dig.onTap(() => this.digAll());
    ui.prizes.onTap(() => ShowDialog("activity", "ActDigTreasureRewardPreviewDialog", { openId }));
    ui.swap.onTap(() => ShowDialog("activity", "ActDigTreasureExchangeDialog", { openId }));
    const hasPacks = SystemUtils.checkActivityOpen(config.cashGift);
    const toPacks = () => void SystemUtils.jumpActivity(config.cashGift);
    ui.packs.visible = hasPacks;
    ui.offers.onTap(toPacks);
    ui.drills.icon = itemPicture(config.cost[0]);
    ui.beans.icon = itemPicture(config.crumbs[0]);
    ui.drills.onGet(hasPacks ? toPacks : undefined);
    ui.news.onTap(() => {
      ui.news.visible = false;
    });
    countDown(this, inData, ui.time);
    this.keepDrawn(() => this.refresh(), "DigTreasureModel", "ItemModel");
    this.scrollToStep();
    this.explain();
    this.goOn();
  }
  override resize(): void {
    if (!this.isBusy) this.showBar();
  }

  // ---- what stands there ----
  private showBar(): void {
    const { dig, config } = this;
    this.conveyor.show(dig, barAfter(config, (dig.totalLayer ?? 0) + 1));
    this.workers.wait(dig);
  }
  private refresh(): void {
    const { ui, config } = this;
    const held = (id: number) => getModel("ItemModel").getCountByItemId(id);
    const drills = held(config.cost[0]);
    ui.drills.show(drills);
    if (!drills !== this.isOut) this.wink(!drills);
    ui.beans.show(held(config.crumbs[0]));
    this.showSteps();
    if (this.isBusy) return;
    this.showBar();
    const { dig } = this;
    ui.level.text = format(I18N("第{0}板"), (dig.totalLayer ?? 0) + 1);
    this.showGifts(ui.gifts);
    this.showPlaces(dig.token ?? 0);
    const count = this.model.digsAtOnce(this.inData.openId);
    ui.dig.show({
      text: I18N("全敲开"),
      icon: itemPicture(config.cost[0]),
      cost: `×${count || 1}`,
      color: count ? "main" : "off",
      red: count > 0,
    });
  }
  /** Without drills the way to some shows itself. */
  private wink(isOut: boolean): void {
    const { node } = this.ui.drills.ui.get;
    this.isOut = isOut;
    if (isOut) return TweenUtils.qipaoTween2(node, 0.5);
    stopTweens(node);
    node.scale = 1;
  }
  /** Of this bar. */
  private showGifts(list: Ui<typeof prefab>["gifts" | "newsGifts"]): void {
    list.show(tab.digLtry[this.dig.curLayer ?? 0]!.mainGift, ({ prize }, [itemId, count]) =>
      updateItem(prize, { itemId, count, click: 2, hideLevel: true, hideNewSp: true }),
    );
  }
  private showPlaces(found: number): void {
    this.ui.places.show(places, ({ place }, n) => {
      place.pic = n <= found ? "tex/dig/placeLit" : n === found + 1 ? "tex/dig/placeNext" : "tex/dig/place";
    });
  }

  private showSteps(): void {
    const { ui, dig } = this;
    const all = steps();
    const due = stepsDue(dig);
    const { totalCount = 0, progressIds } = dig;
    const length = STEP * (all.length - 0.5);
    const needs = all.map(({ times }) => times);
    const fill = barFill(
      totalCount,
      needs,
      all.map((_, i) => (STEP * (i + 0.5)) / length),
    );
    ui.rungs.node.replace({ w: STEP * all.length });
    ui.digs.node.replace({ w: length });
    ui.digs.show(fill, 1, "");
    ui.soFar.node.replace({ left: Math.max(length * fill - LEAST, 0) });
    ui.count.text = totalCount;
    ui.marks.show(all, ({ award, need }, step) => {
      const [itemId, count] = step.award;
      const take = due.includes(step) ? () => this.takeStep(step.id) : undefined;
      showPrize(award, { itemId, count, isGetSp: progressIds.includes(step.id) }, take);
      need.text = step.times;
    });
  }
  /** To the first that waits, or is still ahead. */
  private scrollToStep(): void {
    const { totalCount = 0, progressIds } = this.dig;
    const next = steps().findIndex(({ id, times }) => times > totalCount || !progressIds.includes(id));
    this.ui.ladder.scrollTo(Math.max(next - 2, 0) * STEP);
  }
  private takeStep(progressId: number): void {
    const { openId } = this.inData;
    claim("ActDigTreasureServer", "DigReceivedReward", { openId, progressId }, undefined, { type: SMALL });
  }

  // ---- digging ----
  /** Whether a tap counts now. Without a drill it shows where there are some. */
  private mayDig(): boolean {
    if (this.isBusy) {
      ServerManager.Instance().tellLost();
      return false;
    }
    if (this.isDone) {
      this.goOn();
      return false;
    }
    const [id, count] = this.config.cost;
    if (getModel("ItemModel").getCountByItemId(id) >= count) return true;
    ShowDialog("common", "ItemDetailDialog", { id });
    return false;
  }
  private get isDone(): boolean {
    return (this.dig.token ?? 0) >= KERNELS;
  }
  private tap(square: string): void {
    if (square in this.dig.receivedPlace || !this.mayDig()) return;
    const { openId } = this.inData;
    const { token = 0 } = this.dig;
    this.isBusy = true;
    send("ActDigTreasureServer", "DigOneOrTen", { openId, placeId: square }, ({ code, show }) => {
      if (code !== RET.Success) return this.pause();
      this.lock(DIGGING);
      this.workers.dig(square, () => this.opened([square], token, show));
    });
  }
  private digAll(): void {
    if (!this.mayDig()) return;
    const { openId } = this.inData;
    const { token = 0, receivedPlace: before } = this.dig;
    this.isBusy = true;
    send("ActDigTreasureServer", "OneKeyDig", { openId }, ({ code, show }) => {
      if (code !== RET.Success) return this.pause();
      this.lock(DIGGING);
      const squares = Object.keys(this.dig.receivedPlace).filter((square) => !(square in before));
      this.workers.digAll(squares, () => this.opened(squares, token, show));
    });
  }
  private pause(): void {
    this.isBusy = false;
    this.unlock(DIGGING);
    this.refresh();
  }

  /** What was in them: crumbs float by, kernels fly to the machine, and the third one opens it. */
  private opened(squares: readonly string[], before: number, show: readonly RewardEntry[]): void {
    const { dig, config, isDone } = this;
    const { mainGift } = tab.digLtry[dig.curLayer ?? 0]!;
    const isPrize = ({ id, count, old }: RewardEntry) =>
      isDone && mainGift.some(([item, some]) => (old ? old.id === item : id === item && count === some));
    const finds = show.filter((one) => !isPrize(one));
    const isSpecial = squares.length === 1 && finds.some(({ id }) => config.itemCong.includes(id));
    this.showBar();
    const kernels = squares.filter((square) => dig.receivedPlace[square]);
    this.workers.bring(
      kernels,
      before,
      (found) => this.showPlaces(found),
      () => {
        this.unlock(DIGGING);
        const goOn = () => (isDone ? this.openMachine(show.filter(isPrize)) : this.pause());
        showRewardView({ rewardData: finds, type: isSpecial ? SMALL : TIPS, callBack: goOn });
      },
    );
  }
  private openMachine(rewardData: readonly RewardEntry[]): void {
    const bottomText = I18N("三颗齐了，下一板这就来！");
    showRewardView({ rewardData, type: SMALL, bottomText, callBack: () => this.goOn() });
  }

  /** The next bar, once this one is done. When that fails, the next tap asks again. */
  private goOn(): void {
    if (!this.isDone) return;
    this.isBusy = true;
    const { openId } = this.inData;
    send("ActDigTreasureServer", "DigIntoNext", { openId }, ({ code }) => {
      if (code !== RET.Success) return this.pause();
      this.lock(DIGGING);
      this.workers.leave();
      this.conveyor.slide(() => {
        this.pause();
        this.explain();
      });
    });
  }

  /** The first bars: what to do, and what is in them. */
  private explain(): void {
    const { ui, dig } = this;
    const { totalLayer = 0 } = dig;
    const key = `${EXPLAINED}${totalLayer}`;
    if (this.isDone || totalLayer >= this.config.intro || platform.storage.get(key)) return;
    platform.storage.set(key, "1");
    ui.bar.text = ui.level.text;
    this.showGifts(ui.newsGifts);
    ui.news.visible = true;
    const { node } = ui.newsText;
    node.scale = 0;
    tween(node).to(0.25, { scale: 1 }, "backOut").start();
  }
}
