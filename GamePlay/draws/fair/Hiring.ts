import { tab } from "#content/tab";
import { type AnyView, ShowDialog, ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ResourceManager } from "#main/ResourceManager";
import { format, I18N, Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { askInTurn } from "#net/ask";
import type { ShownItem } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { dialogWd1_1 } from "#uikit/openPopups";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { showRewardView } from "#uikit/rewards";
import { type Again, DrawRewards } from "../DrawRewards";
import { keptChoice } from "../keptChoice";
import { type Batch, type Cost, costOf } from "../prices";
import { isCamp } from "./fairRules";

/** Kept on this device: the player wants to see only who came; and until when nobody asks about diamonds, by its day. */
export const skipsShow = keptChoice("DrawCardViewJumpAni");
const CONFIRMED = "DrawCardViewShowConfirm";
const isConfirmed = (): boolean =>
  DateTool.isSameDay(getLoaclDataWithUId(CONFIRMED) ?? 0, getModel("UserModel").getServerTime());
const confirm = (): void => setLoaclDataWithUId(CONFIRMED, isConfirmed() ? 0 : getModel("UserModel").getServerTime());

const LOCK = "DrawServer:showGetAnimat";

/** Hires at the fair that the screen shows: what it costs, the show, and who came. */
export class Hiring {
  private readonly model = getModel("DrawModel");
  private last: Batch = 1;
  readonly rewards: DrawRewards;

  constructor(
    private readonly view: AnyView,
    private readonly pool: () => number,
    /** The player has seen who came. */
    seen: () => void,
  ) {
    this.rewards = new DrawRewards(() => this.again(), { midAniEndCallBack: seen });
  }

  costOf(count: Batch): Cost | undefined {
    const pool = this.pool();
    if (count === 1 && this.model.isFree(pool)) return undefined;
    return costOf(tab.cardConfig[pool]!, count, (item) => getModel("ItemModel").getItemNumById(item));
  }
  /** By a button of the screen, which also knows how many a day there may be. */
  hire(count: Batch): void {
    const pool = this.pool();
    const { one = 0, ten = 0 } = this.model.getDataById(pool);
    const [ones, tens] = tab.cardConfig[pool]!.cost;
    const cost = this.costOf(count);
    if (cost?.enough && (count === 1 ? one >= ones : ten >= tens))
      return ShowTips(I18N(count === 1 ? "今日单抽次数已用完" : "今日十抽次数已用完"));
    this.pay(count, cost);
  }
  private again(): Again {
    const { last } = this;
    return {
      words: I18N(last === 1 ? "再抽一次" : "再抽10次"),
      cost: this.costOf(last),
      draw: () => this.pay(last, this.costOf(last)),
    };
  }

  private pay(count: Batch, cost: Cost | undefined): void {
    const id = this.pool();
    const came = ({ show }: { show: readonly ShownItem[] }) => this.came(count, show);
    if (!cost) askInTurn(this.model, "DrawServer", "HeroFree", { id }, came);
    else if (!cost.enough) this.lack(cost);
    else if (!cost.second) askInTurn(this.model, "DrawServer", "Hero", { id, count }, came);
    else this.confirmed(count, cost, () => askInTurn(this.model, "DrawServer", "HeroDiamond", { id, count }, came));
  }
  private lack({ item }: Cost): void {
    if (!isCamp(this.pool())) return this.rewards.getDiamonds();
    ShowDialog("common", "ItemDetailDialog", { id: item, closeCall: () => this.rewards.close() });
  }
  private confirmed(count: Batch, { item, count: price }: Cost, go: () => void): void {
    if (isConfirmed()) return go();
    dialogWd1_1({
      title: I18N("提示"),
      descType: 3,
      desc: {
        desc1: Lang("CARDDREW_TEXT_17"),
        desc2: format(Lang(count === 1 ? "CARDDREW_TEXT_18" : "CARDDREW_TEXT_19"), price),
      },
      itemId: item,
      tipType: 1,
      tipLab: Lang("NEVERREMINDTODAY"),
      getTipFlag: isConfirmed,
      setTipFlag: confirm,
      callback1: go,
    });
  }

  private came(count: Batch, show: readonly ShownItem[]): void {
    this.last = count;
    if (this.rewards.isOpen) return this.rewards.show(show);
    if (skipsShow.get()) return this.greet(show);
    // Nobody hires twice while the show begins.
    const views = ViewManager.Instance();
    views.weakLock(LOCK);
    const quality = Math.max(0, ...show.map(({ id, old }) => tab.heroBase[old?.id ?? id]?.qu1 ?? 0));
    const begun = () => views.weakUnlock(LOCK);
    // Whoever steps forward after it should not come late.
    const [{ id = 0 } = {}] = show;
    if (tab.heroBase[id]) ResourceManager.preload([getModel("HeroesModel").fullSizeOf(id, 1)], () => {});
    ShowView("drawCardView", "DrawCardSpine", { times: count, quality }, begun, () => this.greet(show));
  }
  private greet(show: readonly ShownItem[]): void {
    if (this.view._closeFlag) return;
    // New players just meet who came.
    if (getModel("GuideModel").isGuiding()) showRewardView({ rewardData: show, greetsOnly: true });
    else this.rewards.show(show);
  }
}
