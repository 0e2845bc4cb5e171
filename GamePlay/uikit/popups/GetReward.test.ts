import { expect, test } from "vitest";
import { openScreen, tap, wait } from "#testing";

test("x", async () => {
  const view = await openScreen("GetReward");
  const { ui } = view;
  for (let i = 0; i < 10; i++) {
    wait(300);
    console.log(
      (view as any).seen,
      ui.foot.node.opacity,
      ui.foot.node.y,
      ui.foot.node.h,
      ui.bill.node.h,
      ui.bill.node.y,
      ui.rewards.node.h,
    );
  }
  void tap;
  void expect;
});
