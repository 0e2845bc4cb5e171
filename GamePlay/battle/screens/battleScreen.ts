import { box, col, type Kids, label, type Names, type Prefab, prefab, row, sprite } from "#engine/prefab";
import { battleButton, battleField, campBonus, fighterPanel, newcomers, playerSkills } from "./parts";

const kids = {
  field: battleField(),
  _over: box(
    { w: "fill", h: "fill", safe: true },
    {
      _top: col(
        { left: 12, right: 12, top: 8, gap: 10 },
        {
          _sides: row(
            { w: "fill", gap: 10 },
            {
              own: fighterPanel(),
              _clock: row(
                { pic: "tex/ui/pill/night", w: 124, h: 52, gap: 4 },
                { _picture: sprite("tex/ui/icon/clock", { w: 36, h: 36 }), time: label("", "chip") },
              ),
              enemy: fighterPanel(true),
            },
          ),
          heading: label("", "title", { w: "fill", fit: "shrink", hidden: true }),
          tips: row({ pic: "tex/ui/pill/tip", h: 60, pad: 30, hidden: true }, { tipText: label("", "tip") }),
        },
      ),
      // Each below its side's bunker: whatever the screen's height, they cover nobody who stands on one.
      ownCamps: campBonus({ left: 6, bottom: 24, hidden: true }),
      enemyCamps: campBonus({ right: 6, y: 90, hidden: true }),
      newcomers: newcomers({ right: 4, top: 190 }),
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
