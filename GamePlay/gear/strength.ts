// What heroes wear and own.
import { tab } from "#content/tab";
import type { Book, BookItem, Hero } from "#proto/gen/messages";
import { getEquipAttrAddPro, ownPieces } from "../battle/fighters/gear";
import type { Strengths } from "../heroes/power/Strength";
import { lordSkills } from "../heroes/rules/growthRules";
import { vehiclePower } from "./vehicles/vehicleRules";

const ridden = (book: Book | undefined, hero: Pick<Hero, "bookId"> | undefined): BookItem | undefined =>
  hero?.bookId ? book?.items.find(({ uuid }) => uuid === hero.bookId) : undefined;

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
  vehicles: {
    power({ book }, { row, hero }) {
      const vehicle = ridden(book, hero);
      if (!vehicle) return undefined;
      const [flat, share] = vehiclePower(vehicle, row.lb1);
      return { systems: 1000 * share, flat };
    },
    hero({ book }, hero) {
      const vehicle = ridden(book, hero);
      return vehicle ? { bookItem: { id: vehicle.id, star: vehicle.star, level: vehicle.level } } : {};
    },
  },
  /** What the lord's stages have taught everybody. */
  lord: {
    battle: ({ heroes }) => ({ skills: lordSkills(heroes?.laird?.stage ?? 0).map((Id) => ({ Id, level: 1 })) }),
  },
} satisfies Strengths;
