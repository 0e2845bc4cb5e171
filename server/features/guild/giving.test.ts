// What members of a guild give each other: donations, red envelopes, help.
import { beforeEach, expect, test } from "vitest";
import { COIN_ENVELOPE, DIAMOND_ENVELOPE, DIAMONDS, GOLD, GUILD_COINS } from "#content/items";
import { HELPS_GOT, WISH_HELPS } from "#content/settings";
import { fillTab, Setting, tab } from "#content/tab";
import { tables } from "#content/tables.gen";
import type { Init, Requests, UserData } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { rpc, rpcMap } from "#proto/rpc";
import { summed } from "../../../GamePlay/shared/itemRules";
import { tornUp } from "../../../GamePlay/union/envelopes/shares";
import { Clock } from "../../Clock";
import type { Session } from "../../door/Session";
import { Game } from "../../Game";
import { memoryStore } from "../../storage/Store";
import { countOf, credit } from "../items";
import { liveAnHour, settle, turns } from "./company";
import { admit, found } from "./members";
import { addFund, memberIds, type Union, unionOf } from "./unions";

fillTab(tables);
/**
 * In milliseconds, as the clock's source is here, whereas the game's own `now` counts seconds.
 */
const [HOUR, DAY] = [3_600_000, 86_400_000];
let game: Game;
/**
 * The clock reads this variable through a closure, so adding to it moves the game's time without
 * building a new game.
 */
let now: number;
/** All in one union, with four of the company. */
let ids: [number, number, number];
/** What each of them heard of envelopes and of the fund, unasked. */
let heard: [player: number, message: string, waiting: number | undefined, fund: number | undefined][];
/**
 * Without confirmation or a limit on power.
 */
const about = { name: "A", announce: "", area: 1, avatar: 1, flag: 101, limit: { confirm: false, powerLimit: 0 } };

beforeEach(() => {
  // An afternoon.
  now = 1_800_000_000_000;
  game = new Game(new Clock(() => now), memoryStore());
  ids = ["one", "two", "three"].map((name) => game.enter(name)) as typeof ids;
  heard = [];
  for (const id of ids) {
    // Stands in for a connection and notes each push as one row. Fields that a message does not
    // carry become undefined, which lets tests filter for those that mention envelopes or the
    // fund.
    const push = (message: number, { result }: { result?: { data?: Partial<UserData> } }) => {
      const { guildP } = result?.data ?? {};
      heard.push([id, rpc[message]!.method, guildP?.redEnvelope?.redEnvCount, guildP?.today?.donateFund]);
    };
    game.sessions.set(id, { push } as unknown as Session);
    // These amounts are the base of later sums: 940 diamonds, 9500 gold and the 20,000 taken off
    // in the envelope test all start from here.
    game.change(id, (call) => {
      call.player.battle.stageId = 70150;
      credit(call, DIAMONDS, 1000);
      credit(call, GOLD, 10_000);
    });
  }
  // Founding and joining also push messages, so tests that look at `heard` empty it first.
  game.transact((world) => {
    settle(world);
    const union = found(world.for(ids[0])!, about);
    for (const id of ids.slice(1)) admit(world.for(ids[0])!, union, id);
  });
});
/**
 * Looks the union up anew on each call; a union kept from before a change may not show the change.
 */
const own = (id = ids[0]): Union => game.look((world) => unionOf(world.for(id)!)!);
const player = (id = ids[0]) => game.look((world) => world.for(id)!.player);
const has = (id: number, item: number) => game.look((world) => countOf(world.for(id)!, item));
/**
 * Acts as the first player and edits the union directly, past the rules that requests go through.
 */
const change = (by: (union: Union) => void) => game.change(ids[0], (call) => by(unionOf(call)!));
/**
 * Raised before each request, so no two requests in this file carry the same number.
 */
let sn = 0;
/** The code, and the answer. */
function ask<M extends keyof Requests["GuildServer"]>(
  id: number,
  method: M,
  fields?: Init<Requests["GuildServer"][M][0]>,
): any {
  const reply = game.answer(id, rpcMap[`Guild.${method}`]!, { ...fields, head: { sn: ++sn, guide: 1 } } as object);
  return { ...reply, code: reply.result.code };
}
/** The company goes on living. */
function live(hours: number): void {
  // Goes hour by hour and moves the clock before each step, because `liveAnHour` is given the time
  // at which that hour is played.
  for (let i = 0; i < hours; i++) {
    now += HOUR;
    game.transact((world) => liveAnHour(world, world.now));
  }
}
/**
 * Asks strictly one after another, so a later request sees what the earlier ones changed. Several
 * expectations depend on that order.
 */
const codes = (...asked: Parameters<typeof ask>[]) => asked.map((one) => ask(...one).code);

test("gifts are paid for and counted, fill the boxes of all, and each takes a box once, in order", () => {
  const [one, two] = ids;
  heard = [];
  // Two free gifts are allowed in a day; the third is refused.
  expect(codes([one, "Donate", { id: 1 }], [one, "Donate", { id: 1 }], [one, "Donate", { id: 1 }])).toEqual([
    RET.Success,
    RET.Success,
    RET.Refused,
  ]);
  // Seen from the second player, who gave nothing yet: two gifts of 20 bring the day's sum to 20
  // and 40, and the refused one brings no message with a sum.
  expect(heard.filter(([id, , , fund]) => id === two && fund).map(([, , , fund]) => fund)).toEqual([20, 40]);
  expect(ask(two, "DonateReward").code).toBe(RET.GuildDonateRewardNotEnough);
  // Adds 50 to the pot. The price of 60 shows in the 940 diamonds left of 1000, and the giver gets
  // 30 guild coins.
  const { log } = ask(two, "Donate", { id: 3 });
  expect([log.id, log.count, has(two, DIAMONDS), has(two, GUILD_COINS)]).toEqual([3, 50, 940, 30]);
  // The pot now holds 40 + 50 + 20 = 110, enough for the first box but not the second. The first
  // player having taken it does not keep the second player from taking it too.
  expect(
    codes([one, "Donate", { id: 2 }], [one, "DonateReward"], [one, "DonateReward"], [two, "DonateReward"]),
  ).toEqual([RET.Success, RET.Success, RET.GuildDonateRewardNotEnough, RET.Success]);
  expect(has(one, GOLD)).toBe(9500);
  // The log runs from the oldest gift to the newest and has no entry for refused gifts.
  expect(ask(one, "GetLog").logs.map(({ id, name }: any) => [id, name])).toEqual(
    [
      [1, one],
      [1, one],
      [3, two],
      [2, one],
    ].map(([id, who]) => [id, player(who).user.name]),
  );
  // Asked by the third player, who gave nothing and therefore has neither a sum nor a rank. The
  // others stand at 60 and 50.
  const { donate, myDonate, myRank } = ask(ids[2], "GetDonate");
  expect([donate.map(({ value }: any) => value), myDonate ?? 0, myRank ?? 0]).toEqual([[60, 50], 0, 0]);

  // Without the gold nothing is given.
  game.change(one, (call) => credit(call, GOLD, -9400));
  // The counter stays at the one paid lunch: a gift that fails for lack of gold is not counted.
  expect([ask(one, "Donate", { id: 2 }).code, player(one).guildP.coinDonate]).toEqual([RET.ItemNotEnough, 1]);
});

test("boxes that somebody left closed come by letter, once, and only for a day on which they were here", () => {
  const [one] = ids;
  // The day is marked as one on which the player was here, and 320 fills two boxes. One is taken
  // below, which leaves the second for the letter.
  game.change(one, (call) => {
    call.own.dayHere = call.clock.day();
    addFund(call, unionOf(call)!, 320);
  });
  expect(ask(one, "DonateReward").code).toBe(RET.Success);
  const boxes = () =>
    game.look((world) =>
      world
        .for(one)!
        .own.mails.filter(({ id }) => id === 32)
        .map(({ attach }) => attach),
    );
  const [, second] = tab.unionConfig[1]!.sectionAward1;
  // The first round brings the letter. In the second round the 1000 given the day before fill
  // boxes again, but the player was not here that day, so there is still just one letter.
  for (const _ of [1, 2]) {
    now += DAY;
    game.change(one, (call) => addFund(call, unionOf(call)!, 1000));
    expect(boxes()).toEqual([second!.map(([id, count]) => ({ id, count }))]);
  }
  // The count of boxes taken starts from zero again on the new day.
  expect(player(one).guildP.donateReward).toBe(0);
});

test("whoever is sent away finds the full wish and the day's full boxes in the letter, and takes no box twice", () => {
  const [head, two] = ids;
  expect(ask(two, "AcceptBeHelpedTask", { taskId: 1 }).code).toBe(RET.Success);
  // One helper is written in with all the helps a wish needs, so the wish is full without anybody
  // having to help.
  change((union) => {
    const helper = { helpPlayerName: "", helpNum: Setting[WISH_HELPS], helpTime: 0 };
    Object.assign(union.needHelpInfo.needHelpInfo[two]!.hasHelpInfo, { [head]: helper });
  });
  game.change(head, (call) => addFund(call, unionOf(call)!, 320));
  // Takes the first of the two full boxes; the letter must then hold only the second.
  expect(ask(two, "DonateReward").code).toBe(RET.Success);
  expect(ask(head, "KickMember", { targetId: two }).code).toBe(RET.Success);
  const letter = game.read(two).own.mails.find(({ id }) => id === 31)!;
  const [, second] = tab.unionConfig[1]!.sectionAward1;
  const owed = summed([...second!, tab.unionHG[1]!.reward]);
  // Compared as sets of text, so the order of the attachments does not matter. Equal items from
  // the box and the wish have been added up by `summed` before.
  expect(new Set(letter.attach.map(({ id, count }) => `${id} ${count}`))).toEqual(
    new Set(owed.map((price) => price.join(" "))),
  );
  // The same day in a new union with two full boxes. Both count as taken, the second through the
  // letter, so the next in line is the third, which 320 does not fill.
  game.transact((world) => {
    const next = found(world.for(two)!, { ...about, name: "B" });
    addFund(world, next, 320);
  });
  expect(ask(two, "DonateReward").code).toBe(RET.GuildDonateRewardNotEnough);

  // Somebody who was last here yesterday can be sent away, too.
  now += DAY;
  expect(ask(head, "KickMember", { targetId: ids[2] }).code).toBe(RET.Success);
});

test("an envelope is torn into whole shares that add up", () => {
  // The two constants push the random source to its ends. [5, 5] leaves room for nothing but ones,
  // and [6, 5] has a single unit to spare.
  for (const random of [() => 0, () => 0.999, Math.random])
    for (const [all, count] of [
      [5, 5],
      [6, 5],
      [1000, 5],
      [200, 10],
    ] as const) {
      const shares = tornUp(all, count, random);
      expect([shares.length, shares.reduce((a, b) => a + b), Math.min(...shares) >= 1]).toEqual([count, all, true]);
    }
});

test("an envelope: all hear of it, its sender takes the first share, each other one, and the last is gone only once", () => {
  const [one, two, three] = ids;
  game.change(one, (call) => credit(call, COIN_ENVELOPE, 1));
  heard = [];
  const { info } = ask(one, "SendRedEnvelope", { id: 1 });
  const id = info.id;
  expect([info.takers.length, info.selfTaken, has(one, COIN_ENVELOPE)]).toEqual([1, true, 0]);
  // The sender is missing here: with the first share taken, no envelope is left waiting for them.
  expect(heard.filter(([, , waiting]) => waiting).map(([who]) => who)).toEqual([two, three]);
  expect(ask(one, "SendRedEnvelope", { id: 1 }).code).toBe(RET.ItemNotEnough);
  expect(codes([one, "GrabRedEnvelope", { id }], [two, "GrabRedEnvelope", { id }])).toEqual([
    RET.GuildRedEnvelopeHasGrab,
    RET.Success,
  ]);
  // The sender holds a share but may not thank themselves; the second player may, once per
  // envelope.
  expect(codes([one, "SendThanks", { id }], [two, "SendThanks", { id }], [two, "SendThanks", { id }])).toEqual([
    RET.GuildThankNoMe,
    RET.Success,
    RET.GuildThankSame,
  ]);
  // Both began with 10,000 gold, so what exceeds 20,000 came out of the envelope and must equal
  // the shares shown as taken.
  const shared = has(one, GOLD) + has(two, GOLD) - 20_000;
  expect(shared).toBe(
    ask(two, "GetRedEnvelopeInfo", { id }).info.takers.reduce((sum: number, { num }: any) => sum + num, 0),
  );

  // The company leaves a share for everybody who plays.
  live(12);
  expect(player(three).guildP.redEnvelope.redEnvCount).toBeGreaterThan(0);
  // After twelve hours of the company taking shares, one is still there for the player who waited.
  expect(ask(three, "GrabRedEnvelope", { id }).code).toBe(RET.Success);
  // With the twelve hours before, 36 have passed since the envelope was sent, more than the 24 for
  // which it is good.
  now += DAY;
  game.change(two, (call) => credit(call, DIAMOND_ENVELOPE, 1));
  expect(ask(three, "GetRedEnvelopes").redEnvelopes.some((one: any) => one.id === id)).toBe(false);
});

test("wishes: one each, helped until they come true, within what a member can give and get in a day", () => {
  const [one, two, three] = ids;
  expect(codes([one, "AcceptBeHelpedTask", { taskId: 12 }], [one, "AcceptBeHelpedTask", { taskId: 1 }])).toEqual([
    RET.GuildLevelNotEnough,
    RET.Success,
  ]);
  expect(ask(one, "AcceptBeHelpedTask", { taskId: 2 }).code).toBe(RET.GuildTaskExist);
  const help = (id: number, otherPlayerId: number) => ask(id, "HelpTask", { otherPlayerId }).code;
  // Nobody helps themselves or somebody without a wish, and one helper can help the same wish
  // twice but not a third time.
  expect([help(one, one), help(one, three), help(two, one), help(two, one), help(two, one)]).toEqual([
    RET.GuildHelpCanNotHelpSelf,
    RET.GuildNoHelperTask,
    RET.Success,
    RET.Success,
    RET.GuildTaskHasHelped,
  ]);
  expect(ask(one, "BeHelpedTaskGetReward").code).toBe(RET.GuildHelpTaskNumNotEnough);
  help(three, one);
  // Tasks count helps; each pays once.
  const task = (taskId: number) => ask(two, "TaskHelpCommonTaskReward", { taskId }).code;
  // Two helps given are enough for task 2, which then pays once; task 3 is not reached yet.
  expect([task(2), task(2), task(3)]).toEqual([RET.Success, RET.Refused, RET.Refused]);
  const { jobs } = player(two).guildP.task;
  expect(jobs.find(({ id }) => id === 2)).toMatchObject({ hasTake: true, progs: [] });

  // The company helps players first, also while nobody plays.
  live(24);
  const [item, count] = tab.unionHG[1]!.reward;
  const before = has(one, item);
  const answer = ask(one, "BeHelpedTaskGetReward");
  // The helps add up to exactly what the wish needs, and the company keeps to two per helper just
  // as players do.
  const helps = Object.values(answer.info.hasHelpInfo).map(({ helpNum }: any) => helpNum);
  expect([answer.code, helps.reduce((a, b) => a + b), Math.max(...helps)]).toEqual([
    RET.Success,
    Setting[WISH_HELPS],
    2,
  ]);
  // The reward arrives once. Taking it removes the wish, so asking again finds none.
  expect([has(one, item) - before, ask(one, "BeHelpedTaskGetReward").code]).toEqual([count, RET.GuildNoHelperTask]);
  expect(ask(one, "GetHelpHistory").info.helperInfos).toHaveLength(Setting[WISH_HELPS]);
});

test("the company gives, helps and celebrates by the hour, never more than members may", () => {
  change((union) => void (union.level = 3));
  live(24);
  const union = own();
  const friends = memberIds(union).filter((id) => !ids.includes(id));
  expect(friends).toHaveLength(4);
  // A companion's gifts reach 60 a day at most. The 24 hours start in an afternoon and touch two
  // days, which makes 120 the upper bound.
  expect(friends.map((id) => union.members[id]!.contribution).every((given) => given > 0 && given <= 120)).toBe(true);
  // Each companion has made a wish, and no wish has appeared in a player's name.
  expect(Object.keys(union.needHelpInfo.needHelpInfo).sort()).toEqual(friends.map(String).sort());
  expect(Math.max(...Object.values(union.hasBeHelpedNum.hasBeHelpedNum))).toBeLessThanOrEqual(Setting[HELPS_GOT]);
});

test("after a month without anybody the company has lived through one day, not all of them", () => {
  // Just the one field that `turns` needs here, set to thirty days.
  const clock = { seconds: 30 * 86_400 } as Clock;
  let count = 0;
  for (let time = turns(0, clock, 0); time <= clock.seconds; time = turns(time, clock, 0)) count++;
  // Six turns an hour for 24 hours make 144; living through the whole month would take 4320.
  expect(count).toBe(6 * 24);
});
