/*
 * Checks what stars cost, when awakening can go on and how a hero's power adds up. The star rules
 * are called directly; the other tests write a state into a played game and read it back through
 * HeroesModel.
 */
import { beforeEach, expect, test } from "vitest";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import "#testing";
import { wholeCrew } from "../../../server/rich";
import { type Play, play } from "../../../server/testing/play";
import { starsAhead, starsCost } from "../rules/starRules";

let game: Play;
const HERO = 105;
const model = () => getModel("HeroesModel");

beforeEach(() => {
  game = play((call) => {
    call.player.battle.stageId = 70114;
    wholeCrew(call);
  });
});

// From star 1, 35 fragments pay for two stars at 30 together; at star 30 even a million buy
// nothing.
test("fragments lead so many stars ahead", () => {
  expect(starsAhead(1, 35)).toEqual({ times: 2, costCount: 30, limitCost: 30 });
  expect(starsAhead(28, 1e6)).toEqual({ times: 2, costCount: 280, limitCost: 290 });
  expect(starsAhead(30, 1e6)).toEqual({ times: 0, costCount: 0, limitCost: 0 });
  expect([starsCost(1, 2), starsCost(28, 2)]).toEqual([30, 570]);
});

test("awakening begins at the last star, costs fragments step by step, and ends", () => {
  // Defaults reset star and awakening, and the new bag holds only this hero's fragments, so no
  // call depends on an earlier one.
  const at = (star: number, HeroAwakenId = 0, HeroAwakenProgress = 0, fragments = 0) => {
    game.change(({ player }) => {
      Object.assign(player.heroes.hero[HERO]!, { star, HeroAwakenId, HeroAwakenProgress });
      player.bag.items = [{ id: tab.heroBase[HERO]!.fr!, count: fragments }];
    });
    return [model().checkUpHang(HERO), model().getHangItemStageData(HERO)?.proStr];
  };
  expect([at(29), at(30)]).toEqual([
    [0, undefined],
    [1, undefined],
  ]);
  // With HeroAwakenId 7 and progress 2, the step needs 20 fragments: 19 give 0, 20 give 1.
  expect([at(30, 7, 2, 19), at(30, 7, 2, 20), at(30, 7, 5), at(30, 12, 3)]).toEqual([
    [0, "上道"],
    [1, "上道"],
    [0, "上道 +1"],
    [0, "上道 +5"],
  ]);
  // The next stage begins for free; after the last one there is none.
  expect([at(30, 6, 5)[0], at(30, 7, 0)[0], at(30, 30, 5, 1e6)[0]]).toEqual([1, 0, 0]);
});

test("a hero's power is the sum of its parts", () => {
  game.change(({ player: { heroes, skin } }) => {
    const grown = { star: 30, HeroAwakenId: 7, HeroAwakenProgress: 2, isActiveExclusiveWeapon: true };
    Object.assign(heroes.hero[HERO]!, { ...grown, exclusiveWeaponLevel: 2 });
    Object.assign(heroes.laird, { level: 40, stage: 4 });
    for (const seat of Object.values(heroes.grids)) {
      const equips = [1, 2, 3, 4].map((id) => ({ id, level: 12, quality: 3 }));
      Object.assign(seat!, { level: 20, stage: 2, equips });
    }
    skin.items[Number(Object.keys(tab.skin)[0])] = true;
  });
  const detail = model().getHeroPower(model().getDataById(HERO)!, undefined, undefined, undefined, true);
  const { power, heroBase, addPro, addPro2, add, equipPower, ...flat } = detail;
  const [base, level, perLevel, stageShare, stagePower] = heroBase;
  const total = (parts: number[]) => parts.reduce((sum, part) => sum + part, 0);
  // Level 20 counts perLevel 19 times, and the stage's share raises only that product.
  const grown = base + (level - 1) * perLevel * (1 + stageShare) + stagePower + equipPower;
  // The first six shares are fractions, the later ones thousandths: 50 there adds 0.05. The flat
  // parts join after both factors, so neither multiplies them.
  const all =
    grown * (1 + total(addPro.slice(0, 6)) + total(addPro.slice(6)) / 1000) * (1 + total(addPro2)) +
    total(add) +
    total(Object.values(flat));
  // A part worth 0 could drop out of the sum unnoticed, so these must be positive.
  expect([equipPower, addPro[5], addPro2[1], flat.skinPower].every((part) => part! > 0)).toBe(true);
  expect(power).toBe(Math.floor(all));
  expect(power).toBe(model().getHeroPowerById(HERO));
});
