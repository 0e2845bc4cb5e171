// Skills: those that can be chosen, each on a card, and the stage with the slots of a team.
import { box, col, label, rich, row, sprite } from "#engine/prefab";
import { button, cardRow, redDot, several, skillButton, slip } from "#uikit/pieces";

export const skillCard = () =>
  box(
    { w: "fill" },
    {
      chosen: box({ pic: "tex/treasure/ring", left: -8, right: -8, top: -8, bottom: -8, hidden: true }, {}),
      card: cardRow(
        { pad: 18, gap: 18 },
        {
          tile: skillButton({ w: 104, h: 104 }),
          _about: col(
            { w: "fill", gap: 6, align: "start" },
            {
              _head: row(
                { w: "fill", gap: 10 },
                {
                  name: label("", "q4", { w: "fill", align: "left", fit: "shrink" }),
                  kind: box(
                    { pic: "tex/ui/pill/red", h: 36 },
                    { _pad: row({ pad: 12 }, { kindWord: label("", "tinyLight") }) },
                  ),
                },
              ),
              from: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
              does: rich("", { w: "fill", style: "side", theme: "light" }),
            },
          ),
        },
      ),
      place: row(
        { pic: "tex/ui/pill/yellow", h: 44, pad: 12, left: 8, top: -10, gap: 4, hidden: true },
        { _tick: sprite("tex/ui/mark/tick", { w: 28, h: 28 }), placeWord: label("", "tiny") },
      ),
      fresh: slip("red", "_fresh", "新", { right: -6, top: -10 }),
    },
  );

/** A skill in its slot. What can be done there lies over its lower half. */
const slot = box(
  { w: 152, h: 188 },
  {
    skill: skillButton({ top: 0, w: 120, h: 120 }),
    _plate: box(
      { pic: "tex/ui/pill/stamp", left: 2, right: 2, top: 134, h: 42 },
      { name: label("", "tiny", { left: 6, right: 6, y: 2, fit: "shrink" }) },
    ),
    act: button("", { color: "good", size: "S", w: 148, bottom: -4 }),
    free: redDot({ right: 8, top: -8 }),
  },
);
/** Under the awning of a dialog: the magician sells, the slots are his show. */
export const skillStage = () => ({
  who: "sell" as const,
  stall: "tex/ui/host/stage" as const,
  goods: { slots: several({ gap: 0, bottom: 5 }, slot) },
});
