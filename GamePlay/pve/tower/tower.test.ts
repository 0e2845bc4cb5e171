import { beforeEach, expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { ServerManager } from "#net/ServerManager";
import { openScreen, tap, until, wait } from "#testing";
import { type Play, play } from "../../../server/testing/play";
import type { BattleFailDialog } from "../../battle/screens/results/BattleFailDialog";
import { samplePlayer } from "../../samplePlayer";
import type { Wd1_1 } from "../../uikit/popups/questions/Wd1_1";
import { fightTower } from "./fightTower";
import type { TowerBattleView } from "./TowerBattleView";
import { placeOf, TOWER_MAIN } from "./towerRules";

const views = ViewManager.Instance();
const screen = () => views.getCurView() as unknown as TowerBattleView;
let game: Play;

beforeEach(async () => {
  views.returnLogin();
  game = play((call) => {
    samplePlayer(call);
    call.player.tower.passStageId = 30008;
  });
  await openScreen("CounterView");
});
const fighting = () => views.getCurViewName() === "TowerBattleView" && !!screen().battleInstance?.running;
const won = () => views.getCurDialogName() === "BattleWinDialog";
test("who is cut off when a floor ends is back in the shop before long, and the late answer shows no result", async () => {
  fightTower();
  await until(fighting);
  const first = screen();
  const line = vi.spyOn(ServerManager.Instance(), "isOpen", "get").mockReturnValue(false);
  const end = vi.fn();
  first.inData.sendBattleEndMsg = (_, answered) => end.mockImplementation(answered);
  tap(first.ui.skip);
  wait(14_000);
  expect(screen()).toBe(first);
  wait(2000);
  expect(views.getCurViewName()).toBe("CounterView");
  end({});
  expect(views.getCurDialogName()).toBe("");
  line.mockRestore();
});

test("floor follows floor on the same field; the last of a block can't be skipped at once", async () => {
  fightTower();
  await until(fighting);
  const first = screen();
  tap(first.ui.skip);
  await until(won);
  expect(getModel("TowerModel").getCurPassTowerId()).toBe(30009);
  tap((views.getCurDialog() as unknown as BattleFailDialog).ui.again);
  await until(() => !views.getCurDialogName() && first.battleInstance!.GetBattleInfo().stageID === 30010);
  expect(screen()).toBe(first);
  tap(first.ui.skip);
  wait(100);
  expect(first.battleInstance!.over).toBe(false);
});

test("a victory lights up the next floor; a box opens the next block", async () => {
  const view = await openScreen("TowerView", { towerId: TOWER_MAIN });
  const { go, place } = view.ui;
  tap(go);
  await until(fighting);
  tap(screen().ui.skip);
  await until(won);
  tap((views.getCurDialog() as unknown as BattleFailDialog).ui.back);
  await until(() => views.getCurView() === (view as unknown));
  wait(1500);
  expect(place.text).toBe("1号楼10层");
  game.change((call) => void (call.player.tower.passStageId = 30010));
  wait(1500);
  tap(go);
  wait(1500);
  expect([views.getCurDialogName(), getModel("TowerModel").getTowerBoxRewardId()]).toEqual(["RewardPhoto", 30010]);
});

test("a camp's tower asks before it leaves somebody outside; who has none of its own heroes goes to line them up", async () => {
  const towerId = getModel("TowerCampModel").getCurOpenCampTowerId()!;
  const { ui } = await openScreen("TowerView", { towerId });
  const team = getModel("FormationModel").getDataByType(0)![0]!;
  const question = () => views.getCurDialog() as unknown as Wd1_1;
  const others = Object.values(team.grid).filter(({ heroId }) => tab.heroBase[heroId]!.lb2 !== towerId);
  tap(ui.go);
  await until(() => views.getCurDialogName() === "Wd1_1");
  expect(question().inData.tipType).toBe(1);
  question().close();
  team.grid = Object.fromEntries(others.map((place, i) => [i + 1, place]));
  tap(ui.go);
  await until(() => views.getCurDialogName() === "Wd1_1");
  tap(question().ui.ok);
  await until(() => views.getCurViewName() === "FormationDialog");
});

test("whatever the server refuses, nobody stays on an empty field", async () => {
  fightTower();
  await until(fighting);
  // Somebody has played this floor elsewhere.
  game.game.change(game.id, ({ own }) => void (own.battles = {}));
  tap(screen().ui.skip);
  await until(() => views.getCurViewName() === "CounterView");
  fightTower();
  await until(fighting);
  tap(screen().ui.skip);
  await until(won);
  game.game.change(game.id, ({ player }) => void (player.tower.passStageId = 30060));
  tap((views.getCurDialog() as unknown as BattleFailDialog).ui.again);
  await until(() => views.getCurViewName() === "CounterView");
});

test.each([
  [30001, 1, 1, 9],
  [30010, 1, 10, 0],
  [30013, 2, 3, 7],
])("floor %i is in tower %i, floor %i, with %i to go", (floor, lou, ceng, left) => {
  expect(placeOf(floor)).toEqual({ lou, ceng, left });
});
