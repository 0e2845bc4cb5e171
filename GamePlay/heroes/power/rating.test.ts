/*
 * Checks the team rating against the tables and against ratios worked out by hand. The helpers
 * build one hero with a million attack and rate a team of that hero alone, so a test changes one
 * thing and compares it with the plain rating. The content tables must be filled before any rating
 * is made.
 */
import { beforeAll, expect, test } from "vitest";
import { fillTab, tab } from "#content/tab";
import { tables } from "#content/tables.gen";
import type { PlayerData } from "#main/playerData";
import { newAttrs } from "../../battle/fighters/attrs";
import { BattleAttr } from "../../battle/sim/enums";
import { type Rated, teamRating } from "./rating";

beforeAll(() => fillTab(tables));

const HERO = 102;
const hero = (star = 1, more: [BattleAttr, number][] = []): Rated => {
  const attr = newAttrs();
  for (const [attribute, value] of [[BattleAttr._atk_, 1e6], ...more] as const) attr[attribute] = value;
  return { id: HERO, star, bookId: "7", attr };
};
const rate = (who = hero(), data: object = {}, skills: number[] = []) =>
  teamRating({ skills: Object.fromEntries(skills.map((id, i) => [i + 1, { id }])) }, [who], data as PlayerData);

test("a team is worth its attributes by what its heroes are", () => {
  const { as, qu, lb1 } = tab.heroBase[HERO]!;
  // Star 4 by quality by job row; with no skills, vehicle, union or treasures given, nothing is
  // added to it.
  const worth = tab.zz[4]!.xj * tab.zz[qu]!.pz * tab.zz[lb1]!.zyxs;
  expect(rate(hero(4))).toBe(Math.floor(((1e6 * as) / 100) * worth));
  const doubled: [BattleAttr, number][] = [
    [BattleAttr._atk_pro_, 1000],
    [BattleAttr._def_, 500],
    [BattleAttr._dodge_, 1000],
  ];
  // Three doublings: 1 + 1000 per mille of attack, 1 + 0.002 * 500 of defence and 1 + 1000 per
  // mille of dodge, so 2 * 2 * 2 = 8.
  expect(rate(hero(4, doubled)) / rate(hero(4))).toBeCloseTo(8);
  // An increase for attacks alone counts by half: 1 + 0.5 * 1 = 1.5.
  expect(rate(hero(4, [[BattleAttr._atkDemageInc_, 1000]])) / rate(hero(4))).toBeCloseTo(1.5);
});

/**
 * A function, because cases are collected before beforeAll has filled the tables.
 */
const suitOf = () => tab.treasureSuit[11]!.treasure;
test.each<[string, data: () => object, skills?: number[]]>([
  ["the union's science", () => ({ guildTech: { careerInfo: { 1: { skillUpId: 10003 } } } })],
  ["a vehicle", () => ({ book: { items: [{ uuid: "7", id: 107001, star: 3 }] } })],
  ["a skill to cast", () => ({}), [4]],
  [
    "a whole suit of treasures",
    () => ({ Treasures: { treasure: Object.fromEntries(suitOf().map((id) => [id, { star: 2 }])) } }),
  ],
])("%s counts", (_, data, skills) => {
  expect(rate(hero(), data(), skills)).toBeGreaterThan(rate());
});
test("a suit that lacks one treasure does not", () => {
  expect(rate(hero(), { Treasures: { treasure: { [suitOf()[0]!]: { star: 9 } } } })).toBe(rate());
});
test("of vehicles with the same star the rarer one counts more", () => {
  // Taking off the plain rating leaves the vehicle's part; with equal stars, the two gains differ
  // only by the factor of their colour.
  const gain = (id: number) => rate(hero(), { book: { items: [{ uuid: "7", id, star: 3 }] } }) - rate();
  const [one, other] = [107001, 107010].map((id) => tab.zz[tab.weaponY[id]!.color]!.scpz) as [number, number];
  expect(gain(107010) / gain(107001)).toBeCloseTo(other / one, 5);
});
