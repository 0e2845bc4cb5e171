/*
 * Plays the boss from both ends: screens and taps on the client, and a fake server whose guild
 * chain and tries are set before each test and changed in between. Fights are really begun and
 * then skipped, so the numbers come from the same chain as in the game. Most steps wait for a view
 * or a dialog by name before they go on, because screens change with a delay.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { net } from "#net/fakeServer";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { openScreen, tap, until, wait } from "#testing";
import { type Chain, chainOf, strike } from "../../../server/features/guild/bossChain";
import { leave } from "../../../server/features/guild/members";
import { ownUnion } from "../../../server/features/guild/unions";
import { wholeCrew } from "../../../server/rich";
import { type Play, play } from "../../../server/testing/play";
import { samplePlayer } from "../../samplePlayer";
import { inGuild } from "../../union/sampleMember";
import { bossIds, lifeOf, TRIES } from "./chain";
import { enterBoss } from "./enterBoss";
import { fightBoss } from "./fightBoss";
import type { UBossBattleParams, UBossBattleView } from "./UBossBattleView";
import type { UBossBattleWinDialog } from "./UBossBattleWinDialog";
import type { UnionBossView } from "./UnionBossView";

const views = ViewManager.Instance();
/**
 * The spy lets the calls through and merely records them, so the tests can read the latest tip.
 */
const tips = vi.spyOn(views, "ShowTips");
const screen = () => views.getCurView() as unknown as UBossBattleView;
const dialog = <D = UBossBattleWinDialog>() => views.getCurDialog() as unknown as D;
const boss = () => getModel("UnionBossModel");
/**
 * Gives a condition for `until`. A repeated fight stays in the same view, so the name alone would
 * hold too early; the dialog must be gone and the battle set up before it can be skipped.
 */
const fighting = (name: string) => () =>
  views.getCurViewName() === name && !views.getCurDialogName() && screen().battleInstance?.inited;
let game: Play;

beforeEach(async () => {
  views.returnLogin();
  tips.mockClear();
  game = play((call) => {
    samplePlayer(call);
    wholeCrew(call);
    // Nobody is beaten and nobody has hit, so the first boss stands there with its full life.
    Object.assign(chainOf(call, inGuild(call)), { stageId: 0, hp: 0, hits: {} });
    // With the free tries, the three bought ones are enough for the five fights of the first test.
    call.player.refresh.items[TRIES] = { times: 0, buyTimes: 3 };
  });
  await openScreen("CounterView");
});
const change = (f: (chain: Chain) => void) => game.change((call) => f(chainOf(call, ownUnion(call))));
const skip = async () => {
  await until(fighting("UBossBattleView"));
  screen().battleInstance!.Skip();
  await until(() => views.getCurDialogName());
};

test("the boss keeps its wounds from fight to fight, until the last blow brings the next one", async () => {
  fightBoss();
  await skip();
  const first = screen();
  const bite = boss().getEnterData().stage!.hp!;
  // No fight takes more than a fifth of a million.
  expect([bite, dialog().ui.note.visible]).toEqual([200_000, true]);
  tap(dialog().ui.again);
  await until(fighting("UBossBattleView"));
  // The same view goes on, and the boss enters with at most what the first fight left it:
  // 1,000,000 less 200,000.
  expect([screen(), screen().battleInstance!.GetMainPawn()!.hp <= 800_000]).toEqual([first, true]);
  // The second fight is already running here. Each takes a fifth, so the fifth one brings it down;
  // after that there is nothing to repeat, and the button is not tapped.
  for (let fight = 2; fight <= 5; fight++) {
    await skip();
    if (fight < 5) tap(dialog().ui.again);
  }
  expect([boss().getCurBossId(), dialog().ui.again.visible]).toEqual([2, false]);
  expect(dialog().ui.told.text).toContain("最后一击");
});

test("a skipped fight shows its result however late the server answers", async () => {
  fightBoss();
  await until(fighting("UBossBattleView"));
  // The line holds the end back until the field is empty.
  const { params } = screen() as unknown as { params: UBossBattleParams };
  // Held back in a closure and sent by hand later. It has to be exchanged before the skip, which
  // brings about the end of the battle.
  const { sendBattleEndMsg } = params;
  let late = () => {};
  params.sendBattleEndMsg = (end, answered) => {
    late = () => sendBattleEndMsg(end, answered);
  };
  screen().battleInstance!.Skip();
  // The boss has left the field before the answer is let through, so the result cannot lean on it.
  await until(() => !screen().battleInstance!.GetMainPawn());
  late();
  await until(() => views.getCurDialogName() === "UBossBattleWinDialog");
  expect(dialog().ui.note.visible).toBe(true);
});

test("damage that nobody dealt takes nothing from it", async () => {
  const refused = vi.fn();
  // The fight is really begun and has a valid id, so the refusal concerns the reported damage and
  // not an unknown fight. Nothing is awaited in between: the fake server answers at once.
  ask("GuildBossServer", "Begin", {}, ({ info }) => {
    const told = { id: info!.id!, win: false, stat: [{ dhp: 200_000 }] };
    send("GuildBossServer", "End", { result: told }, ({ code }) => refused(code));
  });
  expect(refused).toHaveBeenCalledWith(RET.BattleVerifyFailed);
  // Asked anew, so that the 0 is what the server holds and not an old state of the client.
  ask("GuildBossServer", "Enter", {}, (reply) => boss().setEnterData(reply));
  expect(boss().getEnterData().stage?.hp).toBe(0);
});

test("a fight that does not count is told, and leads back", async () => {
  fightBoss();
  // The usual answers are kept for every other request; the end of the fight alone gets the
  // refusal.
  const { answer } = net;
  net.answer = (...request) =>
    request[1] === "End" ? { result: { code: RET.GuildBossStageNotMatch } } : answer(...request);
  await skip();
  expect([dialog().ui.told.text, dialog().ui.again.visible]).toEqual(["这一场不算数：首领可能已经倒下了", false]);
  tap(dialog().ui.back);
  await until(() => views.getCurViewName() === "CounterView");
});

test("without tries left one is for sale, and bought it begins; then there are none today", async () => {
  game.change(({ player }) => {
    player.refresh.items[TRIES] = { times: 2, buyTimes: 1 };
  });
  fightBoss();
  await skip();
  tap(dialog().ui.again);
  await until(() => views.getCurDialogName() === "Wd1_21");
  tap(dialog<{ ui: { pay: never } }>().ui.pay);
  await skip();
  game.change(({ player }) => {
    player.refresh.items[TRIES]!.times = 4;
  });
  tap(dialog().ui.again);
  // The result dialog is still the one on top: with nothing left to buy, no purchase is offered.
  expect([tips.mock.lastCall?.[0], views.getCurDialogName()]).toEqual([
    "今天的次数用完了，明天再来",
    "UBossBattleWinDialog",
  ]);
});

const cooker = async () => {
  enterBoss();
  await until(() => views.getCurViewName() === "UnionBossView");
  return views.getCurView() as unknown as UnionBossView;
};

test("the belt shows the boss with those around it; a beaten one can be looked at, and the last one leaves a plate", async () => {
  // The seventh has a single point left, so the share must not be rounded down to 0%. The fifth
  // has one hit, by which its page is recognised below.
  change((chain) =>
    Object.assign(chain, { stageId: 6, hp: lifeOf(7) - 1, hits: { 5: [{ player: 1_000_001, damage: 9 }] } }),
  );
  const { ui } = await cooker();
  const all = () => ui.belt.cells.map(({ stage }) => stage.text);
  expect([all(), ui.percent.text, ui.fights.visible]).toEqual([
    ["第5关", "第6关", "第7关", "第8关", "第9关"],
    "0.1%",
    true,
  ]);
  // The fourth plate is stage 8, still to come; the first is stage 5, the oldest that may be
  // looked at.
  tap(ui.belt.cells[3]!.dish);
  expect(tips.mock.lastCall?.[0]).toBe("这一关现在看不了");
  tap(ui.belt.cells[0]!.dish);
  expect([ui.hits.cells[0]!.damage.text, ui.percent.text, ui.fights.visible]).toEqual(["9", "0%", false]);

  // Somebody else hits it.
  boss().setNotifyData({ stage: { stageId: bossIds().at(-1)!, hp: 0 } });
  await until(() => ui.boss.pic === "tex/cooker/eaten");
  expect([all(), ui.fights.visible]).toEqual([["第28关", "第29关", "第30关"], false]);
});

test("what others take from it is seen while one looks on", async () => {
  const { ui } = await cooker();
  // Struck on the server by another player. The screen learns of it from its poll after 30
  // seconds, hence the wait of 31; a fifth is gone and 80% remain.
  game.game.change(game.id, (call) => void strike(call, ownUnion(call), 1_000_001, 0.2 * lifeOf(1)));
  wait(31_000);
  expect(ui.percent.text).toBe("80%");
});

test("whoever has hit it can sweep; all leave the cooker with the guild", async () => {
  const { ui } = await cooker();
  tap(ui.sweep);
  expect(tips.mock.lastCall?.[0]).toBe("先亲手打它一场，才能扫荡");
  fightBoss();
  await skip();
  tap(dialog().ui.back);
  await until(() => views.getCurViewName() === "UnionBossView" && !views.getCurDialogName());
  // Taken after the fight, so that the wait below ends with the sweep and not with what the fight
  // did.
  const { left } = boss();
  tap(ui.sweep);
  await until(() => boss().left < left);
  // The sweep repeats the best hit, so twice that is gone. Two free and three bought tries, less
  // one for the fight and one for the sweep, leave 3.
  expect([lifeOf(1) - boss().left, boss().tries.left]).toEqual([2 * boss().best, 3]);
  await until(() => views.getCurDialogName());
  views.getCurDialog()!.close();
  game.change(leave);
  await until(() => views.getCurViewName() !== "UnionBossView");
});
