// What stands on the float until somebody comes to work there.
import { C } from "../colours";
import { at, circle, line, path, rect } from "../svg";
import { text } from "../text";
import type { Frame } from "./effects";

const wanted = () =>
  at(
    0,
    0,
    rect(-58, 0, 120, 8, 4, C.ink, 0.25) +
      line("M-40 -6L-32 -70M40 -6L32 -70", 12, C.ink) +
      line("M-40 -6L-32 -70M40 -6L32 -70", 5, C.woodLight) +
      rect(-66, -92, 132, 74, 8, C.ink) +
      rect(-61, -87, 122, 64, 5, "#E9BE82") +
      rect(-61, -87, 122, 6, 3, "#F7D9A8") +
      at(0, -66, text("招伙计", { size: 30, fill: "#C2281F", room: 108 })) +
      at(0, -39, text("管饭", { size: 22, fill: C.ink, room: 108 })),
    { turn: -4, scale: 0.9 },
  );
const jar = "M-26 -52H26V-8Q26 0 18 0H-18Q-26 0 -26 -8Z";
const tips = () =>
  at(
    0,
    0,
    `<ellipse cy="2" rx="34" ry="7" fill="${C.ink}" fill-opacity=".25"/>` +
      path(jar, C.ink, { stroke: C.ink, "stroke-width": 8, "stroke-linejoin": "round" }) +
      path(jar, "#D8F1F4") +
      `<g transform="translate(0 -9) scale(1 .6)">${circle(0, 0, 15, C.ink)}${circle(0, 0, 11, "#FFC629")}</g>` +
      rect(-26, -44, 52, 24, 0, C.cream) +
      at(0, -32, text("小费", { size: 18, fill: "#C2281F", room: 46 })) +
      rect(-31, -62, 62, 14, 6, C.ink) +
      rect(-27, -58, 54, 6, 3, "#C98845"),
    { scale: 0.86 },
  );

export const newShop: Record<string, Frame[]> = { helpWanted: [wanted], tips: [tips] };
