// Two players through a whole day, from Saturday morning on, by taps alone.
import { afterAll, beforeAll, expect, test } from "vitest";
import { BUN_CHIPS, VOUCHER } from "#content/items";
import { tab } from "#content/tab";
import { payout } from "../GamePlay/pvp/championship/bets";
import { atWar } from "../GamePlay/unionwars/war/sampleWar";
import { Clock } from "../server/Clock";
import { grow } from "../server/company/growth";
import { unionOf } from "../server/features/guild/unions";
import { partOf } from "../server/features/guild/war/state";
import { grant } from "../server/features/items";
import { decided } from "../server/features/warRoll/bets";
import type { Seen } from "./eyes";
import { type Hosted, startHosted } from "./hosted";
import { everywhere, goRound } from "./round";
import { placeOf, Visitor } from "./visitor";

/**
 * The stage both players are grown to. A fight about work lifts whoever fights to twice this, 180,
 * and brings them back to 90 afterwards.
 */
const STAGE = 90;
/**
 * The guide has eight steps and stands at 9 once they are done, so no finger leads these two.
 */
const GUIDED = 9;
/** A day's round, without its fights. */
const MOST_TAPS = 200;
/** Its price in vouchers. */
const STARTER = 6;
/** What each of them brings along. */
const [VOUCHERS, CHIPS] = [100, 1000];
/** It stands still until the test moves it. */
const clock = new Clock(() => 0);
// Has to be set before beforeAll runs, which hands this same clock to the server.
clock.set(clock.read("2027-03-13 07:00"));

let hosted: Hosted;
beforeAll(async () => {
  hosted = await startHosted({ clock, openTime: clock.read("2027-02-15") });
}, 300_000);
afterAll(() => hosted?.end());

/**
 * Asked for anew each time, because hosted is set only in beforeAll and a restart puts another
 * server in its place.
 */
const game = () => hosted.server.game;
/**
 * The name ties a page to its player on the server: visit enters it before the page exists, and
 * later looks rely on getting the same id for it.
 */
const idOf = ({ name }: { name: string }) => game().enter(name);
const data = (who: Visitor) => game().read(idOf(who)).data;
const count = (who: Visitor, item: number) => data(who).bag.items.find(({ id }) => id === item)?.count ?? 0;
const opens = (name: string) => (seen: Seen) => placeOf(seen).includes(name);

async function visit(name: string, locale: string): Promise<Visitor> {
  const id = idOf({ name });
  // Prepared on the server before the page opens, so that the first login already finds a grown
  // player past the guide, with vouchers and chips in the bag.
  game().change(id, (call) => {
    atWar(call);
    grow(call.player, STAGE, id);
    call.player.guide = GUIDED;
    // Nothing of the street is news.
    for (const id of Object.keys(tab.systemOpen).map(Number)) call.player.clDBSave.systemOpen[id] = true;
    grant(call, [
      [VOUCHER, VOUCHERS],
      [BUN_CHIPS, CHIPS],
    ]);
  });
  // With a context for each player, cookies and storage of one login cannot reach the other.
  const context = await hosted.browser.context({ locale, viewport: { width: 360, height: 780 } });
  return Visitor.come(await context.newPage(), hosted.address, name);
}
async function moveTo(time: string): Promise<void> {
  // One past the given time, so that whatever falls due at that very moment already lies behind.
  clock.set(clock.read(time) + 1);
  // Each poll lets the game catch up before asking whether it is still busy. The clock stands
  // still meanwhile, so no new time is added while the test waits.
  const isBusy = () => {
    game().catchUp();
    return game().isBusy;
  };
  await expect.poll(isBusy, { timeout: 300_000 }).toBe(false);
}

/**
 * The taps that lead to the page of work. The last one is the third tile of the track, since [2]
 * counts from zero.
 */
const toWork = ["tex/ui/icon/phone", "tex/ui/icon/friends", "_foot/tabs/track/[2]/tile"];
/** With one whom they surely beat. */
async function fightAboutWork(player: Visitor): Promise<void> {
  game().change(idOf(player), ({ player, id }) => grow(player, 2 * STAGE, id));
  await player.open("Formation_Employ", "/challenge");
  await player.open("EmployBattleView", "foot/start");
  await player.tap("/skip");
  // Only a won fight gets past this line, which is why the player was grown first.
  await player.until(opens("BattleWinDialog"), "the end of the fight");
  // Taken back, because the two fight each other in turn: Bruno at 180 surely beats Anna only if
  // she is at 90 again.
  game().change(idOf(player), ({ player, id }) => grow(player, STAGE, id));
}
async function hire(employer: Visitor, helper: Visitor): Promise<void> {
  const isThere = ({ targets, dialog }: Seen) => !dialog && targets.some(({ key }) => key.endsWith("/find"));
  await employer.at(toWork, isThere);
  await employer.open("EmployDialog", "/find");
  await employer.write("_search/wanted", helper.name);
  await employer.tap("_search/search");
  await employer.open("OtherPlayerDialog", "/hire");
  await fightAboutWork(employer);
}
/**
 * Called on the one who was hired. Getting free takes a fight just as hiring does, so it ends in
 * the same steps.
 */
async function breakFree(helper: Visitor): Promise<void> {
  const isThere = ({ targets, dialog }: Seen) => !dialog && targets.some(({ key }) => key.endsWith("/breakFree"));
  await helper.at(toWork, isThere);
  await helper.open("OtherPlayerDialog", "/breakFree");
  await fightAboutWork(helper);
}
async function fightForGuild(player: Visitor): Promise<void> {
  await player.at(["_tabs/tab6", "tex/union/house/3"], opens("UnionGvgView"));
  await player.open("UnionGvgFightView", "_all/fight");
  // Six posts of the other side are named at once, [0] to [5], so the test does not depend on a
  // particular one.
  await player.open("OtherPlayerGvGDialog", ...[0, 1, 2, 3, 4, 5].map((i) => `theirs/content/[${i}]/post`));
  await player.open("Formation_Clash", "/fight");
  await player.open("UGvgBattleView", "foot/start");
  await player.tap("/skip");
  // No victory is asked for here, unlike in a fight about work: the test counts the attack,
  // whoever wins.
  await player.until(opens("Dialog"), "the end of the fight");
}
async function bet(player: Visitor): Promise<void> {
  await player.at(["_tabs/tab5", "tex/hub/cup"], opens("RollWarMainView"));
  await player.tap("/betRed", "confirm");
  // The tap returns before the server has the bet, so its own record is polled until it shows the
  // stake of 100.
  await expect.poll(() => data(player).warRoll.guess.myBetNum).toBe(100);
}
async function talk(one: Visitor, other: Visitor): Promise<void> {
  await one.at(["BattleUIView/ticker"], opens("ChatDialog"));
  await one.write("input/line", "Dumplings at noon?");
  await one.tap("input/send");
  await other.at(["BattleUIView/ticker"], ({ targets }) =>
    targets.some(({ shows }) => shows.includes("Dumplings at noon?")),
  );
}
async function buyStarter(player: Visitor): Promise<void> {
  await player.at(["tex/ui/item/bento"], opens("FirstRcgView"));
  await player.tap("buy", "_buttons/pay");
  // Waits only until some vouchers are gone. That it was exactly the price is checked at the end
  // of the test: 100 - 6 = 94.
  await expect.poll(() => count(player, VOUCHER), { timeout: 60_000 }).toBeLessThan(VOUCHERS);
}
const attacks = (player: Visitor): number =>
  game().look((world) => {
    // Works only for a player whose guild takes part in the war and who is listed among its
    // people; otherwise it throws.
    const call = world.for(idOf(player))!;
    return partOf(world, unionOf(call)!.guildId)!.own.people[call.id]!.attacks;
  });
/** What the bets that are decided bring, and what there is. */
const won = (player: Visitor): number =>
  game().look((world) => decided(world.for(idOf(player))!).reduce((sum, guess) => sum + payout(guess), 0));

/**
 * Filled by the first test and played on by the second, which therefore cannot run alone or before
 * it.
 */
let both: Visitor[];
test("two players talk, buy, hire each other, fight for their guild and bet; all of it counts once", {
  timeout: 600_000,
}, async () => {
  both = await Promise.all([visit("Anna", "en"), visit("Bruno", "de")]);
  const [anna, bruno] = both as [Visitor, Visitor];
  await Promise.all(both.map((player) => player.enter()));
  await talk(anna, bruno);
  await buyStarter(anna);
  await hire(anna, bruno);
  expect(data(anna).employ.employees.map(({ id }) => id)).toEqual([idOf(bruno)]);
  await breakFree(bruno);
  await hire(bruno, anna);
  // The roles have changed: Bruno now employs Anna, and her own list is empty again because he
  // broke free.
  expect([data(bruno).employ.employees.map(({ id }) => id), data(anna).employ.employees]).toEqual([[idOf(anna)], []]);

  await moveTo("2027-03-13 13:00");
  // Read after the jump to 13:00, so that the difference holds nothing but the one fight of each.
  const before = both.map(attacks);
  await Promise.all(both.map(fightForGuild));
  expect(both.map(attacks)).toEqual(before.map((times) => times + 1));

  await moveTo("2027-03-13 20:00");
  await Promise.all(both.map(bet));
  // The bets are placed at 20:00 and looked at again at 21:30, when they are to be decided.
  await moveTo("2027-03-13 21:30");
  for (const player of both) {
    await player.at(["_tabs/tab5", "tex/hub/cup"], opens("RollWarMainView"));
    // The winnings are worked out once, while the bag is read again and again until it holds them.
    // They are reckoned against the 1000 chips from the start, so a stake that is paid twice or
    // not at all would show.
    await expect.poll(() => count(player, BUN_CHIPS), { timeout: 60_000 }).toBe(CHIPS + won(player));
  }
  expect([count(anna, VOUCHER), count(bruno, VOUCHER)]).toEqual([VOUCHERS - STARTER, VOUCHERS]);
  expect(both.flatMap(({ errors }) => errors)).toEqual([]);
});

test("they go through every open door, and a day's round takes few taps", { timeout: 600_000 }, async () => {
  // Gives a function rather than the goods themselves, so that a round can read them afresh
  // whenever it needs to.
  const goods = (who: Visitor) => () => {
    const { bag, chest, heroes } = data(who);
    const items = [...bag.items, ...chest.box].map(({ id, count }) => [id, count]);
    return { ...Object.fromEntries(items), heroes: Object.keys(heroes.hero).length };
  };
  for (const { taps } of await Promise.all(both.map((player) => goRound(player, goods(player)))))
    expect(Object.keys(taps)).toEqual(expect.arrayContaining(everywhere));
  // The round before this was still on Saturday evening and only had to reach every place. The
  // taps are counted in this one, on a new day.
  await moveTo("2027-03-14 07:00");
  const rounds = await Promise.all(both.map((player) => goRound(player, goods(player), true)));
  for (const { taps, calling } of rounds) {
    // The limit holds for each player alone: the taps of all places are added up, but not those of
    // both players.
    const all = Object.values(taps).reduce((sum, one) => sum + one, 0);
    console.log(`a day's round: ${all} taps, ${JSON.stringify(taps)}; still calling: ${calling}`);
    expect(all).toBeLessThanOrEqual(MOST_TAPS);
  }
  expect(both.flatMap(({ errors }) => errors)).toEqual([]);
});
