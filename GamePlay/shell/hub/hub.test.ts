/*
 * Plays through what stands behind the tabs and at the edges of the main screen. Where a player is
 * needed, `play` comes first, because the stage decides what is open. One test registers rooms
 * with `addRoom` and reads them back through `roomsOf` and `roomsRed`. The screen tests for the
 * street and the lane hand finished rooms to the view instead, so neither the table nor the
 * registry decides what they show.
 */
import { expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { openScreen, tap, wait } from "#testing";
import { makeRich } from "../../../server/rich";
import { play } from "../../../server/testing/play";
import { sideEntries } from "../hud/sideEntries";
import { watchRedDot } from "../redDots/notices";
import { addRoom, hasRooms, type Room, roomsOf, roomsRed, type ShownRoom } from "./rooms";

test("every place at the edge of the main screen has a row that says when it opens", () => {
  const keys = Object.values(tab.systemOpen).map((row) => row!.si);
  // Entries that bring their own `opens` are left out; the others must find their key as an `si`
  // in the table.
  const places = [...sideEntries("left"), ...sideEntries("right")].filter((row) => !row.opens);
  expect(places.map(({ key }) => key).filter((key) => !keys.includes(key))).toEqual([]);
});

/** No real one: what a test puts behind it stays. */
const somewhere = "elsewhere" as Room["tab"];
const room: Room = { tab: somewhere, scene: "tex/hub/tower", frame: "teal" };

test("features stand behind a tab in their order; a closed one says why, one that is still a secret stays away", () => {
  play((call) => {
    call.player.battle.stageId = 70120;
  });
  // At stage 70120 each row is a case of its own: "late" is closed but may be seen, "secret" is
  // closed and not yet due, and "early" is not due either but already open, which is enough to be
  // shown.
  const rows = {
    901: { si: "late", name: "a", OB: 70130, tip: "第30关" },
    902: { si: "first", name: "b", OB: 70101, sorder: 1 },
    903: { si: "secret", name: "c", OB: 70150, dp: [70140, 1] },
    904: { si: "early", name: "d", OB: 70101, dp: [70140, 1], sorder: 2 },
  };
  // The id goes into the row because `roomsOf` sorts by it when `sorder` is equal or absent. Here
  // it is a text such as "901", which the subtraction in the sort turns into a number.
  Object.assign(tab, { systemOpen: Object.fromEntries(Object.entries(rows).map(([id, row]) => [id, { id, ...row }])) });
  expect(hasRooms(somewhere)).toBe(false);
  for (const { si } of Object.values(rows)) addRoom(si, room);
  const { rooms, more } = roomsOf(somewhere);
  // The two with a `sorder` lead with 1 and 2; "late" has none and so falls to the end.
  expect(rooms.map(({ key, lock }) => [key, lock])).toEqual([
    ["first", undefined],
    ["early", undefined],
    ["late", "第30关"],
  ]);
  // "secret" alone causes this, being neither due nor open.
  expect(more).toBe(true);
  // What waits behind a closed door does not call.
  for (const icon of ["first", "late"]) watchRedDot({ icon, changeModels: [], detectFuc: () => 3 });
  // Rooms are counted, not what their dots report: "first" gives 3 and counts once, "late" gives 3
  // and is closed, so the sum is 1 and not 6.
  expect(roomsRed(somewhere).detectFuc()).toBe(1);
});

test("whoever has seen all doors reads of no further ones", () => {
  play(makeRich, 30);
  expect((["game", "improve"] as const).map((tab) => roomsOf(tab).more)).toEqual([false, false]);
});

/**
 * A room as `roomsOf` would return it, open unless `more` brings a lock. Each call makes its own
 * `enter`, so that taps can be counted per room.
 */
const shown = (name: string, more: Partial<ShownRoom> = {}): ShownRoom => ({
  ...room,
  key: name,
  name,
  rewards: [],
  red: () => false,
  enter: vi.fn(),
  ...more,
});

test("two halves share a shelf; what is on below the screen has a way down; a hidden street asks for nothing", async () => {
  play();
  const ask = vi.fn();
  const last = shown("last", { now: () => "on", ask });
  const rooms = [shown("l", { half: true }), shown("r", { half: true }), ...["1", "2", "3", "4"].map((n) => shown(n))];
  const view = await openScreen("EntranceView", { rooms: [...rooms, last], more: false });
  const { shelves, down, doors } = view.ui.street.ui;
  // Seven rooms make six shelves: l and r together, then 1 to 4 and "last" alone.
  expect(shelves.cells).toHaveLength(6);
  tap(shelves.cells[0]!.right);
  expect([rooms[0]!.enter, rooms[1]!.enter].map((enter) => vi.mocked(enter).mock.calls.length)).toEqual([0, 1]);
  wait(1000);
  // "last" lies on shelf 5, whose top is 5 * 274 = 1370. The button stays while the lower edge of
  // the view is above 1370 + 137 = 1507, half a shelf further.
  expect(down.visible).toBe(true);
  tap(down);
  wait(1000);
  // One question in all: the ticks and the scrolling refresh windows and button, but only `draw`
  // asks.
  expect([down.visible, doors.offset > 0, ask.mock.calls.length]).toEqual([false, true, 1]);
  // `draw` returns before it reaches the rooms when the root node is hidden, so coming to the top
  // adds no second question.
  view.rootNode.visible = false;
  view.onTop();
  expect(ask).toHaveBeenCalledOnce();
});

test("three shops stand along the lane from the start: who is missing is closed, and what waits lights its sign", async () => {
  play();
  const hall = shown("treasure", { scene: "tex/improve/hall", red: () => true });
  const studio = shown("vtuber", { lock: "第76关" });
  const { ui } = await openScreen("ImproveMainView", { rooms: [hall, studio], more: false });
  const shops = [ui.camp, ui.treasure, ui.vtuber].map(({ ui }) => [
    ui.closed.visible && ui.why.text,
    ui.front.visible,
    ui.bulbs.visible,
  ]);
  // The first entry is the text when the shutter is down and false when it is up. The camp got no
  // room and still has to show a reason.
  expect(shops).toEqual([
    ["筹备中", false, false],
    // The first time it opens before the player's eyes.
    [expect.anything(), true, true],
    ["第76关", false, false],
  ]);
  // Nothing stands behind this one, so the tap must simply pass without an error.
  tap(ui.camp);
  tap(ui.treasure);
  expect(hall.enter).toHaveBeenCalledOnce();
});

test("the main screen shows a feature at its edge before it opens, and says when", async () => {
  play((call) => {
    call.player.battle.stageId = 70107;
    for (const id of Object.keys(tab.systemOpen).map(Number)) call.player.clDBSave.systemOpen[id] = true;
  });
  const main = await openScreen("MainView", {});
  const tasks = main.battleUiView.ui.right.places.find(({ key }) => key === "taskDaily")!;
  expect([tasks.key, tasks.ui.lock.visible, tasks.ui.entry.ui.name.text]).toEqual(["taskDaily", true, "第10关"]);
  tap(tasks);
  // The tap on a locked entry has to leave the stage as it was.
  expect(getModel("BattleModel").getStageId()).toBe(70107);
});
