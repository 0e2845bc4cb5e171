// Streamers close by, from the knees up, as they greet the player: each on a page of their own.

import type { Pose } from "../characters/person";
import { who } from "../characters/placed";
import { headOf } from "../characters/portraits";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";
import { type Name, people } from "./people";

const SIZE = 2.2;
const cheer: Partial<Pose> = { near: [-138, -26], far: [136, 30], tool: -6, lean: -2, head: 4 };
const poses: { [name in Name]?: Partial<Pose> } = {
  bea: { near: [-104, -46], far: { to: [58, -6], side: -1 }, tool: 178, lean: 4, head: -3 },
  nate: {},
  gran: {},
  fox: {},
  pete: {},
};
/** Their heads are at one height, whoever is taller. */
const HEAD = 133;
const figure = (name: Name) => (): Drawing => ({
  svg: who(
    people[name],
    0,
    SIZE * (headOf(people[name]) - HEAD),
    SIZE,
    poses[name] ?? cheer,
    { mouth: "big" },
    name === "bea",
  ),
  x: -280,
  y: -590,
  w: 560,
  h: 530,
  drawn: { x: -420, y: -700, w: 840, h: 800 },
});

export const figures: { [name: string]: Pictures } = Object.fromEntries(
  Object.keys(people).map((name) => [name, { [`tex/streamers/figure/${name}`]: figure(name as Name) }]),
);
