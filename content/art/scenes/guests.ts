// A star gets out of the steamer, and everybody is there.

import { resting } from "../characters/creature";
import { drawCreature, drawPerson, yaws } from "../characters/draw";
import { crab } from "../characters/enemies/crab";
import { raccoon } from "../characters/enemies/raccoon";
import { barber } from "../characters/heroes/barber";
import { courier } from "../characters/heroes/courier";
import { dancer } from "../characters/heroes/dancer";
import { fixer } from "../characters/heroes/fixer";
import { granny } from "../characters/heroes/granny";
import { umbrella } from "../characters/heroes/umbrella";
import type { Person } from "../characters/person";
import { at, flat, INK, oval, shape, starPath, stroke } from "../characters/shapes";
import { carton } from "../guests/boxes";
import { basket, curtain, floor, halo, lamp, lid, type Stage, star, steamBefore, steamBehind } from "../guests/stage";
import type { Pictures } from "../pictures";
import { clip, type Drawing, path } from "../svg";
import { emoji, picture } from "../symbols";

/** Who comes, on which stage. */
const guests: Record<string, Stage & { who: Person; figure: () => string }> = {
  dancer: {
    who: dancer,
    rim: "#23A99B",
    curtain: "#C9406C",
    fold: "#A92E57",
    figure: () =>
      drawPerson(
        dancer,
        {
          pose: {
            near: [-104, -36],
            far: [108, 34],
            tool: -42,
            farTool: 42,
            nearLeg: [-30, 40],
            farLeg: [46, -76],
            head: 4,
            lean: -4,
          },
          mood: { mouth: "big" },
        },
        yaws.stand,
        false,
        true,
      ),
  },
};

const stick = (colour: string) => () =>
  stroke("M0,8V-56", 20, colour, 0.35) +
  stroke("M0,6V-54", 15) +
  stroke("M0,6V-54", 8, colour) +
  stroke("M0,2V-50", 2.6, "#FFFFFF");
/** Seen from behind the panel, with lights in their hands. */
const fan = (who: Person, colour: string, { both = false, turn = 0 } = {}): string =>
  drawPerson(
    {
      ...who,
      tool: stick(colour),
      farTool: both ? stick(colour) : undefined,
      toolUnder: false,
      holdsFar: false,
      behind: undefined,
      before: undefined,
      armLength: 32,
      glove: undefined,
      fist: undefined,
    },
    {
      pose: { near: [-150, -10], far: [150, 16], tool: turn - 12, farTool: turn + 16, lean: 0, head: -14 },
      mood: { mouth: "shout", brow: "up" },
    },
    40,
    false,
    true,
  );
const crowd = (): Drawing => ({
  svg:
    at(190, 250, 0, fan(umbrella, "#7DF08A", { turn: 6 }), 1.12) +
    at(58, 234, 0, fan(courier, "#FF7FC0", { both: true }), 1.12) +
    at(536, 250, 0, fan(barber, "#FFE45A", { turn: -4 }), 1.12, -1.12) +
    at(668, 234, 0, fan(fixer, "#6FE0FF", { both: true }), 1.12, -1.12),
  w: 720,
  h: 170,
  drawn: { x: -60, y: -40, w: 840, h: 310 },
});

const flash = stroke(starPath(20, -26, 38, 8, 0.5), 9, "#FFB03A") + flat(starPath(20, -26, 40, 8, 0.5), "#FFFDF0");
const press = (): Drawing => ({
  svg:
    at(70, 200, 0, drawCreature(raccoon, { ...resting, open: 0.6 }, "front")) +
    at(118, 150, 0, flash + at(0, 0, -6, emoji("camera", 62))),
  x: -50,
  w: 234,
  h: 214,
});
const proud = (): Drawing => ({
  svg: at(
    80,
    278,
    0,
    drawPerson(granny, { pose: { near: [-150, -10], far: [140, 10] }, mood: { mouth: "big" } }, yaws.stand, true, true),
    1.1,
    -1.1,
  ),
  w: 160,
  h: 290,
  drawn: { x: -20, y: -20, w: 200, h: 320 },
});
/** Somebody sat on it. */
const flown = (): Drawing => ({
  svg:
    lid() + at(30, -125, 0, drawCreature(crab, { ...resting, mood: "hurt", strike: 1, open: 1 }, "front", false), 1.07),
  x: -206,
  y: -310,
  w: 412,
  h: 360,
});
const pot = () =>
  shape("M-30,4H30L25,28Q24,32 18,32H-18Q-24,32 -25,28Z", "#E2A45E", {
    line: 4.5,
    dark: [4, 3],
    inside: stroke("M-32,18H32", 4, "#B9793F"),
  });
/** On the street: a star of somebody, and whoever it is. */
const entry = (): Drawing =>
  picture(
    shape(starPath(0, -10, 30, 5, 0.52), "#FFC629", { line: 4.5, dark: [3, 3] }) +
      shape(oval(-16, 4, 12, 8), "#FFFFFF", { line: 4, plain: true }) +
      shape(oval(15, 4, 13, 8), "#FFFFFF", { line: 4, plain: true }) +
      pot(),
    76,
  );
const peeping = (who: Person): Drawing =>
  picture(
    clip(
      path("M-40,-40H40V10H-40Z", "#000"),
      at(0, 42, 0, drawPerson({ ...who, tool: undefined, farTool: undefined }, {}, yaws.front, false, true), 0.4),
    ) + pot(),
    76,
  );
const medal = (): Drawing => ({
  svg:
    flat(starPath(56, 56, 54, 12, 0.84), INK) +
    flat(starPath(56, 56, 49, 12, 0.84), "#5CC84B") +
    flat(oval(56, 56, 35), "#A2EB84") +
    at(56, 52, 0, emoji("four-leaf-clover", 56, 3)),
  w: 112,
  h: 112,
});

const [RED, PURPLE] = ["#F0433A", "#A45DE0"];
const symbols = { tricks: "clapper-board", tasks: "clipboard", demo: "video-game", clover: "four-leaf-clover" };

export default {
  ...Object.fromEntries(
    Object.entries(guests).flatMap(([name, { who, figure, ...stage }]) => [
      [`tex/guest/${name}/entry`, () => peeping(who)],
      [`tex/guest/${name}/star`, () => star(stage)],
      [`tex/guest/${name}/curtain`, () => curtain(stage)],
      [`tex/guest/${name}/figure`, () => ({ svg: at(0, 0, 0, figure(), 2.1), x: -262, y: -440, w: 524, h: 470 })],
    ]),
  ),
  "tex/guest/lamp": lamp,
  "tex/guest/floor": floor,
  "tex/guest/basket": basket,
  "tex/guest/lid": flown,
  "tex/guest/steamBehind": steamBehind,
  "tex/guest/steamBefore": steamBefore,
  "tex/guest/crowd": crowd,
  "tex/guest/press": press,
  "tex/guest/granny": proud,
  "tex/guest/open": carton("open", RED),
  "tex/guest/shut": carton("shut", RED),
  "tex/guest/openLast": carton("open", PURPLE),
  "tex/guest/shutLast": carton("shut", PURPLE),
  "tex/guest/ready": halo("#FFE483", "#FFF6C8"),
  "tex/guest/lucky": halo("#BFF0A0", "#EAFBD8"),
  "tex/guest/medal": medal,
  "tex/guest/entry": entry,
  "tex/guest/dumpling": () => picture(emoji("dumpling", 66), 66),
  ...Object.fromEntries(
    Object.entries(symbols).map(([name, symbol]) => [`tex/guest/${name}`, () => picture(emoji(symbol, 72), 72)]),
  ),
} satisfies Pictures;
