/*
 * Plays a game up to a known stage, stops the server clock at `NOW`, and feeds hand-made records
 * to the activity model. The first tests ask what is listed, whether an activity is open and what
 * is new; the later ones follow the parts of a record to their takers, and an entry of the main
 * screen to its activity. `run` fills in an ordinary event and `record` wraps runs as the server's
 * message, so a test names just what differs.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import type { Activity, ActOpen } from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";
import type { Red } from "#uikit/pieces/small";
import { play } from "../../server/testing/play";
import { ActivityStatus } from "./ActivityModel";
import { addPages } from "./pages";
import { keepActivities } from "./parts";

/**
 * Times and stages below are set one step off these two, to hit the limits exactly.
 */
const [NOW, STAGE] = [1000, 70110];
const model = () => getModel("ActivityModel");
/**
 * Area 2 puts it among the events. It ends and disappears at `NOW` itself, which still counts as
 * running.
 */
const run = (more: Partial<ActOpen>): ActOpen =>
  ({
    openId: 1,
    actId: 7,
    acType: 1,
    area: 2,
    isOpen: true,
    stageLimit: 0,
    vipLimit: 0,
    appearT: 0,
    startT: 0,
    endT: NOW,
    disT: NOW,
    ...more,
  }) as ActOpen;
const record = (...open: ActOpen[]) => ({ open }) as unknown as Activity;
const clock = () => vi.spyOn(getModel("UserModel"), "getServerTime").mockReturnValue(NOW);

beforeEach(() => {
  ViewManager.Instance().returnLogin();
  play(({ player }) => {
    player.battle.stageId = STAGE;
  });
  clock();
});

const { Open, Hidden, Over, Awaited, StageTooLow, VipTooLow, None, NotPaidFor } = ActivityStatus;
// Status and listing have limits of their own. With `appearT` equal to `NOW` the activity is no
// longer hidden, but the list wants `appearT` below the clock, so it is open and not listed. A
// stage too low takes it off the list too, and its status is then found among all runs.
test.each<[string, Partial<ActOpen>, ActivityStatus, listed: boolean]>([
  ["in its last second", {}, Open, true],
  ["over since a second", { endT: NOW - 1 }, Over, true],
  ["not listed any more", { endT: NOW - 2, disT: NOW - 1 }, Over, false],
  ["not known yet", { appearT: NOW + 1 }, Hidden, false],
  ["about to be known", { appearT: NOW }, Open, false],
  ["announced", { startT: NOW + 1, endT: NOW + 9 }, Awaited, true],
  ["for a later stage", { stageLimit: STAGE + 1 }, StageTooLow, false],
  ["for VIPs", { vipLimit: 3 }, VipTooLow, true],
  ["listed nowhere", { isOpen: false }, Open, false],
  ["another one", { actId: 8 }, None, false],
  ["for whoever has bought something", { actId: 7, acType: 99 }, NotPaidFor, true],
])("an activity that is %s", (_, more, status, listed) => {
  // Written anew for each case, so that the condition of the last row does not leak into another.
  // `[3, 2]` asks for purchase 3 to be made twice; this player has made fewer.
  Object.assign(tab.activity, { 7: { rechargeVis: more.acType === 99 ? [[3, 2]] : undefined } });
  model().setData(record(run(more)));
  expect([model().getActivtyOpen(7), !!model().getNormalActivitys()[7]]).toEqual([status, listed]);
});

test("a stage that is won brings in what waited for it; changes take the place of the old run", () => {
  // Area 3 is the welfare list. Area 9 lies outside 2 to 5, so that run falls to the main screen.
  model().setData(record(run({ stageLimit: STAGE + 1, area: 3 }), run({ openId: 2, actId: 8, area: 9 })));
  expect(model().getFuLiActivityData()).toEqual({});
  vi.spyOn(getModel("BattleModel"), "getStageId").mockReturnValue(STAGE + 1);
  expect(Object.keys(model().getFuLiActivityData())).toEqual(["7"]);
  // `openId` decides what is replaced: run 2 now carries activity 9, and 8 is gone. Run 3 is
  // unknown and is added at the end.
  model().updateData(record(run({ openId: 2, actId: 9, area: 9 }), run({ openId: 3, actId: 3003, acType: 13 })));
  expect([model().getActivityByActId(8), Object.keys(model().getMainViewActivitys())]).toEqual([undefined, ["9"]]);
  expect([model().ifExtraDropActiityOpen(3003), model().getExtraDropActivityRewards()]).toEqual([
    true,
    tab.extraGift[3003]!.reward,
  ]);
});

test("what the player has not looked at is new, also when an old one has something else", () => {
  const red = vi.fn((): Red => false);
  addPages({ 99: { layer: "ExchangeActDialog", red } });
  model().setData(record(run({ acType: 99 }), run({ openId: 2, actId: 8, acType: 98, area: 3 })));
  // Activity 7 has not been looked at yet, which is enough to make it new.
  expect(model().getActivtyRedNewFlag()).toBe(true);
  model().saveNewFlags(7);
  // What has no page has no tab.
  expect([model().getActivtyRedNewFlag(), model().getFuliRedNewFlag(), model().getActivtyRed()]).toEqual([
    ...[false, false],
    false,
  ]);
  // "new" outweighs the kept flag, and as a non-empty string it also counts as a red dot.
  red.mockReturnValue("new");
  expect([model().getActivtyRedNewFlag(), model().getActivtyRed()]).toEqual([true, true]);
  red.mockReturnValue(false);
  // Kept on the device.
  model().setData(record(run({ acType: 99 })));
  // `setData` reads the flags from the device again, so 7 is still known as looked at.
  expect(model().getActivtyRedNewFlag()).toBe(false);
});

test("each part goes to the one who keeps it: all of it at first, then only what has changed; new ones come last", () => {
  const take = vi.fn();
  const takeNew = vi.fn();
  keepActivities({ brandNew: takeNew, login: take } as object);
  model().setData({ ...record(), brandNew: [1], login: [] } as unknown as Activity);
  // A record without these parts must call neither taker.
  model().updateData(record());
  model().updateData({ ...record(), login: [{ openId: 5 }] } as unknown as Activity);
  expect(take.mock.calls).toEqual([
    [[], false],
    [[{ openId: 5 }], true],
  ]);
  expect(takeNew.mock.calls).toEqual([[[1], false]]);
  // Vitest numbers calls across all mocks, so the two can be compared: `login` went first,
  // although `brandNew` was registered and sent before it.
  expect(takeNew.mock.invocationCallOrder[0]).toBeGreaterThan(take.mock.invocationCallOrder[0]!);
});

test("an entry of the main screen leads to its activity while that runs", () => {
  const tips = vi.spyOn(ViewManager.Instance(), "ShowTips");
  const { systemId } = tab.mainIcon[13]!;
  // Nothing runs yet, so the jump is refused with one tip.
  expect([SystemUtils.jumpActivity([[13]]), tips.mock.calls.length]).toEqual([false, 1]);
  model().setData(record(run({ actId: systemId })));
  expect(SystemUtils.checkActivityOpen([[13]])).toBe(true);
});
