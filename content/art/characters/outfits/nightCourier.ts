/*
 * Puts a shining costume on an existing person: the spread of courier comes first, then new
 * colours, a helmet and bright bands over the trunk. Helmet and lamp follow the view.
 */
import { courier } from "../heroes/courier";
import { P } from "../palette";
import type { Person } from "../person";
import { dome, visor } from "../props";
import { box, f, flat, oval, shape, stroke } from "../shapes";

const GLOW = "#C9F24B";

/** Pip works at night: everything on him shines, and so does the lamp on his helmet. */
export const nightCourier: Person = {
  ...courier,
  body: { ...courier.body, colour: GLOW },
  sleeveColour: "#7B6BD6",
  pants: "#6A5AC4",
  shoe: GLOW,
  // The half-clear halo lies under the lamp, so that it brightens the helmet and not the lamp
  // itself.
  hat: (v) => {
    const lamp = v.on(0).x * 0.9;
    return (
      dome("#7B6BD6", -17, { inside: flat("M-60,-30H60V-24H-60Z", GLOW) }) +
      visor(v, "#7B6BD6", -19) +
      (v.back
        ? ""
        : flat(oval(lamp, -40, 24), "#FFF6B8", 0.45) +
          shape(oval(lamp, -40, 13, 12), P.steel, { line: 5, dark: [2, 2] }) +
          flat(oval(lamp, -40, 8), "#FFF9D6"))
    );
  },
  wear: (v) =>
    flat("M-40,-20H40V-8H-40Z", P.white) +
    stroke("M-40,-14H40", 2.5, P.steel) +
    flat(`${box(-19, -64, 9, 46, 1)}${box(13, -64, 9, 46, 1)}`, P.white) +
    (v.back ? flat(`M${f(-8)},-44H10V-36H-8Z`, P.white) : ""),
};
