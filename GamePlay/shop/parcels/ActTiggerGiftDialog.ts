import { tab } from "#content/tab";
import type { MomentGift } from "#content/tables/offers/dnmGift";
import { worthInYuan } from "#content/worth";
import type { Touch } from "#engine/input";
import { tween } from "#engine/tween";
import { BaseDialog, ReflashMergeType, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { DateTool } from "#shared/DateTool";
import { claim } from "#uikit/claim";
import { fitShow } from "#uikit/fitShow";
import { IconUtils } from "#uikit/IconUtils";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { showRewardView } from "#uikit/rewards";
import type prefab from "./ActTiggerGiftDialog.prefab";
import { PAID } from "./parcelRules";

const FIT = { drawn: 690, largest: 1, free: 10 };
/** Kept on this device, followed by the parcel's number: it has been seen to open. */
const UNPACKED = "TIGGER_GIFT_ANI_ID19";
/** Seconds until the gifts come out: of one that opens, and of one that is open. */
const [OPENING, OPEN] = [0.5, 0.05];
const CLOCK = 1;

/** Pip is at the door: a page for each parcel. The cat is not included. */
export class ActTiggerGiftDialog extends BaseDialog<typeof prefab> {
  override reflashType: number = ReflashMergeType.Part;
  private readonly model = getModel("ActivityTiggerGiftModel");
  private pages: number[] = [];
  /** When they end: by then the model may have forgotten them. */
  private endings: number[] = [];
  private shown = 0;

  override oninit(): void {
    const { ui, model } = this;
    this.resize();
    this.readPages();
    if (!this.pages.length) return this.close();
    const isNew = this.pages.filter((id) => !getLoaclDataWithUId(UNPACKED + id));
    for (const id of isNew) setLoaclDataWithUId(UNPACKED + id, true);
    ui.left.onTap(() => this.turn(-1));
    ui.right.onTap(() => this.turn(1));
    this.refresh();
    this.unpack(isNew.length > 0);
    this.registerListenerInView("RechargeModel", this, (grant) => {
      const bought = grant && this.pages.find((id) => this.row(id).recharge === grant.rechargeId);
      if (!bought) return;
      if (model.getGiftDataById(bought)?.state !== PAID)
        return showRewardView({ rewardData: grant, callBack: () => this.renewPages() });
      // Whoever closes the choice finds no price any more.
      this.refresh();
      this.choose(bought);
    });
    this.delayCall(1000, () => this.tick());
  }
  /** Whoever is at the door shrinks where the screen is low. */
  override resize(): void {
    const { stage, show } = this.ui;
    fitShow(this.node, stage.node, show.node, FIT);
  }
  protected override touchedBeside(touch: Touch): void {
    if (!this.ui.parcel.node.hits(touch.x, touch.y)) this.close();
  }

  private row(id: number): MomentGift {
    return tab.dnmGift[id]!;
  }
  private turn(by: number): void {
    this.shown += by;
    this.refresh();
  }
  private readPages(): void {
    this.pages = this.model.getSortTiggerId(1);
    this.endings = this.pages.map((id) => this.model.getGiftEndTimeById(id)).filter((end) => end > 0);
  }
  /** Those that are left; without any it closes. */
  private renewPages(): void {
    const id = this.pages[this.shown];
    this.readPages();
    if (!this.pages.length) return this.close();
    this.shown = Math.max(this.pages.indexOf(id!), 0);
    this.refresh();
  }
  private tick(): void {
    if (Math.min(...this.endings) <= getModel("UserModel").getServerTime()) this.renewPages();
    else this.tellTime();
  }
  private tellTime(): void {
    const { ui, model, pages, shown } = this;
    const left = model.getGiftLeftTimeById(pages[shown]!);
    ui.clock.visible = left > 0;
    ui.time.text = DateTool.getTiming(left, CLOCK);
  }

  private refresh(): void {
    const { ui, model, pages, shown } = this;
    const id = pages[shown]!;
    const { name1, bubble, wholeN, recharge, giftType } = this.row(id);
    const things = (model.getItemRewardById(id) ?? []).map(({ id, count }) => [id!, count!] as [number, number]);
    const isChoice = giftType > 1;
    ui.name.text = Lang(name1);
    ui.says.visible = !!bubble;
    if (bubble) ui.joke.text = Lang(bubble);
    ui.gifts.show(things, ({ gift, or }, [itemId, count], i) => {
      IconUtils.updateItem(gift, { itemId, count, click: 2, notCutCount: wholeN?.includes(itemId) });
      or.visible = isChoice && i < things.length - 1;
    });
    const isPaid = model.getGiftDataById(id)?.state === PAID;
    ui.buy.visible = !isPaid;
    ui.choose.visible = isPaid;
    ui.buy.show({
      what: Lang(name1),
      text: I18N("这个包裹"),
      note: isChoice ? I18N("选一样") : format(I18N("在店里值{0}元"), worthInYuan(things)),
      product: recharge,
    });
    ui.choose.onTap(() => this.choose(id));
    ui.left.visible = shown > 0;
    ui.right.visible = shown < pages.length - 1;
    ui.dots.show(pages.length > 1 ? pages : [], ({ dot }, _, i) => {
      dot.pic = i === shown ? "tex/parcels/dotOn" : "tex/parcels/dot";
    });
    this.tellTime();
  }

  /** One of them is the player's. Whoever closes this can choose later. */
  private choose(id: number): void {
    const clickCallBack = (index: number) =>
      claim("DynamicServer", "TakeReward", { id, index }, undefined, { callBack: () => this.renewPages() });
    const showData = this.row(id).giftN!;
    ShowDialog("common", "ChooseRewardDialog", { showData, get: true, imgType: 1, clickCallBack });
  }

  /** The cat looks out, then come the gifts. A tap may close it meanwhile. */
  private unpack(opens: boolean): void {
    const { cat, paws, gifts } = this.ui;
    const wait = opens ? OPENING : OPEN;
    if (opens) {
      paws.node.opacity = 0;
      tween(cat.node).by(0, { y: -200 }).delay(0.25).by(0.3, { y: 200 }, "backOut").start();
      tween(paws.node).delay(wait).to(0.1, { opacity: 255 }).start();
    }
    for (const [i, { gift }] of gifts.cells.entries()) {
      gift.node.scale = 0;
      tween(gift.node)
        .delay(wait + 0.06 * i)
        .to(0.1, { scale: 1.2 })
        .to(0.06, { scale: 1 })
        .start();
    }
  }
}
