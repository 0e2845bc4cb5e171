import { expect, test, vi } from "vitest";
import { DIAMONDS } from "#content/items";
import { touchEnd, touchStart } from "#engine/input";
import { platform } from "#engine/platform";
import { parse } from "#engine/text/markup";
import { Const } from "#main/Const";
import { getModel } from "#main/ModelManager";
import { SdkManager } from "#main/sdk/SdkManager";
import { ViewManager } from "#main/ViewManager";
import type { Bag } from "#proto/gen/messages";
import { openScreen, tap, wait } from "#testing";
import { dialogWd1_1, dialogWd1_3, dialogWd1_6, dialogWd1_6N } from "../openPopups";
import type { Wd1_1 } from "./questions/Wd1_1";
import type { Wd1_3 } from "./questions/Wd1_3";
import type { Wd1_6 } from "./questions/Wd1_6";
import type { Wd1_6N } from "./questions/Wd1_6N";

const views = ViewManager.Instance();
/** The pop-up on top, once it stands. */
function top<V>(): V {
  wait(700);
  return views.getCurDialog() as V;
}
const isOpen = () => !!views.getCurDialog();

test("whoever asked hears of the closing before the answer, and can keep the pop-up open", async () => {
  await openScreen("ShowcaseView");
  const heard: string[] = [];
  const say = (word: string) => () => void heard.push(word);
  const record = { callback1: say("yes"), callback2: say("no"), closeCallBack: say("closed") };
  dialogWd1_1(record);
  tap(top<Wd1_1>().ui.ok);
  dialogWd1_1(record);
  tap(top<Wd1_1>().ui.cancel);
  expect(heard.splice(0)).toEqual(["closed", "yes", "closed", "no"]);
  dialogWd1_1({ ...record, closeBtnCb: say("neither") });
  const { ui, node } = top<Wd1_1>();
  tap(ui.rich);
  expect(heard).toEqual([]);
  const beside = 20 - node.h / 2;
  touchStart(views.canvas, 1, 0, beside, platform.now());
  touchEnd(1, 0, beside);
  expect(heard.splice(0)).toEqual(["closed", "neither"]);

  let ticked: boolean | undefined;
  const callback3 = (on: boolean) => {
    ticked = on;
  };
  dialogWd1_3({ callback1: say("yes"), callback3, okNotClose: true });
  const asked = top<Wd1_3>();
  tap(asked.ui.tick);
  tap(asked.ui.ok);
  expect([heard.splice(0), ticked, isOpen()]).toEqual([["yes"], true, true]);
  tap(asked.ui.cancel);
  expect(isOpen()).toBe(false);

  getModel("ItemModel").setData({ items: [{ id: DIAMONDS, count: 10 }] } as Bag);
  dialogWd1_6N({ itemCost: 50, callback2: say("paid") });
  const paying = top<Wd1_6N>();
  tap(paying.ui.pay);
  tap(paying.ui.pay);
  expect([heard, isOpen()]).toEqual([["paid", "paid"], true]);
  paying.close();
});

test("a reminder's tick shows what its owner keeps", async () => {
  let kept = false;
  dialogWd1_1({
    tipType: 1,
    getTipFlag: () => kept,
    setTipFlag() {
      kept = !kept;
    },
  });
  const { ui } = top<Wd1_1>();
  tap(ui.reminder);
  expect([kept, ui.reminder.on]).toEqual([true, true]);
  tap(ui.reminder);
  expect([kept, ui.reminder.on]).toEqual([false, false]);
  tap(ui.cancel);
});

test("what players typed shows as they typed it", () => {
  dialogWd1_1({ descType: 3, desc: { desc1: "<color=red>老王</color>", desc2: "" } });
  const { ui } = top<Wd1_1>();
  const shown = parse(ui.rich.text, "light").map(({ text }) => text);
  expect(shown.join("")).toContain("<color=red>老王</color>");
  tap(ui.cancel);
});

test("the platform's own button goes with the pop-up that it lies on", () => {
  const destroy = vi.fn();
  vi.spyOn(Const, "PLATFORM_IS_WECHAT", "get").mockReturnValue(true);
  const sdk = SdkManager.getInstance();
  sdk.account = { createUserInfoButton: () => ({ destroy }) } as unknown as typeof sdk.account;
  dialogWd1_1({ extraData: "createWechatAuthrizeBtn" });
  const asked = top<Wd1_1>();
  expect(destroy).not.toHaveBeenCalled();
  asked.parentView!.close();
  expect(destroy).toHaveBeenCalledOnce();
  sdk.account = undefined;
  vi.restoreAllMocks();
});

test("a line to type: nothing is no answer, and the next one can follow", async () => {
  await openScreen("ShowcaseView");
  const tips = vi.spyOn(views, "ShowTips");
  const typed: string[] = [];
  const callback = (text: string, clear: () => void) => {
    typed.push(text);
    clear();
  };
  dialogWd1_6({ clearEditBox: true, callback });
  const { ui } = top<Wd1_6>();
  tap(ui.ok);
  ui.typed.text = "POPCORN";
  tap(ui.ok);
  expect([typed, ui.typed.text, isOpen(), tips.mock.calls.length]).toEqual([["POPCORN"], "", true, 1]);
  tap(ui.close);
  tips.mockRestore();
});
