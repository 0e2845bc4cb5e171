/*
 * Uses a fake server that runs `meanwhile` before it replies, so the taps in there happen while
 * the first request is still open.
 */
import { expect, test, vi } from "vitest";
import { GOLD } from "#content/items";
import { net } from "#net/fakeServer";
import { play } from "../../server/testing/play";
import { claim } from "./claim";

test("what is still being asked is not asked again; what differs is, and so is the same later", () => {
  play();
  const granted = vi.fn();
  const take = (id: number) => claim("TaskServer", "TakeRwd", { ids: [id] }, granted, { type: 2 });
  let meanwhile = () => {};
  net.answer = () => {
    // Emptied before it runs; otherwise the nested request for 2 would run it again, without end.
    const [tapped] = [meanwhile, (meanwhile = () => {})];
    tapped();
    return { result: { show: [{ id: GOLD, count: 1 }] } };
  };
  net.sent.length = 0;
  meanwhile = () => {
    take(1);
    take(2);
  };
  take(1);
  expect([net.sent.map(([, , { ids }]) => ids[0]), granted.mock.calls.length]).toEqual([[1, 2], 2]);
  take(1);
  expect(granted).toHaveBeenCalledTimes(3);
});
