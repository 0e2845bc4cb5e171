/*
 * Rewrites the stored powers in place from the bottom up: main guns first, then seats, whose sum
 * with the gun's power becomes the player's own. Later steps read what earlier ones stored, so the
 * order matters.
 */
import { type Grown, growthPower, gunStarBonus, ownBonuses, skinPower } from "../GamePlay/heroes/rules/heroPower";
import type { Player } from "./player";

/** Works out the power of every seat, main gun and of the player; after anything that may have changed it. */
export function refreshPower({ heroes, forms, user, skin }: Player): void {
  const { laird, gun } = heroes;
  const guns: Grown[] = Object.values(gun).map(({ id, star }) => ({
    id,
    star,
    level: laird.level,
    stage: laird.stage,
  }));
  const flat = skinPower(activeSkins(skin));
  // Comes from all guns together, so it must be known before any single one is worked out.
  const systems = gunStarBonus(guns);
  for (const one of guns) heroes.gunPower[one.id] = growthPower(one, laird.stage, { systems, flat });
  for (const { type, team } of forms.forms) {
    for (const { grid } of team)
      for (const seat of Object.values(grid)) {
        // A seat whose grid has no entry counts as level 1, stage 0.
        const { level, stage } = heroes.grids[seat.heroGridId] ?? { level: 1, stage: 0 };
        const hero = heroes.hero[seat.heroId]!;
        const own = ownBonuses(hero, heroes.grids[seat.heroEquipId]?.equips ?? []);
        const { id, star } = hero;
        seat.power = growthPower({ id, star, level, stage }, laird.stage, { ...own, flat: own.flat + flat });
      }
    const [first] = team;
    // Only the first team of a form of type 0 counts: seats of 300 and 200 with a gun of 50 give
    // 550.
    if (type === 0 && first) user.power = teamPower(first) + (heroes.gunPower[first.gunId] ?? 0);
  }
}

const teamPower = ({ grid }: Player["forms"]["forms"][number]["team"][number]): number =>
  Object.values(grid).reduce((total, { power }) => total + power, 0);

export const activeSkins = ({ items }: Player["skin"]): number[] =>
  Object.keys(items)
    .map(Number)
    .filter((id) => items[id]);
