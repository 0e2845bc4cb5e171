/*
 * Follows the Starter through purchase, claims, pieces and its own appearance in the street. Most
 * tests set up the server's record with `play` or `game.change` and then compare the server's
 * codes with what model and screens show. `pass` moves the clock for tests that live through the
 * days; others set `activeTime` back instead. `errors` is emptied before each test, so that those
 * that check it see only their own.
 */
import { beforeEach, expect, test } from "vitest";
import { VOUCHER } from "#content/items";
import { GUIDED_UNTIL } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { RET } from "#proto/RET";
import { errors, openScreen, tap, until, wait } from "#testing";
import { credit, grant } from "../../../server/features/items";
import { wholeCrew } from "../../../server/rich";
import { type Play, play } from "../../../server/testing/play";
import { sideEntries } from "../../shell/hud/sideEntries";
import { setLoaclDataWithUId } from "../../uikit/playerStorage";
import type { GetReward } from "../../uikit/popups/rewards/GetReward";
import { waiting } from "./starterRules";

const views = ViewManager.Instance();
const model = () => getModel("ActivityFirstRcgModel");
const [HOUR, NEON, RUN] = [3_600_000, 104, 51];
let game: Play;
beforeEach(() => {
  views.returnLogin();
  errors.length = 0;
  game = play(
    (call) => {
      call.player.battle.stageId = firstStage + 10;
      credit(call, VOUCHER, 20);
    },
    1,
    "2027-03-13 10:00",
  );
});
/** The client learns the time with the next message. */
const pass = (ms: number) => {
  game.game.clock.shift(ms);
  game.change(() => {});
};
/**
 * Claims past the screen, so the server's own refusals can be seen. The empty change afterwards
 * lets the client hear of the result, as in `pass`.
 */
const take = (...ids: number[]) => {
  const { code } = net.answer("FirstRcgServer", "TakeReward", { openId: RUN, ids }).result!;
  game.change(() => {});
  return code;
};
/**
 * Waits until the dialog of that name is on top; the type of its `ui` is the caller's claim and is
 * not checked.
 */
const dialog = async <Ui>(name: string) => {
  await until(() => views.getCurDialogName() === name);
  return views.getCurDialog() as unknown as { ui: Ui };
};

test("bought: the hero comes at once, the other tiers one a day, and then VIP stands in its place", async () => {
  // Keys of the side buttons that a player would see now, narrowed to the two that take turns in
  // one place.
  const entries = () =>
    sideEntries("right").flatMap((entry) =>
      /firstRecharge|VIP/.test(entry.key) && !entry.hidden?.() && (entry.opens?.() ?? true) ? entry.key : [],
    );
  expect([take(1), entries()]).toEqual([RET.ActFirstRcgNotActive, ["firstRechargeGift"]]);
  const { ui } = await openScreen("FirstRcgView");
  tap(ui.buy);
  tap((await dialog<{ pay: never }>("Wd1_6N")).ui.pay);
  await until(() => !!getModel("HeroesModel").getHeroData()[NEON]);
  await until(() => views.getCurDialogName() === "GetReward" || views.getCurViewName() !== "");
  // The first tier was handed out with the purchase, so nothing waits and claiming it again is
  // refused as taken. The second day has not begun.
  expect([model().checkFirBuy(), model().checkCanGetRed(), take(1), take(2)]).toEqual([
    ...[true, false, RET.ActFirstRcgRewardAlreadyTaken, RET.Refused],
  ]);
  expect(net.answer("RechargeServer", "CashBuy", { id: tab.firstRecharge[RUN]!.rechargeId }).result!.code).toBe(
    RET.Refused,
  );
  pass(25 * HOUR);
  // 25 hours are day 2. Asking for 2 and 3 together is refused whole: the claim of 2 alone still
  // succeeds after it.
  expect([model().checkCanGetRed(), take(2, 3), take(2), entries()]).toEqual([
    ...[true, RET.Refused, RET.Success, ["firstRechargeGift"]],
  ]);
  pass(24 * HOUR);
  // 49 hours are day 3. With the last tier taken the offer is over, and its button makes room.
  expect([take(3), model().checkCanGetRed(), entries()]).toEqual([RET.Success, false, ["VIP"]]);
});

test("a hero whom the chests bring to everybody is never paid for in vain: the second one comes as pieces", async () => {
  const CHEST = 11001;
  const { fr, cn } = tab.heroBase[NEON]!;
  const buy = () => net.answer("RechargeServer", "CashBuy", { id: tab.firstRecharge[RUN]!.rechargeId }).result!.show;
  const open = () => net.answer("ChestServer", "Open", { id: CHEST, count: 1 }).result!.show;
  // What comes in place of a hero already owned: `cn` pieces of item `fr`, with `old` naming the
  // hero they stand for.
  const pieces = { id: fr, count: cn, old: { id: NEON, count: 1 } };
  // Starts a new game, so purchases and chests of the one before are gone. The crew it gets is
  // without this hero: the purchase below still brings him whole.
  const enter = (stage: number) => {
    game = play((call) => {
      call.player.battle.stageId = firstStage + stage - 1;
      wholeCrew(call);
      grant(call, [[VOUCHER, 20], ...Array(3).fill([CHEST, 1])]);
    });
  };
  enter(9);
  // Bought one stage too early for the chests to bring him: the purchase gives the hero, and the
  // chest something other than his pieces.
  expect([buy()[0], open()[0].id === fr]).toEqual([{ id: NEON, count: 1 }, false]);
  game.change(({ player }) => void (player.battle.stageId = firstStage + 9));
  // One stage on, the next chest brings him, and he turns into pieces because he was bought. The
  // chest after that is an ordinary one again.
  expect([open()[0], open()[0].id === fr]).toEqual([pieces, false]);
  // From then on everybody has him, and the carrier says so before anybody pays.
  enter(10);
  const { ui } = await openScreen("FirstRcgView");
  // The first gift shows the number of pieces instead of a single hero, as `gifts` in the view
  // works out.
  expect(ui.tiers.cells[0]!.gifts.cells[0]!.gift.ui.count.text).toBe(`${cn}`);
  expect(buy()[0]).toEqual(pieces);
});

test("the other tiers are claimed from the carrier, all that wait with one tap", async () => {
  // 50 hours after the purchase are day 3; with the first tier taken, 2 and 3 wait. The record
  // counts in seconds, hence 3600.
  game.change(({ player, now }) => Object.assign(player.act.first[0]!, { activeTime: now - 50 * 3600, ids: [1] }));
  const { ui } = await openScreen("FirstRcgView");
  expect([ui.take.text, ui.buy.visible]).toEqual(["领取奖励", false]);
  tap(ui.take);
  ((await dialog("RewardPhoto")) as unknown as GetReward).closeAni();
  wait(1000);
  // One tap took both tiers, so all is over, and the dialog closed itself after the rewards.
  expect([model().isOver(), views.getCurDialogName(), errors]).toEqual([true, "", []]);
});

test("it shows itself once, before all else, and then again when a day's gifts wait", async () => {
  game.change(({ player }) => {
    for (const id of Object.keys(tab.systemOpen).map(Number)) player.clDBSave.systemOpen[id] = true;
  });
  // Enters the street, closes the dialog that came up, and returns its name and that of whatever
  // followed it. An empty name means that none is open.
  const comes = async () => {
    await openScreen("MainView", {});
    wait(500);
    const name = views.getCurDialogName();
    if (name) (views.getCurDialog() as unknown as { close(): void }).close();
    wait(1000);
    const after = views.getCurDialogName();
    views.returnLogin();
    return [name, after];
  };
  setLoaclDataWithUId("FirstRcgViewInit", null);
  // The two visits run one after the other: the first leaves the mark on the device that keeps the
  // second quiet.
  expect([await comes(), await comes()]).toEqual([
    ["FirstRcgView", ""],
    ["", ""],
  ]);
  // 30 hours are day 2 and its gifts wait, so it comes again although it was seen.
  game.change(({ player, now }) => Object.assign(player.act.first[0]!, { activeTime: now - 30 * 3600, ids: [1] }));
  expect([(await comes())[0], errors]).toEqual(["FirstRcgView", []]);
  // Right after the first boss, the street is seen before it.
  setLoaclDataWithUId("FirstRcgViewInit", null);
  // The very stage after the setting; with the mark cleared, the offer waits 2500 ms.
  game.change(({ player }) => void (player.battle.stageId = Setting[GUIDED_UNTIL] + 1));
  await openScreen("MainView", {});
  wait(500);
  const before = views.getCurDialogName();
  // 3500 ms in all, past the pause; after the first 500 nothing may be open yet.
  wait(3000);
  expect([before, views.getCurDialogName()]).toEqual(["", "FirstRcgView"]);
});

test("days are counted from the moment of the purchase", () => {
  // Starts at 1000, since an `activeTime` of 0 would mean that nothing was bought. Exactly 24
  // hours still belong to day 1, and 110 hours would be day 5 but are held at 3.
  const at = (hours: number, ids: number[]) => waiting({ activeTime: 1000, ids }, 1000 + 3600 * hours);
  expect([at(0, []), at(24, []), at(24.01, []), at(110, [1, 2]), at(110, [1, 2, 3])]).toEqual([
    ...[[1], [1], [1, 2], [3], []],
  ]);
});
