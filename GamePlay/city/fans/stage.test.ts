import { beforeEach, expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import { getModel, ModelManager } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { errors, openScreen, tap, wait } from "#testing";
import type { Call } from "../../../server/Feature";
import { type Play, play } from "../../../server/testing/play";
import { TaskStateType } from "../../pve/taskState";

const views = ViewManager.Instance();
const model = () => getModel("CityBuildModel");
const cb = vi.fn();
let game: Play;
const enter = (more: (call: Call) => void = () => {}) => {
  game = play((call) => {
    call.player.battle.stageId = firstStage + 59;
    more(call);
  });
};

beforeEach(() => {
  vi.restoreAllMocks();
  cb.mockClear();
  views.returnLogin();
  ModelManager.reset();
  errors.length = 0;
});

test("enough fans bring a level and what it pays, once; that is a goal, too, and the next one takes its place", async () => {
  enter();
  const [[item, count]] = tab.popLv[1]!.reward as [[number, number]];
  const held = () => getModel("ItemModel").getItemNumById(item);
  const before = held();
  const { ui } = await openScreen("CityStreetDialog", { cb });
  tap(ui.up);
  expect([model().peopleLv, held(), cb.mock.calls.length]).toEqual([1, before, 0]);
  game.change(({ player }) => void (player.street.regions[1]!.level = 4));
  tap(ui.up);
  wait(400);
  expect([model().peopleLv, held() - before, cb.mock.calls.length]).toEqual([2, count, 1]);
  expect(views.getCurDialogName()).toBe("PeopleLvSuccessDialog");

  const goals = await openScreen("CityAchieveRewardDialog", { cb });
  const steps = () => getModel("TaskModel").getCityAchvCfg();
  const [first] = steps();
  expect(getModel("TaskModel").getTaskState(first!)).toBe(TaskStateType.Available);
  tap(goals.ui.goals.cells[0]!.ui.goal.ui.action);
  wait(100);
  expect([steps().some(({ id }) => id === first!.id), cb.mock.calls.length]).toEqual([false, 2]);
  expect(errors).toEqual([]);
});

const until = (reached: () => boolean) => {
  for (let ms = 0; ms < 3000 && !reached(); ms += 16) wait(16);
};

test.each([
  [3, "手真准！粉丝到2级，箱子就归您"],
  [6, "手真准！野餐巷到3级，箱子就归您"],
])(
  "who practices on chest %i, which is still locked, reads when it opens, and is promised nothing",
  async (eventID, when) => {
    enter(({ player }) => void (player.street.pop.level = 1));
    const { ui } = await openScreen("EventGameDialog", { eventID, cb });
    tap(ui.action);
    until(() => Math.abs(ui.lamp.node.x - ui.zone.node.x) < 30);
    tap(ui.action);
    wait(1100);
    expect([ui.prize.visible, ui.action.text, ui.about.text]).toEqual([false, "再来", when]);
  },
);

test("the lamp must stop on the green: a miss can be tried again, a hit pays and closes", async () => {
  enter(({ player }) => void (player.street.pop.level = 2));
  const { ui } = await openScreen("EventGameDialog", { eventID: 3, cb });
  const { lamp, zone } = ui;
  tap(ui.action);
  wait(100);
  tap(ui.action);
  const { x } = lamp.node;
  wait(500);
  expect([lamp.node.x, ui.prize.visible]).toEqual([x, false]);
  tap(ui.action);
  tap(ui.action);
  until(() => Math.abs(lamp.node.x - zone.node.x) < 30);
  tap(ui.action);
  wait(1100);
  expect([ui.prize.visible, ui.close.visible]).toEqual([true, false]);
  tap(ui.take);
  wait(400);
  expect([model().getEventInfo(3).status, cb.mock.calls.length]).toEqual([2, 1]);
  // Somebody who has it open twice is refused, and finds the way out.
  const again = await openScreen("EventGameDialog", { eventID: 3, cb });
  again.ui.close.visible = false;
  again.ui.prize.visible = true;
  tap(again.ui.take);
  expect([again.ui.close.visible, cb.mock.calls.length]).toEqual([true, 1]);
});
