import { beforeEach, expect, test, vi } from "vitest";
import { fillTab, Setting } from "#content/tab";
import { tables } from "#content/tables.gen";
import { setPlatform } from "#engine/platform";
import { testPlatform } from "#engine/platform/none";
import { getModel, ModelManager } from "#main/ModelManager";
import "../../startup";
import ".";

const heard = vi.fn();
beforeEach(() => {
  fillTab(tables);
  setPlatform(testPlatform());
  ModelManager.reset();
  heard.mockClear();
  ModelManager.registerListener("BattleModel", {}, heard);
});

test("without a record the player stands at the beginning, and a change may come first", () => {
  const model = getModel("BattleModel");
  expect([model.getStageId(), model.getBattleSpeed(), model.takeChapter]).toEqual([70101, 2, 0]);
  model.updateData({ stageId: 70107 });
  expect([model.getStageId(), model.getBattleStageLevel()[7]]).toEqual([70107, 70107]);
  expect(heard.mock.calls.map(([tag]) => tag)).toEqual(["newStage", undefined]);
});

test("only another helper is news; one leaves to the second", () => {
  const model = getModel("BattleModel");
  const using = { id: 101, level: 5, star: 1, stage: 0, name: "", endTime: 0 };
  const now = getModel("UserModel").getServerTime();
  const since = (seconds: number) => model.updateData({ help: { using: { ...using }, usingBegin: now - seconds } });
  const stay = 60 * Setting[4302];
  since(stay - 5);
  expect(model.getBattleHelpUseHero()).toMatchObject([{ id: 101, index: 0 }]);
  since(stay);
  expect(model.getBattleHelpUseHero()).toEqual([]);
  expect(heard.mock.calls.map(([tag]) => tag)).toEqual(["help", undefined, undefined]);
});

test("the speed-up's red dot stays off until the server's midnight", () => {
  const model = getModel("BattleModel");
  const { clock } = getModel("UserModel");
  expect(model.getAutoBattleRed()).toBe(true);
  model.saveAutoBattle();
  expect(model.getAutoBattleRed()).toBe(false);
  testPlatform().pass(1000 * (clock.next(0) - clock.now - 1));
  expect(model.getAutoBattleRed()).toBe(false);
  testPlatform().pass(3000);
  expect(model.getAutoBattleRed()).toBe(true);
});
