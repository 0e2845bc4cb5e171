// The shop's packs wait behind glass, three to a row. One of them was not alone in there.
import { heroes } from "../characters/cast";
import { raccoon } from "../characters/enemies/raccoon";
import { at, box, flat, INK, shape, spark, stroke } from "../characters/shapes";
import { beast, rays, who } from "../offers/people";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";
import { emoji } from "../symbols";

/**
 * Draws a food machine and the small windows of its packs. The machine is layered from back to
 * front: striped room, casing, hatch with the cook, niche, then steam and a bowl. The windows
 * share one frame that takes its contents as SVG and a flag for light. The machine's bottom strip,
 * from y 458 to 470, has the same colour as the plain front tile, so the tile can carry the casing
 * on below it.
 */
const [LEFT, W, H] = [-140, 1000, 470];
const RIGHT = LEFT + W;
const [FACE, DEEP] = ["#E8604C", "#C9433A"];

/**
 * The stripes are 45 wide and 90 apart. The wall goes down to 300 although the casing starts at
 * 214, so no gap can show between them.
 */
const room = () =>
  flat(`M${LEFT},0H${RIGHT}V300H${LEFT}Z`, "#F6DDA6") +
  Array.from({ length: 12 }, (_, i) => flat(`M${LEFT + 90 * i},0h45V300h-45Z`, "#FBE8BE")).join("");
const shell = () =>
  shape(`M${LEFT - 20},214H${RIGHT + 20}V${H + 30}H${LEFT - 20}Z`, FACE, { line: 8, dark: [0, 0], light: [0, 9] }) +
  flat(`M${LEFT},458H${RIGHT}V${H}H${LEFT}Z`, DEEP);
/** The kitchen behind the machine is a man with a fish. */
const hatch = () => {
  // One outline serves as the backdrop and as the steel frame. The strokes come after the cook, so
  // they cover the edge where he is cut off; 17 over 30 leaves a rim of 6.5 on both sides.
  const d = box(206, 178, 308, 262, 34);
  // A copy, so the shared hero keeps his tool in other scenes. Without it both hands are free for
  // the pose.
  const cook = { ...heroes.fish, tool: undefined, holdsNear: false };
  return (
    shape(d, "#FFD76A", {
      line: 0,
      plain: true,
      inside:
        rays(360, 330, 18, "#FFF3C8", 0.75, 300, 0.2) +
        who(
          cook,
          [360, 552, 1.72],
          { near: [-20, 30], far: [140, 16], head: 3 },
          { mouth: "big", eyes: "happy", brow: "up" },
          { yaw: 6 },
        ),
    }) +
    stroke(d, 30) +
    stroke(d, 17, "#D5DEE6") +
    stroke("M222,200q6,-12 20,-14", 5, "#FFFFFF")
  );
};
/** Here the free one comes out. */
const niche = () =>
  shape(box(546, 222, 156, 196, 24), "#D5DEE6", { line: 7, dark: [6, 8], light: [4, 5] }) +
  shape(box(562, 238, 124, 164, 14), "#FFE9A8", {
    line: 5,
    plain: true,
    inside: rays(624, 320, 12, "#FFFFFF", 0.6, 160, 0.2),
  });
/**
 * The t command mirrors the first bend, so the wisp swings left, then right, and rises 56 in all.
 */
const steam = (x: number, y: number) => stroke(`M${x},${y}q-12,-14 0,-28t0,-28`, 9, "#FFFFFF", 0.85);
const machine = (): Drawing => ({
  x: LEFT,
  y: 0,
  w: W,
  h: H,
  svg: [
    room(),
    shell(),
    hatch(),
    niche(),
    steam(72, 286) + steam(104, 274) + steam(136, 286),
    at(104, 350, 0, emoji("steaming-bowl", 118, 5)),
    spark(186, 196, 12, "#FFFDE8"),
    spark(536, 196, 12, "#FFFDE8"),
  ].join(""),
});

/**
 * Three of these take 648, which leaves 72 of a 720 wide row for the gaps.
 */
const SIDE = 216;
/**
 * The glare is painted after the pane, so the contents appear behind glass. The pane ends at y
 * 191, and the steel below it stays blank. The flag changes just the backdrop and the strength of
 * the glare.
 */
const frame = (inside: string, isLit: boolean): Drawing => ({
  w: SIDE,
  h: 290,
  svg:
    flat(box(4, 10, SIDE - 8, 278, 24), INK, 0.22) +
    shape(box(4, 4, SIDE - 8, 276, 24), "#D5DEE6", { line: 6, dark: [6, 8], light: [4, 5] }) +
    shape(box(17, 17, SIDE - 34, 174, 14), isLit ? "#FFF0C2" : "#7A5F73", { line: 5, plain: true, inside }) +
    flat("M46,190L112,18h22L68,190ZM84,190L150,18h8L92,190Z", "#FFFFFF", isLit ? 0.4 : 0.14),
});
/**
 * Wider and lower than the pane, so its ends do not show; 31 of its 40 remain above the pane's
 * bottom. Whatever should stand in front of it must be added after it.
 */
const shelf = (colour: string) => flat("M0,160H220V200H0Z", colour);

export default {
  "tex/packsShop/machine": machine,
  "tex/packsShop/front": () => ({ w: 80, h: 80, svg: flat("M0,0H80V80H0Z", DEEP) }),
  "tex/packsShop/flap": () => frame(rays(108, 100, 14, "#FFFFFF", 0.5, 190, 0.2) + shelf("#E2B879"), true),
  "tex/packsShop/empty": () => frame(shelf("#5B4255"), false),
  // Sold out. He can explain.
  "tex/packsShop/guest": () => frame(shelf("#5B4255") + beast(raccoon, [110, 248, 1.08], {}, "front"), false),
} satisfies Pictures;
