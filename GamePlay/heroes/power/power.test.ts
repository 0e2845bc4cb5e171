/*
 * Checks that the power told by the server matches what the client works out, and that whatever
 * strengthens a player raises both power and attributes. Each test starts a new game with a whole
 * crew, changes the player's data through the game and reads the result back from the heroes
 * model. Hero and main gun are measured side by side, the hero first in every pair.
 */
import { beforeEach, expect, test } from "vitest";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import "#testing";
import type { Player } from "../../../server/player";
import { wholeCrew } from "../../../server/rich";
import { type Play, play } from "../../../server/testing/play";

const HERO = 105;
const GUN = 1000;
const LATER = 2e9;
let game: Play;
const heroes = () => getModel("HeroesModel");
beforeEach(() => {
  game = play((call) => {
    call.player.battle.stageId = 70114;
    wholeCrew(call);
  });
});

/** Power as the server tells it and as the client works it out, and two attributes, of the hero and of the main gun. */
function strength() {
  const hero = heroes().getDataById(HERO)!;
  const gun = heroes().lordGun;
  const attributes = (panel: { atk: number; hp: number }) => panel.atk + panel.hp;
  return {
    told: [hero.power, heroes().getLairdData().power],
    own: [heroes().getHeroPower(hero), heroes().getGunPower(gun)],
    attributes: [attributes(heroes().getHeroBaseAttr(hero)), attributes(heroes().getGunBaseAttr(gun))],
  };
}
const equips = [1, 2, 3, 4].map((id) => ({ id, level: 5, quality: 2 }));
const skin = Number(Object.keys(tab.skin)[0]);

// Each case names its source, whose attributes must rise, and the change that it makes to the
// player's data.
test.each<[string, strengthens: "both" | "hero" | "gun", (player: Player) => void]>([
  ["the handbook's level", "both", ({ guidBook }) => void (guidBook.level = 9)],
  ["its prizes", "both", ({ guidBook }) => void (guidBook.takenId = 5)],
  ["a title", "hero", ({ decorations }) => void (decorations.decoration[190001] = { active: true, endTime: LATER })],
  ["equipment", "hero", ({ heroes: { grids } }) => Object.values(grids).map((seat) => Object.assign(seat, { equips }))],
  [
    "an awakening",
    "hero",
    ({ heroes: { hero } }) => void Object.assign(hero[HERO]!, { HeroAwakenId: 2, HeroAwakenProgress: 3 }),
  ],
  [
    "the hero's own item",
    "hero",
    ({ heroes: { hero } }) =>
      void Object.assign(hero[HERO]!, { isActiveExclusiveWeapon: true, exclusiveWeaponLevel: 1 }),
  ],
  ["a star of another gun", "gun", ({ heroes: { gun } }) => void (gun[1001] = { ...gun[GUN]!, id: 1001, star: 4 })],
  [
    "a desk in a school",
    "hero",
    ({ army }) => void (army.arms[1] = { grids: { 11: { heroId: HERO, isBuy: false, star: 0 } } }),
  ],
  ["an activated skin", "hero", ({ skin: { items } }) => void (items[skin] = true)],
])("%s counts for power and for attributes, on both sides alike (%s)", (_, whom, change) => {
  // Taken before the change, as only the difference between the two readings shows what the source
  // adds.
  const before = strength();
  game.change(({ player }) => change(player));
  const after = strength();
  expect(after.own).toEqual(after.told);
  const risen = [0, 1].map((i) => after.attributes[i]! > before.attributes[i]!);
  // The order is hero, then gun: "hero" expects [true, false], "gun" [false, true] and "both"
  // [true, true]. A source that leaks to the wrong side therefore fails as well.
  expect(risen).toEqual([whom !== "gun", whom !== "hero"]);
  for (const i of [0, 1]) if (risen[i]) expect(after.told[i]).toBeGreaterThan(before.told[i]!);
});

test("who leaves the team is worth what they are without a seat, also after the next login", () => {
  game.change(({ player: { heroes: all } }) => {
    for (const seat of Object.values(all.grids)) seat.level = 20;
  });
  // Read while the hero still has the seat at level 20, to be compared with the power after
  // leaving it.
  const seated = heroes().getDataById(HERO)!.power;
  game.change(({ player: { forms } }) => {
    const { grid } = forms.forms[0]!.team[0]!;
    for (const seat in grid) if (grid[seat]!.heroId === HERO) delete grid[seat];
  });
  const { power, level, ...hero } = heroes().getDataById(HERO)!;
  // Without a seat the level falls back to 1, and the client's own sum must agree with the power
  // it was told.
  expect([level, power]).toEqual([1, heroes().getHeroPower({ ...hero, power, level })]);
  expect(power).toBeGreaterThan(0);
  expect(power).toBeLessThan(seated);
});
