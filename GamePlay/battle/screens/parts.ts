// What battles are shown with, for the prefab of any screen that has one. What the pieces do is in their classes.
import type { Place } from "#engine/data";
import { box, col, holder, label, piece, row, type Spec, sprite } from "#engine/prefab";
import type { Box } from "#engine/Sprite";
import type { Label } from "#engine/text";
import { playerHead, skillButton, textBar } from "#uikit/pieces";

export const battleFieldKids = {
  place: holder({ w: 0, h: 0 }),
  cover: box({ w: "fill", h: "fill" }, { black: sprite("tex/ui/panel/shade", { w: "fill", h: "fill", opacity: 0 }) }),
};
/** Where a battle is drawn; a finger on it aims the main gun. */
export const battleField = (o: Place = {}) => piece("BattleField", { w: "fill", h: "fill", ...o }, battleFieldKids);

const add = () => sprite("tex/ui/btn/plus", { w: 60, h: 63, hidden: true });
export const playerSkillsKids = {
  _line: row(
    { gap: 18 },
    {
      _1: box({ w: 112, h: 112 }, { skill1: skillButton(), add1: add() }),
      _2: box({ w: 112, h: 112 }, { skill2: skillButton(), add2: add() }),
      _3: box({ w: 112, h: 112 }, { skill3: skillButton(), add3: add() }),
      _4: box({ w: 112, h: 112 }, { skill4: skillButton(), add4: add() }),
    },
  ),
};
/** The player's four skills: a tap casts, a longer one explains. */
export const playerSkills = (o: Place = {}) => piece("PlayerSkills", { w: 502, h: 112, ...o }, playerSkillsKids);

export const battleButtonKids = {
  word: label("", "secondM", { w: 76, y: 17, fit: "shrink" }),
  state: label("", "secondS", { w: 70, y: -15, fit: "shrink" }),
  lock: sprite("tex/ui/mark/lock", { w: 44, h: 44, right: -8, top: -8, hidden: true }),
};
/** A square button with a word and how things stand. */
export const battleButton = (o: Place = {}) =>
  piece("BattleButton", { pic: "tex/ui/btn/sq/second", w: 88, h: 92, ...o }, battleButtonKids);

export const fighterPanelKids = (mirrored: boolean) => {
  const head = { head: playerHead({ w: 80, h: 80 }) };
  const align = mirrored ? "end" : "start";
  const texts = {
    _texts: col(
      { w: "fill", gap: 4, align },
      {
        name: label("", "scene", { w: "fill", fit: "cut", align: mirrored ? "right" : "left" }),
        hp: textBar({ w: "fill", color: mirrored ? "danger" : "good" }),
      },
    ),
  };
  return { _row: row({ w: "fill", gap: 10 }, mirrored ? { ...texts, ...head } : { ...head, ...texts }) };
};
/** One side of a battle between players; the other one is mirrored. */
export const fighterPanel = (mirrored = false, o: Place = {}) =>
  piece("FighterPanel", { w: "fill", h: 84, ...o }, fighterPanelKids(mirrored));

const camp = <N extends number>(n: N) =>
  box({ w: 144, h: 56, hidden: true }, {
    [`pill${n}`]: row({ pic: "tex/ui/pill/label", w: "fill", h: 42, pad: 12, gap: 8 }, {
      [`name${n}`]: label("", "tinyLight"),
      [`count${n}`]: label("", "badge"),
    } as Record<`name${N}` | `count${N}`, Spec<Label>>),
  } as Record<`pill${N}`, Spec<Box, Record<`name${N}` | `count${N}`, Label>>>);
export const campBonusKids = { camp1: camp(1), camp2: camp(2), camp3: camp(3), camp4: camp(4) };
/** How many heroes of each camp stand on a side, and how many the next bonus asks for. */
export const campBonus = (o: Place = {}) => piece("CampBonus", { h: 56, dir: "row", gap: 8, ...o }, campBonusKids);
