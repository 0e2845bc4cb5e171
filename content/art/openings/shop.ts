// One shop for all that opens: only its window and its color change.
import { at, box, flat, INK, shape } from "../characters/shapes";
import { mix } from "../colours";
import { ui } from "../pictures";
import { clip, type Drawing, times } from "../svg";
import { H, type Own, W } from "./parts";
import type { Window } from "./windows";

/** The window's place, the roof's, and the street's, from the picture's upper edge. */
const [X, Y, ROOF, STREET] = [40, 114, 20, 490];
/** How far people lean out above the frame. */
const ABOVE = 110;
const AWNING = 92;

const glass = (inside: string, above = 0) =>
  clip(
    `<path d="M${X + 4},${Y + 4 - above}H${X + W - 4}V${Y + H - 14}q0,10 -10,10H${X + 14}q-10,0 -10,-10Z"/>`,
    inside,
  );
const roof = () => {
  const { svg } = ui["panel/awning"]!();
  return times(8, (i) => at(i * AWNING - 8, ROOF, 0, svg));
};

export function shop({ wall, view, leans }: Window, own: Own): Drawing {
  const inside = at(X, Y, 0, view(own));
  return {
    svg:
      shape(box(16, ROOF, 688, STREET - ROOF + 20, 20), wall, { line: 7, dark: [12, 0], light: [8, 0] }) +
      flat(`M20,${STREET - 44}H700V${STREET}H20Z`, mix(wall, INK, 0.3)) +
      flat(box(X - 14, Y - 14, W + 28, H + 28, 24), INK) +
      flat(box(X - 8, Y - 8, W + 16, H + 16, 19), mix(wall, "#FFFFFF", 0.55)) +
      flat(box(X - 2, Y - 2, W + 4, H + 4, 14), INK) +
      (leans ? "" : glass(inside + flat(`M${X},${Y}h${W}v12h-${W}Z`, INK, 0.25))) +
      shape(box(X - 22, Y + H - 2, W + 44, 30, 10), "#E2A45E", { line: 6, dark: [0, 6] }) +
      roof() +
      (leans ? glass(inside, ABOVE) : ""),
    w: 720,
    h: STREET,
    // What a window cuts off reaches far beyond it.
    drawn: { x: -700, y: -900, w: 2120, h: 2300 },
  };
}
