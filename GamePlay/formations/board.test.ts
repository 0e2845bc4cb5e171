/*
 * Plays through the formation board as a player would: heroes are dragged between seats, picked
 * from the list and exchanged in dialogs, and the outcome is read from the formation model. Each
 * test begins with a new login of the sample player on the fake server. The helpers turn seats and
 * hero ids into touches, and wait for dialogs that open with a delay. Most expectations turn on
 * `heroGridId`, which tells whose growth a hero uses, apart from the seat the hero stands on.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import { touchEnd, touchMove, touchStart } from "#engine/input";
import { platform } from "#engine/platform";
import { screen } from "#engine/screen";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationUtils";
import { openScreen, tap, wait } from "#testing";
import { type Play, play } from "../../server/testing/play";
import { samplePlayer } from "../samplePlayer";
import type { HeroPicker } from "./board/HeroPicker";

const { PVE, Tower } = FormationType;
const views = () => ViewManager.Instance();
/**
 * The spy is set once, on the one shared manager. `beforeEach` clears the calls it has recorded
 * but leaves the spy in place.
 */
const tips = vi.spyOn(views(), "ShowTips");
const teams = (type = PVE) => getModel("FormationModel").getDataByType(type);
const grid = () => teams()![0]!.grid;
/** On seat 3, by hand; on seat 4, from afar; free, from afar. */
const [COOK, FIXER, BALLOONS] = [102, 103, 107];
let game: Play;

beforeEach(() => {
  views().returnLogin();
  game = play(samplePlayer);
  tips.mockClear();
});

type Board = View<"Formation_Main">;
type Seat = 1 | 2 | 3 | 4 | 5 | 6;
const seat = (board: Board, n: Seat) => board.ui.stage.ui[`seat${n}`];
/**
 * The stage lifts a hero only after the finger has wandered more than 10 units, so the touch moves
 * in two steps before it ends. The waits let frames pass between the moves, the release and
 * whatever the release sets off.
 */
function drag(board: Board, from: Seat, to: Seat): void {
  const [a, b] = [seat(board, from).node.toWorld(), seat(board, to).node.toWorld()];
  touchStart(views().canvas, 1, a.x, a.y, platform.now());
  touchMove(1, (a.x + b.x) / 2, (a.y + b.y) / 2);
  touchMove(1, b.x, b.y);
  wait(50);
  touchEnd(1, b.x, b.y);
  wait(50);
}
const pick = (from: { heroes: HeroPicker }, hero: number) => {
  // The label may carry a rank after the name, as in "面大勺 +11", so only its beginning is compared.
  const { cells } = from.heroes.ui.lines;
  tap(cells.find(({ ui }) => ui.name.text.startsWith(tab.heroBase[hero]!.name))!.ui.face);
};
/** The one on top, as soon as it stands. */
async function opened<K extends "FormationCommonDialog" | "FormationListDialog">(name: K): Promise<View<K>> {
  // Being on top is not enough: the view is registered before its node is there, and its `ui`
  // can't be used until then.
  await vi.waitFor(() => {
    wait(100);
    expect([views().top?.className, !!views().top?.node]).toEqual([name, true]);
  });
  return views().top as unknown as View<K>;
}

test("whoever is dropped on a seat brings the own growth; a seat that was free is left as it was", async () => {
  const board = await openScreen("Formation_Main");
  // A drag onto a taken seat swaps the two, and both keep the growth they had: COOK keeps 3 on
  // seat 4, FIXER keeps 4 on seat 3.
  drag(board, 3, 4);
  expect([grid()[4], grid()[3]]).toMatchObject([
    { heroId: COOK, heroGridId: 3, heroEquipId: 3 },
    { heroId: FIXER, heroGridId: 4, heroEquipId: 4 },
  ]);
  // This empties seat 1 behind the board's back, so the board has to be told to draw again. Growth
  // 1 now belongs to nobody.
  game.change(({ player }) => void delete player.forms.forms[0]!.team[0]!.grid[1]);
  board.refreshData();
  drag(board, 4, 1);
  expect([grid()[1]?.heroId, grid()[4]]).toEqual([COOK, undefined]);
  // Somebody from the list takes the free seat, and the growth that is left.
  pick(board.ui, BALLOONS);
  // COOK still has growth 3 and FIXER 4, so the newcomer on seat 4 gets number 1, which was left
  // over from the hero taken off seat 1.
  expect(grid()[4]).toMatchObject({ heroId: BALLOONS, heroGridId: 1 });
});

test("with all seats taken somebody from the list waits, and takes over the growth of a seat", async () => {
  const board = await openScreen("Formation_Main");
  pick(board.ui, BALLOONS);
  // With no seat free the hero is only selected, and the seats that would admit the hero light up.
  expect(seat(board, 3).ui.plate.pic).toBe("tex/ui/formation/plateOpen");
  // Who fights by hand is only given up for somebody like that, when asked in the list.
  pick(board.ui, COOK);
  // A tap on COOK in the list compares the ways of fighting, and a mismatch ends in a tip without
  // a dialog. The tap on the seat below asks first whether the seat admits the waiting hero, which
  // seat 3 does.
  expect([tips.mock.lastCall?.[0], views().getCurDialog()]).toEqual(["远程伙计站不了这个工位", undefined]);
  tap(seat(board, 3));
  const question = await opened("FormationCommonDialog");
  expect(question.ui.crew.cells).toHaveLength(2);
  tap(question.ui.right);
  expect(grid()[3]).toMatchObject({ heroId: BALLOONS, heroGridId: 3, heroEquipId: 3 });
  // The saved team differs from the one shown before, so drawing it drops the selection and the
  // light goes out.
  expect(seat(board, 3).ui.plate.pic).toBe("tex/ui/formation/plate");
});

test("a hero's card leads to whoever could take over", async () => {
  const board = await openScreen("Formation_Main");
  tap(seat(board, 3));
  tap((await opened("FormationCommonDialog")).ui.right);
  const list = await opened("FormationListDialog");
  const names = () => list.ui.heroes.ui.lines.cells.map(({ ui }) => ui.name.text);
  // Whoever is to be replaced is not offered as a replacement.
  expect(names().some((name) => name.startsWith(tab.heroBase[COOK]!.name))).toBe(false);
  pick(list.ui, FIXER);
  tap((await opened("FormationCommonDialog")).ui.right);
  // FIXER was already on seat 4, so the two change places. Unlike after a drag, the growth stays
  // with the seat: number 3 on seat 3, number 4 on seat 4.
  expect([grid()[3], grid()[4]]).toMatchObject([
    { heroId: FIXER, heroGridId: 3 },
    { heroId: COOK, heroGridId: 4 },
  ]);
});

test("nobody is left in a camp: the list stays where it is and says so", async () => {
  const NEON = 104;
  // NEON is the one to be replaced and so is not listed; without BALLOONS the camp has nobody else
  // to show.
  game.change(({ player }) => void delete player.heroes.hero[BALLOONS]);
  const list = await openScreen("FormationListDialog", { heroId: NEON, formationType: PVE, switchCall: () => {} });
  const { tabs, lines } = list.ui.heroes.ui;
  // The camp's number serves as the index of its tab.
  tap(tabs.cells[tab.heroBase[NEON]!.lb2]!.tile);
  expect([tips.mock.lastCall?.[0], lines.cells.length]).toEqual(["还没有潮玩阵营的英雄", 6]);
});

test("what the server refuses is taken back", async () => {
  const board = await openScreen("Formation_Main");
  // A copy, so that the comparison still holds the old team should the model change its grid in
  // place.
  const before = structuredClone(grid());
  net.answer = () => ({ result: { code: RET.Refused } });
  drag(board, 3, 4);
  // The board shows the new team before the answer comes. On a refusal it draws again from the
  // model, which still has the old one.
  expect([grid(), seat(board, 3).ui.name.text]).toEqual([before, "面大勺 +11"]);
});

test("another battle begins with the main line's team, and has its own from the first change on", async () => {
  const board = await openScreen("Formation_Main", { fmType: Tower });
  const main = structuredClone(grid());
  // Tower has no team of its own yet, so the main line's is shown and there is nothing to reset.
  expect([seat(board, 3).ui.name.text, board.ui.reset.visible]).toEqual(["面大勺 +11", false]);
  drag(board, 3, 4);
  // The first change is saved under Tower and leaves the main line's team untouched.
  expect([grid(), teams(Tower)![0]!.grid[4]!.heroId]).toEqual([main, COOK]);
  tap(board.ui.reset);
  expect([teams(Tower), seat(board, 3).ui.name.text]).toEqual([null, "面大勺 +11"]);
});

test("a hero's own pages lead to the exchange, too, and go on with the newcomer", async () => {
  const page = await openScreen("HeroDetailDialog", { id: COOK });
  tap(page.ui.swap);
  pick((await opened("FormationListDialog")).ui, BALLOONS);
  tap((await opened("FormationCommonDialog")).ui.right);
  // Both must change: the team has the newcomer on seat 3, and the page that was open all along
  // now shows the newcomer.
  expect([grid()[3]!.heroId, page.heroId]).toEqual([BALLOONS, BALLOONS]);
});

test("a reset gives back all that levels and ranks have cost", async () => {
  // Number 3 is the growth that COOK uses in this team.
  game.change(({ player }) => void Object.assign(player.heroes.grids[3]!, { level: 5, stage: 2 }));
  const refund = async (heroId: number) => {
    const { ui } = await openScreen("FormationCommonDialog", { type: 2, heroId, formationType: PVE });
    return ui.refund.ui.items.cells.map((cell) => cell.ui.item.ui.count.text);
  };
  // Adds up the costs of rows 1 to n: for n = 2 that is `rows[1].cost + rows[2].cost`. The sum has
  // no starting value, so n must be at least 1.
  const spent = (rows: { [n: number]: { cost: number } | undefined }, n: number) =>
    Array.from({ length: n }, (_, i) => rows[i + 1]!.cost).reduce((a, b) => a + b);
  expect(await refund(COOK)).toEqual([spent(tab.heroLevel, 5), spent(tab.heroStage, 2)].map(String));
  // BALLOONS is on no seat, so there is no growth to give back.
  expect(await refund(BALLOONS)).toEqual([]);
});

test("among the tabs of the heroes, too, the board begins at the edge of the screen", async () => {
  const heroes = await openScreen("HeroesView");
  heroes.initData({ jumpData: { jump: { 1: 4 } } });
  // Looked up anew on each call, because the layer joins the view only some time after the jump.
  const board = () => heroes.layers.find(({ className }) => className === "Formation_Main") as unknown as Board;
  await vi.waitFor(() => {
    wait(100);
    expect(board()?.node).toBeDefined();
  });
  const { node } = board().ui.whole;
  // World heights count from the middle of the screen, so half its height is the upper edge.
  expect(node.toWorld(0, node.h / 2).y).toBe(screen.h / 2);
});
