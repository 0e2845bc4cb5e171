// What heroes wear and own.
import { tab } from "#content/tab";
import { getEquipAttrAddPro, ownPieces } from "../battle/fighters/gear";
import type { Strengths } from "../heroes/power/Strength";
import { lordSkills } from "../heroes/rules/growthRules";

export default {
  equipment: {
    power(_, { row, equips = [] }) {
      const worth = ownPieces(row.id, equips).map(({ id, level, quality }) => {
        const { sc, scG, scE } = tab.weapon[id]!;
        return sc + (level - 1) * scG + (scE[quality - 2] ?? 0);
      });
      const [, , , set] = getEquipAttrAddPro(equips);
      return { gear: worth.reduce((total, power) => total + power, 0), systems: set };
    },
  },
  /** The item that only this hero can have. */
  ownItem: {
    power(_, { hero }) {
      if (!hero?.isActiveExclusiveWeapon) return undefined;
      const row = tab.heroExclusiveUp[100 * hero.id + hero.exclusiveWeaponLevel];
      return row && { systems: row.bP, flat: row.sP };
    },
    hero: (_, { isActiveExclusiveWeapon, exclusiveWeaponLevel }) => ({ isActiveExclusiveWeapon, exclusiveWeaponLevel }),
  },
  /** What the lord's stages have taught everybody. */
  lord: {
    battle: ({ heroes }) => ({ skills: lordSkills(heroes?.laird?.stage ?? 0).map((Id) => ({ Id, level: 1 })) }),
  },
} satisfies Strengths;
