import { beforeEach, expect, test, vi } from "vitest";
import { ReleaseState } from "#engine/list/ReleaseController";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { HttpManager } from "#net/HttpManager";
import { send } from "#net/ServerManager";
import type { RankPage } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { jumpTo } from "#shared/jumps";
import { openScreen, tap, until, wait } from "#testing";
import { playerName } from "#uikit/playerName";
import { introduce, showBoard, showBoards } from "#uikit/readBoard";
import { company } from "../../../server/company/company";
import { type Play, play } from "../../../server/testing/play";
import { samplePlayer } from "../../samplePlayer";
import type { RankListView } from "./RankListView";
import type { RankView } from "./RankView";
import type { RewardTaskDialog } from "./RewardTaskDialog";
import { Rank_Type } from "./rankTypes";

const views = ViewManager.Instance();
const model = () => getModel("RankModel");
let game: Play;

beforeEach(async () => {
  views.returnLogin();
  game = play(samplePlayer);
  await openScreen("CounterView");
});
async function open(board: Rank_Type): Promise<RankListView["ui"]> {
  showBoard(board);
  await until(() => views.getCurViewName() === "RankListView");
  return (views.getCurView() as unknown as RankListView).ui;
}
const best = () => company().at(-1)!.user;

test("from the list of all boards to one of them, and on to the next", async () => {
  jumpTo("rank");
  await until(() => views.getCurViewName() === "RankView");
  const all = views.getCurView() as unknown as {
    ui: { boards: { cells: { ui: { card: never; who: { text: string } } }[] } };
  };
  expect(all.ui.boards.cells[0]!.ui.who.text).toBe(playerName(best().name));
  tap(all.ui.boards.cells[0]!.ui.card);
  await until(() => views.getCurViewName() === "RankListView");
  const { ui } = views.getCurView() as unknown as RankListView;
  tap(ui.tabs.cells[2]!.ui.tile);
  wait(100);
  const { power } = game.game.read(game.id).data.user;
  const place = 1 + company().filter(({ user }) => user.power > power).length;
  expect([ui.title.text, ui.plate1.ui.name.text, ui.ownPlace.text]).toEqual([
    "战力榜",
    playerName(best().name),
    String(place),
  ]);
});

test("the list of all boards says where treats wait; taken, the last one stays to be seen", async () => {
  showBoards();
  await until(() => views.getCurViewName() === "RankView");
  const { boards } = (views.getCurView() as unknown as RankView).ui;
  const boxes = () => boards.cells.map(({ ui }) => ui.treats.visible && ui.waiting.visible);
  const kept = () => boards.cells.map(({ ui }) => ui.treats.visible);
  const [with1, with3, with5] = [0, 2, 4];
  expect([boxes(), kept()[with3]]).toEqual([[true, false, true, false, true, false], true]);
  tap(boards.cells[with1]!.ui.treats);
  await until(() => views.getCurDialog()?.className === "RewardTaskDialog");
  tap((views.getCurDialog() as unknown as RewardTaskDialog).ui.all);
  wait(500);
  views.getCurDialog()!.close();
  wait(500);
  expect([boxes()[with1], kept()[with1], boxes()[with5]]).toEqual([false, true, true]);
  tap(boards.cells[with1]!.ui.card);
  await until(() => views.getCurViewName() === "RankListView");
  const { goal, treats } = (views.getCurView() as unknown as RankListView).ui;
  expect([goal.visible, treats.visible]).toEqual([true, false]);
});

test("whoever pulls further reads on, up to the last place that is shown", async () => {
  const ui = await open(Rank_Type.power);
  const ranks = () => ui.rows.modelController.items.map((row) => (row as { rank: number }).rank);
  const pull = () => ui.rows.releaseController.emit("pullUp", ReleaseState.RELEASE);
  expect(ranks()).toEqual(Array.from({ length: 17 }, (_, i) => i + 4));
  for (let i = 0; i < 6; i++) pull();
  expect(ranks()).toEqual(Array.from({ length: 97 }, (_, i) => i + 4));
});

test("the city's cup also shows while nobody can say who its players are", async () => {
  vi.spyOn(HttpManager.Instance(), "sendMsg").mockImplementation((_url, _ok, failed) => failed?.(500, 0 as never, ""));
  const ui = await open(Rank_Type.topArena);
  expect([ui.title.text, ui.plate1.ui.name.text]).toEqual(["巅峰场", playerName(best().name)]);
  vi.restoreAllMocks();
});

test("whoever a board knows by number alone says who they are", async () => {
  const { id, name } = best();
  const page = await new Promise<Partial<RankPage>>((told) =>
    introduce({ top: [{ id, rank: 1, common: { score: 7 } }] } as unknown as RankPage, told),
  );
  expect(page.top).toMatchObject([{ id, name, rank: 1, common: { score: 7 } }]);
});

test("who gets somewhere first treats everybody, once", () => {
  const take = (...ids: number[]) => {
    let code = 0;
    send("RankServer", "TakeReward", { ids }, (reply) => void (code = reply.code));
    return code;
  };
  const goals = () => {
    model().getFirstRewardInfo(Rank_Type.power, () => {});
    return model()
      .getRewardData(Rank_Type.power)
      .map(({ cfg, info }) => [cfg.id, info?.name, info?.hasTaken]);
  };
  const { name } = best();
  expect(goals()).toEqual([
    [301, name, false],
    [302, name, false],
    [303, undefined, undefined],
  ]);
  expect([take(303), take(301), take(301), model().getRankTaskRed(Rank_Type.power)]).toEqual([
    ...[RET.Refused, RET.Success, RET.Refused, 2],
  ]);
  expect(goals()).toEqual([
    [302, name, false],
    [303, undefined, undefined],
    [301, name, true],
  ]);
});

test("only while a goal is left it could be you", async () => {
  for (const [rankId, isLeft] of [
    [Rank_Type.battle, false],
    [Rank_Type.power, true],
  ] as const) {
    model().getFirstRewardInfo(rankId, () => {});
    const { ui } = (await openScreen("RewardTaskDialog", { rankId })) as any;
    expect(ui.note.visible).toBe(false);
    tap(ui.all);
    await until(() => !model().getRankTaskRed(rankId));
    expect(ui.note.visible).toBe(isLeft);
  }
});

test("places that nobody holds, and boards that belong together", () => {
  const entry = { id: 1, rank: 4 };
  model().setRankData(Rank_Type.battle, { ranks: [entry] } as never);
  expect(model().getRankItemList(Rank_Type.battle)).toEqual([entry, 5, 6, 7, 8, 9, 10, 11, 12, 13]);
  expect([
    model().getZibangList([], 101),
    model().getZibangList(undefined, 101),
    model().getZibangList(undefined, undefined),
  ]).toEqual([[], [101, 102], []]);
});
