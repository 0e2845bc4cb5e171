/*
 * Checks which features count as open, what a locked one says, and where jumps lead. Each test
 * swaps small tables into the shared `tab`, where they stay until replaced, and asks SystemUtils
 * about a player who is set up anew before each test. Jumps end in mock functions and tips in a
 * spy, so both can be counted.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import type { SystemOpen } from "#content/tables/shell/systemOpen";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import "#testing";
import { wholeCrew } from "../../server/rich";
import { play } from "../../server/testing/play";
import { DateTool } from "./DateTool";
import { registerJumps } from "./jumps";
import { SubBaseId, SystemUtils } from "./SystemUtils";

/**
 * A different text for each kind of condition, so the text that comes back tells which one failed.
 */
const why = { tip: "short", clicktip: "stage", clicktipHS: "star", clicktipSd: "day {0}", clicktipVip: "vip" };
/**
 * Puts a new object in place of the whole table; SystemUtils rebuilds its index by key only when
 * that object is another one. Row 1 gets the key "f1".
 */
const rows = (some: { [id: number]: Partial<SystemOpen> }) => {
  const all = Object.entries(some).map(([id, row]) => [id, { id: Number(id), si: `f${id}`, name: "", ...why, ...row }]);
  Object.assign(tab, { systemOpen: Object.fromEntries(all) });
};

/** At stage 5, on the first day, VIP 0, one hero of one star. */
beforeEach(() => {
  play((call) => {
    call.player.battle.stageId = 70105;
    wholeCrew(call);
  });
});

// The last column is the text of the first condition that fails, even where the feature is open:
// with `opT: 2` the day holds, the stage doesn't, and "stage" still comes back.
test.each<[string, Partial<SystemOpen>, boolean, string | undefined]>([
  ["a stage that is reached", { OB: 70105 }, true, undefined],
  ["a stage ahead", { OB: 70106 }, false, "stage"],
  ["the first condition that fails speaks", { OB: 70105, sd: 5, vip: 1 }, false, "day 1"],
  ["one of two is enough", { OB: 70106, sd: 1, opT: 2 }, true, "stage"],
  ["nothing to fulfil means closed", { show: 70101 }, false, undefined],
  ["the lord's first stage is a condition, and holds", { bStage: 0 }, true, undefined],
  ["open, though another entry shows it later", { OB: 70101, show: 70110 }, true, "stage"],
])("%s", (_, row, open, text) => {
  rows({ 1: row });
  const [isOpen, , , , clickText] = SystemUtils.checkSystemOpen("f1");
  expect([isOpen, clickText]).toEqual([open, text]);
});

test("hero conditions are about the hero who is named, else about the best", () => {
  rows({ 1: { hS: 3, showStar: 2 } });
  getModel("HeroesModel").getData().hero[105]!.star = 5;
  expect(SystemUtils.isOpen("f1")).toBe(true);
  // Two stars miss `hS: 3`, which closes the feature, but reach `showStar: 2`, which is only
  // reported as a flag.
  const [open, flags] = SystemUtils.checkSystemOpen("f1", undefined, { star: 2 });
  expect([open, flags]).toEqual([false, { showStar: true }]);
});

test("what opens at a stage or on a day is listed only with a button", () => {
  // Row 4 has no button and is left out; row 5 has both a stage and a day and is in both lists.
  rows({ 3: { OB: 70102, btn: "a" }, 4: { OB: 70102 }, 5: { OB: 70102, sd: 2, btn: "b" }, 6: { sd: 2, btn: "c" } });
  expect([SystemUtils.getActionTab(70102), SystemUtils.getActionDayTab(2), SystemUtils.getActionTab(70103)]).toEqual([
    [3, 5],
    [5, 6],
    [],
  ]);
});

test("a jump leads to what is open; a locked feature says why only when asked to", () => {
  rows({ 1: { OB: 70101 }, 2: { OB: 70160 } });
  const way = vi.fn();
  const tips = vi.spyOn(ViewManager.Instance(), "ShowTips");
  registerJumps({ f1: way, f2: way });
  SystemUtils.systemJump(1, [7]);
  SystemUtils.systemJump(2);
  // No row has this id, so even with the tip asked for nothing is shown.
  SystemUtils.systemJump(99, undefined, true);
  expect(way.mock.calls).toEqual([[tab.systemOpen[1], [7]]]);
  expect(tips).not.toHaveBeenCalled();
  SystemUtils.systemJump(2, undefined, true);
  expect(tips.mock.calls[0]![0]).toBe("stage");
});

test("of several ways the first open one is taken; without one the player hears why, unless it is unknown", () => {
  rows({ 1: { OB: 70160 }, 2: { OB: 70101 } });
  Object.assign(tab, { mainIcon: { 1: { belong: 1, systemId: 1 }, 2: { belong: 1, systemId: 2 }, 3: {} } });
  const way = vi.fn();
  // An earlier test's spy may still be in place with its calls, which would spoil the count below.
  const tips = vi.spyOn(ViewManager.Instance(), "ShowTips").mockClear();
  registerJumps({ f2: way });
  expect([SystemUtils.jumpActivity([[1], [9], [2]]), way.mock.calls.length]).toEqual([true, 1]);
  // Entry 1 is locked, status 8, and gives the one tip; the second call is quiet, and icon 9 has
  // no row, so its status stays 0.
  expect([
    SystemUtils.jumpActivity([[1]]),
    SystemUtils.jumpActivity([[1]], true),
    SystemUtils.jumpActivity([[9]]),
  ]).toEqual([false, false, false]);
  expect(tips.mock.calls.map(([text]) => text)).toEqual([Lang("CHAT_TIPS_ACTSTATUS_8")]);
  expect([SystemUtils.checkActivityOpen([[1], [2]]), SystemUtils.checkActivityOpen([[3]])]).toEqual([true, false]);
});

test("a part of a feature waits for its hour on its days only", () => {
  const monday = Date.UTC(2027, 0, 4) / 1000;
  const clock = vi.spyOn(getModel("UserModel"), "getServerTime");
  Object.assign(tab, { subBase: { 1: { week: [1], openTime: "05:00:00" } } });
  const openAt = (hours: number) => {
    // Noon UTC falls on the server's Monday in zones less than twelve hours from UTC, so hours
    // count from that Monday's midnight.
    clock.mockReturnValue(DateTool.DayZeroTime(monday + 43_200) + 3600 * hours);
    return SystemUtils.subBaseOpen(SubBaseId.SUBBASEID_UNIONGVG);
  };
  // The last is Tuesday at 04:00: before five, but not a listed day, so open.
  expect([openAt(4), openAt(5), openAt(24 + 4)]).toEqual([false, true, true]);
  clock.mockRestore();
});
