/*
 * Holds the generated company to its promises: 300 members in rising order of power, identical
 * after the modules are loaded afresh, with distinct names that fit the naming rules, and found by
 * rank, id or nearest power. The strongest member is measured against a player built with top
 * values. The tables must be filled before anything here calls company(), which builds the members
 * on its first call and keeps them.
 */
import { expect, test, vi } from "vitest";
import { fillTab, tab } from "#content/tab";
import { lastStage } from "#content/tables/stages/stage";
import { tables } from "#content/tables.gen";
import { TOP_LEVEL, TOP_STAR } from "../../GamePlay/gear/vehicles/vehicleRules";
import { workOutPowers } from "../../GamePlay/heroes/power/powers";
import { topLevel, topStage, topStar } from "../../GamePlay/heroes/rules/growthRules";
import { isName } from "../../GamePlay/shared/names";
import { neighborNames } from "../../GamePlay/shared/neighborNames";
import { MAX_NAME, textWidth } from "../../GamePlay/shell/nameRules";
import { maxStar } from "../../GamePlay/treasures/rules/treasureRules";
import { isRobort, isRobot } from "../../GamePlay/uikit/smallHelpers";
import { neighbours } from "../features/guild/neighbours";
import { join } from "../features/heroes";
import { newPlayer } from "../player";
import { companion, company, nearPower, strongest } from "./company";
import { furnish } from "./growth";

fillTab(tables);
const powers = () => company().map(({ user }) => user.power);

/** With everything that the game has today. */
function best(): number {
  // The player is assembled directly, without playing: growth first, then the collections, and the
  // team last, because choosing it needs finished hero powers.
  const player = newPlayer({ id: 0, serverId: 1, now: 0, openTime: 0, timeZone: 0 });
  const { heroes, forms, skin } = player;
  const [level, stage, star] = [topLevel(), topStage(), topStar()];
  const equips = [1, 2, 3, 4].map((id) => ({ id, level, quality: tab.weaponC[id]!.quLv.length + 1 }));
  Object.assign(heroes.laird, { level, stage });
  for (const seat of [1, 2, 3, 4, 5, 6]) heroes.grids[seat] = { level, stage, equips };
  for (const row of Object.values(tab.heroBase)) if (row!.is) join({ player }, row!.id);
  for (const gun of Object.values(heroes.gun)) gun.star = star;
  for (const hero of Object.values(heroes.hero)) {
    // These rows are keyed by hero and step in one number, so a hero with id 12 has step 30 in row
    // 1230.
    const awakening = { HeroAwakenId: 30, HeroAwakenProgress: tab.heroHang[100 * hero.id + 30]!.times };
    // Without a row for level 10 this is undefined, and spreading undefined below adds no fields
    // to the hero.
    const ownItem = tab.heroExclusiveUp[100 * hero.id + 10] && {
      isActiveExclusiveWeapon: true,
      exclusiveWeaponLevel: 10,
    };
    // Every hero points to the same vehicle, the single book item with uuid "1" created below.
    Object.assign(hero, { star, ...awakening, ...ownItem, bookId: "1" });
  }
  player.book.items = [{ uuid: "1", id: 107010, count: 1, star: TOP_STAR, level: TOP_LEVEL }];
  for (const id of Object.keys(tab.skin)) skin.items[Number(id)] = true;
  player.battle.stageId = lastStage;
  const treasures = Object.keys(tab.treasure).map(Number);
  furnish(player, { treasures, treasureStar: maxStar(), album: 0, science: 0, teachers: 30, streamers: 71 });
  // This first pass fills heroPowers, by which the six strongest are picked; the second, after
  // they are seated, brings user.power up to date with the new team.
  workOutPowers(player, 0);
  const strong = Object.entries(player.heroPowers.powers).sort(([, a], [, b]) => b - a);
  const grid = strong.slice(0, 6).map(([id], i) => {
    return [i + 1, { heroId: Number(id), heroGridId: i + 1, heroEquipId: i + 1, power: 0 }];
  });
  forms.forms[0]!.team[0]!.grid = Object.fromEntries(grid);
  workOutPowers(player, 0);
  return player.user.power;
}

test("always the same 300, from the first stages to far beyond the best player that there can be", async () => {
  expect(new Set(company().map(({ user }) => user.id)).size).toBe(300);
  // The copy matters: sort works in place, and would otherwise reorder the very array it is
  // compared with.
  expect(powers()).toEqual([...powers()].sort((a, b) => a - b));
  expect(powers()[0]).toBeLessThan(1000);
  expect(powers().at(-1)).toBeGreaterThan(1.5 * best());
  // Nobody lacks rivals, once the first heroes are there.
  const gaps = powers().map((power, i, all) => power / (all[i - 1] ?? power));
  // Each gap is a member's power divided by that of the one before, so 1.25 means a quarter
  // stronger; the first has nobody before it and counts as 1. The weakest twenty are left out.
  expect(Math.max(...gaps.slice(20))).toBeLessThan(1.25);

  // Fresh modules forget the members already built, so the comparison is with a second generation.
  // The fresh tab has to be filled too, before again.company() reads it.
  vi.resetModules();
  const again = await import("./company");
  (await import("#content/tab")).fillTab(tables);
  expect(again.company()).toEqual(company());
});

test("screens know them for what they are, and everybody can write their names", () => {
  const names = company().map(({ user }) => user.name);
  expect(new Set(names).size).toBe(300);
  expect(names.filter((name) => !isName(name) || textWidth(name) > MAX_NAME)).toEqual([]);
  const all = [...names, ...neighbours.map(([name]) => name)];
  for (const language of ["Chinese", "German"]) {
    // A missing translation becomes an empty string, which the check for empty names below then
    // reports.
    const read = all.map((name) => neighborNames[language]!.get(name) ?? "");
    expect(new Set(read).size, language).toBe(all.length);
    expect(read.filter((name) => !name || !isName(name) || textWidth(name) > MAX_NAME)).toEqual([]);
  }
  for (const { user, avatarInfo } of company()) {
    expect(isRobot(user.id) && isRobort(user.id, user.serverId)).toBe(true);
    expect(tab.show[avatarInfo.avatar]).toBeDefined();
  }
});

test("features find the strongest, and whoever is near", () => {
  const all = company();
  // Rank 1 is index 300 - 1 = 299, the end of the list; rank 301 gives index -1, hence undefined.
  expect([strongest(1), strongest(300), strongest(301)]).toEqual([all[299], all[0], undefined]);
  expect([companion(all[7]!.user.id), companion(1_000_001)]).toEqual([all[7], undefined]);
  expect(nearPower(all[100]!.user.power, 3)).toContain(all[100]);
  // Beyond either end the window stays full: for 0 it never moves from the start, and for 1e9 it
  // slides until the entry after it is missing, which counts as infinitely far away.
  expect([nearPower(0, 2), nearPower(1e9, 2)]).toEqual([all.slice(0, 2), all.slice(-2)]);
});
