import { box, col, type Kids, label, type Names, type Prefab, prefab, row } from "#engine/prefab";
import { battleButton, battleField, campBonus, fighterPanel, newcomers, playerSkills } from "./parts";

/** How high the player's camps stand: clear of the bunker, and of the skills. */
export const CAMPS = { alone: 100, belowSkills: -22 };
/** From where it is safe to the plates of both sides. */
const HEADER = 6;

const kids = {
  field: battleField(),
  _over: box(
    { w: "fill", h: "fill", safe: true },
    {
      own: fighterPanel(false, { left: 8, top: HEADER }),
      enemy: fighterPanel(true, { right: 8, top: HEADER }),
      // Fights over several rounds have their tray here.
      sign: row(
        { pic: "tex/ui/fight/tray", top: HEADER + 106, w: 204, h: 46, hidden: true },
        { heading: label("", "tinyLight", { w: 186, y: 2, fit: "shrink" }) },
      ),
      clock: box(
        { pic: "tex/ui/fight/clock", w: 136, h: 140, top: HEADER - 28 },
        { time: label("", "fightTime", { y: -16 }) },
      ),
      tips: row(
        { pic: "tex/ui/pill/tip", h: 60, pad: 30, top: HEADER + 168, hidden: true },
        { tipText: label("", "tip") },
      ),
      // Each below its side's bunker: whatever the screen's height, they cover nobody who stands on one.
      ownCamps: campBonus({ dir: "row", gap: 6, left: 8, bottom: CAMPS.alone, hidden: true }),
      enemyCamps: campBonus({ right: 6, y: 90, hidden: true }),
      newcomers: newcomers({ left: 4, top: HEADER + 150 }),
      buttons: col(
        { right: 16, bottom: 190, gap: 12 },
        {
          skip: battleButton({ hidden: true }),
          auto: battleButton({ hidden: true }),
          speed: battleButton({ hidden: true }),
          surrender: battleButton({ hidden: true }),
        },
      ),
      skills: playerSkills({ bottom: 40 }),
    },
  ),
};
export type BattleScreenNodes = Names<typeof kids>;

/** The prefab of a whole-screen battle; `more` lies over it. */
export const battleScreen = <G extends string, K extends Kids>(
  group: G,
  more: K,
): Prefab<G, BattleScreenNodes & Names<K>> => prefab(group, { w: "fill", h: "fill" }, { ...kids, ...more }) as never;
