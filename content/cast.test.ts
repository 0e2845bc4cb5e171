// Who the cast is, and when players meet them.
import { beforeAll, expect, test } from "vitest";
import { fillTab, tab } from "./tab";
import type { HeroBase } from "./tables/heroes/heroBase";
import type { SkillHero } from "./tables/skills/skillHero";
import { firstStage } from "./tables/stages/stage";
import { tables } from "./tables.gen";

// The helpers below are functions because `tab` is filled only here: read while the module loads,
// it would not have its rows yet.
beforeAll(() => fillTab(tables));

const owned = (type: number) =>
  (Object.values(tab.heroBase) as HeroBase[]).filter((row) => row.is && row.type === type);
const [HERO, GUN] = [1, 2];
const camps = () => Object.keys(tab.camp).map(Number);
/**
 * A slot may hold one skill or a list, or be missing. Numbers without a row in `skillBase` drop
 * out silently.
 */
const skillsOf = ({ s1, s2, s3, s4 }: HeroBase) =>
  [s1, s2, s3, s4].flat().flatMap((skill) => tab.skillBase[skill!] ?? []);

test("every camp fills a team by itself, with both ways to attack and somebody who counts twice", () => {
  for (const camp of camps()) {
    const crew = owned(HERO).filter(({ lb2 }) => lb2 === camp);
    const ways = new Set(crew.map(({ art }) => tab.heroArt[art]!.aT));
    const twice = crew.flatMap(({ lb3 }) => lb3 ?? []);
    // The camp is part of the comparison so that a failure tells which one it was. For camp 1 this
    // wants six heroes, two ways to attack, and a single `lb3` entry among them all, which is 5.
    expect([camp, crew.length, ways.size, twice]).toEqual([camp, 6, 2, [camp + 4]]);
  }
});

test("the street brings more heroes than there are seats, soon one of each camp, and a second gun", () => {
  // `n` counts stages from 1, so 1 is `firstStage` itself. The sets below count a hero once even
  // if several entries name the same one.
  const crew = (n: number) => {
    const { heroes, bench } = tab.pace[firstStage + n - 1]!;
    return [...heroes, ...bench];
  };
  expect([new Set(crew(15)).size, new Set(crew(30)).size]).toEqual([7, 10]);
  expect(new Set(crew(30).map((id) => tab.heroBase[id]!.lb2))).toEqual(new Set(camps()));
  // Adds up what stages give of the item `gun.fr`, leaving out those whose `ib` is `before` or
  // more. A gun counts as won once the sum reaches its `cn`.
  const parts = (gun: HeroBase, before: number) =>
    Object.values(tab.stage)
      .filter((stage) => stage!.ib < before)
      .flatMap(({ award = [] }: any) => award as [number, number][])
      .reduce((sum, [item, count]) => (item === gun.fr ? sum + count : sum), 0);
  expect(owned(GUN).filter((gun) => parts(gun, 20) >= gun.cn!)).toHaveLength(1);
  // Whoever plays on gets all, and stars for the one that is there from the start.
  expect(owned(GUN).filter((gun) => parts(gun, 101) >= gun.cn!)).toHaveLength(owned(GUN).length);
});

test("the friends of a bond are heroes, and whoever has its skill is one of them", () => {
  const bonds = new Map<number, string>();
  for (const hero of owned(HERO))
    for (const { name, jbid, jbmz, fh, rs = fh?.length } of skillsOf(hero)) {
      if (!jbid) continue;
      expect([name, fh, rs! <= fh!.length]).toEqual([name, expect.arrayContaining([hero.id]), true]);
      // Heroes who share a bond write to the same key, so it counts once. The total below is of
      // different names, not of keys.
      bonds.set(jbid, jbmz!);
    }
  expect(new Set(bonds.values()).size).toBe(8);
});

test("what heroes cast can be seen and heard, and so can every blow", () => {
  const BY_TIME = 1;
  const parts = owned(HERO)
    .flatMap(skillsOf)
    .map(({ skill }) => skill.flatMap(([kind, id]) => (kind === 1 ? (tab.skillHero[id] ?? []) : [])));
  const casts = parts.filter((acts) => acts.some(({ cond }) => cond[0] === BY_TIME));
  // One act that has it is enough for the whole cast. If none does, all its acts are listed: a
  // cast of three acts without `ef` gives three lines.
  const without = (has: (act: SkillHero) => unknown) => casts.filter((acts) => !acts.some(has)).flat();
  const silent = Object.values(tab.heroArt).filter((row) => !tab.sound[`${row!.art}_attack`]);
  // Compared with an empty list, so a failure prints each gap together with the place to fill it.
  expect([
    ...without(({ ef }) => ef).map(({ id }) => `looks/skills.ts: no "ef" for ${id}`),
    ...without(({ id }) => tab.sound[`skill_cast_${id}`]).map(({ id }) => `battle/sound.ts: no cast of ${id}`),
    ...silent.map((row) => `battle/sound.ts: no attack of "${row!.art}"`),
  ]).toEqual([]);
});
