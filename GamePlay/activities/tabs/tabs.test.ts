/*
 * Tests the tabs of `NormalActView`: red dots, quick changes of page, and activities that begin or
 * end at midnight. `beforeEach` swaps the calendar for three entries built from one row, so the
 * tests know exactly which tabs to expect. The tables are shared, which is why they are filled
 * again at the end.
 */
import { afterAll, beforeEach, expect, test, vi } from "vitest";
import { CHOCO_DRILL } from "#content/items";
import { fillTab, tab } from "#content/tab";
import type { ActivityOpen } from "#content/tables/activities/activityOpen";
import type { ActTask } from "#content/tables/activities/actTask";
import { TaskCond } from "#content/tables/pve/taskContent";
import { firstStage } from "#content/tables/stages/stage";
import { tables } from "#content/tables.gen";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { SystemUtils } from "#shared/SystemUtils";
import { errors, openScreen, tap, until, wait } from "#testing";
import { did } from "../../../server/features/tasks";
import { type Play, playAnew } from "../../../server/testing/play";
import type { NormalActView } from "./NormalActView";

const views = ViewManager.Instance();
const DAY = 86_400_000;
const [DRILLS, OTHER, LATER] = [250, 97, 96];
const NEVER = 99;
let game: Play;

/** Other files have the whole calendar again. */
afterAll(() => fillTab(tables));
/** The drills' last day; another list of tasks goes on, and a third one comes at midnight. */
beforeEach(() => {
  game = playAnew(
    (call) => {
      call.player.battle.stageId = firstStage + 40;
    },
    15,
    "2027-03-10 12:30",
  );
  const drills = tab.activityOpen[6]!;
  const like = (id: number, more: Partial<ActivityOpen>) => ({ ...drills, id, ...more });
  // The game stands on day 15. `OTHER` begins on day 8 and lasts 20 days, so day 27 is its last;
  // `LATER` begins on day 16.
  tab.activityOpen = {
    6: drills,
    7: like(7, { actId: OTHER, day: 8, lasts: 20 }),
    8: like(8, { actId: LATER, day: 16 }),
  };
  // What being here is enough for would glow from the beginning.
  for (const row of Object.values(tab.actTask) as ActTask[])
    if (row.condition.some(([kind]) => kind === TaskCond.Here))
      Object.assign(tab.actTask, { [row.id]: { ...row, condition: [[TaskCond.Here, NEVER]], progressM: NEVER } });
  // Both copy the drills' activity, so they open the same kind of page with the same tasks. The id
  // as title lets `names` tell them apart.
  for (const id of [OTHER, LATER]) Object.assign(tab.activity, { [id]: { ...tab.activity[DRILLS]!, title: `${id}` } });
  game.game.arrive(game.id);
  game.change(() => {});
  // Makes all three count as new again, whatever an earlier test has looked at.
  for (const id of [DRILLS, OTHER, LATER]) getModel("ActivityModel").saveNewFlags(id, false);
});

const names = (view: NormalActView) => view.ui.tabs.cells.map(({ ui }) => ui.tab.ui.name.text);
const reds = (view: NormalActView) => view.ui.tabs.cells.map(({ ui }) => ui.tab.ui.red.visible);
/**
 * Counts pages by class, so a page left behind by a quick change would show up here.
 */
const pages = (view: NormalActView) => view.layers.filter(({ className }) => className === "ExchangeActDialog");

test("what can be claimed has a red dot, on its tab and on the street; it goes out with the claim", async () => {
  game.change((call) => did(call, TaskCond.WinStage, 10));
  // Both are marked as looked at, since a new tab shows a mark of its own. The dots that remain
  // come from tasks to claim.
  for (const id of [DRILLS, OTHER]) getModel("ActivityModel").saveNewFlags(id);
  SystemUtils.jumpActivity([[8, DRILLS]]);
  await until(() => views.getCurViewName() === "NormalActView");
  const view = views.getCurView() as unknown as NormalActView;
  await until(() => pages(view).length > 0);
  expect([reds(view), getModel("ActivityModel").getActivtyRed()]).toEqual([[true, true], true]);
  const [page] = pages(view);
  tap(page!.ui.tasks.cells[0].ui.task.ui.action);
  wait(500);
  expect(getModel("ItemModel").getCountByItemId(CHOCO_DRILL)).toBe(5);
  // The claim clears only the drills' dot. The other activity has the same finished task, still
  // unclaimed.
  expect(reds(view)).toEqual([false, true]);
  expect(errors).toEqual([]);
});

test("only the chosen page shows, however fast somebody taps; new tabs say so once", async () => {
  const view = (await openScreen("NormalActView", {})) as unknown as NormalActView;
  await until(() => pages(view).length > 0);
  expect([names(view), reds(view)]).toEqual([
    ["钻头", "97"],
    [false, true],
  ]);
  // No waiting between the taps: pages may still be loading when the choice moves on, and
  // `TabsView` has to drop those that come too late.
  for (const i of [1, 0, 1]) tap(view.ui.tabs.cells[i]!.ui.tab);
  await until(() => pages(view).length > 0);
  wait(200);
  // One page is left, that of the last tap. Choosing a tab also marks it as seen, so neither is
  // new any more.
  expect([pages(view).map(({ inData }) => inData.actId), reds(view)]).toEqual([[OTHER], [false, false]]);
});

test("midnight changes the tabs: the page stays while its activity runs, and makes room when it is over", async () => {
  const tips = vi.spyOn(views, "ShowTips");
  const view = (await openScreen("NormalActView", { actId: OTHER })) as unknown as NormalActView;
  await until(() => pages(view).length > 0);
  const [page] = pages(view);
  // The wait is longer than the second between two comparisons of the tabs.
  const midnight = (days: number) => {
    game.game.clock.shift(days * DAY);
    game.change(() => {});
    wait(1100);
  };
  midnight(1);
  // Day 16: the drills are gone and `LATER` stands first, because the latest start leads. The page
  // is the very same object, and no tip was shown.
  expect([names(view), pages(view)[0] === page, tips.mock.calls.length]).toEqual([["96", "97"], true, 0]);
  expect(view.ui.tabs.cells.map(({ ui }) => ui.tab.ui.tile.visible)).toEqual([false, true]);
  // Day 16 + 12 = 28, one past the last day of `OTHER`. Nothing runs any more, so the view tells
  // the player once and closes.
  midnight(12);
  // The view closes by a delayed call, not within the comparison itself.
  wait(100);
  expect([tips.mock.calls.length, views.getCurViewName() === "NormalActView"]).toEqual([1, false]);
});
