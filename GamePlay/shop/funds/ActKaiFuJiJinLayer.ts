import type { FundConfig } from "#content/tables/offers/fundConfig";
import { BaseLayer, ReflashMergeType, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { claim } from "#uikit/claim";
import type { ActLayerInitData } from "../../activities/pages";
import { fitHead } from "../pass/fitHead";
import { Ladder, type Look, type Step } from "../pass/Ladder";
import type prefab from "./ActKaiFuJiJinLayer.prefab";
import { type Fund, fundOf, rowsDue, rowsOf, stageOf } from "./fundRules";

const none: Fund = { jobs: [], payRewards: {} };

/** A fund on its vine: one melon for each stage that pays. */
export class ActKaiFuJiJinLayer extends BaseLayer<typeof prefab, ActLayerInitData> {
  override reflashType: number = ReflashMergeType.Part;
  private readonly model = getModel("ActivityKaiFuJiJinModel");
  private fund!: FundConfig;
  private ladder!: Ladder;

  private get data(): Fund {
    return this.model.getDataByOpenId(this.inData.openId) ?? none;
  }

  override oninit(): void {
    const { ui, model } = this;
    const { openId, actId } = this.inData;
    this.resize();
    const fund = fundOf(actId);
    this.fund = fund;
    ui.title.text = I18N(fund.name);
    const look: Look = {
      folder: "fund",
      piece: (_, isDone) => `tex/fund/${isDone ? "ripe" : "pale"}`,
      styles: ["melonDone", "melonRaw"],
    };
    const offer = () => ShowDialog("activity", "ActKaiFuJiJinRewardDialog", { foundData: fund });
    const take = ({ id }: Step) => claim("ActFundServer", "TakeReward", { openId, id });
    this.ladder = new Ladder(this, ui, look, `ACTJIJIN${openId}`, { take, offer });
    ui.all.onTap(() => this.takeAll());
    ui.welfare.onTap(() => {
      const welfare = model.welfareOf(actId);
      if (welfare) ShowDialog("activity", "ActBigWelfareDialog", welfare);
    });
    this.keepDrawn(() => this.refresh(), "ActivityKaiFuJiJinModel", "ActivityNormalActModel", "ActivityModel");
    this.registerListenerInView("RechargeModel", this, (grant) => {
      if (grant?.rechargeId === fund.recharge) ShowDialog("activity", "ActJiJinGetDialog", { fundConfig: fund });
    });
  }
  override resize(): void {
    fitHead(this.node, this.ui);
  }

  private refresh(): void {
    const { ui, model, data, fund } = this;
    const { openId, actId } = this.inData;
    const rows = rowsOf(fund);
    const stage = stageOf(data);
    const next = rows.find(({ conD }) => conD > stage);
    ui.next.text = next ? format(I18N("下一个瓜：第{0}关"), next.conD) : I18N("全熟了");
    const last = next?.conD ?? rows.at(-1)!.conD;
    ui.progress.show(Math.min(stage, last), last);
    ui.welfare.visible = !!model.welfareOf(actId);
    ui.welfare.red = model.getWelfareRed(actId);
    const steps = rows.map(
      ({ id, conD, giftF, giftP }): Step => ({
        id,
        need: conD,
        number: conD,
        free: giftF[0]!,
        paid: giftP,
        freeTaken: model.getFreeStatusByOpenIdAndfunId(openId, id),
        paidTaken: model.getNoFreeStatusByOpenIdAndfunId(openId, id),
      }),
    );
    const { recharge = false } = data;
    this.ladder.show(steps, stage, recharge);
    ui.buy.visible = !recharge;
    ui.all.visible = recharge;
    const ripe = rows.filter(({ conD }) => conD <= stage).length;
    const what = I18N(fund.name);
    const note = ripe ? format(I18N("熟了的{0}个瓜马上打开"), ripe) : I18N("右边一整排都归您");
    ui.buy.show({ what, text: what, product: fund.recharge, note });
    const waits = rowsDue(rows, data).length > 0;
    ui.all.color = waits ? "main" : "off";
    ui.all.red = waits;
  }

  private takeAll(): void {
    const ids = rowsDue(rowsOf(this.fund), this.data).map(({ id }) => id);
    if (ids.length) claim("ActFundServer", "TakeAllReward", { openId: this.inData.openId, ids });
    else ShowTips(I18N("没有可领取的奖励"));
  }
}
