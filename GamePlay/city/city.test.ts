/*
 * Plays the city against a server running in the test itself. `enter` starts a game with a
 * prepared player, `asked` sends one request and hands back what it granted, and `pass` moves the
 * clock; the results are then read from the client's model. The later tests open the screen and
 * tap its nodes as well. Models, views and the error list are shared and reset before each test,
 * and `enter` has to come before any request, as it replaces `game`.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { BRICKS, WOOD } from "#content/items";
import { tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import type { Component } from "#engine/Component";
import { nodesAt } from "#engine/input";
import { platform } from "#engine/platform";
import type { AnyView } from "#main/BaseView";
import { getModel, ModelManager } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import type { Requests } from "#proto/gen/messages";
import { errors, openScreen, tap, until, wait } from "#testing";
import type { Call } from "../../server/Feature";
import { grant } from "../../server/features/items";
import { type Play, play } from "../../server/testing/play";
import { employ } from "../../server/welcome";
import { Rank_Type } from "../social/ranks/rankTypes";
import type { CityMap } from "./map/CityMap";
import { streetAt } from "./map/places";
import { Street_lock_Reason, Street_QiPao_Status, Street_status } from "./rules/states";

const views = ViewManager.Instance();
const model = () => getModel("CityBuildModel");
const held = (item: number) => getModel("ItemModel").getCountByItemId(item);
const [MINUTE, HOUR, DAY] = [60, 3600, 86_400];
let game: Play;
/**
 * `stage` counts from 1, so 44 is the id `firstStage + 43`, the first stage at which street 2 can
 * be opened. `more` runs after that and may change the stage again.
 */
const enter = (more: (call: Call) => void = () => {}, stage = 44) => {
  game = play((call) => {
    call.player.battle.stageId = firstStage + stage - 1;
    more(call);
  });
};
const pass = (seconds: number) => {
  game.game.clock.shift(1000 * seconds);
  game.change(() => {});
};
/** What the answer shows as granted; nothing when it was refused. */
function asked(method: keyof Requests["StreetServer"], request: object = {}): number[][] | undefined {
  // Counts on the callback running before `ask` returns. It stays undefined when a request is
  // refused, while an accepted one that grants nothing gives an empty list; the tests tell these
  // two apart.
  let shown: number[][] | undefined;
  ask("StreetServer", method, request as never, ({ show }) => {
    shown = show.map(({ id, count }) => [id, count]);
  });
  return shown;
}
const rich = (call: Call) =>
  grant(call, [
    [BRICKS, 1e6],
    [WOOD, 1e6],
  ]);
/** Taps a house until it has a floor more. */
function floor(street: number, house: number): void {
  const before = model().getFacLv(street, house);
  // Progress is asked for until it is refused, then the floor itself. An empty list is truthy, so
  // `!` catches refusals alone. Should both be refused, the expectation throws and the loop can't
  // run for ever.
  while (model().getFacLv(street, house) === before)
    if (!asked("FacProgUp", { regionId: street, facId: house }))
      expect(asked("FacLevelUp", { regionId: street, facId: house })).toEqual([]);
}

beforeEach(() => {
  vi.restoreAllMocks();
  views.returnLogin();
  ModelManager.reset();
  errors.length = 0;
});

test("a house: so many taps, then a floor, as high as its street allows; each tap is paid for and brings more", () => {
  enter(rich);
  const [NOODLES] = tab.streetRegion[101]!.facility;
  const before = model().getRegionOutNum(1);
  // The model wants the region id 101 here, while requests carry the street number 1 under the
  // name `regionId`.
  const [, price] = model().getFacClickCost(101, NOODLES!)!;
  // The floor has to be earned, and houses of other streets stand elsewhere.
  expect([
    asked("FacLevelUp", { regionId: 1, facId: NOODLES }),
    asked("FacProgUp", { regionId: 1, facId: 201 }),
  ]).toEqual([undefined, undefined]);
  asked("FacProgUp", { regionId: 1, facId: NOODLES });
  // One tap shows as level 1 but is not a floor yet, and has cost one price.
  expect([model().getFacClickLv(1, NOODLES!), model().getFacLv(1, NOODLES!), 1e6 - held(BRICKS)]).toEqual([
    1,
    0,
    price,
  ]);
  for (const _ of [1, 2, 3]) floor(1, NOODLES!);
  expect([model().getFacLv(1, NOODLES!), model().getFacClickLv(1, NOODLES!), model().getRegionTotalClick(1)]).toEqual([
    3, 9, 9,
  ]);
  expect(model().getRegionOutNum(1)).toBeGreaterThan(before);
  const bricks = held(BRICKS);
  // Entries of an array are evaluated in order, so the bricks are counted after the refused tap.
  // Many expectations below rely on this.
  expect([asked("FacProgUp", { regionId: 1, facId: NOODLES }), held(BRICKS)]).toEqual([undefined, bricks]);
});

test("a street's level: all houses first, then it is paid for, takes its time, and asks for more", () => {
  enter((call) => {
    rich(call);
    employ(call, 101);
  });
  expect([asked("RegionLevelUp", { regionId: 1 }), model().checkStreetHasGezi(1)]).toEqual([undefined, true]);
  // Three floors per house are the limit of level 1, which is why no house can grow afterwards but
  // the street can.
  for (const house of tab.streetRegion[101]!.facility) for (const _ of [1, 2, 3]) floor(1, house);
  expect([model().checkStreetCanUp(1), model().checkFacCanUp(1)]).toEqual([true, false]);
  const bricks = held(BRICKS);
  expect([asked("RegionLevelUp", { regionId: 1 }), bricks - held(BRICKS)]).toEqual([
    [],
    tab.streetRegion[101]!.cost[0]![1],
  ]);
  // Nobody is needed on a building site.
  expect([
    model().getStreetQipaoStatus(1),
    model().checkStreetHasGezi(1),
    asked("RegionLevelUpEnd", { regionId: 1 }),
  ]).toEqual([Street_QiPao_Status.waitUp, false, undefined]);
  pass(5 * MINUTE);
  // Read after the wait and before the level is finished, so the difference is what finishing
  // brings.
  const fans = model().peopleNum;
  expect(model().getStreetQipaoStatus(1)).toBe(Street_QiPao_Status.canUpEnd);
  expect([asked("RegionLevelUpEnd", { regionId: 1 }), model().getRegionLv(1), model().checkFacCanUp(1)]).toEqual([
    ...[[], 2],
    true,
  ]);
  // The street's progress starts from 0 again. Row 102 holds a running total, so the need of this
  // level alone is that total less 27.
  expect([model().peopleNum - fans, model().getRegionTotalClick(1), model().getRegionUpNeedClick(1)]).toEqual([
    tab.streetRegion[102]!.popBase,
    0,
    [model().getRegionNeedClickById(102) - 27, model().getRegionNeedClickById(102)],
  ]);
});

test("a new street: can be opened on the first visit, a countdown that taps shorten, and the next one waits for its condition", () => {
  // One stage short of the default, street 2 is still locked; the single step below opens the way.
  enter(undefined, 43);
  expect([model().getStreetQipaoStatus(2), model().isShowRed, asked("TakeReward", { regionId: -1 })]).toEqual([
    ...[Street_QiPao_Status.lock, 0],
    undefined,
  ]);
  game.change(({ player }) => void player.battle.stageId++);
  expect([model().getRegionStatus(2), model().checkStreetUnlock(3)]).toEqual([
    Street_status.can,
    [false, Street_lock_Reason.regionLevel, [1, 3]],
  ]);
  // All places at one touch: that comes later.
  expect(asked("AutoDispatch")).toBe(undefined);
  expect([asked("RegionUnlock", { regionId: 2 }), asked("RegionBeginUnlock", { regionId: 2 })]).toEqual([
    undefined,
    [],
  ]);
  const end = model().getRegionUnlockTime(2);
  // Whatever number was sent.
  asked("ReduceUnlockTime", { regionId: 2, count: 1000 });
  expect([end - model().getRegionUnlockTime(2), asked("RegionUnlock", { regionId: 2 })]).toEqual([2, undefined]);
  pass(MINUTE);
  expect([model().getStreetQipaoStatus(2), asked("RegionUnlock", { regionId: 2 })]).toEqual([
    Street_QiPao_Status.finish,
    [],
  ]);
  expect([model().checkStreetUnlock(2)[0], model().getRegionOutNum(2)]).toEqual([
    true,
    tab.streetRegion[201]!.produceBase[1],
  ]);
});

test("stores hold eight hours; whole rounds are paid as shown, and the one that has begun goes on", () => {
  enter();
  // Empties the stores first, so that the rounds below are counted from zero.
  asked("TakeReward", { regionId: -1 });
  const [round, each] = [model().getRegionPerTime(1), model().getRegionOutNum(1)];
  // Two full rounds and a minute: two are paid, and the 60 seconds stay on the running round.
  pass(2 * round + 60);
  expect([asked("TakeReward", { regionId: -1 }), model().getRegionCurrTime(1)]).toEqual([[[BRICKS, 2 * each]], 60]);
  expect(asked("TakeReward", { regionId: -1 })).toEqual([]);
  pass(DAY);
  expect(model().checkStreetRewardMax(1)).toBe(true);
  // A day has passed but eight hours count. With rounds of 600 seconds, for example, that would be
  // 28800 / 600 = 48 rounds.
  expect(asked("TakeReward", { regionId: 1 })).toEqual([[BRICKS, ((8 * HOUR) / round) * each]]);
});

test("heroes: who can help, in one place at a time, and with one tap until no place wants anybody", () => {
  const crew = [101, 102, 103, 104, 105, 106, 109, 119];
  enter((call) => {
    for (const id of crew) employ(call, id);
    rich(call);
  }, 48);
  const send = (regionId: number, pos: number, heroId: number) => !!asked("Dispatch", { regionId, pos, heroId });
  // Of a camp that can't work there, in a place that is still closed, not employed.
  expect([send(1, 0, 119), send(1, 2, 101), send(1, 0, 111)]).toEqual([false, false, false]);
  const alone = model().getRegionOutNum(1);
  expect([send(1, 1, 105), model().getRegionUseHeros(1)]).toEqual([true, [0, 105]]);
  // Help is a percentage, rounded down: 30 with 15 percent more would be 34.5 and gives 34.
  expect(model().getRegionOutNum(1)).toBe(Math.floor((alone * (100 + model().getHeroUseInfo(105, 101).addNum!)) / 100));
  asked("RegionBeginUnlock", { regionId: 2 });
  pass(2 * MINUTE);
  asked("RegionUnlock", { regionId: 2 });
  // Sending the hero to street 2 takes it out of street 1, whose list then is empty instead of
  // holding zeros.
  expect([send(2, 0, 105), model().getRegionUseHeros(1), model().getHeroUseInfo(105).streetId]).toEqual([true, [], 2]);
  expect([model().getOneProxyRed(), asked("AutoDispatch"), model().getOneProxyRed()]).toEqual([true, [], false]);
  const working = [1, 2].flatMap((id) => model().getRegionUseHeros(id));
  expect([working.length, new Set(working).size, working.includes(109)]).toEqual([4, 4, true]);
  // The hero stands in place 0, so calling it back from place 1 is refused.
  const [first] = model().getRegionUseHeros(1);
  expect([
    !!asked("UnDispatch", { regionId: 1, pos: 1, heroId: first }),
    !!asked("UnDispatch", { regionId: 1, pos: 0, heroId: first }),
  ]).toEqual([false, true]);
});

test("what happens in the streets: a gift, something that takes a while, a game; and all of it again tomorrow", () => {
  // Levels of fans and street are set by hand so that the first three events are there to be
  // taken; the fourth is not.
  enter(({ player }) => void (player.street.pop.level = 2));
  game.change(({ player }) => void (player.street.regions[1]!.level = 2));
  const [GIFT, CAT, CHEST] = [1, 2, 3];
  expect([GIFT, CAT, CHEST, 4].map((id) => model().checkEventCanReward(id))).toEqual([true, true, true, false]);
  expect([asked("DoEvent", { id: GIFT }), asked("DoEvent", { id: GIFT })]).toEqual([
    tab.streetEvent[GIFT]!.reward,
    undefined,
  ]);
  // The first request just starts it and grants nothing; a second one during the wait is refused.
  expect([asked("DoEvent", { id: CAT }), asked("DoEvent", { id: CAT }), asked("DoEvent", { id: 4 })]).toEqual([
    ...[[], undefined],
    undefined,
  ]);
  pass(tab.streetEvent[CAT]!.time!);
  expect([asked("DoEvent", { id: CAT }), asked("DoEvent", { id: CHEST })]).toEqual(
    [CAT, CHEST].map((id) => tab.streetEvent[id]!.reward),
  );
  pass(DAY);
  expect(model().checkEventCanReward(GIFT)).toBe(true);
});

test("fans are never spent: enough of them bring the next level and its gift", () => {
  enter(rich);
  expect(asked("PopLevelUp")).toBe(undefined);
  // Raising the street by hand brings enough fans for the next level without any building.
  game.change(({ player }) => void (player.street.regions[1]!.level = 3));
  const fans = model().peopleNum;
  expect([model().isShowPeopleRed(), asked("PopLevelUp"), model().peopleLv, model().peopleNum]).toEqual([
    ...[true, tab.popLv[1]!.reward],
    ...[2, fans],
  ]);
  // Others have some, too.
  let scores: (number | undefined)[] = [];
  ask("RankServer", "GetRank", { type: Rank_Type.street, begin: 1, count: 3 }, ({ rank }) => {
    scores = [rank?.me, ...(rank?.top ?? [])].map((entry) => entry?.common?.score);
  });
  // Own score first, then three from the top. A missing score becomes NaN, and NaN > 0 is false,
  // so it fails as well.
  expect([scores[0], scores.length, Math.min(...scores.map(Number)) > 0]).toEqual([fans, 4, true]);
});

/** The panel of the street that is looked at. */
type Panel = {
  ui: { houses: { cells: { ui: { buy: Component; level: { text: string } } }[] } };
  rootNode: { visible: boolean };
};
const panelOf = (view: AnyView) => view.layers.find(({ className }) => className === "RegionInfo") as unknown as Panel;
test("from the screen: into a street, build until a floor drops, back to the map, and all is paid out", async () => {
  enter((call) => {
    rich(call);
    // An hour of production is waiting, which gives the claim further down something to pay.
    call.player.street.regions[1]!.prodBeginTime = call.now - HOUR;
  });
  const view = await openScreen("CityBuildView", { street: 1 });
  const { ui } = view;
  await until(() => panelOf(view)?.rootNode.visible);
  tap(ui.guide);
  const [noodles] = panelOf(view).ui.houses.cells;
  for (const _ of [1, 2, 3]) tap(noodles!.ui.buy);
  wait(1500);
  expect([model().getFacLv(1, 101), noodles!.ui.level.text]).toEqual([1, "3级"]);
  const before = held(BRICKS);
  tap(ui.claim);
  expect(held(BRICKS)).toBeGreaterThan(before);
  // Inside a street this button leads back to the map; the second tap, on the map, closes the
  // view.
  tap(ui.close);
  wait(500);
  expect([panelOf(view).rootNode.visible, ui.near.visible, errors]).toEqual([false, false, []]);
  tap(ui.close);
  expect(views.getCurView()).not.toBe(view);
});

test("from the map: a new street begins, taps hurry it, it opens with all touches free again; a closed one says why", async () => {
  enter();
  const view = await openScreen("CityBuildView", {});
  const { map } = view as unknown as { map: CityMap };
  const tapStreet = (street: number) => map.bubbleOf(street).node.tap!();
  tapStreet(2);
  expect(model().getRegionStatus(2)).toBe(Street_status.unlocking);
  const end = model().getRegionUnlockTime(2);
  tapStreet(2);
  tapStreet(2);
  // The first tap began the countdown; the two after it took 2 seconds each.
  expect(end - model().getRegionUnlockTime(2)).toBe(4);
  pass(MINUTE);
  tapStreet(2);
  // The opening holds one lock on touches; the view lets go of it after 1900 ms, within the 2500
  // waited for.
  expect([model().checkStreetUnlock(2)[0], views.lockedBy.length]).toEqual([true, 1]);
  wait(2500);
  expect([views.lockedBy, errors]).toEqual([[], []]);
  tapStreet(5);
  await until(() => views.getCurDialogName() === "StreetInfoDialog");
});

test("a street that can grow has an arrow, and the first time a finger shows the button; at the top its houses are complete", async () => {
  // Starts a new game in which all houses of street 1 have the same number of floors and the
  // street has plenty of progress, so taps don't stand in the way.
  const grown = (level: number, floors: number) =>
    enter((call) => {
      rich(call);
      const fac = Object.fromEntries(tab.streetRegion[101]!.facility.map((id) => [id, { level: floors, progress: 0 }]));
      Object.assign(call.player.street.regions[1]!, { level, fac, progress: 1e6 });
    });
  grown(1, 3);
  const { map } = (await openScreen("CityBuildView", {})) as unknown as { map: CityMap };
  expect([1, 2].map((street) => map.canRise(street))).toEqual([true, false]);
  platform.storage.remove("CITY_BUILD_RegionUp_DIA_GUIDE");
  const points = async () => {
    await openScreen("CityRegionUpDialog", { streetId: 1, regionID: 101, cb: () => {} });
    // Has to be read while the dialog is still open.
    const { visible } = views.layers.AdFingerLayer;
    views.getCurDialog()!.close();
    return visible;
  };
  expect([await points(), await points()]).toEqual([true, false]);
  // The level after this one allows no more floors.
  grown(5, 50);
  // Two different tops: the street itself can still grow at level 5, though no row from there on
  // allows house 101 more than 50 floors.
  expect([model().checkStreetMax(1), model().checkFacMax(1, 101), errors]).toEqual([false, true, []]);
  grown(4, 32);
  expect(model().checkFacMax(1, 101)).toBe(false);
});

test("on the map all of a street listens to a tap: its houses, its pavement, its lawn", async () => {
  enter();
  const { ui } = await openScreen("CityBuildView", {});
  for (const [x, y] of [
    [0, 180],
    [-200, 150],
    [280, 220],
  ] as const) {
    const { x: left, y: low } = streetAt(1);
    // Offsets are measured from the street's own place on the map and turned into world
    // coordinates for the hit test.
    const at = ui.map.node.toWorld(left + x, low + y);
    const [touched] = nodesAt(views.canvas, at.x, at.y).filter((node) => node.tap);
    // The offsets are part of the expectation so that a failure names the point.
    expect([x, y, touched?.name]).toEqual([x, y, "lawn"]);
  }
});
