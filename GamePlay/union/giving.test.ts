// What members give each other, played: the piggy bank, wishes, red envelopes.
import { beforeEach, expect, test, vi } from "vitest";
import { COIN_ENVELOPE, GOLD, TEA } from "#content/items";
import { WISH_HELPS } from "#content/settings";
import { Setting } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { rpcMap } from "#proto/rpc";
import { openScreen, tap, wait } from "#testing";
import type { Call } from "../../server/Feature";
import { addFund, type Union, unionOf } from "../../server/features/guild/unions";
import { countOf, credit } from "../../server/features/items";
import { hearPushes } from "../../server/testing/hearPushes";
import { type Play, play } from "../../server/testing/play";
import type { MainView } from "../shell/main/MainView";
import type { UnionGetRedEnvelopeDialog } from "./envelopes/UnionGetRedEnvelopeDialog";
import type { UnionRedEnvelopeDialog } from "./envelopes/UnionRedEnvelopeDialog";
import type { UnionHelpChooseDialog } from "./help/UnionHelpChooseDialog";
import type { UnionHelpConfirmDialog } from "./help/UnionHelpConfirmDialog";
import type { UnionHelpRewardDialog } from "./help/UnionHelpRewardDialog";
import type { UnionHelpView } from "./help/UnionHelpView";
import type { UnionDonateDialog } from "./piggy/UnionDonateDialog";
import { inGuild } from "./sampleMember";
import { houseAt, numberOf } from "./village/houses";

const views = ViewManager.Instance();
/**
 * One spy for the whole run; `beforeEach` wipes its calls, so `lastCall` belongs to the current
 * test.
 */
const tips = vi.spyOn(views, "ShowTips");
/**
 * The type is the caller's word and is not checked, so wait with `opened` for the right name
 * before using it.
 */
const dialog = <D>() => views.getCurDialog() as unknown as D;
const model = () => getModel("UnionModel");
let game: Play;

/** Screens open between two frames. */
async function until(there: () => unknown): Promise<void> {
  // At most 100 rounds. Each lets pending promises and timers run first, then moves the screens on
  // by 50, since an opening needs both.
  for (let i = 0; i < 100 && !there(); i++) {
    await new Promise((done) => setTimeout(done));
    wait(50);
  }
  // Giving up after the last round fails here, at the wait, and not at some later line that needed
  // the screen.
  expect(there()).toBeTruthy();
}
/** It is there, and can be tapped. */
async function opened(name: string): Promise<void> {
  await until(() => views.getCurDialogName() === name);
  wait(600);
}
/**
 * Goes in by the house, as a player would, so the way from the house to its dialog is tested too.
 */
const knock = (house: Parameters<typeof numberOf>[0]) => houseAt(numberOf(house))!.enter();
/** What somebody else does, and the player hears. */
const meanwhile = (by: (call: Call, union: Union) => void) => {
  // Changes the server's side directly; the wait leaves time for the push to arrive and be drawn.
  game.change((call) => by(call, unionOf(call)!));
  wait(400);
};

beforeEach(async () => {
  // Leaves the screens of the test before, which ran on another game.
  views.returnLogin();
  game = play((call) => {
    call.player.battle.stageId = 70150;
  }, 7);
  // Gifts and wishes are emptied so that the numbers below start from zero whatever the sample
  // guild holds. The gold pays for the gifts.
  game.change((call) => {
    const union = inGuild(call);
    union.donated = {};
    union.needHelpInfo = { needHelpInfo: {} };
    credit(call, GOLD, 1000);
  });
  // Connected before the main screen opens, so that pushes are heard from the start.
  hearPushes(game);
  await openScreen("MainView", {});
  // The guild arrives after the screen does, and the tests read it from the model.
  await until(() => model().guild.name);
  // What the street tells whoever comes home.
  wait(1000);
  // Closes what opened by itself, so that the first dialog a test waits for is one it asked for.
  views.getCurView()?.closeAllDialog();
  wait(500);
  tips.mockClear();
});

test("the piggy bank: gifts are paid for and counted, a full box opens, another member's gift is seen at once", async () => {
  knock("piggy");
  await opened("UnionDonateDialog");
  const { ui } = dialog<UnionDonateDialog>();
  const gift = (i: number) => ui.gifts.cells[i]!;
  // A function, so each call reads the labels as they are now: the fund, the gifts left, and what
  // the first box still needs.
  const shown = () => [ui.fund.text, gift(0).left.text, ui.boxes.cells[0]!.more.text];
  expect(shown()).toEqual(["0", "2/2", "还差100"]);
  tap(gift(0).give);
  wait(600);
  // The first gift adds 20 to the fund, so a box of 100 lacks 80, and one of the two gifts is used
  // up.
  expect(shown()).toEqual(["20", "1/2", "还差80"]);
  expect(ui.log.cells.some((cell) => cell.ui.entry.visible && cell.ui.what.text.includes("点心"))).toBe(true);

  // This gift costs diamonds, which the player lacks; it must end in a tip.
  tap(gift(2).give);
  wait(300);
  expect(tips.mock.lastCall?.[0]).toBe("钻石不足");
  // 20 and 90 make 110, which passes the 100 of the first box. It opens without the dialog being
  // opened again.
  meanwhile((call, union) => addFund(call, union, 90));
  expect([ui.fund.text, ui.boxes.cells[0]!.more.text, model().getDonateBuildRed()]).toEqual(["110", "领取", true]);
  tap(ui.boxes.cells[0]!.spot);
  await until(() => views.getCurDialogName() !== "UnionDonateDialog");
  wait(600);
  // Whatever shows the reward only has to be closable here; its exact type does not matter.
  dialog<{ close(): void }>().close();
  wait(600);
  // `donateReward` counts the boxes taken, so 1 means the first.
  expect([ui.boxes.cells[0]!.tick.visible, model().player.donateReward]).toEqual([true, 1]);
});

test("a wish: asked for on the first visit of a day, announced, helped, and taken by itself once it is full", async () => {
  knock("help");
  await opened("UnionHelpChooseDialog");
  const view = views.getCurView() as unknown as UnionHelpView;
  const choosing = dialog<UnionHelpChooseDialog>();
  // Nothing has been wished for yet, so the choice opens by itself over an empty view.
  expect(view.ui.none.visible).toBe(true);
  tap(choosing.ui.wishes.cells[0]!.ui.choose);
  await opened("UnionHelpConfirmDialog");
  tap(dialog<UnionHelpConfirmDialog>().ui.yes);
  await until(() => model().getOwnUnionHelp());
  wait(600);
  expect([view.ui.helps.text, view.ui.add.visible]).toEqual([`0/${Setting[WISH_HELPS]}`, false]);

  // Counted in the server's world, so the reward is proved where it is kept and not just on the
  // screen.
  const before = game.game.look((world) => countOf(world.for(game.id)!, TEA));
  meanwhile((call, union) => {
    // One helper gives the full number at once, which makes the wish complete in a single change.
    const wish = union.needHelpInfo.needHelpInfo[call.id]!;
    wish.hasHelpInfo[1060] = { helpPlayerName: "A", helpNum: Setting[WISH_HELPS], helpTime: call.now } as never;
    call.once.guild = undefined;
    addFund(call, union, 1);
  });
  // No tap leads here: the reward shows itself once the wish is full.
  await opened("UnionHelpRewardDialog");
  expect(dialog<UnionHelpRewardDialog>().ui.helpers.cells).toHaveLength(1);
  // The tea is already in the bag while the dialog is still open.
  expect(game.game.look((world) => countOf(world.for(game.id)!, TEA)) - before).toBe(2);
  // The dialog goes away by itself, and the player can then make a new wish.
  wait(11_000);
  await until(() => views.getCurDialogName() !== "UnionHelpRewardDialog");
  expect(view.ui.add.visible).toBe(true);
});

test("red envelopes: one lies on the street until somebody looks; whoever takes a share can say thanks", async () => {
  const { battleUiView } = views.getCurView() as unknown as MainView;
  const { envelope } = battleUiView!.ui;
  // A second player in the same world, put into the guild as well, so that the envelope reaches
  // the first one.
  const other = game.game.enter("other");
  game.game.change(other, (call) => {
    call.player.battle.stageId = 70150;
    inGuild(call);
    credit(call, COIN_ENVELOPE, 1);
  });
  // The sample guild may have envelopes already, so the test looks at the difference.
  const before = model().getRedEnvCount();
  // Hidden by hand first; otherwise the button could have been visible before anything was sent.
  model().setRedEnvBtnVisible(false);
  wait(100);
  expect(envelope.visible).toBe(false);
  // Sent straight to the server without screens. The id is the row of the envelope's kind, not
  // that of a lying envelope.
  const sent = game.game.answer(other, rpcMap["Guild.SendRedEnvelope"]!, { id: 1, head: { sn: 1 } } as object);
  expect(sent).toMatchObject({ result: { code: 1 } });
  wait(400);
  expect([model().getRedEnvCount() - before, envelope.visible]).toEqual([1, true]);

  tap(envelope);
  await opened("UnionRedEnvelopeDialog");
  const { ui } = dialog<UnionRedEnvelopeDialog>();
  // Opening the dialog hides the button on the street. One of five is gone already because the
  // sender took the first share.
  expect([envelope.visible, ui.tabs.chosen, ui.envelopes.cells[0]!.ui.count.text]).toEqual([false, 0, "1/5"]);
  tap(ui.envelopes.cells[0]!.ui.act);
  await opened("UnionGetRedEnvelopeDialog");
  const taken = dialog<UnionGetRedEnvelopeDialog>();
  wait(1000);
  // The player's is the second share, and thanks are offered because the sender is somebody else.
  expect([taken.ui.got.visible, taken.ui.count.text, taken.ui.thank.visible]).toEqual([true, "5份里拿走了2份", true]);
  tap(taken.ui.thank);
  wait(600);
  expect([tips.mock.lastCall?.[0], model().player.sendThanks?.length]).toEqual(["感谢成功", 1]);

  // One of the player's own: the first share is theirs.
  game.change((call) => credit(call, COIN_ENVELOPE, 1));
  // Thanking closed the single envelope, so the list is the current dialog again.
  await opened("UnionRedEnvelopeDialog");
  ui.tabs.choose(1);
  wait(300);
  tap(ui.envelopes.cells[0]!.ui.act);
  await opened("UnionGetRedEnvelopeDialog");
  // Two takes today: a share of the other's envelope and one of the player's own, for which there
  // is nobody to thank.
  expect([model().getGrabRedEnvelope(), dialog<UnionGetRedEnvelopeDialog>().ui.thank.visible]).toEqual([2, false]);
  // The only envelope in the bag has been given, so the giving tab is empty.
  expect(ui.none.visible).toBe(true);
  // The empty tab has not used up the other one's room.
  ui.tabs.choose(0);
  wait(300);
  expect([ui.none.visible, ui.envelopes.node.h >= 344]).toEqual([false, true]);
});
