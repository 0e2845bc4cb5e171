import { tab } from "#content/tab";
import "#testing";
import { expect, test } from "vitest";
import { trialBattle } from "./trialBattle";

test("a trial's skills keep their own levels, and the other side stands against the player's", () => {
  const row = { skill: [1, 99_999, 2], sLv: [3, 4, 5], bskill: [3], pzy: [1000, 101, 0, 102], dengji: [50, 40, 0, 30] };
  Object.assign(tab.jssy, {
    77: { ...row, bt: 2, epzy: [1000, 103], edj: [0, 2], exj: [4, 9] },
    78: { ...row, bt: 2 },
  });
  const [own, other] = trialBattle(77)!.fighters;
  const known = Object.keys(tab.skillPlayer).map(Number);
  expect(own!.skill.filter(Boolean).every(({ id }) => known.includes(id))).toBe(true);
  expect(own!.hero).toMatchObject({ 1: { id: 101, level: 40, stage: 0 }, 3: { id: 102, level: 30 } });
  expect(own!.laird).toEqual({ level: 50, stage: 0 });
  expect(other).toMatchObject({ guns: { 1000: { star: 1 } }, hero: { 1: { id: 103, stage: 2, star: 9 } } });
  expect(trialBattle(78)).toBeUndefined();
});
