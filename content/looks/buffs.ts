// What players see of buffs. The battle's rules never read it.

/** Sizes in percent of the fighter's. */
export interface BuffLook {
  /** Effect on the fighter, or under it. */
  efu?: string;
  efd?: string;
  es?: number;
  /** Where it sits: 1 head, 2 body, 3 feet. */
  ep?: number;
  /** How fast the fighter moves on screen in percent: base, and more for every so many stacks. */
  sp?: [base: number, stacks: number, more: number];
  /** Colour of the figure, 32 being its own, and opacity; 0 hides it. */
  rgb?: [r: number, g: number, b: number, opacity: number];
  /** Size of the figure. */
  aS?: number;
  /** 1: heroes show how many stacks there are. */
  ress?: 0 | 1;
}

const frost: BuffLook = { efu: "ice", ep: 3, es: 110, rgb: [20, 34, 60, 255] };
const dizzy: BuffLook = { efu: "stun", ep: 1 };
const strong: BuffLook = { aS: 112 };
const ward: BuffLook = { efd: "guarded", ep: 3 };

/** By buff. */
export const buffLooks: { [id: number]: BuffLook } = {
  1002: { sp: [130, 1, 0] },
  10120: { ress: 1 },
  10230: ward,
  10330: ward,
  10420: dizzy,
  10440: { rgb: [52, 24, 56, 255] },
  10730: strong,
  10810: { ...strong, sp: [130, 1, 0] },
  10830: { rgb: [24, 26, 44, 255] },
  11110: frost,
  11120: { rgb: [24, 34, 50, 255], sp: [70, 1, 0] },
  11140: ward,
  11210: strong,
  11240: { sp: [120, 1, 0] },
  11310: dizzy,
  11320: { sp: [130, 1, 0] },
  11330: { sp: [70, 1, 0] },
  11510: { rgb: [48, 36, 16, 255], sp: [60, 1, 0] },
  11520: { rgb: [52, 36, 14, 255] },
  11530: ward,
  11610: { efu: "flame", ep: 2, es: 60, rgb: [48, 32, 24, 255] },
  11810: dizzy,
  11820: ward,
  11920: { ...dizzy, aS: 112, rgb: [34, 30, 52, 255] },
  12020: { ...ward, aS: 115 },
  12210: dizzy,
  12230: strong,
  12410: dizzy,
  100200: { efu: "flame", ep: 2, es: 60, rgb: [48, 30, 24, 255] },
  100320: ward,
  20020: strong,
  20030: ward,
  30120: { efu: "poison", ep: 2, rgb: [26, 44, 20, 255] },
  30140: { rgb: [26, 26, 30, 255] },
  30150: ward,
  30310: strong,
  30320: ward,
  30210: { efu: "weaken", ep: 2, es: 60 },
  30220: dizzy,
  30231: { aS: 120, rgb: [56, 26, 24, 255] },
  40020: { efu: "flame", ep: 2, es: 70, rgb: [52, 30, 24, 255] },
  40030: ward,
  40040: { rgb: [52, 48, 26, 255] },
  40050: { efd: "guarded" },
  40060: { ...strong, sp: [140, 1, 0] },
  40070: ward,
  40090: { ...strong, sp: [140, 1, 0] },
};
