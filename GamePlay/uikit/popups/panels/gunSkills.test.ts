import { expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import "#testing";
import { gunSkills, shownSkill } from "./gunSkills";

const GUN = 1000;

test.each([
  ["its first skill", 0, 1, 0],
  ["the next one when a single star is missing", 4, 1, 1],
  ["the one it has reached", 5, 2, 1],
  ["the last", 30, 2, 2],
])("a main gun shows %s", (_, star, level, index) => {
  vi.spyOn(getModel("HeroesModel"), "getGunDataById").mockReturnValue({ id: GUN, star, power: 0 });
  expect(tab.heroBase[GUN]!.mainGun!.map(([from]) => from)).toEqual([0, 5, 12]);
  expect(shownSkill(GUN)).toEqual({ level, skill: gunSkills(GUN)[index]!.skill });
});
