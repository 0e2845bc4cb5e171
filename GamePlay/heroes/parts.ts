// What the screens of heroes and the lord are made of. What the pieces do is in their classes.
import type { Picture } from "#content/pictures.gen";
import type { Place } from "#engine/data";
import { type BoxOptions, box, col, holder, label, piece, row, sprite } from "#engine/prefab";
import { costButton, figure, heroFace, named, qualityMark, several, skillIcon, stars, textBar } from "#uikit/pieces";

export const growthRowKids = {
  face: heroFace(),
  _texts: col(
    { w: "fill", gap: 4, align: "start" },
    {
      name: label("", "q1", { w: "fill", align: "left", fit: "cut" }),
      _power: row({ gap: 4 }, { _bolt: sprite("tex/ui/icon/power", { w: 30, h: 30 }), power: label("", "sideValue") }),
      bar: textBar({ w: "fill" }),
    },
  ),
  action: costButton(),
};
/** Somebody who grows: who it is, how strong, how far, and what the next step costs. */
export const growthRow = (o: BoxOptions = {}) =>
  piece(
    "GrowthRow",
    { pic: "tex/ui/panel/card", dir: "row", w: "fill", h: 132, pad: 12, gap: 16, ...o },
    growthRowKids,
  );

/** A free seat on the team, and who will take it. */
export const emptySeat = (o: BoxOptions = {}) =>
  row(
    { pic: "tex/ui/panel/inset", w: "fill", h: 132, pad: 12, gap: 16, ...o },
    {
      next: heroFace(),
      _texts: col(
        { w: "fill", gap: 4, align: "start" },
        { nextName: label("", "heading", { w: "fill", align: "left", fit: "shrink" }), when: label("", "side") },
      ),
    },
  );

export const statCardKids = {
  _line: row(
    { left: 12, right: 14, top: 0, bottom: 0, gap: 10 },
    {
      icon: sprite("", { w: 54, h: 54 }),
      _texts: col(
        { w: "fill", gap: 0, align: "start" },
        {
          name: label("", "side"),
          _values: row(
            { w: "fill", gap: 6 },
            {
              value: label("", "value", { w: "fill", align: "left", fit: "shrink" }),
              up: sprite("tex/ui/mark/up", { w: 24, h: 22 }),
              next: label("", "gain", { w: 96, align: "left", fit: "shrink" }),
            },
          ),
        },
      ),
    },
  ),
};
/** An attribute, and what it will be after the next step. */
export const statCard = (o: Place = {}) =>
  piece("StatCard", { pic: "tex/ui/panel/card", w: "fill", h: 82, ...o }, statCardKids);

const stagePill = <N extends string>(name: N, pic: Picture) =>
  box({ pic, h: 40 }, { _pad: row({ pad: 16 }, named(name, label("", "chipSmall"))) });

export const growthSheetKids = {
  _stages: row(
    { w: "fill", h: 44, gap: 12 },
    {
      _word: label("阶级", "side"),
      stage: stagePill("from", "tex/ui/pill/night"),
      arrow: sprite("tex/ui/mark/up", { w: 30, h: 28, angle: -90 }),
      nextStage: stagePill("to", "tex/ui/pill/good"),
      _room: box({ w: "fill", h: 1 }, {}),
      cap: textBar({ w: 300 }),
    },
  ),
  stats: several({ w: "fill", columns: 2, gap: 12 }, box({ w: "fill", h: 82 }, { card: statCard() })),
  _skillHead: row(
    { w: "fill", h: 36 },
    { skillTitle: label("", "side", { w: "fill", align: "left" }), _hint: label("点图标看说明", "side") },
  ),
  skills: several({ w: "fill", gap: 20 }, box({}, { icon: skillIcon() })),
  _line: sprite("tex/ui/panel/line", { w: "fill", h: 4 }),
  gifts: row(
    { w: "fill", h: 48, gap: 10 },
    {
      gift: label("", "body", { fit: "shrink" }),
      _more: sprite("tex/ui/icon/info", { w: 36, h: 36 }),
    },
  ),
};
/** How somebody stands and what the next step brings; for a hero and for the lord. */
export const growthSheet = (o: BoxOptions = {}) =>
  piece("GrowthSheet", { dir: "col", w: "fill", gap: 12, ...o }, growthSheetKids);

/** Somebody to look at: on a board, in front of the light of their quality. */
export const portrait = (top = 100) => ({
  // What stands before it hides its lower edge.
  board: sprite("tex/ui/panel/podium", { bottom: -44 }),
  // Of whoever is awake.
  blaze: sprite("", { w: 540, h: 167, bottom: 0, hidden: true }),
  figure: figure({ left: 96, right: 96, top, bottom: 10 }),
});
/** A hero's camp, with room around it for the finger that asks about it. */
export const campMark = (size: number) =>
  box(
    { w: size, h: size },
    { camp: sprite("", { w: size, h: size }), aboutCamp: holder({ left: -12, right: -8, top: -24, bottom: -24 }) },
  );
export const nameplate = () => ({
  // Up to the number on the right.
  _rank: row(
    { w: 450, gap: 10 },
    {
      quality: qualityMark(),
      // Things and main guns have none.
      ofCamp: campMark(40),
      job: label("", "scene", { w: "fill", align: "left", fit: "shrink" }),
    },
  ),
  name: label("", "heroName"),
  stars: stars({ size: "L" }),
});
