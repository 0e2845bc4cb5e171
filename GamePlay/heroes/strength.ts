// What the heroes' own systems add: their handbook, looks and awakening, and the stars of the main guns.
import { tab } from "#content/tab";
import type { Strengths } from "./power/Strength";
import { sum } from "./power/sum";
import { MAIN_GUN } from "./rules/mainGun";

/**
 * Object keys are strings, so they become numbers before the lookup; ids stored as false drop out:
 * { 5: true, 8: false } gives [5].
 */
export const activeSkins = (items: { [skin: number]: boolean } = {}): number[] =>
  Object.keys(items)
    .map(Number)
    .filter((id) => items[id]);
export const skinPower = (items?: { [skin: number]: boolean }): number =>
  sum(activeSkins(items).map((id) => tab.skin[id]?.sNum ?? 0));

export default {
  handbook: {
    // Level and `takenId` pick rows of two different tables. With zhanliall 100, zhanliper 2 and
    // exp 30, `flat` is 160; a level without a row gives 0.
    power({ guidBook }) {
      if (!guidBook) return undefined;
      const { zhanliall = 0, zhanliper = 0 } = tab.handbook[guidBook.level] ?? {};
      return { systems: tab.handbookaward[guidBook.takenId]?.zhanli, flat: zhanliall + zhanliper * guidBook.exp };
    },
    battle: ({ guidBook }) => ({ guidBook }),
  },
  skins: {
    power: ({ skin }) => ({ flat: skinPower(skin?.items) }),
    battle: ({ skin }) => ({ skinIds: activeSkins(skin?.items) }),
  },
  awakening: {
    power(_, { hero }) {
      const { id = 0, HeroAwakenId = 0, HeroAwakenProgress: steps = 0 } = hero ?? {};
      // Hero 12 with HeroAwakenId 3 reads row 1203. Without a row the result is undefined, not a
      // zero strength.
      const row = tab.heroHang[100 * id + HeroAwakenId];
      return row && { growth: row.bP * steps + row.bPA, flat: row.sP * steps + row.sPA };
    },
    hero: (_, { HeroAwakenId, HeroAwakenProgress }) => ({ HeroAwakenId, HeroAwakenProgress }),
  },
  /** The stars of all strengthen the one in use. */
  mainGuns: {
    power({ heroes }, { row }) {
      // For a row of another type the list stays empty, so guns strengthen main guns only. Star 1
      // reads the first entry of mgBc; a missing one adds 0.
      const guns = row.type === MAIN_GUN ? Object.values(heroes?.gun ?? {}) : [];
      return { systems: sum(guns.map(({ id, star }) => tab.heroBase[id]?.mgBc?.[star - 1] ?? 0)) };
    },
    battle: ({ heroes }) => ({
      guns: Object.fromEntries(Object.values(heroes?.gun ?? {}).map(({ id, star }) => [id, { star }])),
    }),
  },
} satisfies Strengths;
