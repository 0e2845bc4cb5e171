import { expect, test, vi } from "vitest";
import { GOLD } from "#content/items";
import { screen } from "#engine/screen";
import { ShowTips } from "#main/BaseView";
import { ViewManager } from "#main/ViewManager";
import { misplaced, wait } from "#testing";
import { afterRewardTips, holdRewardTips, ShowRewardTips } from "./rewardTips";

const layer = () => ViewManager.Instance().layers.TipLayer;

test.each([1366, 1560])("tips stay on a screen %i high, however long and many they are", (h) => {
  screen.h = h;
  ShowTips("今天的挑战次数已经用完了，老板请明天零点以后再来，或者去商店里看看有没有票券".repeat(2));
  wait(400);
  const pill = layer().kids.find((kid) => kid.visible)!.kids[0]!;
  expect(pill.h).toBeGreaterThan(pill.kids[0]!.h);
  expect(misplaced(layer())).toEqual([]);
  wait(1500);
  ShowRewardTips(Array.from({ length: 40 }, () => ({ id: GOLD, count: 123_456_789 })));
  wait(300);
  const lines = layer().kids.filter((kid) => kid.visible);
  expect(lines.length).toBeGreaterThan(3);
  for (const line of lines) expect(line.y + line.h / 2).toBeLessThan(h / 2);
  wait(1500);
});

test("rewards that come soon after others push them up, and cover none", () => {
  const two = [1, 2].map((id) => ({ id, count: 5 }));
  ShowRewardTips(two);
  wait(300);
  ShowRewardTips(two);
  ShowRewardTips(two); // while they make room: nobody could read these
  wait(200);
  const lines = layer().kids.filter((kid) => kid.visible);
  const heights = lines.map(({ y }) => y).sort((a, b) => a - b);
  expect(heights.length).toBe(4);
  for (const [i, y] of heights.slice(1).entries()) expect(y - heights[i]!).toBeGreaterThanOrEqual(lines[0]!.h);
  wait(1500);
});

test("while something has the whole screen no reward floats by; it waits for those before, and what came meanwhile for it", () => {
  const lines = () => layer().kids.filter((kid) => kid.visible).length;
  const opens = vi.fn();
  ShowRewardTips([{ id: GOLD, count: 5 }]);
  wait(300);
  afterRewardTips({}, opens);
  expect([lines(), opens.mock.calls.length]).toEqual([1, 0]);
  wait(2000);
  expect([lines(), opens.mock.calls.length]).toEqual([0, 1]);
  const goOn = holdRewardTips();
  for (const id of [GOLD, GOLD, 2]) ShowRewardTips([{ id, count: 5 }]);
  wait(300);
  expect(lines()).toBe(0);
  goOn();
  wait(300);
  expect(lines()).toBe(2);
  wait(1500);
});
