// What shows while the game saves power: little that shines, and nothing that moves.
import { heroes } from "../characters/cast";
import { drawPerson, yaws } from "../characters/draw";
import { popcornGun } from "../characters/guns/popcornGun";
import { corn } from "../chests/popcorn";
import { C } from "../colours";
import type { Pictures } from "../pictures";
import { at, circle, type Drawing, line, path, rect } from "../svg";
import { text } from "../text";

/**
 * Paints a dark street with somebody asleep behind a counter, and the small signs for battery and
 * wifi. `night` stacks its parts from the moon to the pavement, so later strings hide the lower
 * ends of earlier ones. The battery signs come from one function that takes the charge and returns
 * the function which draws it.
 */
const WALL = "#2B2036";
const window = (x: number, y: number, lit: boolean) => rect(x, y, 34, 42, 5, lit ? "#C9923A" : "#1D1526");

/** Dawn Yawn has the night shift. Old Pop does her work, too, and lets her sleep. */
function night(): Drawing {
  const [w, h] = [720, 620];
  // Left edge, top and width; every house reaches down to the bottom of the picture.
  const houses = [
    [0, 150, 150],
    [150, 210, 120],
    [470, 180, 130],
    [600, 120, 130],
  ]
    .map(([x, top, wide], i) => {
      // The six panes of a house give six consecutive numbers, so at most one leaves 3 when
      // divided by 7. With these four houses it is exactly one each: for the first, row 1 and n 1
      // give 3. Nothing is random, so the same windows are lit each time.
      const panes = [0, 1, 2].flatMap((row) =>
        [0, 1].map((n) => window(x! + 22 + n * 52, top! + 34 + row * 70, (i * 5 + row * 2 + n) % 7 === 3)),
      );
      return rect(x!, top!, wide!, h - top!, 8, WALL) + panes.join("");
    })
    .join("");
  const sleeper = drawPerson(
    heroes.student,
    { pose: { lean: 10, head: 16 }, mood: { eyes: "happy", mouth: "soft" } },
    yaws.stand,
    false,
    true,
  );
  // The sleeper comes before the counter, which covers the lower body. The pavement comes last and
  // covers the feet of the counter and the houses.
  return {
    svg:
      path("M556 24A50 50 0 1 0 607 92A44 44 0 0 1 556 24Z", "#F2E3B5") +
      houses +
      at(250, 470, popcornGun.draw({ recoil: 0, mood: "calm" }, "right"), { scale: 0.86 }) +
      at(500, 520, sleeper, { scale: 1.35 }) +
      rect(96, 440, 528, 130, 14, C.ink) +
      rect(104, 448, 512, 114, 8, C.woodDark) +
      rect(88, 428, 544, 30, 10, C.ink) +
      rect(95, 434, 530, 17, 6, C.wood) +
      [120, 168, 214, 586].map((x, i) => corn(x, 418, 0.7, i * 60)).join("") +
      at(566, 262, text("z", { size: 44, fill: "#B7A5EE", outline: C.ink, width: 10 }), { turn: 12 }) +
      at(606, 222, text("z", { size: 32, fill: "#B7A5EE", outline: C.ink, width: 8 }), { turn: 16 }) +
      rect(0, 566, w, 54, 0, "#1D1526"),
    w,
    h,
  };
}

/**
 * `share` goes from 0 to 1 and is not limited here: 1 fills the 38 inside the case, 0.2 gives 7.6,
 * and more than 1 would run over the edge.
 */
const battery =
  (share: number, fill: string, charging = false) =>
  (): Drawing => ({
    svg:
      rect(0, 4, 52, 28, 7, "#B9AEC4") +
      rect(4, 8, 44, 20, 4, "#17101F") +
      rect(53, 12, 5, 12, 2, "#B9AEC4") +
      rect(7, 11, 38 * share, 14, 2, fill) +
      (charging ? path("M30 4L18 20H25L21 32L34 16H27Z", "#FFE483") : ""),
    w: 58,
    h: 36,
  });
const wifi = (): Drawing => ({
  svg: line("M5 14Q24 -3 43 14M12 22Q24 11 36 22", 5, "#B9AEC4") + circle(24, 30, 4, "#B9AEC4"),
  w: 48,
  h: 36,
});

/**
 * The sky is one flat colour, so it can be stretched to any size without showing it.
 */
export default {
  "tex/ui/savePower/sky": () => ({ svg: rect(0, 0, 16, 16, 0, "#17101F"), w: 16, h: 16, slice: [4, 4, 4, 4] }),
  "tex/ui/savePower/night": night,
  "tex/ui/savePower/Powersaving_icon1": battery(1, "#5CC84B", true),
  "tex/ui/savePower/Powersaving_icon2": battery(1, "#B9AEC4"),
  "tex/ui/savePower/Powersaving_icon3": battery(0.72, "#B9AEC4"),
  "tex/ui/savePower/Powersaving_icon4": battery(0.46, "#FFC629"),
  "tex/ui/savePower/Powersaving_icon5": battery(0.2, "#F0584C"),
  "tex/ui/savePower/wifi": wifi,
} satisfies Pictures;
