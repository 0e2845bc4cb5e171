/*
 * Plays boss fights and an attack on a post through the real screens, with a fake server behind
 * them. Each test begins with a new game and the counter open. Battles are skipped, not watched,
 * and the tests wait for views and dialogs by name before they touch them.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { getModel } from "#main/ModelManager";
import { Singletons } from "#main/Singleton";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { net } from "#net/fakeServer";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { openScreen, tap, until, wait } from "#testing";
import { wholeCrew } from "../../server/rich";
import { type Play, play } from "../../server/testing/play";
import { BattleReplayManager } from "../battle/flow/BattleReplayManager";
import type { BattleWinDialog } from "../battle/screens/results/BattleWinDialog";
import { samplePlayer } from "../samplePlayer";
import { fightBoss } from "./boss/fightBoss";
import type { UBossBattleView } from "./boss/UBossBattleView";
import type { UBossBattleWinDialog } from "./boss/UBossBattleWinDialog";
import { attackPost } from "./clash/attackPost";

const views = ViewManager.Instance();
const tips = vi.spyOn(views, "ShowTips");
/**
 * The cast checks nothing; the clash test uses it for its own battle view as well.
 */
const screen = () => views.getCurView() as unknown as UBossBattleView;
const dialog = <D = UBossBattleWinDialog>() => views.getCurDialog() as unknown as D;
const boss = () => getModel("UnionBossModel");
/**
 * The dialog has to be gone too: a further fight runs in the same view, so its name alone would
 * already match while the results still cover it.
 */
const fighting = (name: string) => () =>
  views.getCurViewName() === name && !views.getCurDialogName() && screen().battleInstance?.inited;
let game: Play;

beforeEach(async () => {
  views.returnLogin();
  // Otherwise lastCall could still hold a tip from an earlier test.
  tips.mockClear();
  game = play((call) => {
    samplePlayer(call);
    wholeCrew(call);
  });
  await openScreen("CounterView");
});
/**
 * Ends with the result dialog open, which the tests then read or tap.
 */
const skip = async () => {
  await until(fighting("UBossBattleView"));
  screen().battleInstance!.Skip();
  await until(() => views.getCurDialogName());
};

test("the boss keeps its wounds from fight to fight, until the last blow brings the next one", async () => {
  fightBoss();
  await skip();
  const first = screen();
  // Damage taken so far, as the model has it after the fight.
  const bite = boss().getEnterData().stage!.hp!;
  // No fight takes more than a fifth of a million.
  expect([bite, dialog().ui.note.visible]).toEqual([200_000, true]);
  tap(dialog().ui.again);
  await until(fighting("UBossBattleView"));
  expect([screen(), screen().battleInstance!.GetMainPawn()!.hp <= 800_000]).toEqual([first, true]);
  // The first fight took 200,000, so four more of that size finish the million. After the fifth
  // the dialog stays open for the checks below.
  for (let fight = 2; fight <= 5; fight++) {
    await skip();
    if (fight < 5) tap(dialog().ui.again);
  }
  expect([boss().getCurBossId(), dialog().ui.again.visible]).toEqual([2, false]);
  expect(dialog().ui.told.text).toContain("最后一击");
});

test("damage that nobody dealt takes nothing from it", async () => {
  const refused = vi.fn();
  // The fight is begun properly, so its id is real; only the result is made up.
  ask("GuildBossServer", "Begin", {}, ({ info }) => {
    const told = { id: info!.id!, win: false, stat: [{ dhp: 200_000 }] };
    send("GuildBossServer", "End", { result: told }, ({ code }) => refused(code));
  });
  expect(refused).toHaveBeenCalledWith(RET.BattleVerifyFailed);
  // Asked anew, so that the zero below is the server's own count and not something left in the
  // model.
  ask("GuildBossServer", "Enter", {}, (reply) => boss().setEnterData(reply));
  expect(boss().getEnterData().stage?.hp).toBe(0);
});

test("a fight that does not count is told, and leads back", async () => {
  fightBoss();
  const { answer } = net;
  // Only the end of the fight gets another answer; the rest still reaches the fake server.
  net.answer = (...request) =>
    request[1] === "End" ? { result: { code: RET.GuildBossStageNotMatch } } : answer(...request);
  await skip();
  expect([dialog().ui.told.text, dialog().ui.again.visible]).toEqual(["这一场不算数：首领可能已经倒下了", false]);
  tap(dialog().ui.back);
  await until(() => views.getCurViewName() === "CounterView");
});

test("without tries left one is for sale, and bought it begins; then there are none today", async () => {
  // With these counts the first fight begins without a purchase, and the next one needs one.
  game.change(({ player }) => {
    player.refresh.items[7] = { times: 3, buyTimes: 1 };
  });
  fightBoss();
  await skip();
  tap(dialog().ui.again);
  await until(() => views.getCurDialogName() === "Wd1_21");
  tap(dialog<{ ui: { pay: never } }>().ui.pay);
  await skip();
  // Now nothing can be bought either: the tip comes, and the results stay open.
  game.change(({ player }) => {
    player.refresh.items[7]!.times = 4;
  });
  tap(dialog().ui.again);
  expect([tips.mock.lastCall?.[0], views.getCurDialogName()]).toEqual([
    "今天的次数用完了，明天再来",
    "UBossBattleWinDialog",
  ]);
});

test("an attack on a post is over before it is shown, and shown as it went", async () => {
  Singletons.AddSingleton(BattleReplayManager.Create());
  // Emptied so that only the messages of this attack are counted.
  net.sent.length = 0;
  attackPost(5);
  await until(fighting("UGvgBattleView"));
  const asked = () => net.sent.filter(([service]) => service === "ClashServer");
  const [, end] = asked();
  // Both have gone out by the time the battle is on screen, so what is shown can no longer change
  // the result.
  expect(asked().map(([, method]) => method)).toEqual(["Begin", "End"]);
  tap(screen().ui.skip);
  await until(() => views.getCurDialogName());
  // The dialog must agree with the result that was sent, whichever way the attack went.
  expect(views.getCurDialogName()).toBe(end![2].result.win ? "BattleWinDialog" : "BattleFailDialog");
  const { rewards, back } = dialog<BattleWinDialog>().ui;
  expect(rewards.visible).toBe(true);
  wait(100);
  tap(back);
  await until(() => views.getCurViewName() === "CounterView");
  // Skipping and going back have sent the clash service nothing more.
  expect(asked()).toHaveLength(2);
});
