import { readdirSync } from "node:fs";
import { beforeAll, expect, test } from "vitest";
import { BattleAttr } from "../GamePlay/battle/sim/enums";
import { attr } from "./attr";
import { fillTab, tab } from "./tab";
import { tables } from "./tables";

beforeAll(() => fillTab(tables));

/** Summons below are heroes. */
const firstPawn = 201;
/** Every place where a table names a row of another: [from, the ids a row names, to]. */
const references: [string, (row: any) => unknown[], string][] = [
  ["item", (r) => [...(r.get ?? []), ...(r.get1 ?? []), r.condition], "systemOpen"],
  ["itemGift", (r) => r.reward.map((pair: number[]) => pair[0]), "item"],
  ["heroBase", (r) => [r.art], "heroArt"],
  ["heroBase", (r) => [r.s1, r.s2, r.s3, r.s4].flat(), "skillBase"],
  ["heroBase", (r) => r.weapon, "weapon"],
  ["heroBase", (r) => r.mainGun?.map((tier: number[]) => tier[1]), "mainGun"],
  ["pawn", (r) => [r.heroA], "heroArt"],
  ["pawn", (r) => [r.s1, r.s2, r.s3, r.s4].flat(), "skillBase"],
  ["heroArt", (r) => r.fe, "bulletEffect"],
  ["skin", (r) => [r.heroArt], "heroArt"],
  ["mainGun", (r) => [...r.skill], "skillBase"],
  ["mainGun", (r) => [...(r.fe ?? []), ...(r.addFe ?? [])], "bulletEffect"],
  ["skillBase", (r) => r.skill.filter((part: number[]) => part[0] === 1).map((part: number[]) => part[1]), "skillHero"],
  ["skillBase", (r) => r.skill.filter((part: number[]) => part[0] === 3).map((part: number[]) => part[1]), "skillAttr"],
  ...["skillHero", "skillPlayer", "skillObject"].flatMap((from): [string, (row: any) => unknown[], string][] => [
    [from, (r) => [r.b1], "skillBuff"],
    [from, (r) => (Array.isArray(r.ob) ? r.ob.map((o: number[]) => o[0]) : [r.ob]), "skillObject"],
    [from, (r) => (r.p1?.[0] < firstPawn ? [r.p1[0]] : []), "heroBase"],
    [from, (r) => (r.p1?.[0] >= firstPawn ? [r.p1[0]] : []), "pawn"],
    [from, (r) => [r.fE], "bulletEffect"],
  ]),
  ["skillPlayer", (r) => r.skills, "skillPlayer"],
  ["skillBuff", (r) => [r.buc?.[1]], "skillBuff"],
  ["skillBuff", (r) => [r.afc], "bulletEffect"],
  ["skillAttr", (r) => r.skill?.map((s: number[]) => s[1]), "skillHero"],
  ["weaponY", (r) => r.effect, "skillBase"],
  ["heroExclusiveUp", (r) => [r.skill], "skillBase"],
  ["unionScienceA", (r) => [r.skill], "skillBase"],
  ["treasure", (r) => [r.suit], "treasureSuit"],
  ["treasureSuit", (r) => r.treasure, "treasure"],
  ["treasureSkill", (r) => r.skills?.flat(), "skillPlayer"],
  ["cycle", (r) => [...(r.mlWave ?? []).flat(), ...(r.wave ?? [])], "stageInfo"],
  ["stageInfo", (r) => (r.if_G ? [] : [...(r.npc ?? []), ...(r.building ?? [])].map((entry) => entry[0])), "pawn"],
  ["stageInfo", (r) => (r.if_G ? r.npc.map((entry: number[]) => entry[0]) : []), "group"],
  ["group", (r) => r.npc.map((line: number[]) => line[4]), "pawn"],
  ["pawnRpl", (r) => r.replace.flat(), "pawn"],
  ["stage", (r) => [r.help?.[0]], "heroNpc"],
  ["pace", (r) => r.heroes, "heroBase"],
  ["stageResjb", (r) => [r.gw1, r.mb], "pawn"],
  ["stageResjx", (r) => r.wave, "stageInfo"],
  ["stageResjx", (r) => [r.xl], "heroBase"],
  ["ghboss", (r) => [...r.wave, ...r.boss], "stageInfo"],
  ["mainBossStage", (r) => r.wave, "heroNpc"],
  ["jssy", (r) => r.wave, "stageInfo"],
];

test("every row that a table names exists", () => {
  const all = tab as any;
  const missing = references.flatMap(([from, ids, to]) =>
    Object.entries(all[from]).flatMap(([key, row]) =>
      (ids(row) ?? []).filter((id) => id && !all[to][id as string]).map((id) => `${from} ${key}: no ${to} ${id}`),
    ),
  );
  expect(missing).toEqual([]);
});

test("every table is in the list", () => {
  const files = readdirSync(`${import.meta.dirname}/tables`).map((file) => file.replace(/\.ts$/, ""));
  expect(Object.keys(tables).sort()).toEqual(files.sort());
});

test("attributes have the battle's numbers", () => {
  const named: Record<string, number> = {
    atk: BattleAttr._atk_,
    atkSpeed: BattleAttr._atkSpeed_pro_,
    blood: BattleAttr._blood_,
    guard: BattleAttr._demageDec_,
    skillGuard: BattleAttr._skillDemageDec_,
    pveGuard: BattleAttr._DPveDec_,
    vulnerable: BattleAttr._vulnerableInc_,
    hpInc: BattleAttr._HpInc_,
    finalGuard: BattleAttr._fDamageDec_,
    skillChance: BattleAttr._skill2PerAdd_,
    treasureGuard: BattleAttr._tDamageDec_,
  };
  expect(attr).toMatchObject(named);
});

test("the main line has no gaps and never gets weaker", () => {
  const ids = Object.keys(tab.stage).map(Number);
  expect(ids).toEqual(ids.map((_, i) => 70101 + i));
  expect(ids.length).toBeGreaterThanOrEqual(60);
  for (let i = 1; i < ids.length; i++) {
    const [last, next] = [tab.stage[ids[i - 1]!]!, tab.stage[ids[i]!]!];
    expect(next.level * next.morale!, `stage ${ids[i]}`).toBeGreaterThan(last.level * last.morale!);
  }
});
