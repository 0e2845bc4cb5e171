import { DIAMONDS, GOLD } from "#content/items";
import type { Touch } from "#engine/input";
import { tween } from "#engine/tween";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { SystemUtils } from "#shared/SystemUtils";
import { claimInTurn } from "#uikit/claim";
import { fitShow } from "#uikit/fitShow";
import { written } from "#uikit/numbers";
import { showDiamondShopDialog, showUpVipDialog } from "#uikit/openPopups";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { TweenUtils } from "#uikit/TweenUtils";
import { diamonds } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import type { TopUserInfo } from "../../shell/topBar/TopUserInfo";
import { adFingerType } from "../videos/fingers";
import type prefab from "./MidasDialog.prefab";
import { atOnce, FOR_DIAMONDS, FREE, MIDAS_VIDEO, priceOf } from "./midasRules";

/** Kept on this device: several at once. */
const SEVERAL = "midasItemId";
const NO_VIDEOS = 183;
const FIT = { drawn: 860, largest: 1, free: 60 };

/** Old Pop pops gold: once a day for nothing, then for diamonds. */
export class MidasDialog extends BaseDialog<typeof prefab> {
  override readonly sound = "sound/open";
  private readonly model = getModel("MidasModel");
  private readonly videos = getModel("AdvertiseModel");

  override getTopNodeData(): TopNodeData {
    return { showNode: [{ type: 1, id: GOLD }, diamonds] };
  }
  override oninit(): void {
    const { ui } = this;
    this.resize();
    ui.several.on = getLoaclDataWithUId(SEVERAL) === true;
    ui.several.onTap(() => {
      ui.several.on = !ui.several.on;
      setLoaclDataWithUId(SEVERAL, ui.several.on);
      this.refresh();
    });
    ui.noVideos.onTap(() => SystemUtils.systemJump(NO_VIDEOS, undefined, true));
    this.keepDrawn(() => this.refresh(), "MidasModel", "ItemModel", "BattleModel", "UserModel", "MonthModel");
    this.videos.showADGuide(ui.free.node, adFingerType.Midas);
  }
  /** Old Pop shrinks where the screen is low. */
  override resize(): void {
    const { stage, show } = this.ui;
    fitShow(this.node, stage.node, show.node, FIT);
  }
  protected override touchedBeside(touch: Touch): void {
    if (!this.ui.panel.node.hits(touch.x, touch.y)) this.close();
  }

  private get left(): number {
    return this.model.getDiammonMaxTimes() - this.model.getNowBuyTimes();
  }
  private refresh(): void {
    const { ui, model, videos, left } = this;
    const isSpared = getModel("MonthModel").getBuyMonthCardCanFreeAd();
    const free = model.getNowFreeTimes();
    const [seen, most] = [videos.getAdLeft(MIDAS_VIDEO), videos.getAdMaxTimes(MIDAS_VIDEO)];
    ui.gold.text = written(model.getCurBaseNum() ?? 0);
    ui.free.visible = free > 0 || seen > 0;
    ui.free.show({
      text: free > 0 || isSpared ? I18N("免费") : I18N("看个视频"),
      cost: this.today(free > 0 ? free : seen, free > 0 ? model.getFreeTime() : most),
      red: free > 0 || isSpared,
    });
    ui.free.onTap(() => (free > 0 ? this.touch(FREE, 1) : videos.watch(MIDAS_VIDEO, "midas")));
    const several = atOnce(left);
    ui.several.visible = free <= 0 && several > 1;
    ui.several.text = format(I18N("{0}连点金"), several);
    ui.later.visible = !ui.several.visible;
    const times = ui.several.visible && ui.several.on ? several : 1;
    const held = getModel("ItemModel").getCountByItemId(DIAMONDS);
    const cost = priceOf({ diamondTimes: model.getNowBuyTimes() }, times);
    ui.buy.show({
      what: format(I18N("点金：{0}次"), times),
      text: I18N("点一下"),
      cost,
      note: this.today(left, model.getDiammonMaxTimes()),
      ...(left <= 0 && { why: I18N("没有购买次数了") }),
      buy: () => this.touch(FOR_DIAMONDS, times),
    });
    if (left <= 0) ui.buy.onTap(() => showUpVipDialog() && ShowTips(I18N("没有购买次数了")));
    else if (held <= model.getCostByTimes(times) || held < cost[1]) ui.buy.onTap(() => showDiamondShopDialog());
    ui.noVideos.visible = !isSpared && videos.isOffered(MIDAS_VIDEO);
  }
  private today(left: number, of: number): string {
    return format(I18N("今天 {0}/{1}"), Math.max(left, 0), of);
  }

  private touch(costType: number, times: number): void {
    // One after the other: each is dearer than the last.
    claimInTurn(this.model, "MidasServer", "Touch", { costType, times }, () => this.burst());
  }
  /** Pop swells, and what comes out flies to where it is counted. */
  private burst(): void {
    const { pop } = this.ui;
    tween(pop.node).to(0.12, { scale: 1.06 }).to(0.3, { scale: 1 }, "backOut").start();
    const icon = (this.topUserInfo as TopUserInfo | undefined)?.getTopNodeById(GOLD);
    if (icon) TweenUtils.BoomItem(pop.node, icon, "tex/ui/icon/gold", 16);
  }
}
