import { type TotemLook, totemLooks } from "#content/looks/totems";
import { type Flag, type PerLevel, withLooks } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { SkillEffects } from "#content/tables/skills/skillHero";

/** Totems: things that a skill leaves on the field for a while. */
export interface SkillObject extends SkillEffects, TotemLook {
  /** Most alive at a time, both sides together. */
  ln?: number;
  /** Life in ms. */
  time: PerLevel;
  /** Most ms that skills can add to the life. */
  mtime?: PerLevel;
  mTime?: PerLevel;
  /** 1 damage, 2 healing, 3 summons, 6 a shield shared by its targets. */
  dk1?: 1 | 2 | 3 | 6;
  /** Amount added to the percent of the final attack. */
  va1?: PerLevel;
  /** Speed, as units have it. */
  mS?: number;
  /** Where it appears and how it moves: 1 stays, 3 straight ahead, 4 from the caster past the point, 5 from enemy to enemy, 6 and 9 with the ground, 7 with the ground's slant, 8 out and back, 10 with its target, 11 around the main gun. */
  po?: number | [kind: number, ...parameters: (number | undefined)[]];
  /** Length of its way in cells. */
  ml?: number;
  /** ms between its hits. */
  int: number;
  /** It also hits as it appears. */
  first?: Flag;
  /** Most hits on the same target. */
  hL?: [hits: number];
  /** Lives on as long as its caster holds such a buff: by 1 id, 2 kind, 3 category, 4 tag. */
  xs?: [kind: 1, field: 1 | 2 | 3 | 4, values: number[]];
  /** Shared shield: 1 sized by its targets' hit points, percent, percent a level, share of a hit it takes in percent; what is left at its end becomes 1 healing or 2 a buff. */
  dkEx1?: [by: number, percent: number, step: number, taken: number, rest?: 1 | 2, buff?: number];
}

declare module "#content/tab" {
  interface Tables {
    skillObject: Table<SkillObject>;
  }
}

const hits: Pick<SkillObject, "dk1" | "tg1"> = { dk1: 1, tg1: 6 };
const circle = (r1: number) => ({ rt1: 1, r1 });
const time = (seconds: number): Pick<SkillObject, "time"> => ({ time: [seconds * 1000, 0] });

/** A totem has the number of the skill that places it. */
export default table<SkillObject>(
  withLooks<SkillObject>(totemLooks, {
    // A repair stall: everything that comes near is taken apart.
    10320: { ...hits, ...circle(2), ...time(6), int: 500, vp1: [45, 3], tn: 3, ln: 4, mtime: [6000, 0] },
    // A neon sign goes for a walk.
    10430: { ...hits, ...circle(1.5), ...time(3), int: 300, vp1: [130, 7], po: 3, ml: 16, hL: [2], mtime: [3000, 0] },
    // One umbrella for all; what is left of it stays with them.
    10610: { dk1: 6, tg1: 1, ...circle(9), ...time(6), int: 60000, first: 1, dkEx1: [1, 10, 1, 5, 2, 40070] },
    // A rain cloud with sunshine.
    10620: { dk1: 2, tg1: 1, ...circle(2), ...time(5), int: 800, vp1: [35, 2], po: 10, ln: 2 },
    // Dances on as long as the music plays.
    11210: { ...hits, ...circle(3), ...time(1), int: 600, vp1: [70, 4], tn: 3, xs: [1, 1, [11210]], ln: 1 },
    // The loudspeaker drives around the gun.
    11220: { ...hits, ...circle(1.5), ...time(9), int: 400, vp1: [80, 4], po: [11, 6, 90], ln: 2, mtime: [4000, 0] },
    // A dragon of sugar looks for somebody new to bite.
    11510: {
      ...hits,
      ...circle(1.5),
      ...time(5),
      int: 250,
      vp1: [70, 4],
      po: [5, 1500],
      mS: 900,
      b1: 11510,
      bpro1: [100, 0],
    },
    // Pearls all over the street.
    11810: {
      ...hits,
      ...circle(2),
      ...time(3),
      int: 250,
      vp1: [120, 6],
      tn: 3,
      po: 3,
      ml: 16,
      hL: [1],
      b1: 11810,
      bpro1: [70, 0],
    },
    // A lunch box that flies.
    11930: { dk1: 2, tg1: 1, ...circle(2.5), ...time(9), int: 700, vp1: [28, 2], po: [11, 5, 90], ln: 2 },
    // The canoe, there and back.
    12310: { ...hits, ...circle(2), ...time(9), int: 200, vp1: [190, 9], tn: 3, po: 8, mS: 1100, hL: [2] },

    // A red circle strikes each time it is full.
    30360: { ...hits, ...circle(8), ...time(4.5), int: 2000, vp1: [3500, 0] },
    30240: { ...hits, ...circle(8), ...time(4.5), int: 2000, vp1: [900, 0] },

    // Delivery scooters, from one customer to the next.
    40010: { ...hits, ...circle(1), ...time(6), int: 250, va1: [80, 20], vp1: [60, 5], po: [5, 1500], mS: 900 },
    // Leaflets stick to everything.
    40020: {
      ...hits,
      ...circle(3),
      ...time(4),
      int: 1000,
      vp1: [50, 5],
      tn: 4,
      b1: 40020,
      bpro1: [80, 0],
      bd: [2, 3, 40040],
    },
    // A banana skin stays where the street goes.
    40021: { ...hits, ...circle(1), ...time(8), int: 500, vp1: [80, 8], po: 6, mh1: [2, 0.1, 0] },
    // Helpers climb out of a van that follows the street.
    40070: {
      dk1: 3,
      ...time(7),
      int: 3000,
      first: 1,
      po: 9,
      p1: [151, 1],
      pp1: [
        5,
        [
          [1, 0],
          [-1, 0],
        ],
      ],
      pa1: [40, 2],
      life1: 8000,
      um: 3,
    },
    // The tow truck comes down the street; the boomerang loaf is for the birds, and comes back.
    40080: { ...hits, ...circle(2.5), ...time(3), int: 200, vp1: [90, 8], po: [7, 14, 14], ml: 26, hL: [1] },
    40081: { ...hits, tgt1: 2, ...circle(1.5), ...time(9), int: 200, vp1: [70, 6], po: 8, mS: 1200, hL: [2] },
    // Rolls past whoever was meant.
    40082: { ...hits, tgt1: 1, rt1: 3, r1: [1, 4], ...time(2), int: 300, vp1: [60, 6], po: 4, ml: 18 },
  }),
);
