/*
 * Checks how skills are explained, from the formulas in their texts to the open hint. The first
 * tests call the rules directly on the real content tables; the last opens skillStarDetail and
 * compares the screen with those same rules.
 */
import { beforeAll, expect, test } from "vitest";
import { fillTab, tab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { openScreen } from "#testing";
import { notOwned } from "../models/records";
import { heroSkills } from "../rules/heroSkills";
import samples from "../samples";
import { nextRaise } from "./nextRaise";
import { SkillUtils } from "./SkillUtils";
import { skillNumbers, skillType } from "./skillNumbers";

// The rules read their rows from tab, so it must be filled before the first test asks for a skill.
beforeAll(() => fillTab(tables));

// With ulevel 3, 10 + 3 * 5 gives 25. Results are rounded to two places, a level of 0 counts as 1,
// and a missing ulevel as 0. Whatever is no finite sum stays in the text untouched.
test.each([
  ["{10+$ulevel*5}%", { inUlevel: 3 }, "25%"],
  ["{100/3} {5/2} {4/2}", undefined, "33.33 2.5 2"],
  ["{$level*2}, {$ulevel+1}", { inLevel: 0 }, "2, 1"],
  ["{} {100/0} {alert(1)} {2+}", undefined, "{} {100/0} {alert(1)} {2+}"],
])("%s is written for a level", (text, options, expected) => {
  expect(SkillUtils.handleComSkillDesc(text, options)).toBe(expected);
});

test("a hero's skill is explained with the numbers it fights with", () => {
  // The step counts from level 1: two steps of 8.5 lift 170 to 187 at level 3, while the cooldown
  // stays.
  expect([skillNumbers(1011, 1), skillNumbers(1011, 3)]).toEqual([
    ["伤害 170%", "冷却8秒"],
    ["伤害 187%", "冷却8秒"],
  ]);
  expect(skillNumbers(1014, 2)).toEqual(["暴击 +8.8%"]);
  // One skill for each of the four types, in order.
  expect([1011, 1042, 1012, 1014].map(skillType)).toEqual([1, 2, 3, 4]);
});

test("stars raise the skills in turn, and turn the first one into another", () => {
  expect(heroSkills(101, 8, 0)[1]).toMatchObject({ skillId: 1011, level: 3, maxLevel: 9, index: 0, lock: false });
  expect(heroSkills(101, 9, 0)[1]).toMatchObject({ skillId: 1015, level: 4, index: 1 });
  // Foretells what the two lines above show: star 9 turns 1011 into 1015 at level 4.
  expect(nextRaise(101, 8, 1)).toEqual({ star: 9, level: 4, skillId: 1015 });
  expect(nextRaise(101, 30, 1)).toBeUndefined();
});

test("an awakening's levels count where a skill is explained, and a bond shows its members", async () => {
  const { ui } = await openScreen("skillStarDetail");
  expect([ui.kind.text, ui.awakening.text, ui.awakening.color]).toEqual([
    expect.stringMatching(/Lv\.8$/),
    "+2",
    "#ff7f01",
  ]);
  // Level 8 and the awakening's 2 together: the numbers must be those of level 10.
  expect(ui.worth.text).toBe(skillNumbers(1074, 10).join("   "));
  expect(ui.members.cells.map((cell) => cell.ui.memberName.text)).toEqual(
    tab.skillBase[1074]!.fh!.map((id) => tab.heroBase[id]!.name),
  );
  // A hero not owned brings no awakening levels, and skill 1011 has no bond, so both parts must be
  // hidden.
  const data = { skillId: 1011, skillData: { heroData: notOwned(101)!, skillIndex: 1 } };
  const plain = await openScreen("skillStarDetail", { ...samples.skillStarDetail, data });
  expect([plain.ui.awakening.visible, plain.ui.bond.visible]).toEqual([false, false]);
});
