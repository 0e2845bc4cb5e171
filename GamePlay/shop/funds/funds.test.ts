import { beforeEach, expect, test } from "vitest";
import { VOUCHER } from "#content/items";
import { tab } from "#content/tab";
import type { FundRow } from "#content/tables/offers/fund";
import { firstStage } from "#content/tables/stages/stage";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { RET } from "#proto/RET";
import { summed } from "#shared/itemRules";
import { errors, openScreen, tap, until, wait } from "#testing";
import { countOf, credit } from "../../../server/features/items";
import { grantProduct } from "../../../server/features/recharge";
import { type Play, playAnew } from "../../../server/testing/play";
import { samplePage } from "../../activities/samplePage";
import type { Price } from "../../shared/itemRules";
import type { GetReward } from "../../uikit/popups/rewards/GetReward";
import { rowsOf } from "./fundRules";

const views = ViewManager.Instance();
const model = () => getModel("ActivityKaiFuJiJinModel");
const [MELON, WELFARE] = [91, 93];
const product = () => tab.fundConfig[1]!.recharge;
const rows = () => rowsOf(tab.fundConfig[1]!);
interface Shown {
  id: number;
  count: number;
}
let game: Play;

const enter = (stage: number) => {
  game = playAnew((call) => {
    call.player.battle.stageId = firstStage + stage - 1;
    credit(call, VOUCHER, 200);
  });
};
beforeEach(() => enter(40));

const reach = (stage: number) => game.change(({ player }) => void (player.battle.stageId = firstStage + stage - 1));
const owned = (item: number) => game.game.look((world) => countOf(world.for(game.id)!, item));
/** What came, or the code of the refusal. */
function take(...ids: number[]): readonly Price[] | number {
  const { result } = net.answer("ActFundServer", "TakeAllReward", { openId: MELON, ids });
  game.change(() => {});
  return result!.code === RET.Success ? result!.show.map(({ id, count }: Shown): Price => [id, count]) : result!.code!;
}

test("stages pay once they are reached, with the fund on both sides, also for what was claimed before", () => {
  const [first, second, third, fourth] = rows() as [FundRow, FundRow, FundRow, FundRow];
  expect([model().getCurProgByOpenId(MELON), model().getRedPoint(MELON)]).toEqual([40, true]);
  expect([take(fourth.id), take(first.id, second.id), take(first.id)]).toEqual([
    RET.Refused,
    [...first.giftF, ...second.giftF],
    RET.Refused,
  ]);
  game.change((call) => grantProduct(call, product()));
  const both = take(first.id, second.id, third.id) as Price[];
  expect(summed(both)).toEqual(summed([...first.giftP, ...second.giftP, ...third.giftF, ...third.giftP]));
  expect(model().getRedPoint(MELON)).toBe(false);
  // Rows that are taken tell the stage, too. One that was claimed alone a moment ago does not spoil the rest.
  reach(45);
  expect([model().getCurProgByOpenId(MELON), model().getMainRed(), take(third.id, fourth.id)]).toEqual([
    ...[45, true, [...fourth.giftF, ...fourth.giftP]],
  ]);
});

test("a fund is sold once, to whoever has come far enough, and is gone when all of it is taken", () => {
  const buy = () => net.answer("RechargeServer", "CashBuy", { id: product() }).result!.code;
  enter(30);
  expect([buy(), owned(VOUCHER)]).toEqual([RET.Refused, 200]);
  enter(100);
  expect([buy(), buy(), owned(VOUCHER)]).toEqual([RET.Success, RET.Refused, 132]);
  const isListed = () =>
    getModel("ActivityModel")
      .getTreats()
      .some(({ openId }) => openId === MELON);
  expect([typeof take(...rows().map(({ id }) => id)), isListed()]).toEqual(["object", true]);
  game.game.arrive(game.id);
  game.change(() => {});
  expect(game.game.read(game.id).data.act.open.some(({ openId }) => openId === MELON)).toBe(false);
});

test("each buyer brings everybody closer to the next gift", () => {
  const other = game.game.enter("somebody else");
  const tasks = () => getModel("ActivityNormalActModel").tasksOf({ openId: WELFARE, actId: 293 });
  const claim = () => net.answer("ActNormalServer", "TakeReward", { openId: WELFARE, id: 30001 }).result!.code;
  expect([tasks().map(({ shown }) => shown), claim()]).toEqual([[0, 0, 0, 0, 0], RET.Refused]);
  game.game.change(other, (call) => {
    call.player.battle.stageId = firstStage + 50;
    grantProduct(call, product(), "paid elsewhere");
  });
  game.change(() => {});
  expect([tasks()[0]!.shown, model().getWelfareRed(291), claim()]).toEqual([1, true, RET.Success]);
});

test("on its page: bought with one question, celebrated, and claimed with one tap", async () => {
  const { ui } = await openScreen("ActKaiFuJiJinLayer", samplePage(MELON)());
  wait(1000);
  expect([ui.buy.visible, ui.welfare.visible, ui.next.text]).toEqual([true, true, "下一个瓜：第45关"]);
  tap(ui.buy);
  await until(() => views.getCurDialogName() === "Wd1_6N");
  tap((views.getCurDialog() as unknown as { ui: { pay: never } }).ui.pay);
  await until(() => views.getCurDialogName() === "ActJiJinGetDialog");
  wait(6000);
  expect([views.getCurDialogName(), ui.buy.visible, ui.all.visible]).toEqual(["", false, true]);
  tap(ui.all);
  await until(() => views.getCurDialogName() === "RewardPhoto");
  (views.getCurDialog() as unknown as GetReward).closeAni();
  wait(1000);
  expect([model().getRedPoint(MELON), errors]).toEqual([false, []]);
});
