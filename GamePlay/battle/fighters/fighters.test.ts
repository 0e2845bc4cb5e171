/*
 * Checks how fighters and battle records are made from the server's data, going through
 * BattleUtils as callers do. The first group covers attribute sums, the second skill lists, the
 * third whole records from enterBattle. The tests run against the game's own tables, filled once
 * beforehand, so some expectations are read from rows and others are literal numbers that change
 * when the tables do. Small helpers build heroes, sides and a host that merely hands the record
 * back, so no battle is simulated.
 */
import { beforeAll, describe, expect, test } from "vitest";
import { fillTab, tab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { BattleAttr, BattleMode } from "../sim/enums";
import type { BattleInfo, SkillEntry } from "../sim/types";
import * as BattleUtils from "./BattleUtils";
import type { ServerBattleInfo, ServerFighterInfo, ServerHero } from "./server";
import type { ExtraSkill } from "./skillLists";

beforeAll(() => fillTab(tables));

const allSlots = [1, 2, 3, 4].map((Id) => ({ Id }));
const hero = (id: number, more: Partial<ServerHero> = {}): ServerHero => ({ id, level: 1, skills: allSlots, ...more });
/**
 * Seats count from 1 in the order given, as the server's keys do, while the finished record lists
 * heroes from index 0.
 */
const side = (...heroes: ServerHero[]): ServerFighterInfo => ({
  hero: Object.fromEntries(heroes.map((h, i) => [i + 1, h])),
  mainGunId: 1000,
  guns: { 1000: { star: 0 } },
});
/**
 * enterBattle returns whatever its host returns, so this host makes the record itself the result.
 */
const keep = { BattleBegin: (info: BattleInfo) => info };
/**
 * The mode is passed twice on purpose: the argument picks the mode's ground and its steps before
 * and after, while `typeId` picks the rules row inside getBattleInfo. They have to agree.
 */
const enter = (server: Partial<ServerBattleInfo> & { typeId: number }) =>
  BattleUtils.enterBattle({ seed: 1, ...server }, server.typeId, keep);

describe("attributes", () => {
  test("a new hero has exactly what its row says", () => {
    const { atk, def, hp } = tab.heroBase[104]!;
    const attrs = BattleUtils.getBaseAttr(104, 0, 0);
    // Dropping the zeros also proves that no other attribute is set. The order is that of the
    // attribute indices: attack, hit points, defence.
    expect([...attrs].filter(Boolean)).toEqual([atk, hp, def]);
  });

  test("level, stage and star of hero and lord multiply in the order that replays repeat", () => {
    const { atk, aG, aE, aSt } = tab.heroBase[104]!;
    const attrs = BattleUtils.getBaseAttr(104, 0, 9, {
      stage: 2,
      star: 3,
      lairdStage: 4,
      bookAddPro: [50, 0, 0],
      guidBookInfo: { attr: [7, 0, 0], addPro: [11, 0, 0] },
      heroHangInfo: { attr: new Float64Array(0), addPro: [13, 0, 0], addSkillLevel: 0 },
    });
    // The result is compared with toBe, without tolerance, so the factors must stay in this form
    // and order. Merging 50, 60 and 11 into 0.121 could change the last bits of the number.
    const grown = atk + 9 * aG * (1 + 120 * 0.001) + aE[1]!;
    const systems = 1 + 50 * 0.001 + 60 * 0.001 + 11 * 0.001;
    expect(attrs[BattleAttr._atk_]).toBe(grown * systems * (1 + 75 * 0.001 + 13 * 0.001) + aSt![2]! + 7);
  });

  test("equipment is worth what its worst piece is", () => {
    // The lowest of 5, 3, 4 and 5 is 3, so all four values come from row 3.
    const equips = [5, 3, 4, 5].map((quality, i) => ({ id: i + 1, level: 1, quality }));
    const { ac, dc, hc, sc } = tab.weaponM[3]!;
    expect(BattleUtils.getEquipAttrAddPro(equips)).toEqual([ac, dc, hc, sc]);
    expect(BattleUtils.getEquipAttrAddPro([])).toEqual([0, 0, 0, 0]);
  });

  test("a suit of treasures gives its skill once complete, by its lowest star", () => {
    const skills = (treasures: { [id: number]: { star: number } }) =>
      BattleUtils.getTreasureInfo(treasures).playerSkills;
    expect(skills({ 108001: { star: 3 }, 108002: { star: 2 } })).toEqual([]);
    expect(skills({ 108001: { star: 3 }, 108002: { star: 2 }, 108003: { star: 5 } })).toEqual([[4201, 2]]);
  });

  test("a streamer's breakthroughs count up to the one reached; their bonus can be left out", () => {
    const vtubers = { 1: { level: 25, breakPoint: 103 } };
    // Level 25 of this streamer is row 30025, and the breakthroughs up to 103 add 3 attack. Their
    // bonus of 100 per mille makes the factor 1.1; for hit points 18 * 1.1 = 19.8 is cut to 19.
    const [{ attack }, steps] = [tab.vtuberLevel[30025]!, 3];
    expect(BattleUtils.getVtuberInfo(vtubers).addPro).toEqual([Math.floor((attack + steps) * 1.1), 0, 19]);
    expect(BattleUtils.getVtuberInfo(vtubers, false).addPro).toEqual([attack + steps, 0, 18]);
  });

  test("main guns get only what the server grants to everybody", () => {
    const granted = (value: number) => ({ attr: [{ id: 1, value }] });
    // Each grant is a different power of ten, so the sum shows which ones applied: 1101 is
    // everybody, back row and career 3, while 11 is everybody and front row.
    const attrs = { global: granted(1), front: granted(10), back: granted(100), career: { 3: granted(1000) } };
    const given = (id: number) => BattleUtils.addBufferAttr(new Float64Array(71), { attrs }, { id })[1];
    expect([1000, 101, 105].map(given)).toEqual([1, 1101, 11]);
  });
});

describe("skills", () => {
  const ids = (entries: SkillEntry[]) => entries.map(([id]) => id);

  test.each([
    ["a locked slot gives nothing", { star: 0, skills: [{ Id: 1, lock: true }, { Id: 2 }] }, [[10120, 1]]],
    [
      "stars raise slots",
      { star: 6, skills: [{ Id: 1 }, { Id: 2 }, { Id: 3 }] },
      [
        [10110, 3],
        [10120, 3],
        [10130, 2],
      ],
    ],
    ["later stars bring the slot's next form, at most its last", { star: 30, skills: [{ Id: 1 }] }, [[10150, 9]]],
  ])("%s", (_, owner, expected) => {
    const [active] = BattleUtils.getSkillList({ id: 101, ...owner });
    expect(active.map(([id, level]) => [id, level])).toEqual(expected);
  });

  test("a skill for two heroes goes to the first two of the side", () => {
    // One list serves the three heroes, who are asked in turn, so the order of the calls decides
    // who gets the skill.
    const shared: ExtraSkill[] = [[2004, 1, undefined, 5, 2]];
    const got = [101, 102, 103].map((id) => ids(BattleUtils.getExtendSkill({ id }, [], shared).activeSkill));
    expect(got).toEqual([[20040], [20040], []]);
  });

  test("attribute skills grant one skill each, and replace only what they granted", () => {
    const grants: SkillEntry[] = [
      [21080, 1],
      [21081, 4],
    ];
    const [active] = BattleUtils.getSkillList({ id: 108 }, [[2001, 1, undefined, 4]], grants);
    expect(active.map(([id, level]) => [id, level])).toEqual([
      [20010, 1],
      [20030, 4],
    ]);
  });

  test("a hero's own attribute skills count as often as the battle says, the side's at most once", () => {
    // The stub answers 2 for whatever skill it is asked about. The hero's own skill therefore
    // appears twice, yet the side's appears once.
    const logic = { countSkillAttrFunc: () => 2 };
    const own: SkillEntry[] = [[10740, 1]];
    const got = BattleUtils.getAttrSkill([[], own], [[10240, 1]], 1, logic, tab.heroBase[107]!);
    expect(ids(got)).toEqual([10740, 10740, 10240]);
  });
});

describe("the record of a battle", () => {
  test("modes against waves have one side, the others two", () => {
    // Two sides are handed over in every case, so a count of 1 shows that the mode ignored the
    // second.
    const fighters = [side(hero(101)), side(hero(104))];
    const sides = (typeId: BattleMode, stageId: number) => enter({ typeId, stageId, fighters }).fighters.length;
    expect(sides(BattleMode.Mainline, 70101)).toBe(1);
    expect(sides(BattleMode.Tower, 30001)).toBe(1);
    expect(sides(BattleMode.Arena, 0)).toBe(2);
    expect(sides(BattleMode.Rogue, 1)).toBe(2);
    expect(sides(BattleMode.UBoss, 1)).toBe(2);
  });

  test("what a message leaves out reads as 0, and still means none", () => {
    const laird = { level: 0, stage: 0 };
    const fighters = [
      { ...side({ ...hero(101), hp: 0 }), laird },
      { hero: {}, guildBossUpHp: 0 },
    ];
    const info = enter({ typeId: BattleMode.UBoss, stageId: 1, Morale: 0, fighters });
    const [own, boss] = info.fighters;
    // Zeros become usable defaults: morale 1, gun level 1, full hit points of 100, and no raised
    // hit points for the boss.
    expect([info.morale, own!.cannon!.lv, own!.hero![0]!.hp, boss!.guildBossUpHp]).toEqual([1, 1, 100, undefined]);
  });

  test("time limit and automatic play come from the mode's rules", () => {
    const fighters = [side(hero(101)), side(hero(104))];
    expect(enter({ typeId: BattleMode.Mainline, stageId: 70101, fighters })).toMatchObject({
      cycleId: 1,
      campAddCount: 3,
    });
    // Mainline names no rules row, so no time limit is set; Arena's row holds seconds, which the
    // record turns into milliseconds.
    expect(enter({ typeId: BattleMode.Mainline, stageId: 70111, fighters }).time).toBeUndefined();
    expect(enter({ typeId: BattleMode.Arena, fighters })).toMatchObject({ time: 90000, mrzd: true, stageID: 70101 });
    // The player may take over, so it does not count as playing itself.
    expect(enter({ typeId: BattleMode.UBoss, stageId: 1, fighters }).mrzd).toBe(false);
  });

  test("every round of a match takes the next line-ups of the same record", () => {
    const server: ServerBattleInfo = {
      typeId: BattleMode.JWDuel,
      owner: [side(hero(101)), side(hero(102))],
      target: [side(hero(103)), { ...side(hero(104)), mainGunId: undefined }],
    };
    const first = BattleUtils.enterBattle(server, server.typeId, keep);
    // Entering a round raises `battleRound` on this same object but only fills in indices that are
    // missing. The test has to move the target on itself; the owner stays at line-up 0.
    server.targetIndex = 1;
    const second = BattleUtils.enterBattle(server, server.typeId, keep);
    expect(server.battleRound).toBe(2);
    expect([first, second].map((info) => info.fighters[1]!.hero![0]!.id)).toEqual([103, 104]);
    expect(second.fighters[1]!.cannon).toBeUndefined();
  });

  // Columns: heroes of the camp, highest tier allowed, expected attack and hit points. Four heroes
  // reach 30 with three tiers but 10 with one, so tiers replace each other instead of adding up.
  test.each([
    [1, 3, [0, 0]],
    [2, 3, [10, 30]],
    [4, 3, [30, 90]],
    [4, 1, [10, 30]],
    [7, 3, [60, 180]],
    [7, 4, [80, 240]],
  ])("%i heroes of a camp, up to tier %i, get the highest tier only", (heroes, tiers, [attack, health]) => {
    const gains = BattleUtils.countCampAddMap([0, heroes, 0, 0], tiers);
    expect([gains[BattleAttr._AtkInc_], gains[BattleAttr._HpInc_]]).toEqual([attack, health]);
  });

  test("a chapter boss's team shows the level and star of its stage", () => {
    // The first entry of `wave` is not part of the team. Degree 2 is added to the fighting level,
    // while the shown level and star come from the stage's own lists.
    const { wave, lv, level, star } = tab.mainBossStage[1003]!;
    const { fighters } = enter({ typeId: BattleMode.MBoss, stageId: 1003, degree: 2, fighters: [side(hero(101))] });
    expect(fighters[1]!.hero!.map((h) => h.id)).toEqual(wave.slice(1));
    expect(fighters[1]!.hero![0]).toMatchObject({
      gridId: 1,
      level: lv + 2,
      star: 0,
      showLevel: level[1],
      showStar: star[1],
      showStage: 15,
    });
    expect(fighters[1]!.hero![0]!.addSkill![0]!.length).toBeGreaterThan(2);
  });

  test("stages go through their sets of waves again and again", () => {
    // Two short ranges make the arithmetic visible. Stage 110 is 10 past the start of a set of
    // ten, so it wraps to 1; stage 126 gives 101 + 6 % 5 = 102. Stage 5 lies in neither range and
    // gets the plain name without a set.
    tab.cycleConfig = {
      1: { cStart: 100, cEnd: 119, name: "stage", cycle: [1, 10] },
      2: { cStart: 120, cEnd: 139, name: "tower", cycle: [101, 105] },
    };
    const cycles = [100, 109, 110, 126].map((id) => BattleUtils.getStageTypeById(id).cycleId);
    expect(cycles).toEqual([1, 10, 1, 102]);
    expect(BattleUtils.getStageTypeById(5)).toEqual({ stageName: "stage" });
    // `tab` is shared by the whole file, so the replaced table is filled in again.
    fillTab(tables);
  });
});
