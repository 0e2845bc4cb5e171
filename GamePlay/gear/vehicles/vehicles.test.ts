/*
 * Tests vehicles across client models, screens and server. park starts a game with a prepared
 * garage, ask and ride send requests and resolve with the code of the answer, and the checks then
 * read the models or the server's data. beforeEach resets the screens and the list of sent
 * requests but not the game or the stored settings, so each test starts its own game first.
 */
import { beforeEach, expect, test } from "vitest";
import { CHILI_OIL } from "#content/items";
import { Setting, tab } from "#content/tab";
import { platform } from "#engine/platform";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { HeroesUtils } from "#shared/HeroesUtils";
import { openScreen, reconnect, tap, until, wait } from "#testing";
import { showRewardView } from "#uikit/rewards";
import { fighterOf } from "../../../server/features/battles/fighter";
import { type Play, play } from "../../../server/testing/play";
import { samplePlayer } from "../../samplePlayer";
import { EQUIP_ITEM } from "../equipment/equipRules";
import type { VehicleRecord } from "./BookRecords";
import { levelCap, TOP_LEVEL, TOP_STAR } from "./vehicleRules";

const [DONKEY, TRIKE, BOARD, BIKE, BOAT] = [107001, 107002, 107003, 107004, 107010];
type Ride = [id: number, star?: number, level?: number, rider?: number];
let game: Play;
const book = () => getModel("BookModel");
const oil = () => getModel("ItemModel").getCountByItemId(CHILI_OIL);
const view = () => ViewManager.Instance();

/** Their uuids are their places, from 1. */
function park(rides: Ride[], drops = 0): void {
  // The garage of samplePlayer is replaced as a whole. A rider must be one of its heroes: with
  // [[BOARD], [DONKEY, 1, 1, 102]], hero 102 gets the bookId "2".
  game = play((call) => {
    samplePlayer(call);
    const { book, heroes, bag } = call.player;
    book.items = rides.map(([id, star = 1, level = 1], i) => ({ uuid: String(i + 1), id, count: 1, star, level }));
    for (const [i, [, , , rider]] of rides.entries()) if (rider) heroes.hero[rider]!.bookId = String(i + 1);
    bag.items.push({ id: CHILI_OIL, count: drops });
  });
}
/**
 * A refusal resolves like a success, with its code, so both can be compared with RET.
 */
const ask = (method: "UpStar" | "UpLevel" | "Rebirth" | "Decompose", request: object) =>
  new Promise<number>((done) =>
    send("BookServer", method, request as never, ({ code }: { code: number }) => done(code)),
  );
/**
 * Who rides what goes through HeroesServer, because the hero holds the link as bookId.
 */
const ride = (method: "BindBook" | "UnbindBook" | "ExchangeBiHeroBook", request: object) =>
  new Promise<number>((done) =>
    send("HeroesServer", method, request as never, ({ code }: { code: number }) => done(code)),
  );
/**
 * Pairs of hero and uuid; heroes who walk are left out.
 */
const riders = () =>
  Object.values(getModel("HeroesModel").getData().hero).flatMap(({ id, bookId }) => (bookId ? [[id, bookId]] : []));
const short = ({ uuid, count }: VehicleRecord) => `${uuid}x${count}`;

beforeEach(() => {
  view().returnLogin();
  net.sent.length = 0;
});

test("fresh copies are one entry; whoever is ridden, improved or another kind stands alone and is no copy", () => {
  // Uuids 1, 2 and 5 are fresh and free, so they become "1x3". Uuid 3 has level 2 and 4 has a
  // rider, so each keeps its own entry.
  park([[BOARD], [BOARD], [BOARD, 1, 2], [BOARD, 1, 1, 102], [BOARD], [DONKEY], [BIKE], [BOAT, 2, 1, 103]]);
  expect(book().getListData().map(short)).toEqual(["8x1", "4x1", "6x1", "3x1", "1x3", "7x1"]);
  // The uuid that is passed in is left out of the list.
  expect(book().getListData("8").map(short)).not.toContain("8x1");
  const first = book().getBookItemByUuid("1")!;
  // Of the three fresh ones, the vehicle itself does not count as its own copy: two remain, and
  // the first star takes one of them.
  expect([book().getBoookCountByIdAStar(first), book().getBoookUpCostT(first)]).toEqual([2, ["2"]]);
  expect([book().haveBetterBook("4"), book().haveBetterBook("8"), book().getUnEquipBookCount()]).toEqual([
    true,
    false,
    6,
  ]);
  // The ridden 4 and 8 are missing, and fresh copies are listed one by one here, since each is
  // taken apart by its own uuid.
  expect(
    book()
      .getAllCanBreakItem()
      .map(({ uuid }) => uuid),
  ).toEqual(["6", "3", "1", "2", "5", "7"]);
});

test("levels call when there is enough for several, and never past the cap of the star", () => {
  const steps = Setting[34003];
  // Adds up the cost of as many levels as `steps` says, from level 8 on. 31000 + level is the key
  // that levelRow builds, with qu 3 and lx 1.
  const price = [8, 9, 10].slice(0, steps).reduce((sum, level) => sum + tab.weaponYUp[31000 + level]!.cost[1], 0);
  park(
    [
      [DONKEY, 1, 8],
      [DONKEY, 1, 10],
    ],
    price - 1,
  );
  expect(book().checkCanUpLevel("1")).toBe(false);
  // The one drop that was short. The second vehicle stays at false for another reason: level 10 is
  // the cap of star 1.
  game.change(({ player }) => void player.bag.items.find(({ id }) => id === CHILI_OIL)!.count++);
  expect([book().checkCanUpLevel("1"), book().checkCanUpLevel("2")]).toEqual([true, false]);
  // Stars outside 1 to 6 are clamped: 0 counts as 1 and gives 10, 7 counts as 6 and gives 60.
  expect([0, 1, 3, 7].map(levelCap)).toEqual([10, 10, 30, 60]);
});

test.each([
  [BIKE, 2, 1],
  [DONKEY, 4, 33],
  [BOAT, TOP_STAR, TOP_LEVEL],
])("what vehicle %i has cost comes back to the last drop, from star %i and level %i", async (id, star, level) => {
  const copies = tab.weaponY[id]!.starUp.reduce((sum, n) => sum + n, 0);
  // Uuid 1 is the one that grows; the others are enough copies for every star, whatever star the
  // case stops at.
  park([[id], ...Array.from({ length: copies }, (): Ride => [id])], 1e6);
  const own = () => book().getBookItemByUuid("1")!;
  const before = [book().getBoookCountById(id), oil()];
  // Stars go first because they raise the cap: level 33 needs star 4, as star 3 ends at 30. own()
  // is read anew for each round, since star and copies change with each answer.
  while (own().star < star)
    expect(await ask("UpStar", { uuid: "1", delUuids: book().getBoookUpCostT(own()) })).toBe(RET.Success);
  while (own().level < level) expect(await ask("UpLevel", { id: "1" })).toBe(RET.Success);
  // Makes sure that copies were really spent; otherwise the comparison after the rebirth would
  // prove nothing.
  expect(book().getBoookCountById(id)).toBeLessThan(before[0]!);
  expect(await ask("Rebirth", { uuid: "1" })).toBe(RET.Success);
  expect([book().getBoookCountById(id), oil()]).toEqual(before);
  expect(own()).toMatchObject({ star: 1, level: 1 });
});

test("the server takes exactly the copies needed, keeps the caps and leaves ridden ones whole", async () => {
  park([[BOARD, 3, 30], [BOARD], [BOARD], [BOARD], [BOARD, 1, 1, 102], [TRIKE], [BOARD, 1, 2]], 1e5);
  // Uuid 1 needs two copies. Refused are one, the same one twice, three, and then a ridden one,
  // another kind and an improved one as the second. Level 30 is the cap of star 3, and uuid 2 is
  // too fresh for a rebirth. Taking apart refuses an empty list, a ridden one, a duplicate and an
  // unknown uuid.
  const refused: [Parameters<typeof ask>[0], object][] = [
    ["UpStar", { uuid: "1", delUuids: ["2"] }],
    ["UpStar", { uuid: "1", delUuids: ["2", "2"] }],
    ["UpStar", { uuid: "1", delUuids: ["2", "3", "4"] }],
    ["UpStar", { uuid: "1", delUuids: ["2", "5"] }],
    ["UpStar", { uuid: "1", delUuids: ["2", "6"] }],
    ["UpStar", { uuid: "1", delUuids: ["2", "7"] }],
    ["UpLevel", { id: "1" }],
    ["Rebirth", { uuid: "2" }],
    ["Decompose", { ids: [] }],
    ["Decompose", { ids: ["2", "5"] }],
    ["Decompose", { ids: ["2", "2"] }],
    ["Decompose", { ids: ["99"] }],
  ];
  // Method and request are compared as well, so that a failure names its row.
  for (const [method, request] of refused)
    expect([method, request, await ask(method, request)]).toEqual([method, request, RET.Refused]);
  expect(await ask("UpStar", { uuid: "1", delUuids: ["2", "3"] })).toBe(RET.Success);
  // Spent copies can still be looked up, with count 0. Uuid 4 is whole, so the refused requests
  // took nothing.
  expect(["1", "2", "3", "4"].map((uuid) => book().getBookItemByUuid(uuid)!.count)).toEqual([1, 0, 0, 1]);
  expect(await ask("Decompose", { ids: ["4", "6"] })).toBe(RET.Success);
  // New ones never take the number of one that is gone.
  expect(await ask("Rebirth", { uuid: "1" })).toBe(RET.Success);
  // Uuid 1 keeps its number through the rebirth. Its four copies come back as 8 to 11, although 2,
  // 3, 4 and 6 are gone.
  expect(
    book()
      .getBookBagData()
      .map(({ uuid }) => Number(uuid)),
  ).toEqual([5, 1, 7, 8, 9, 10, 11]);
});

test("whoever takes a vehicle leaves the old one, and an exchange works from either side", async () => {
  park([[DONKEY, 1, 1, 102], [BIKE], [BOAT, 1, 1, 103]]);
  // Uuid 3 has a rider, and BindBook takes free vehicles only; for a ridden one there is the
  // exchange below.
  expect(await ride("BindBook", { heroId: 102, bUuid: "3" })).toBe(RET.Refused);
  expect(await ride("BindBook", { heroId: 102, bUuid: "2" })).toBe(RET.Success);
  expect([riders(), book().getBookItemByUuid("1")!.heroId]).toEqual([
    [
      [102, "2"],
      [103, "3"],
    ],
    null,
  ]);
  // Hero 104 walks. The first exchange hands uuid 3 over to 104, and the second, with the sides
  // turned, brings it back to 103.
  for (const [newId, oldId] of [
    [104, 103],
    [103, 104],
  ])
    expect(await ride("ExchangeBiHeroBook", { newId, oldId })).toBe(RET.Success);
  expect(riders()).toEqual([
    [102, "2"],
    [103, "3"],
  ]);
  // Hero 102 left uuid 1 for uuid 2 above, so just the second request names the vehicle that is
  // ridden.
  expect(await ride("UnbindBook", { heroId: 102, bUuid: "1" })).toBe(RET.Refused);
  expect(await ride("UnbindBook", { heroId: 102, bUuid: "2" })).toBe(RET.Success);
  expect(riders()).toEqual([[103, "3"]]);
});

test("a vehicle counts in power, on the hero's sheet and in battles, the same on both sides", async () => {
  park([[DONKEY, 3, 12]]);
  const heroes = getModel("HeroesModel");
  // Attack is the attribute to watch: the levels of a kind with lx 1, such as DONKEY, add attack
  // and no hit points.
  const now = () => {
    const hero = heroes.getDataById(102)!;
    return { power: heroes.getHeroPower(hero), atk: heroes.getHeroBaseAttr(hero).atk };
  };
  const before = now();
  expect(await ride("BindBook", { heroId: 102, bUuid: "1" })).toBe(RET.Success);
  const after = now();
  expect([after.power > before.power, after.atk > before.atk]).toEqual([true, true]);
  expect(getModel("FormationModel").getPveGridPowerByHeroId(102)).toBe(after.power);
  // The server's fighter carries the vehicle as kind, star and level alone, without uuid or count.
  game.change(({ player, now }) => {
    const fighter = Object.values(fighterOf(player, now).hero!).find((hero) => hero!.id === 102);
    expect(fighter!.bookItem).toEqual({ id: DONKEY, star: 3, level: 12 });
  });
});

test("the first vehicle comes by mail when the garage opens, once, and drives up when it is taken", async () => {
  const letters: number[][] = [];
  game = play(({ player }) => void (player.battle.stageId = 70121));
  const count = () =>
    game.change(({ own }) => {
      const withBike = own.mails.filter(({ attach }) => attach.some(({ id }) => id === BIKE));
      letters.push(withBike.map(({ uid }) => uid));
    });
  count();
  // Counted at stages 70121, 70122 and 70123: no letter, then one, and still one, so the next
  // stage does not send it again.
  for (let won = 0; won < 2; won++) {
    game.change(({ player }) => void player.battle.stageId++);
    count();
  }
  expect(letters.map(({ length }) => length)).toEqual([0, 1, 1]);
  await openScreen("BookRecycleListDialog");
  send("MailServer", "Take", { uid: letters[1]![0] }, (rewardData) => showRewardView({ rewardData }));
  // Showing the reward of the mail has to lead to the view of the new vehicle by itself.
  await until(() => view().getCurViewName() === "BookGetView");
  expect(book().getListData().map(short)).toEqual(["1x1"]);
});

test("from the garage onto a hero: a free one is taken, another's is exchanged", async () => {
  park([[DONKEY, 1, 1, 102], [BOARD], [BOAT, 1, 1, 103]]);
  const choose = async (at: number) => {
    const garage = await openScreen("BookListView", { heroId: 102, bookUuid: "1" });
    tap(garage.ui.rides.cells[at]!.ui.thing);
    await until(() => view().getCurDialogName() === "BookChangeDialog");
    tap((view().getCurDialog() as unknown as View<"BookChangeDialog">).ui.go);
    // The garage closes once the choice is through; the next round must not start earlier, as it
    // builds on the new riders.
    await until(() => garage._closeFlag);
  };
  // Cell 1 is the free BOARD, so hero 102 now rides uuid 2. Cell 0 is the BOAT of hero 103, and
  // the exchange leaves uuid 2 to 103.
  await choose(1);
  await choose(0);
  expect(riders()).toEqual([
    [102, "3"],
    [103, "2"],
  ]);
});

test("a free ride for whoever walks lights the tab, without any gear to raise", () => {
  const glows = (rides: Ride[]) => {
    park(rides);
    game.change(({ player }) => {
      player.bag.items = player.bag.items.filter(({ id }) => id !== EQUIP_ITEM);
    });
    return getModel("HeroesModel").bottomEquipBtnRed();
  };
  expect(glows([])).toBe(0);
  // Without a vehicle of one's own, any free one counts, so a single BOARD lights up each seated
  // hero.
  expect(glows([[BOARD]])).toBe(HeroesUtils.seated().length);
});

test("old ones are taken apart: by hand, all simple ones at once, and never a precious one unasked", async () => {
  // The stored choice ticks the simple ones as soon as the dialog opens. It outlives a test, so it
  // has to be set before opening.
  platform.storage.set("selectAllUnderPurpleColorBook", "true");
  park([[BOARD], [TRIKE], [DONKEY], [BOAT], [BIKE, 1, 1, 102]]);
  const dialog = await openScreen("BookRecycleListDialog");
  const { rides, all, go, yields } = dialog.ui;
  const ticks = () => rides.cells.map(({ ui }) => ui.tick.visible);
  // Four cells for five vehicles, because the ridden BIKE is not offered. The first is the BOAT,
  // which stays without a tick.
  expect([ticks(), yields.visible]).toEqual([[false, false, true, true], true]);
  tap(rides.cells[0]!.ui.thing);
  // Takes the ticks off the simple ones and stores that choice, but leaves the BOAT, which was
  // ticked by hand.
  tap(all);
  expect([ticks(), platform.storage.get("selectAllUnderPurpleColorBook")]).toEqual([
    [true, false, false, false],
    "false",
  ]);
  tap(go);
  await until(() => view().getCurDialogName() === "Wd1_1");
  // Nothing may be sent before the question about the precious one is answered with ok.
  expect(net.sent).toEqual([]);
  tap((view().getCurDialog() as unknown as View<"Wd1_1">).ui.ok);
  await until(() => net.sent.length);
  expect(net.sent.map(([, method, request]) => [method, request])).toEqual([["Decompose", { ids: ["4"] }]]);
  await until(() => rides.cells.length === 3);
});

test("whoever chooses another one while the line is down keeps it", async () => {
  platform.storage.set("selectAllUnderPurpleColorBook", "false");
  park([[BOARD], [TRIKE], [DONKEY]]);
  const { rides, go } = (await openScreen("BookRecycleListDialog")).ui;
  // With the line cut, the first request stays unanswered while the choice moves from cell 1 to
  // cell 2 and `go` is tapped again.
  net.cut(true);
  tap(rides.cells[1]!.ui.thing);
  tap(go);
  tap(rides.cells[1]!.ui.thing);
  tap(rides.cells[2]!.ui.thing);
  tap(go);
  await reconnect();
  // Read from the server's own data: two taps on `go`, but just one of the three vehicles is gone.
  expect(game.game.read(game.id).data.book.items).toHaveLength(2);
});

test("500 vehicles scroll without a new cell", async () => {
  // Levels start at 2, so no two vehicles merge into one entry and the list really has 500.
  park(Array.from({ length: 500 }, (_, i): Ride => [DONKEY + (i % 10), 1 + (i % 6), 2 + (i % 9)]));
  const { rides } = (await openScreen("BookListView", { heroId: 102, bookUuid: "" })).ui;
  const made = () => rides.viewController.cells.length;
  rides.scrollTo(30);
  wait(50);
  // Counted after the first scroll has settled; from here on, cells must be reused and not made.
  const cells = made();
  for (let at = 30; at < 500; at += 7) {
    rides.scrollTo(at);
    wait(20);
  }
  expect(made()).toBe(cells);
  expect(cells).toBeLessThan(30);
});
