/*
 * Checks the corner entries from rule to screen: first `arrange` and `endsSoonest` on bare
 * objects, then the registered entries against their table rows, and last a whole battle with the
 * steamer. The last test adds entries to a registry that has no removal, so it stands after the
 * one that wants a row for every entry.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import { ModelManager } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { openScreen, tap, wait } from "#testing";
import { play } from "../../../server/testing/play";
import { arrange, endsSoonest, iconOf } from "./edgeRules";
import { addSideEntry, sideEntries } from "./sideEntries";

beforeEach(() => {
  ViewManager.Instance().returnLogin();
  ModelManager.reset();
});

const entry = (order: number, important: number, gives = false, rare?: true) => ({ order, important, gives, rare });
test("four have a place in their order; of more what is rare, those with something to take, and the most important", () => {
  const all = [entry(8, 1), entry(1, 9), entry(3, 7), entry(6, 5)];
  const numbers = (entries: { order: number }[]) => entries.map(({ order }) => order);
  const now = arrange(all, ({ gives }) => gives);
  expect([numbers(now.places), now.kept]).toEqual([[1, 3, 6, 8], []]);
  // Seven are more than four, so three places are left: order 2 as rare, 5 because it gives, 1 for
  // its importance of 9. The rest come by weight, 7, 6, 5, 1, which here is also their order.
  const full = arrange([...all, entry(5, 4, true), entry(4, 6), entry(2, 0, false, true)], ({ gives }) => gives);
  expect([numbers(full.places), numbers(full.kept)]).toEqual([
    [1, 2, 5],
    [3, 4, 6, 8],
  ]);
});

test("the light is for what ends first, and only on its last day", () => {
  const until = (time?: number) => ({ ends: () => time });
  const [soon, sooner] = [until(5000), until(3000)];
  expect(endsSoonest([{}, until(), soon, until(900), sooner], 1000)).toBe(sooner);
  // 90,000 seconds are more than a day and 900 is past, so no time is left; the minimum of nothing
  // is Infinity, which no entry has.
  expect(endsSoonest([until(1000 + 90_000), until(900)], 1000)).toBeUndefined();
});

test("every entry has its row, and no two of a corner want the same place", () => {
  for (const side of ["left", "right"] as const) {
    const icons = sideEntries(side).map(({ key }) => iconOf(key)!);
    // VIP comes where the Starter was.
    const places = icons.filter((icon) => icon !== iconOf("VIP")).map(({ order }) => order);
    expect([icons.includes(undefined!), new Set(places).size]).toEqual([false, places.length]);
  }
});

test("on the street nobody changes places during a fight, and the steamer leads on", async () => {
  play((call) => {
    call.player.battle.stageId = 70103;
    for (const id of Object.keys(tab.systemOpen).map(Number)) call.player.clDBSave.systemOpen[id] = true;
  });
  const rows = tab.mainIcon;
  const [comes, opened] = [vi.fn(() => false), vi.fn()];
  for (const id of [91, 92, 93, 94, 95]) {
    // A fresh object each time, so that `rows` still holds the table as it was for the last line.
    tab.mainIcon = { ...tab.mainIcon, [id]: { name: "", btnName: `test${id}`, order: id, important: id } };
    addSideEntry({
      key: `test${id}`,
      side: "right",
      opens: id === 95 ? comes : () => true,
      icon: () => "tex/ui/icon/gift",
      name: () => `${id}`,
      open: opened,
    });
  }
  const main = await openScreen("MainView", {});
  const { right, warm, elsewhere } = main.battleUiView.ui;
  const standing = () => right.places.filter((place) => place.visible).map(({ key }) => key.slice(-2));
  expect([standing(), right.ui.steamer.visible]).toEqual([["91", "92", "93", "94"], false]);
  comes.mockReturnValue(true);
  wait(3000);
  // With 95 there are five; a new arrangement would leave three standing, so four shows that
  // nobody moved.
  expect(standing()).toHaveLength(4);

  main.battleInstance!.SetAutoBattle(true);
  main.battleInstance!.Skip();
  wait(2500);
  expect([standing(), right.ui.many.text]).toEqual([["93", "94", "95"], "+2"]);
  tap(right.ui.steamer);
  // The kept ones come by importance, so 92 is before 91, unlike in a corner.
  expect(warm.cells.map(({ entry }) => entry.ui.name.text)).toEqual(["92", "91"]);
  tap(elsewhere);
  expect([warm.visible, opened.mock.calls.length]).toEqual([false, 0]);
  tap(right.ui.steamer);
  tap(warm.cells[1]!.entry);
  expect([warm.visible, opened.mock.calls.length]).toEqual([false, 1]);
  tab.mainIcon = rows;
});
