import { beforeEach, expect, test, vi } from "vitest";
import { fillTab, Setting } from "#content/tab";
import { tables } from "#content/tables.gen";
import { setPlatform } from "#engine/platform";
import { testPlatform } from "#engine/platform/none";
import { getModel, ModelManager } from "#main/ModelManager";
import type { User } from "#proto/gen/messages";
import { setLoaclDataWithUId } from "#uikit/playerStorage";
import "../../pve/dungeon";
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

test("the chosen speed is each player's own, though the battle's record comes before the id; nonsense counts as 2", () => {
  const speedAfterLogin = (id: number) => {
    ModelManager.reset();
    getModel("BattleModel").setData({});
    getModel("UserModel").setBaseData({ user: { id } as User });
    return getModel("BattleModel").getBattleSpeed();
  };
  expect(speedAfterLogin(7)).toBe(2);
  getModel("BattleModel").setBattleSpeed(4);
  expect([speedAfterLogin(8), speedAfterLogin(7)]).toEqual([2, 4]);
  for (const nonsense of ["x", 5, 1, null, {}]) {
    setLoaclDataWithUId("battleSpeed", nonsense);
    expect(getModel("BattleModel").getBattleSpeed()).toBe(2);
  }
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
