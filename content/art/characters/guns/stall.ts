// The main guns are old street machines on their stalls. The stall stays as it is; the machine turns to where it fires.
import { P } from "../palette";
import { wheel } from "../props";
import { at, box, curls, flat, oval, rad, shape, stroke } from "../shapes";

/** Where a gun is turned: its own directions, for only it fires upwards all day. */
export type Aim = "down" | "downRight" | "right" | "upRight" | "up";
export const angles: Record<Aim, number> = { down: 70, downRight: 24, right: -10, upRight: -46, up: -78 };

export interface GunAct {
  /** How far it is thrown back by a shot, 0 to 1. */
  recoil: number;
  mood: "calm" | "fire" | "power" | "hurt" | "out";
  /** Turns the whole: it falls over. */
  turn?: number;
  lean?: number;
}
export interface Gun {
  shadow: number;
  draw: (act: GunAct, aim: Aim) => string;
}

export const popcorn = (x: number, y: number, k = 1) =>
  shape(curls(x, y, 9.5 * k, 8.5 * k, 5, 0.56), "#FFF3C9", {
    line: 4.5,
    dark: [3, 3],
    light: [0, 0],
    inside: flat(oval(x, y + 1, 3.6 * k), "#F6C65A"),
  });

const hem = (colours: [string, string]) =>
  Array.from({ length: 8 }, (_, i) => {
    const x = -132 + i * 33;
    return shape(`M${x},-316H${x + 33}V-282Q${x + 16.5},-262 ${x},-282Z`, colours[i % 2]!, {
      dark: [0, 6],
      light: [0, 0],
      line: 5,
    });
  }).join("");

/** Posts and roof, and the counter on wheels; the machine stands between them. */
const roof = (colours: [string, string]) =>
  stroke("M-118,-90V-300M118,-90V-300", 15) +
  stroke("M-118,-90V-300M118,-90V-300", 6, P.wood) +
  shape("M-122,-316L-104,-346H104L122,-316Z", colours[0], { dark: [2, 4] }) +
  hem(colours);
const counter = (goods: string) =>
  wheel(-78, -26, 30, P.yellow) +
  wheel(84, -26, 30, P.yellow) +
  shape(box(-126, -118, 252, 82, 10), P.wood, {
    dark: [7, 7],
    inside: stroke("M-130,-78H130", 4, "#9B6228") + flat("M-130,-118H130V-104H-130Z", "#E8B06A"),
  }) +
  goods;

/** How a machine looks at what it does: its eyes follow where it fires. */
export function moodOf(
  { mood }: GunAct,
  aim: Aim,
  { lid, cover, reach = 5 }: { lid: string; cover: number; reach?: number },
) {
  const angle = angles[aim];
  return {
    angle,
    firing: mood === "fire" || mood === "power",
    eyes: {
      lid,
      cover,
      look: [Math.cos(rad(angle)) * reach, Math.sin(rad(angle)) * reach] as [number, number],
      mood: mood === "hurt" || mood === "out" ? mood : undefined,
    },
  };
}

/** A machine on its legs in its stall, thrown back by its shots. */
export const inStall = (
  { recoil, lean = 0 }: GunAct,
  angle: number,
  o: { colours: [string, string]; goods: string; legs: string; x: number; y?: number },
  machine: string,
): string =>
  at(
    0,
    0,
    lean,
    roof(o.colours) +
      counter(o.goods) +
      stroke(o.legs, 18) +
      stroke(o.legs, 8, P.grey) +
      at(o.x, o.y ?? -186, angle, at(-recoil * 16, 0, 0, machine)),
  );
