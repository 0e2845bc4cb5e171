// People: a row of choices, from which body.ts draws them in any pose and from any side.
import { type brows, type eyes, type mouths, on } from "./head";
import type { Point } from "./shapes";

/** Upper angle and bend of the lower half, or the place where the hand must stay. */
export type Arm = readonly [upper: number, bend: number] | { to: Point; side?: 1 | -1 };
/** Upper angle, bend, and how much of the leg is drawn up. */
export type Leg = readonly [upper: number, bend: number, lifted?: number];

export interface Pose {
  near: Arm;
  far: Arm;
  nearLeg: Leg;
  farLeg: Leg;
  lean: number;
  head: number;
  x: number;
  y: number;
  /** Angles of what the hands hold. */
  tool: number;
  farTool: number;
  /** Turns the whole body: it falls. */
  turn: number;
  /** The hands hold nothing any more. */
  dropped: boolean;
  /** What is thrown has left the far hand. */
  thrown: boolean;
}
export const standing: Pose = {
  near: [-18, 30],
  far: [22, 30],
  nearLeg: [-11, 5],
  farLeg: [13, -7],
  lean: 0,
  head: 0,
  x: 0,
  y: 0,
  tool: 10,
  farTool: 0,
  turn: 0,
  dropped: false,
  thrown: false,
};

/** From where somebody is looked at. */
export interface View {
  yaw: number;
  back: boolean;
  on: (angle: number, radius?: number) => { x: number; k: number };
  /** Who it is. */
  c: Person;
  /** Drawn large: what would be lost on the street can be seen. */
  close: boolean;
}
type Part = (v: View) => string;

export interface Person {
  skin: string;
  eyes?: keyof typeof eyes;
  brow?: keyof typeof brows;
  browWidth?: number;
  browColour?: string;
  nose?: "big";
  mouth?: keyof typeof mouths;
  iris?: string;
  /** Freckles, scars, glasses: on the face, in large pictures only. */
  details?: Part;
  /** Height of the eyes, and of the shade under hair or hat. */
  faceY?: number;
  shadeY?: number;
  noEars?: boolean;
  /** Half the width of shoulders and belly, height of the trunk, its lower edge, width of legs and arms. */
  body: {
    shoulders: number;
    belly: number;
    height?: number;
    colour: string;
    hem?: number;
    leg?: number;
    arm?: number;
  };
  legLength?: number;
  armLength?: number;
  hips?: number;
  neck?: number;
  pants: string;
  shoe?: string;
  shoeWidth?: number;
  /** How much of the arm a sleeve covers; the whole arm when left out. */
  sleeve?: number;
  sleeveColour?: string;
  glove?: string;
  hand?: number;
  /** In the order in which they are drawn. */
  hairBack?: Part;
  hair?: Part;
  beard?: Part;
  hat?: Part;
  /** On the trunk, cut off at its edge; over it; on the back. */
  wear?: Part;
  over?: Part;
  pack?: Part;
  /** Held by the near and the far hand; drawn around the grip. */
  tool?: Part;
  farTool?: Part;
  /** What flies off when they throw, drawn around its middle; a parcel when left out. */
  thrown?: () => string;
  fist?: (near: boolean) => string;
  /** A companion, drawn behind and before the body. */
  behind?: Part;
  before?: Part;
  /** The hand closes around something it does not hold itself. */
  holdsFar?: boolean;
  holdsNear?: boolean;
  farArmInFront?: boolean;
  toolUnder?: boolean;
  attack?: "swing" | "throw" | "thrust" | "punch";
  /** Where they fall: 1 backwards. */
  falls?: 1 | -1;
  stand: Partial<Pose>;
}

export const view = (c: Person, yaw: number, close = false): View => ({
  close,
  yaw,
  back: yaw > 100,
  on: (angle, radius) => on(yaw, angle, radius),
  c,
});

/** Nothing in the hands. */
export const bare = (who: Person): Person => ({
  ...who,
  tool: undefined,
  farTool: undefined,
  behind: undefined,
  before: undefined,
});
