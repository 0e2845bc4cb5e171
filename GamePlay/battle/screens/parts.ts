// What battles are shown with, for the prefab of any screen that has one. What the pieces do is in their classes.
import type { Flow, Place } from "#engine/data";
import { bar, box, holder, label, piece, row, type Spec, sprite } from "#engine/prefab";
import type { Sprite } from "#engine/Sprite";
import type { Label } from "#engine/text";
import { playerHead, sideEntry, skillButton } from "#uikit/pieces";

export const battleFieldKids = {
  place: holder({ w: 0, h: 0 }),
  cover: box({ w: "fill", h: "fill" }, { black: sprite("tex/ui/panel/shade", { w: "fill", h: "fill", opacity: 0 }) }),
};
/** Where a battle is drawn; a finger on it aims the main gun. */
export const battleField = (o: Place = {}) => piece("BattleField", { w: "fill", h: "fill", ...o }, battleFieldKids);

/** A plus says that the place is free, words below the lock what opens it. */
const skillPlace = <N extends number>(n: N) =>
  box({ w: 112, h: 112 }, {
    [`skill${n}`]: skillButton(),
    [`add${n}`]: sprite("tex/ui/btn/plus", { w: 60, h: 63, hidden: true }),
    [`opens${n}`]: label("", "onBar", { w: 104, bottom: 6, fit: "shrink" }),
  } as Record<`skill${N}`, ReturnType<typeof skillButton>> &
    Record<`add${N}`, Spec<Sprite>> &
    Record<`opens${N}`, Spec<Label>>);
export const playerSkillsKids = {
  _line: row(
    { gap: 15 },
    { place1: skillPlace(1), place2: skillPlace(2), place3: skillPlace(3), place4: skillPlace(4) },
  ),
};
/** The player's four skills: a tap casts, a longer one explains. */
export const playerSkills = (o: Place = {}) => piece("PlayerSkills", { w: 493, h: 112, ...o }, playerSkillsKids);

export const battleButtonKids = {
  word: label("", "secondM", { w: 68, y: 17, fit: "shrink" }),
  state: label("", "secondS", { w: 66, y: -15, fit: "shrink" }),
  lock: sprite("tex/ui/mark/lock", { w: 44, h: 44, right: -16, top: -20, hidden: true }),
};
/** A square button with a word and how things stand. */
export const battleButton = (o: Place = {}) =>
  piece("BattleButton", { pic: "tex/ui/btn/sq/second", w: 88, h: 92, ...o }, battleButtonKids);

/** Measured from the outer edge: the face stands there, before its plate. */
const onPlate = (mirrored: boolean, at: number): Place => (mirrored ? { right: at } : { left: at });
export const fighterPanelKids = (mirrored: boolean) => {
  const from = (at: number) => onPlate(mirrored, at);
  return {
    strength: box(
      { pic: "tex/ui/fight/tag", ...from(108), top: 80, w: 136, h: 54, hidden: true },
      {
        _line: row(
          { w: 124, y: -9, gap: 4 },
          {
            _power: sprite("tex/ui/icon/power", { w: 28, h: 28 }),
            power: label("", "onPicture", { w: 84, fit: "shrink" }),
          },
        ),
      },
    ),
    plate: sprite("tex/ui/fight/ours", { top: 0 }),
    name: label("", "scene", { w: 172, ...from(110), top: 5, fit: "shrink" }),
    hp: box(
      { ...from(108), top: 50, w: 172, h: 36 },
      {
        lost: bar("tex/ui/fight/lost", { w: "fill", h: "fill", back: "tex/ui/bar/troughL" }),
        left: bar("tex/ui/bar/goodL", { left: 4, right: 4, top: 4, bottom: 4 }),
      },
    ),
    hpText: label("", "onBar", { w: 156, ...from(116), top: 53, fit: "shrink" }),
    head: playerHead({ w: 104, h: 104, ...from(-2), top: -4 }),
    more: sprite("tex/ui/icon/info", { w: 36, h: 36, ...from(76), top: 74, hidden: true }),
  };
};
/** One side of a battle between players; the other one is mirrored. */
export const fighterPanel = (mirrored = false, o: Place = {}) =>
  piece("FighterPanel", { w: 292, h: 134, ...o }, fighterPanelKids(mirrored));

export const campCountKids = {
  pill: row(
    { pic: "tex/ui/pill/label", w: "fill", h: 40, gap: 6 },
    { icon: sprite("", { w: 38, h: 38 }), count: label("", "badge") },
  ),
};
const campCount = (o: Place) => piece("CampCount", { ...o, hidden: true }, campCountKids);
export const campBonusKids = (cell: Place) => ({
  camp1: campCount(cell),
  camp2: campCount(cell),
  camp3: campCount(cell),
  camp4: campCount(cell),
});
/** How many heroes of each camp stand on a side, and how many the next bonus asks for. */
export const campBonus = (o: Place & Flow = {}) =>
  piece("CampBonus", { dir: "col", ...o }, campBonusKids({ w: 96, h: 48 }));
/** The same, two by two. */
export const campSquare = (o: Place = {}) =>
  piece("CampBonus", { columns: 2, gap: 6, align: "start", ...o }, campBonusKids({ w: 84, h: 38 }));

/** Their names are longer than those of features. */
const NAMED = 148;
const newcomer = () => sideEntry({ w: NAMED, hidden: true });
export const newcomersKids = { first: newcomer(), second: newcomer(), third: newcomer() };
/** Enemies whom the player has not met. */
export const newcomers = (o: Place & Flow = {}) =>
  piece("Newcomers", { w: NAMED, dir: "col", gap: 8, ...o }, newcomersKids);
