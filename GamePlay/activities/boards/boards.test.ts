/*
 * Plays the small events against the real server rules: a bonus on sweeps, extra drops, a treat
 * for everybody and the gift for adding the mini-program. `enter` starts a game on a chosen day of
 * the calendar, which decides what runs; the tests then act through requests or taps on pages, and
 * compare what the player holds before and after. Errors are gathered in a shared list that is
 * emptied before each test.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { CUP_COINS, GOLD, TEA } from "#content/items";
import { MINI_PROGRAM_GIFTS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { Pays } from "#content/tables/activities/actAddition";
import { firstStage } from "#content/tables/stages/stage";
import { platform } from "#engine/platform";
import { getModel, ModelManager } from "#main/ModelManager";
import { DeviceManager } from "#main/sdk/DeviceManager";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { S_itemShowType } from "#shared/ConstUtils";
import { errors, openScreen, tap, until, wait } from "#testing";
import { grantRaised } from "../../../server/bonuses";
import calendar from "../../../server/features/activities";
import { type Play, play } from "../../../server/testing/play";
import type { DungeonView } from "../../pve/dungeon/DungeonView";
import { roomsOf } from "../../shell/hub/rooms";
import { samplePage } from "../samplePage";
import type { ActAddMiniProgramLayer } from "./ActAddMiniProgramLayer";
import type { ActLinkageLayer } from "./ActLinkageLayer";

const views = ViewManager.Instance();
const DAY = 86_400_000;
const activities = () => getModel("ActivityModel");
let game: Play;

/**
 * The stage, the opened systems and a passed gold stage are set while the game is made, so that
 * sweeps are allowed and no event is held back by the stage.
 */
function enter(day: number): void {
  game = play(({ player }) => {
    player.battle.stageId = firstStage + 40;
    for (const id of Object.keys(tab.systemOpen)) player.clDBSave.systemOpen[Number(id)] = true;
    player.stageRes.coin.passStage = 1;
  }, day);
  game.game.arrive(game.id);
  game.change(() => {});
}
beforeEach(() => {
  views.returnLogin();
  ModelManager.reset();
  errors.length = 0;
});

type Shown = { id: number; count: number; showType: number; ext?: { id?: number } };
/**
 * The answer is there when `ask` returns, so `came` can be handed back at once.
 */
function sweep(): Shown[] {
  let came: Shown[] = [];
  ask("StageServer", "CoinSweep", {}, ({ show }) => {
    came = show as unknown as Shown[];
  });
  return came;
}

test("while more is paid, a sweep brings half as much again, and says why", () => {
  enter(9);
  const [plain] = sweep();
  // Day 9 has no bonus, so its sweep gives the plain amount to compare with.
  expect([sweep().some(({ showType }) => showType === S_itemShowType.ActAdd), plain!.id]).toEqual([false, GOLD]);
  enter(11);
  const [base, more] = sweep();
  // The base stays as it was and the extra is an entry of its own, rounded down: 101 would bring
  // 50 more. It carries the id of the event that pays it.
  expect([base!.count, more!.count, more!.showType, more!.ext!.id]).toEqual([
    ...[plain!.count, Math.floor(plain!.count / 2)],
    ...[S_itemShowType.ActAdd, 320],
  ]);
  const model = getModel("ActivityAdditionModel");
  expect([Pays.Vault, Pays.Arena].map((where) => model.getOpeningACtivity(where).map(({ id }) => id))).toEqual([
    [320],
    [],
  ]);
  // The window behind the tab says so.
  expect(roomsOf("game").rooms.find(({ key }) => key === "resources")!.now!()).toBe("丰产加成");
  // Only there, and only that.
  game.change((call) => grantRaised(call, Pays.Arena, [[CUP_COINS, 10]]));
  // The bonus of that day is for the vault, so 10 coins paid in the arena stay 10.
  expect(getModel("ItemModel").getCountByItemId(CUP_COINS)).toBe(10);
  const { endT } = activities().getOpenByOpenId(14)!;
  // `endT` itself still counts as open; one later it is over, although the record is still kept.
  const clock = vi.spyOn(getModel("UserModel"), "getServerTime").mockReturnValue(endT! + 1);
  expect(model.getOpeningACtivity(Pays.Vault)).toEqual([]);
  clock.mockRestore();
});

test("extra drops come with sweeps and with idle work, on the server and on the screen", async () => {
  enter(27);
  expect(sweep().find(({ showType }) => showType === S_itemShowType.TimeLimitDrop)).toMatchObject({
    id: TEA,
    count: 1,
  });
  expect(getModel("AfkModel").getBonus().drops).toContain(TEA);
  const view = (await openScreen("DungeonView", { dungeon: "gold" })) as unknown as DungeonView;
  // The badges of the first tier's rewards. The extra drop comes last, and the rest share one
  // other text, hence two different ones.
  const badges = view.ui.tiers.cells[0]!.ui.rewards.ui.items.cells.map(({ ui }) => ui.item.ui.badgeText.text);
  expect([badges.at(-1), new Set(badges).size]).toEqual(["额外掉落", 2]);
  expect([view.ui.goldExtra.visible, view.ui.performanceExtra.visible]).toEqual([true, false]);
  // Eight hours of idle work. The tea is counted after the shift and before the reward is taken,
  // so the one more comes from the claim.
  game.game.clock.shift(8 * 3_600_000);
  const tea = getModel("ItemModel").getCountByItemId(TEA);
  ask("AfkServer", "TakeReward", {});
  expect(getModel("ItemModel").getCountByItemId(TEA)).toBe(tea + 1);
});

test("a treat is for everybody, once; whoever was away finds it in a letter", async () => {
  enter(36);
  const page = (await openScreen("ActLinkageLayer", samplePage(23)())) as unknown as ActLinkageLayer;
  tap(page.ui.go);
  await until(() => views.getCurDialogName() === "GetReward");
  views.getCurDialog()!.close();
  wait(100);
  // The second tap must open no reward window, as the treat is gone.
  tap(page.ui.go);
  expect([page.ui.go.text, views.getCurDialogName()]).toEqual(["已领取", ""]);
  let again = false;
  // Asked past the page, whose own check would stop it: the server has to refuse as well, and the
  // callback does not run.
  ask("DsfActServer", "TakeReward", { openId: 23 }, () => {
    again = true;
  });
  expect(again).toBe(false);
  // Letters are recognised by the first item of the treat.
  const [cake] = tab.actTask[29001]!.reward;
  const letters = () =>
    game.game.read(game.id).own.mails.filter(({ attach }) => attach.some(({ id }) => id === cake![0])).length;
  game.game.clock.shift(DAY);
  game.change(() => {});
  // It was taken, so the next day brings no letter.
  expect(letters()).toBe(0);
  // The same day once more, this time without taking anything; then one letter comes.
  enter(36);
  game.game.clock.shift(DAY);
  game.change(() => {});
  expect([letters(), errors]).toEqual([1, []]);
});

test("whoever keeps the game where it is quick to find gets something for it, in that app alone", async () => {
  enter(3);
  expect(activities().getActivityByActId(349)).toBe(undefined);
  // The event appears only after a login on this platform, so the platform is set first and the
  // login run again.
  game.change((call) => {
    call.own.platform = "wechat";
    calendar.login(call);
  });
  const page = (await openScreen("ActAddMiniProgramLayer", samplePage(49)())) as unknown as ActAddMiniProgramLayer;
  const tips = vi.spyOn(views, "ShowTips");
  let isAdded = 0;
  const device = { checkIsAddedToMyMiniProgram: (done: (added: number) => void) => done(isAdded) };
  vi.spyOn(DeviceManager, "Instance").mockReturnValue({ device } as never);
  // Refused because of the platform. The next tap passes that check and is refused because the
  // game has not been added, which makes two tips.
  tap(page.ui.go);
  const kind = vi.spyOn(platform, "kind", "get").mockReturnValue("wechat");
  tap(page.ui.go);
  expect([tips.mock.calls.length, activities().ActAddMiniProgramData?.received]).toEqual([2, false]);
  // The device answers with a number, and 1 counts as yes.
  isAdded = 1;
  const [[item, count]] = Setting[MINI_PROGRAM_GIFTS];
  const before = getModel("ItemModel").getCountByItemId(item);
  tap(page.ui.go);
  expect(getModel("ItemModel").getCountByItemId(item) - before).toBe(count);
  wait(100);
  kind.mockRestore();
  vi.restoreAllMocks();
  expect([activities().ActAddMiniProgramData?.received, errors]).toEqual([true, []]);
});
