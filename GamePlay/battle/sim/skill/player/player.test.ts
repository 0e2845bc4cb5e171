/*
 * Plays small battles to check player skills: when a tap is cast and recorded, how linked and
 * added skills follow, and what damage, totems, buffs and summons come out. Each test builds a
 * battle with scene, taps through addCastPlayerSkill, moves time on with runTo and compares the
 * state. Unless a test changes TickFrame, the battle steps by 34, which is why the expected times
 * are multiples of 34, plus a cooldown where castT is checked.
 */
import { expect, test } from "vitest";
import type { BattleInfo } from "../../types";
import { TestBattle, type TestRows } from "../testBattle";
import { getPlayerSkillPoints } from "./points";

type Row = NonNullable<TestRows["playerSkills"]>[number];

/** Camp 1 has player skills 1 and 2 in its first slots and may have more; both sides have a hero, camp 2 a pawn too. */
function scene(row: Row = {}, more: TestRows = {}, info: Partial<BattleInfo> = {}) {
  // Slots count from 0 and ids from 1, so slot 0 holds skill 1.
  const skills = [
    { id: 1, level: 1 },
    { id: 2, level: 1 },
  ];
  // Rows in `more.playerSkills` come last and can replace rows 1 and 2.
  const battle = new TestBattle(
    { ...more, playerSkills: { 1: row, 2: {}, ...more.playerSkills } },
    { fighters: [{ skills, ...info.fighters?.[0] }, {}], ...info, ...(info.fighters && { fighters: info.fighters }) },
  );
  // The order of creation matters: the hero gets id 1 and the pawn id 2, which the table of points
  // relies on.
  const hero = battle.hero(1, 19, 20);
  const pawn = battle.pawn(19, 30);
  // Side attributes are taken from the hero, so amounts by the side's attack or hit points follow
  // from its values.
  battle.totalAttr[1].set(hero.attr);
  return { battle, hero, pawn };
}

const recorded = (battle: TestBattle) => [...battle.skillOperate].map(([tick, { index }]) => [tick, index]);

test("tells why a skill cannot be cast, and casts in the next tick", () => {
  const { battle } = scene({ cdPre: [100], cd: [1000] });
  const [skill] = battle.playerSkills[1];
  expect(battle.addCastPlayerSkill(0, 1)).toBe(3);
  battle.runTo(102);
  expect(battle.addCastPlayerSkill(0, 1)).toBe(1);
  battle.runTo(136);
  // The tap at 102 is cast at 136, so the skill is ready again at 136 + 1000 = 1136.
  expect([skill!.castT, recorded(battle), battle.addCastPlayerSkill(0, 1)]).toEqual([1136, [[136, 0]], 4]);
  Object.assign(skill!, { unLock: false });
  expect(battle.addCastPlayerSkill(0, 1)).toBe(2);
});

test("a tap is cast in the next tick that runs, before what comes by itself; of two taps the later", () => {
  const { battle } = scene();
  battle.autoCastSkill[1] = true;
  battle.runTo(68);
  // The doubled step makes 136 the next tick after 68, so both taps fall between two updates and
  // the second replaces the first.
  battle.TickFrame = 68;
  battle.addCastPlayerSkill(0, 1);
  battle.addCastPlayerSkill(1, 1);
  battle.runTo(136);
  expect(recorded(battle)).toEqual([[136, 1]]);
  battle.runTo(600);
  // Slot 0, whose tap was lost, is later cast by itself.
  expect(recorded(battle).map(([, slot]) => slot)).toEqual([1, 0]);
});

test("who taps a skill just before it casts itself casts it once, also when the battle slows down", () => {
  const { battle } = scene();
  battle.autoCastSkill[1] = true;
  battle.TickFrame = 68;
  battle.runTo(136);
  // The shorter step brings the tap to 170, ahead of the tick the automatic cast was waiting for.
  // castRequested then cancels that one, so slot 1 appears once.
  battle.TickFrame = 34;
  battle.addCastPlayerSkill(1, 1);
  battle.runTo(600);
  expect(recorded(battle)).toEqual([
    [170, 1],
    [238, 0],
  ]);
});

test("a replay casts what was recorded, in place of what comes by itself", () => {
  const { battle } = scene({}, {}, { frames: { skill: new Map([[102, { index: 0 }]]) } });
  const enemy = { id: 2, level: 1 };
  battle.battleInfo.fighters[1] = { skills: [enemy] };
  battle.fillPlayerSkills(2);
  battle.autoCastSkill[2] = true;
  battle.runTo(200);
  // The enemy's own cast gives way to the recorded one at 102 and comes at 170, which with a
  // cooldown of 10000 makes 10170. It is not recorded, since that is done for camp 1 alone.
  expect([recorded(battle), battle.playerSkills[2][0]!.castT]).toEqual([[[102, 0]], 10170]);
});

test("linked skills follow their own, added ones cast themselves, passive ones once at the start", () => {
  const playerSkills = { 1: { skills: [3] }, 3: {}, 4: { cd: [500] }, 5: { bs: 1 as const } };
  const fighter = {
    skills: [{ id: 1, level: 2 }],
    addPlayerSkills: [
      [4, 1],
      [5, 3],
    ] as [number, number][],
  };
  const { battle } = scene({}, { playerSkills }, { fighters: [fighter, {}] });
  const slots = () =>
    battle.playerSkills[1].flatMap((skill, slot) => (skill ? [[slot, skill.id, skill.lv, skill.castT]] : []));
  // The linked skill takes the level of the skill it hangs on, here 2; added ones bring their own.
  // Both kinds lie behind the player's own slots.
  expect(slots()).toEqual([
    [0, 1, 2, 0],
    [5, 3, 2, 0],
    [6, 4, 1, 0],
    [7, 5, 3, 0],
  ]);
  battle.runTo(34);
  battle.addCastPlayerSkill(0, 1);
  battle.runTo(102);
  // The tap is cast at 68 and the linked skill with it. The passive one was cast at 34, and skill
  // 4 at 102, which with its cooldown of 500 gives 602.
  expect(slots()).toEqual([
    [0, 1, 2, 10068],
    [5, 3, 2, 10068],
    [6, 4, 1, 602],
    [7, 5, 3, 10034],
  ]);
  // Casts from the slots behind the player's own are left out of the record.
  expect(recorded(battle)).toEqual([[68, 0]]);
});

test("nothing is recorded of a battle that plays itself", () => {
  const { battle } = scene({}, {}, { mrzd: true });
  battle.addCastPlayerSkill(0, 1);
  battle.runTo(34);
  expect(recorded(battle)).toEqual([]);
});

// The side has 100 attack and 1000 hit points: 200 percent of attack is 200, 5 percent of hit
// points 50. Where both shares are given, the 30 percent of nh1 decides, and two stages of 200
// make 400.
test.each<[string, Row, lost: number]>([
  ["by the side's attack", { vp1: [200, 0] }, 200],
  ["by the side's hit points", { vp1: [200, 0], mh1: [1, 5, 0] }, 50],
  ["by each target's hit points", { mh1: [2, 5, 0], nh1: [2, 30, 0] }, 300],
  ["in stages", { vp1: [200, 0], dF: [0, 200] }, 400],
])("damage %s", (_, row, lost) => {
  const { battle, pawn } = scene({ auto: 3, dk1: 1, hk1: 2, ...row });
  battle.addCastPlayerSkill(0, 1);
  battle.runTo(300);
  expect([1000 - pawn.hp, battle.playerSkills[1][0]!.damageCount]).toEqual([lost, lost]);
  expect(battle.countPlayerDamageList).toEqual([{ id: 1, lv: 1, damage: lost, camp: 1 }]);
});

test("totems count for the skill that left them, and hold its report back", () => {
  const totems = {
    7: { dk1: 1 as const, va1: [50, 0] as [number, number], int: 340, time: [600, 0] as [number, number] },
  };
  const { battle, pawn } = scene({ auto: 3, ob: [[7, 100, 0, 0]] }, { totems });
  battle.addCastPlayerSkill(0, 1);
  battle.runTo(600);
  // The report itself was due at 34 + 100 = 134, so at 600 it is the totem that holds it back.
  expect([pawn.hp, battle.countPlayerDamageList.length]).toEqual([950, 0]);
  battle.runTo(850);
  expect(battle.countPlayerDamageList).toMatchObject([{ damage: 50 }]);
});

test("gives buffs in the side's name, heals, summons", () => {
  const { battle, hero } = scene(
    { auto: 4, b1: 7, bpro1: [100, 0], dk1: 2, vp1: [100, 0] },
    {
      buffs: { 7: { fr: 2, va: [100, 0] } },
      playerSkills: { 2: { auto: 4, dk1: 3, p1: [152, 2], pa1: [50, 0], pp1: [5] } },
    },
  );
  hero.hp = 500;
  battle.addCastPlayerSkill(0, 1);
  battle.runTo(34);
  const [skill] = battle.playerSkills[1];
  // Shield and healing are credited to the player skill, as no agent cast it.
  expect([hero.shields!.get(7), hero.hp, skill!.shieldCount, skill!.healCount]).toEqual([100, 600, 100, 100]);
  battle.addCastPlayerSkill(1, 1);
  battle.runTo(68);
  const summons = [...battle.summonAgents[1].values()];
  // p1 asks for two of agent 152, and 50 percent of 1000 hit points gives each 500.
  expect(summons.map(({ summonType, summonerId, hp }) => [summonType, summonerId, hp])).toEqual([
    [3, 1, 500],
    [3, 1, 500],
  ]);
});

test("another skill shortens the waiting of the side's skills and prolongs that of the other side", () => {
  const { battle } = scene(
    {},
    { skills: { 1: { cond: [36], pk: [1], dk1: 25, dkEx1: [2, undefined, 50, 0, 0, 1, 700] } } },
  );
  battle.battleInfo.fighters[1] = { skills: [{ id: 2, level: 1 }] };
  battle.fillPlayerSkills(2);
  battle.hero(1, 15, 20, [1]);
  const [first, second] = battle.playerSkills[1];
  const enemy = battle.playerSkills[2][0]!;
  second!.castT = enemy.castT = 9000;
  battle.addCastPlayerSkill(0, 1);
  battle.runTo(34);
  // The skill just cast keeps its full 34 + 10000. The other one loses half of 10000, from 9000 to
  // 4000, and the enemy's gains 700.
  expect([first!.castT, second!.castT, enemy.castT]).toEqual([10034, 4000, 9700]);
});

test.each<[string, Row, camp: 1 | 2, expected: unknown]>([
  ["enemies", { auto: 1, pc: 3 }, 1, [3, 4, 2]],
  ["the line-up's enemies", { auto: 2, pc: 3 }, 1, [3, 4]],
  ["pawns", { auto: 3 }, 1, [2]],
  ["no pawns of the other side", { auto: 3 }, 2, [[18.5, 37]]],
  ["own heroes", { auto: 5 }, 1, [1]],
  ["the middle", { auto: 6 }, 1, [[18.5, 37]]],
  ["the crowd on the left of the upper half", { auto: [8, 4, 3] }, 1, [[13, 40]]],
  ["nobody anywhere", { auto: [8, 2] }, 1, [[0, 0]]],
  ["a place", { auto: [9, [20, 30]] }, 2, [[20, 29]]],
  ["the strongest", { auto: [10, 1, 1] }, 2, [3]],
  ["beside the gun", { auto: [11, [4, 13]] }, 1, [[19, 37]]],
])("points: %s", (_, row, camp, expected) => {
  const { battle } = scene(row);
  // These two heroes get ids 3 and 4; the raised attribute makes 3 the strongest.
  battle.hero(2, 13, 40).attr[1] = 500;
  battle.hero(2, 25, 40);
  const points = getPlayerSkillPoints(battle, battle.playerSkills[1][0]!.D, camp)!;
  // Points that are agents are compared by id, bare places by their coordinates.
  expect(points.map((point) => ("id" in point ? point.id : [point.x, point.y]))).toEqual(expected);
});
