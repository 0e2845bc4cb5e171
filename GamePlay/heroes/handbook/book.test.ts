/*
 * Checks the handbook from its bare rules up to requests answered by a game in the test. Each test
 * gets a fresh game with the welcome gifts, changes the player's `guidBook` where needed, and
 * reads the results through `GuidBookModel`. One test also compares the model with what battles
 * use.
 */
import { beforeEach, expect, test } from "vitest";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import "#testing";
import { type Play, play } from "../../../server/testing/play";
import { welcomeGifts } from "../../../server/welcome";
import { getGuidBookInfo } from "../../battle/fighters/collections";
import { expBetween, grown } from "./bookRules";

let game: Play;
const book = () => getModel("GuidBookModel");
const claim = () => new Promise<number>((done) => send("GuidBookServer", "TakeReward", {}, ({ code }) => done(code)));
beforeEach(() => {
  game = play(welcomeGifts);
});

// In the second case 1 + 7 makes 8; levels 0 and 1 use up 7 and leave 1. In the third, level 75
// needs no progress, so whatever is left over becomes 0.
test.each([
  ["within a level", { level: 0, exp: 1 }, 1, { level: 0, exp: 2 }],
  ["over several", { level: 0, exp: 1 }, 3 + 4, { level: 2, exp: 1 }],
  ["at the end the rest is gone", { level: 74, exp: 76 }, 9, { level: 75, exp: 0 }],
])("progress %s", (_, from, more, to) => {
  expect(grown(from, more)).toEqual(to);
});

test("the bottle fills from award to award, not from level to level, and awards are taken one by one", async () => {
  const [first = 0, second = 0, third = 0] = [1, 2, 3].map((id) => tab.handbookaward[id]!.level);
  // Puts the handbook into a given state, then reads how many awards wait and how full the bottle
  // is.
  const at = (level: number, exp: number, takenId: number) => {
    game.change(({ player }) => void Object.assign(player.guidBook, { level, exp, takenId }));
    return [book().getHasRewardNum(), book().getAwardShare()];
  };
  const need = expBetween(first, second);
  // With award 1 taken, the bottle measures from the level of award 1 to that of award 2: one
  // whole level and 2 more.
  expect(at(first + 1, 2, 1)).toEqual([0, (expBetween(first, first + 1) + 2) / need]);
  // At the third award's level with one taken, two wait and the bottle is full.
  expect(at(third, 0, 1)).toEqual([2, 1]);
  // The entries are evaluated from left to right, so each `takenId` is read after the claim before
  // it. The third claim finds no award due and is refused.
  expect([await claim(), book().takenId, await claim(), book().takenId, await claim()]).toEqual([
    1,
    2,
    1,
    3,
    RET.Refused,
  ]);
  // After the last award the bottle stays full.
  expect(at(75, 0, 30)).toEqual([0, 1]);
});

test("each star is written down once", async () => {
  const gun = Number(Object.keys(getModel("HeroesModel").getData().gun)[0]);
  const take = () =>
    new Promise<number>((done) => send("GuidBookServer", "TakeExp", { id: gun }, ({ code }) => done(code)));
  expect([await take(), await take()]).toEqual([RET.Success, RET.Refused]);
  // Turns level and rest back into total progress. It equals the worth of one hero, so the refused
  // second request added nothing.
  expect(expBetween(0, book().level) + book().getData().exp).toBe(tab.heroBase[gun]!.bookexp);
});

test("what the handbook says it adds is what battles count", () => {
  const data = { level: 12, exp: 7, takenId: 3 };
  game.change(({ player }) => void Object.assign(player.guidBook, data));
  const { attr, addPro } = getGuidBookInfo(data);
  const { atk, hp } = book().getBookAttr(book().level);
  const { atkPro, hpPro } = book().getBookAttr();
  // The battle side lists three values with nothing in the middle, hence the 0 between attack and
  // health.
  expect([
    [atk, 0, hp],
    [atkPro, 0, hpPro],
  ]).toEqual([attr, addPro]);
});

test("camps that new stars have strengthened are told once each", () => {
  const bonus = (campId: number, armyAttr: number) => ({ campId, armyAttr, baseAttr: 1 });
  const before = new Map([
    [101, bonus(1, 5)],
    [102, bonus(1, 5)],
    [103, bonus(2, 5)],
  ]);
  // Heroes 101 and 102 share camp 1, which must appear once; camp 2 is unchanged and left out. The
  // order differs from `before`, since heroes are matched by key.
  const after = new Map([
    [103, bonus(2, 5)],
    [102, bonus(1, 6)],
    [101, bonus(1, 6)],
  ]);
  expect(book().getCampChangeList(before, after)).toEqual([{ campId: 1, oldData: bonus(1, 5), newData: bonus(1, 6) }]);
});
