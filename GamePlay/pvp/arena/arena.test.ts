import { beforeEach, expect, test, vi } from "vitest";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { RET } from "#proto/RET";
import { openScreen, tap, until, wait } from "#testing";
import { type Play, play } from "../../../server/testing/play";
import type { BattleWinDialog } from "../../battle/screens/results/BattleWinDialog";
import { samplePlayer } from "../../samplePlayer";
import { fightInCity, fightInStreet } from "./fightArena";
import type { PVPBattleView } from "./PVPBattleView";

const views = ViewManager.Instance();
const tips = vi.spyOn(views, "ShowTips");
const screen = () => views.getCurView() as unknown as PVPBattleView;
const dialog = () => views.getCurDialog() as unknown as BattleWinDialog;
const arena = () => getModel("ArenaModel");
const begun = () => until(() => views.getCurViewName() === "PVPBattleView" && screen().battleInstance?.inited);
let game: Play;

beforeEach(async () => {
  views.returnLogin();
  tips.mockClear();
  game = play(samplePlayer);
  await openScreen("CounterView");
});

test("a battle in the street moves points and places, and who has seen it is back where they came from", async () => {
  fightInStreet();
  await begun();
  const before = arena().getCurRank();
  // Whoever falls is still counted.
  const whole = () => [screen().ui.own, screen().ui.enemy].map(({ ui }) => ui.hp.ui.text.text.split("/")[1]);
  const came = whole();
  tap(screen().ui.skip);
  await until(() => views.getCurDialogName());
  wait(2500);
  expect(whole()).toEqual(came);
  const { ownPoints, enemyPoints, place } = dialog().ui.match.ui;
  const won = views.getCurDialogName() === "BattleWinDialog";
  const points = Number(ownPoints.text);
  expect([points > 0, Number(enemyPoints.text)]).toEqual([won, -points]);
  expect([arena().getData().score, place.text]).toEqual([1000 + points, `第 ${arena().getCurRank()} 名`]);
  expect(won ? arena().getCurRank() <= before : arena().getCurRank() >= before).toBe(true);
  tap(dialog().ui.back);
  await until(() => views.getCurViewName() === "CounterView");
});

test("early on nobody can skip, and a refused end leads back without a result", async () => {
  game.change(({ player }) => {
    player.battle.stageId = 70120;
  });
  fightInStreet();
  await begun();
  tap(screen().ui.skip);
  wait(200);
  expect([tips.mock.lastCall?.[0], screen().battleInstance!.over]).toEqual(["打赢主线第 30 关，就能跳过", false]);
  const { answer } = net;
  net.answer = (...request) => (request[1] === "End" ? { result: { code: RET.Refused } } : answer(...request));
  screen().battleInstance!.Skip();
  await until(() => views.getCurViewName() === "CounterView");
  expect(views.getCurDialogName()).toBe("");
});

test.each([
  ["takes the place above", 290, "BattleWinDialog", 289],
  ["stays behind the strong", 20, "BattleFailDialog", 20],
])("in the city the player %s", async (_, from, told, to) => {
  game.change(({ own }) => {
    own.peakRank = from;
  });
  fightInCity();
  await begun();
  tap(screen().ui.skip);
  await until(() => views.getCurDialogName());
  wait(2500);
  expect([views.getCurDialogName(), arena().getPeakRank()]).toEqual([told, to]);
  expect(dialog().ui.match.ui.place.text).toBe(`第 ${to} 名`);
});
