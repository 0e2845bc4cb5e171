// What players see of what skills leave on the field. The battle's rules never read it.

export interface TotemLook {
  /** Effect over the fighters, or under them, and its size in percent. */
  efu?: string;
  efd?: string;
  sc?: number;
  /** Stretches it in width and height. */
  ls?: [x: number, y: number];
  /** 1: does not turn to where it flies. */
  eRotate?: 0 | 1;
  /** Grows within `efd`, as wide when the totem strikes. */
  fills?: string;
}

/** Whoever stands in it when it is full, is struck. */
const circle: TotemLook = { efd: "circle", fills: "circleFull", sc: 200 };

/** By totem. */
export const totemLooks: { [id: number]: TotemLook } = {
  10320: { efu: "toolbox" },
  10430: { efu: "neonSign" },
  10610: { efu: "parasol", sc: 130 },
  10620: { efu: "rainCloud" },
  11210: { efd: "danceFloor", sc: 130 },
  11220: { efu: "speaker" },
  11510: { efu: "sugarDragon", eRotate: 1 },
  11810: { efu: "pearls", eRotate: 1 },
  11930: { efu: "satellite" },
  12310: { efu: "canoe", sc: 130 },
  30240: circle,
  30360: circle,
  40010: { efu: "scooter" },
  40020: { efd: "leaflets", sc: 130 },
  40021: { efd: "banana" },
  40070: { efu: "van", sc: 130, eRotate: 1 },
  40080: { efu: "towTruck", sc: 180, eRotate: 1 },
  40081: { efu: "baguette", sc: 130, eRotate: 1 },
  40082: { efu: "baguette", eRotate: 1 },
};
