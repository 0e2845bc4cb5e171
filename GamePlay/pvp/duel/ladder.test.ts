import { beforeEach, expect, test, vi } from "vitest";
import { DIAMONDS } from "#content/items";
import { getModel } from "#main/ModelManager";
import { ScheduleManager } from "#main/ScheduleManager";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { HttpManager } from "#net/HttpManager";
import { FormationType } from "#shared/FormationType";
import { openScreen, tap, until, wait } from "#testing";
import { setLoaclDataWithUId } from "#uikit/playerStorage";
import type { Call } from "../../../server/Feature";
import { type Play, play } from "../../../server/testing/play";
import type { BattleResultRecord } from "../../battle/sim/types";
import { samplePlayer } from "../../samplePlayer";
import { enterDuels } from "./duelDoor";
import type { RollArenaLogDialog } from "./logs/RollArenaLogDialog";
import { teamsOfRound } from "./logs/teamsOfRound";
import { SeasonTime } from "./RollArenaModel";
import type { RollArenaView } from "./RollArenaView";
import type { RollArenaRewardDialog } from "./rewards/RollArenaRewardDialog";

const views = ViewManager.Instance();
const tips = vi.spyOn(views, "ShowTips");
const ladder = () => getModel("RollArenaModel");
const dialog = <D>() => views.getCurDialog() as unknown as D;
const sent = (method: string) => net.sent.filter(([service, name]) => service === "DuelServer" && name === method);
let game: Play;

const begin = (change: (call: Call) => void = () => {}, time = "2027-03-10 12:00") => {
  game = play(
    (call) => {
      samplePlayer(call);
      const { forms } = call.player.forms;
      const [main] = forms[0]!.team;
      const seats = Object.entries(main!.grid);
      const team = (from: number) => ({ ...main!, grid: Object.fromEntries(seats.slice(from, from + 3)) });
      forms.push({ type: FormationType.DuelAttack, team: [team(0), { ...team(3), gunId: 0, skills: {} }] });
      change(call);
    },
    7,
    time,
  );
};
beforeEach(async () => {
  views.returnLogin();
  tips.mockClear();
  net.sent.length = 0;
  begin();
  for (const key of ["rollScore", "rollSeason"]) setLoaclDataWithUId(key, null);
  await openScreen("CounterView");
});
const enter = async (): Promise<RollArenaView["ui"]> => {
  enterDuels();
  await until(() => views.getCurViewName() === "RollArenaView");
  // Until its pictures are there.
  wait(600);
  return (views.getCurView() as unknown as RollArenaView).ui;
};

test("the ladder finds a rival in four seconds, whom the player then fights; the next one costs a free duel more", async () => {
  const ui = await enter();
  tap(ui.go);
  await until(() => views.getCurViewName() === "DuelMatchView");
  wait(3800);
  expect(views.getCurViewName()).toBe("DuelMatchView");
  await until(() => views.getCurViewName() === "JWDuelBattleView");
  expect(ladder().offer).toMatchObject({ free: 4, paid: 5 });
});

test("who makes a line-up on the way has their duel, too, once that screen has gone", async () => {
  const { forms } = game.game.read(game.id).data.forms;
  game.change(({ player }) => void player.forms.forms.pop());
  const ui = await enter();
  tap(ui.go);
  await until(() => views.getCurViewName() === "FormationDialog");
  const teams = views.getCurView() as unknown as { inData: { callback(): void }; close(): void };
  game.change(({ player }) => void (player.forms.forms = forms));
  teams.inData.callback();
  teams.close();
  await until(() => views.getCurViewName() === "DuelMatchView");
  wait(3800);
  await until(() => views.getCurViewName() === "JWDuelBattleView");
});

test("somebody who gives up at once moves the player into a higher league", async () => {
  game.change(({ player }) => void Object.assign(player.duel, { score: 1055, winTimes: 3 }));
  const ui = await enter();
  tap(ui.go);
  await until(() => views.getCurViewName() === "DuelMatchView");
  wait(3800);
  await until(() => views.getCurDialogName() === "RollShowTipDialog");
  expect(ladder().getData().score).toBeGreaterThanOrEqual(1060);
  tap(dialog<{ ui: { ok: never } }>().ui.ok);
  await until(() => views.getCurDialogName() === "RollShowLevelUpDialog");
  tap(dialog<{ ui: { ok: never } }>().ui.ok);
  await until(() => !views.getCurDialogName());
  tap(ui.claim);
  expect(ladder().getData().takenStageIds).toEqual([2]);
});

test("no more duels today, too few diamonds, and no season: each says so, and nothing is asked", async () => {
  const ui = await enter();
  const made = (times: number, diamonds = 1000) =>
    game.change(({ player }) => {
      player.refresh.items[10] = { times, buyTimes: 0 };
      player.bag.items.find(({ id }) => id === DIAMONDS)!.count = diamonds;
    });
  made(10);
  tap(ui.go);
  made(5, 29);
  tap(ui.go);
  made(5);
  getModel("UserModel").clock.sync(1000 * game.game.clock.read("2027-03-13 12:00"));
  tap(ui.go);
  expect(tips.mock.calls.map(([tip]) => tip)).toEqual([
    "挑战次数到达上限",
    "钻石不足！",
    expect.stringMatching("天梯休息中，周.再爬"),
  ]);
  expect(sent("Begin")).toEqual([]);
});

test("between seasons the door leads to the leaderboard; a new week begins with news, and so do lost points", async () => {
  await enter();
  expect(views.getCurDialogName()).toBe("");
  const { clock } = game.game;
  const on = async (time: string) => {
    views.returnLogin();
    clock.set(clock.read(time));
    game.game.catchUp();
    game.change(() => {});
    await openScreen("CounterView");
  };
  await on("2027-03-13 12:00");
  expect(ladder().season?.type).toBe(SeasonTime.Between);
  enterDuels();
  await until(() => views.getCurViewName() === "RollArenaRank");

  await on("2027-03-15 12:00");
  await enter();
  await until(() => views.getCurDialogName() === "RollArenaNewSeasonDialog");

  // Somebody has challenged the player meanwhile.
  await on("2027-03-16 12:00");
  game.game.change(game.id, ({ player }) => void (player.duel.score = 980));
  await enter();
  await until(() => views.getCurDialogName() === "Wd1_4");
  await on("2027-03-16 13:00");
  await enter();
  wait(500);
  expect(views.getCurDialogName()).toBe("");
});

test("the start of a season asks the server once, however often its answers bring the old one", () => {
  begin(undefined, "2027-04-07 12:00");
  const schedule = ScheduleManager.Instance();
  const record = { ...ladder().getData() };
  const start = game.game.clock.read("2027-04-12 06:00");
  schedule.serverTime = () => start + 3;
  for (let i = 0; i < 3; i++) {
    ladder().updateData(record);
    schedule.OnUpdate_1s();
  }
  expect(sent("Enter")).toHaveLength(1);
});

test("the day's rewards: what can be taken comes first, what is taken last", async () => {
  game.change(({ player }) => void Object.assign(player.duel, { winTimes: 1, failTimes: 2 }));
  const { ui } = (await openScreen("RollArenaRewardDialog", {
    index: 1,
    myRank: 0,
  })) as unknown as RollArenaRewardDialog;
  const order = () => ui.days.modelController.items.map((row) => (row as { id: number }).id);
  expect(order()).toEqual([1, 2, 3, 4, 5, 6]);
  tap(ui.days.cells[2]!.ui.duels.ui.action);
  expect(ladder().getData().takenDayIds).toEqual([3]);
  // Behind the reward.
  dialog<{ close(): void }>().close();
  wait(500);
  expect(order()).toEqual([1, 2, 4, 5, 6, 3]);
});

test("the log tells a defence as the player sees it, also while nobody can say who it was", async () => {
  vi.spyOn(HttpManager.Instance(), "sendMsg").mockImplementation((_url, _ok, failed) => failed?.(500, 0 as never, ""));
  const log = (attacker: number, score: number, winner: number) => ({
    battleId: 0,
    winner,
    attacker: { playerId: attacker, score },
    defender: { playerId: attacker === game.id ? 1044 : game.id, score: 0 - score },
  });
  const logs = [log(1201, -14, game.id), log(game.id, 0, 1044)];
  const { ui } = (await openScreen("RollArenaLogDialog", { logs })) as unknown as RollArenaLogDialog;
  expect(ui.duels.cells.map(({ ui: { name, won, change } }) => [name.text, won.text, change.text])).toEqual([
    ["神秘店长", "输了，分还在", ""],
    ["神秘店长", "赢了", "+14"],
  ]);
  tap(ui.duels.cells[0]!.ui.report);
  expect(tips.mock.lastCall?.[0]).toBe("没打就赢了，没有战报");
  vi.restoreAllMocks();
});

test("whoever wins a round goes into the next one with their wounds, and the record stays as it is", () => {
  const side = (...hp: number[]) => ({ hero: hp.map((hp, id) => ({ id, hp })), gun: [], skill: [] });
  const rounds = [
    { win: true, stat: [side(0, 50), side(0, 0)] },
    { win: false, stat: [{ hero: [{ id: 1, hp: 0 }], gun: [], skill: [] }, side(30, 0)] },
  ] as unknown as BattleResultRecord[];
  const before = structuredClone(rounds);
  const health = teamsOfRound(rounds, 1).map(({ hero }) => hero.map(({ hp }) => hp));
  expect([health, rounds]).toEqual([
    [
      [0, 0],
      [30, 0],
    ],
    before,
  ]);
});
