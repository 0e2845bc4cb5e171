/*
 * Plays the guild's features against a simulated server and checks what the client's models show.
 * Each test gets a fresh game with this player and a second one, other. Changes are made on the
 * server's side, pushed as messages or given straight to the model; after the first two, wait lets
 * the news arrive before the results are read. The last tests run the rules for donation boxes,
 * wishes and the order of members on made-up data, with no guild founded.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { getModel } from "#main/ModelManager";
import { net } from "#net/fakeServer";
import type { Guild, GuildNeedHelpInfo, GuildPlayerInfo, GuildShow } from "#proto/gen/messages";
import { wait } from "#testing";
import type { Call } from "../../server/Feature";
import { admit, found, leave } from "../../server/features/guild/members";
import { type Founding, type Union, unionOf } from "../../server/features/guild/unions";
import { type Play, play } from "../../server/testing/play";
import { boxState, fillingBox, levelRow } from "./donations";
import { othersWishes } from "./helpBoard";
import { UnionLevel } from "./titles";
import { redAt } from "./village/houses";

const model = () => getModel("UnionModel");
const about: Founding = {
  name: "老街联盟",
  announce: "",
  area: 1,
  avatar: 1,
  flag: 101,
  limit: { confirm: false, powerLimit: 0 },
};
let game: Play;
let other: number;

beforeEach(() => {
  game = play();
  other = game.game.enter("other");
});
/**
 * Only for calls of players who are in a guild, as the result is taken to exist.
 */
const guildOf = (call: Call): Union => unionOf(call)!;
/** As if the line had been down: the data come whole, and a moment later what was asked for. */
function cameBack(): void {
  game.change(() => {});
  wait(100);
}

test("whoever joins, changes places and leaves: records, chat and screens follow", () => {
  const said: string[] = [];
  const chat = getModel("ChatModel");
  // Both calls are replaced by notes in said, so that their order can be checked too.
  vi.spyOn(chat, "reqExitGuildChannel").mockImplementation((id) => void said.push(`out of ${id}`));
  vi.spyOn(chat, "updateUserInfo").mockImplementation(() => void said.push("new name tag"));
  expect([model().checkHasUnion(), model().checkRedShowMain()]).toEqual([false, 0]);

  // The other player founds it, so this one joins as a plain member.
  const id = game.game.transact((world) => found(world.for(other)!, about).guildId);
  // The guild is looked up through other, since this player has none yet.
  game.change((call) => admit(call, guildOf(call.for(other)!), call.id));
  wait(100);
  expect([model().getOwnUnionId(), model().getUnionGuildData().name, model().getUnionGuildData().memCount]).toEqual([
    id,
    "老街联盟",
    2,
  ]);
  expect([model().getplayerTitle(), said]).toEqual([UnionLevel.HUIYUAN, ["new name tag"]]);

  // The leader goes while this player's line is down.
  game.game.change(other, leave);
  cameBack();
  // The last one left takes over the lead, and the count falls from 2 to 1.
  expect([model().getplayerTitle(), model().getUnionGuildData().memCount]).toEqual([UnionLevel.HUIZHANG, 1]);

  game.change(leave);
  expect([model().checkHasUnion(), model().getUnionGuildData().name]).toEqual([false, undefined]);
  // Taking over the lead added no entry; leaving gives two, the channel first and the name tag
  // after it.
  expect(said).toEqual(["new name tag", `out of ${id}`, "new name tag"]);
  vi.restoreAllMocks();
});

test("news of the union beside the records put dots on the tab, and an envelope on the street", () => {
  game.change((call) => {
    call.player.battle.stageId = 70150;
    found(call, about);
  });
  wait(100);
  expect([redAt(1), model().getRedEnvBtnVisible()]).toEqual([false, false]);
  net.push("Guild.Notify", {
    base: { level: 3, fund: 10, todayFund: 300 },
    req: { num: 2 },
    redEnvelope: { redEnvCount: 1 },
  });
  // Each part of the message lands in its own place: base gives level 3, req the 2 requests, and
  // 300 of todayFund fill two boxes, so the third is the one in progress.
  expect([model().getUnionLevel(), model().getRedReq(), model().dRewardIndex]).toEqual([3, 2, 3]);
  expect([1, 2, 3].map((box) => model().getDonateRState(box))).toEqual([1, 1, 0]);
  // Requests wait in the hall.
  expect([redAt(1), model().getRedEnvBtnVisible()]).toEqual([2, true]);
  // Hiding the envelope must leave the count as it was.
  model().setRedEnvBtnVisible(false);
  expect([model().getRedEnvBtnVisible(), model().getRedEnvCount()]).toEqual([false, 1]);
});

test("news that bring a part of the guild leave the rest as it was; who is let go without any data is gone all the same", () => {
  game.change((call) => void found(call, about));
  wait(100);
  const { guildId } = model().guild;
  const figure = { name: "A", heroId: 101 } as GuildShow;
  model().updateDataGuild({ guildId, memCount: 5, show: [figure] } as unknown as Guild);
  // There is no show in this one, so the figure from the news before must survive.
  model().updateDataGuild({ guildId, power: 9 } as Guild);
  expect([model().guild.name, model().guild.power, model().guild.show]).toEqual(["老街联盟", 9, [figure]]);
  // A count of 1 empties the figures, even though show itself isn't sent.
  model().updateDataGuild({ memCount: 1 } as Guild);
  expect(model().guild.show).toEqual([]);
  model().hasLeft();
  expect([model().checkHasUnion(), model().guild]).toEqual([false, {}]);
});

test("a wish that was claimed leaves the board, be it the last one", () => {
  game.change((call) => {
    const { needHelpInfo } = found(call, about).needHelpInfo;
    needHelpInfo[other] = { needHelpPlayerId: other, playerName: "", taskId: 1, time: 1, hasHelpInfo: {} };
  });
  wait(100);
  expect(model().getUnionHelpList()).toHaveLength(1);
  // The map is replaced by an empty one, which the client must read as no wishes left, not as
  // nothing new.
  game.change((call) => void (guildOf(call).needHelpInfo.needHelpInfo = {}));
  wait(100);
  expect(model().getUnionHelpList()).toEqual([]);
});

// In the states, 0 is not yet full, 1 full and 2 taken. With 600 donated three boxes are full and
// one of them is taken, which gives 21100, while the fourth stands at 0.4. Once all are full the
// fifth stays the answer, at 1.
test.each([
  // Fund, taken; the box that fills, how far, and the state of each.
  [0, 0, 1, 0, "00000"],
  [100, 0, 2, 0, "10000"],
  [400, 2, 3, 0.5, "22000"],
  [600, 1, 4, 0.4, "21100"],
  [1000, 0, 5, 1, "11111"],
  [5000, 5, 5, 1, "22222"],
])("boxes of the day with %i donated and %i taken", (fund, taken, box, progress, states) => {
  const row = levelRow(99);
  expect(fillingBox(fund, row)).toEqual({ box, progress });
  expect(row.section.map((_, i) => boxState(i + 1, fund, taken, row)).join("")).toBe(states);
});

test("the board: who can be helped comes first, of these who has waited longest; nobody helps too much", () => {
  const me = game.id;
  const wish = (needHelpPlayerId: number, time: number, helps = 0) =>
    ({ needHelpPlayerId, time, hasHelpInfo: { 1: { helpNum: helps } } }) as unknown as GuildNeedHelpInfo;
  // The player's own wish is left out, and so is the sixth with its 8 helps; the seventh, with 7,
  // still shows.
  const all = [wish(me, 1), wish(2, 9), wish(3, 2), wish(4, 1), wish(5, 3), wish(6, 1, 8), wish(7, 4, 7)];
  const board = (given: object, got: object = {}) =>
    othersWishes(all, me, given as never, got as never).map(({ needHelpPlayerId: id, userMax }) => `${id}:${userMax}`);
  // A userMax of 1 marks those who can be helped, here in the order of their times: 1, 2, 3, 4, 9.
  expect(board({ 3: 1 })).toEqual(["4:1", "3:1", "5:1", "7:1", "2:1"]);
  // Above a limit counts as at it.
  expect(board({ 3: 3, 4: 2 }, { 5: 17 })).toEqual(["7:1", "2:1", "4:3", "3:3", "5:4"]);
  // An entry of 11 for a player who has no wish here still marks all of them with 2, and the order
  // by time stays.
  expect(board({ 8: 11 })).toEqual(["4:2", "3:2", "5:2", "7:2", "2:2"]);
});

test("the hall's order: who is here, then titles, with probation below all", () => {
  const now = getModel("UserModel").getServerTime();
  const member = (name: string, title: number, power: number, online = false, days = 9) =>
    ({ name, title, power, online, lastLoginOut: 0, enterTime: now - 86_400 * days }) as GuildPlayerInfo;
  const members = [
    member("new", 4, 900, true, 0.5),
    member("away", 1, 999),
    member("weak", 4, 1, true),
    member("strong", 4, 2, true, 1),
    member("vice", 2, 1, true, 0),
  ];
  // The vice leader joined just now but keeps its place, as probation touches title 4 alone. After
  // one day "strong" is past it; after half a day "new" is not, and falls below "weak" in spite of
  // its 900 power. Being offline puts "away" last, though it leads.
  expect(
    model()
      .sortMember(members)
      .map(({ name }) => name),
  ).toEqual(["vice", "strong", "weak", "new", "away"]);
  expect(model().getLeaderCount(members, UnionLevel.SHIXI)).toBe(1);
});
