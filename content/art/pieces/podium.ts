// Where somebody stands to be looked at.
import { C } from "../colours";
import { circle, type Drawing, path } from "../svg";

const [W, H] = [480, 560];
const BEAMS = 18;

/** Light from behind, in white, to be tinted; it is stretched to the width of the screen. */
export function rays(): Drawing {
  const [x, y, far] = [W / 2, 290, 700];
  const at = (i: number) => {
    const a = (i * Math.PI) / BEAMS;
    return `${(x + far * Math.cos(a)).toFixed(1)} ${(y + far * Math.sin(a)).toFixed(1)}`;
  };
  const beams = Array.from({ length: BEAMS }, (_, i) => `M${x} ${y}L${at(2 * i)}L${at(2 * i + 1)}Z`).join("");
  const svg =
    path(`M0 0H${W}V${H}H0Z`, "#CFCFCF") +
    path(beams, "#E6E6E6") +
    circle(x, y, 200, C.white, 0.3) +
    circle(x, y, 150, C.white, 0.4);
  return { svg: `<svg width="${W}" height="${H}" viewBox="0 0 ${W} ${H}">${svg}</svg>`, w: W, h: H };
}

const ellipse = (y: number, rx: number, ry: number, fill: string): string =>
  `<ellipse cx="274" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;
/** A round wooden board, seen from a little above. */
export const podium = (): Drawing => ({
  svg:
    ellipse(62, 272, 58, C.ink) +
    ellipse(58, 266, 52, "#A9682F") +
    ellipse(50, 266, 50, "#D9964F") +
    ellipse(48, 226, 38, "#E8AE6C"),
  w: 548,
  h: 122,
});
