// People in the dressing room, in two layers: gear goes between them. The middle of the picture is their hip, where the
// apron is tied and from where the near hand is always equally far, so that the same pieces fit everybody.
import type { Drawing } from "../svg";
import { bodyOf } from "./body";
import { people } from "./cast";
import { yaws } from "./draw";
import { type Person, standing, view } from "./person";
import { at, type Point } from "./shapes";

const SCALE = 1.7;
/** Large enough for the tallest hat. */
const [W, H, UP] = [420, 560, 420];
/** Where the near hand is raised to, from the hip. */
const HAND: Point = [-56, -48];

function layers(person: Person): { back: string; front: string } {
  const c: Person = {
    ...person,
    tool: undefined,
    farTool: undefined,
    holdsNear: true,
    holdsFar: false,
    farArmInFront: false,
    armLength: Math.max(person.armLength ?? 21, 22),
  };
  const pose = {
    ...standing,
    near: { to: HAND, side: 1 as const },
    far: [112, 44] as const,
    head: 3,
    nearLeg: [-8, 3] as const,
    farLeg: [8, -3] as const,
  };
  const { legs, upper } = bodyOf(view(c, yaws.stand, true), pose, { mouth: "big" });
  const [, y] = legs[0]!.joint;
  const inFront = (name: string) => name === "head" || name === "armNear";
  const join = (front: boolean) =>
    upper
      .filter(({ name }) => inFront(name) === front)
      .map(({ svg }) => svg)
      .join("");
  // Legs are drawn from the ground up, all else from the hip.
  return { back: at(0, -y, 0, legs.map(({ svg }) => svg).join("")) + join(false), front: join(true) };
}

const framed = (svg: string): Drawing => ({ svg: at(0, 0, 0, svg, SCALE), x: -W / 2, y: -UP, w: W, h: H });

/** The pictures of each, by the name of their art. */
export const dressed: Record<string, Record<string, () => Drawing>> = Object.fromEntries(
  Object.entries(people).map(([name, person]) => [
    name,
    {
      [`tex/gear/who/${name}Back`]: () => framed(layers(person).back),
      [`tex/gear/who/${name}`]: () => framed(layers(person).front),
    },
  ]),
);
