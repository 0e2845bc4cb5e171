import { tab } from "#content/tab";
import type { Touch } from "#engine/input";
import { BaseView, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ask } from "#net/ask";
import { DateTool } from "#shared/DateTool";
import { getItemCfg } from "#shared/itemRows";
import { openItem } from "#uikit/icons/openItem";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { type RewardEntry, showRewardView } from "#uikit/rewards";
import { Pizza } from "./Pizza";
import type prefab from "./SevenLoginView.prefab";
import { showIce } from "./showIce";
import { CHOICE, canTake, DAYS, dayInFront, inIce, nextPoster, type Week } from "./weekRules";

const POSTER = "ShowBigBanner";
/** How high the pizza's table and the bar below it like to be, and where on the table its middle lies. */
const [TABLE, BAR, MIDDLE] = [894, 120, 358];
/** The wall at least, the sign on it, and what stands below that. A low screen has no room for the sign. */
const [WALL, SIGN, EDGE, SCENE] = [420, 110, 56, 380];
const CALL = 214;

const explain = (id: number, count = 1): void =>
  openItem({ itemId: getItemCfg(id)?.hero ?? id, count, use: true, hideNewSp: true });

/** A slice for each day on which the player comes by. */
export class SevenLoginView extends BaseView<typeof prefab> {
  override readonly music = "music/counter";
  private pizza!: Pizza;
  private isEating = false;

  private get week(): Week {
    return getModel("ActivityLoginAwardModel").getData() ?? { ids: [] };
  }

  override oninit(): void {
    const { ui } = this;
    this.pizza = new Pizza(ui, (day) => this.tap(day));
    const eat = () => this.tap(dayInFront(this.week));
    for (const part of [ui.bite, ui.claim, ui.gift]) part.onTap(eat);
    ui.who.onTap(() => explain(tab.wcGift[inIce(this.week)]!.giftMain![1]));
    this.resize();
    this.keepDrawn(() => this.refresh(), "ActivityLoginAwardModel");
    this.delayCall(1000, () => this.showNext());
  }
  override resize(): void {
    const { wall, scene, label, call, sign, pizza } = this.ui;
    const h = Math.max(this.node.h - TABLE - BAR, WALL);
    wall.node.replace({ h });
    const share = Math.min((this.node.h - BAR - h) / TABLE, 1);
    pizza.node.scale = share;
    pizza.node.replace({ top: MIDDLE * share });
    sign.visible = h > WALL;
    const scale = Math.min((h - (sign.visible ? SIGN : EDGE)) / SCENE, 1);
    scene.node.scale = scale;
    // Words stay as large as they are.
    label.node.scale = 1 / scale;
    call.node.replace({ bottom: CALL * scale });
  }
  /** Between two slices is not beside the pizza. */
  protected override touchedBeside({ x, y }: Touch): void {
    if (!this.ui.board.node.hits(x, y)) this.close();
  }

  private refresh(): void {
    if (this.isEating) return;
    const { ui, week } = this;
    this.pizza.show(week);
    const day = inIce(week);
    const isMine = week.ids.includes(day);
    showIce(ui, day, isMine);
    ui.call.visible = !isMine;
    ui.says.text = day === DAYS ? I18N("不急，我先冰一会儿") : I18N("记得来捞我！");
    this.showNext();
  }
  /** What there is to do, or when there is more. */
  private showNext(): void {
    const { ui, week } = this;
    const left = DateTool.secondsTo(DateTool.getTime24());
    if (canTake(week, dayInFront(week))) ui.next.text = I18N("来一天，吃一片。歇几天也不会凉");
    else if (week.ids.length < DAYS) ui.next.text = format(I18N("下一片{0}后出炉"), DateTool.getTiming(left));
    else ui.next.text = I18N("吃得一片不剩，谢谢光临！");
  }

  private tap(day: number): void {
    const { week } = this;
    if (this.isEating || week.ids.includes(day)) return;
    const { gift, giftType } = tab.wcGift[day]!;
    const [[id, count]] = gift as [[number, number]];
    const get = canTake(week, day);
    const { openId = 0 } = week;
    const eaten = ({ show }: { show: readonly RewardEntry[] }) => this.eaten(day === dayInFront(week), show);
    if (giftType === CHOICE) {
      const clickCallBack = (index: number) =>
        get && ask("ActLoginServer", "TakeIndexReward", { openId, id: day, index }, eaten);
      ShowDialog("common", "ChooseRewardDialog", { showData: gift, get, clickCallBack });
    } else if (get) ask("ActLoginServer", "TakeReward", { openId, id: day }, eaten);
    else explain(id, count);
  }
  private eaten(inFront: boolean, rewardData: readonly RewardEntry[]): void {
    // Whoever has left already sees the gift where they are.
    if (this._closeFlag) return showRewardView({ rewardData });
    const show = () => {
      this.isEating = false;
      this.unlock("eating");
      this.refresh();
      showRewardView({ rewardData, callBack: () => this.announce() });
    };
    this.isEating = true;
    this.lock("eating");
    if (inFront) this.pizza.eat(show);
    else show();
  }
  /** A poster for what comes, each once. */
  private announce(): void {
    const day = nextPoster(this.week, (day) => !!getLoaclDataWithUId(POSTER + day));
    if (!day) return;
    setLoaclDataWithUId(POSTER + day, "true");
    ShowDialog("activity", "BigBannerShowDialog", { img: tab.wcGift[day]!.showAd! });
  }
}
