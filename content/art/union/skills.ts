// What the pigeon holds up in front of the guild's door.
import { at, box, shape, stroke } from "../characters/shapes";
import { C } from "../colours";
import type { Drawing } from "../svg";
import { text } from "../text";

const lines = [
  ["特长：", -30, 25, C.ink],
  ["吃饭", 4, 25, "#D9342B"],
  ["吃更多饭", 38, 19, "#D9342B"],
] as const;

/**
 * The post comes first, from 60 down, so the board, which reaches to 64, covers its top. The
 * narrow brown stroke over the wide one leaves an outline of 3.5 on each side.
 */
export const skills = (): Drawing => ({
  svg: at(
    0,
    0,
    4,
    stroke("M0,60V170", 13) +
      stroke("M0,60V166", 6, "#C98845") +
      shape(box(-84, -58, 168, 122, 8), "#FFFFFF", { line: 5, dark: [3, 4], light: [0, 0] }) +
      lines.map(([words, y, size, fill]) => at(0, y, 0, text(words, { size, fill }))).join(""),
  ),
  x: -94,
  y: -66,
  w: 184,
  h: 246,
});
