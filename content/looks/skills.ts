// What players see of skills. The battle's rules never read it.

/** Effects by name; sizes in percent; places on a figure: 1 head, 2 body, 3 feet. */
export interface SkillLook {
  /** The screen shakes so many seconds after it. */
  sk1?: number;
  /** As the cast starts. */
  ef?: string;
  sc?: number;
  /** As the caster strikes, turned to where he does. */
  ebu?: string;
  ebm?: string;
  ebd?: string;
  sbb?: number;
  /** At each point it strikes; a list goes on with every strike of a cast. */
  efu?: string | string[];
  efm?: string | string[];
  efd?: string | string[];
  scb?: number | number[];
  /** The first of these comes later and elsewhere: ms and cells. */
  efu1?: [delay: number, dx: number, dy: number][];
  /** On everybody it strikes, at the first hit; a second one has hitE2 and so on. */
  hitE1?: string;
  hitS1?: number;
  hitp1?: number;
  [effect: `hitE${number}`]: string | undefined;
  [sizeAndPlace: `hitS${number}` | `hitp${number}`]: number | undefined;
}

const cast: SkillLook = { ef: "ring", sc: 110 };
const on = (hitE1: string, hitS1 = 100, hitp1 = 2): SkillLook => ({ hitE1, hitS1, hitp1 });
const at = (efu: string, scb = 120): SkillLook => ({ efu, scb });

/** Of a hero's own item, also once it has grown. */
const itemLook = (n: number, look: SkillLook) => ({ [21000 + 10 * n]: look, [21200 + 10 * n]: look });

/** By skill: those of heroes, guns and enemies, and the player's own. */
export const skillLooks: { [id: number]: SkillLook } = {
  10110: { ...cast, ...at("smoke", 130), ...on("hit") },
  10120: on("powerUp", 80),
  10150: { ...cast, ...at("smoke", 140), ...on("hit") },
  10210: { ...cast, ...on("heal") },
  10220: on("slashRed"),
  10230: on("shieldwave", 70),
  10310: { ...cast, ...on("sparks", 80) },
  10311: { ...cast, ...on("sparks", 80) },
  10320: { ...cast, ...at("chuxian") },
  10330: on("shieldwave", 70),
  10410: { ...cast, ...on("hitPurple", 120) },
  10430: { ...cast, ...at("chuxian") },
  10441: { ...at("burst", 90), ...on("hitPurple") },
  10510: { ...cast, ...on("hit", 140) },
  10520: on("heal"),
  10530: on("levelUp"),
  10610: { ...cast, ...at("chuxian") },
  10620: { ...cast, ...at("chuxian") },
  10710: { ...cast, ...at("chuxian") },
  10810: { ...cast, ...on("powerUp") },
  10910: { ...cast, ...on("heal") },
  11010: { ...cast, ...on("slash", 130) },
  11021: on("slash"),
  11030: on("slash"),
  11110: { ...cast, ...at("ring", 150), ...on("hitBlue", 120) },
  11140: { ...cast, ...on("hitBlue", 120) },
  11210: { ...cast, ...on("powerUp") },
  11220: { ...cast, ...at("chuxian") },
  11310: { ...cast, ...at("ring", 130), ...on("hit") },
  11320: { ...cast, ...on("powerUp") },
  11410: { ...cast, ...on("hit", 70) },
  11420: on("hitGreen", 120),
  11430: on("heal"),
  11510: { ...cast, ...at("chuxian") },
  11530: on("shieldwave", 80),
  11610: { ...cast, ...on("hit", 110) },
  11620: on("heal"),
  11630: on("slashRed"),
  11710: { ...cast, ...on("hitPurple") },
  11711: { ...at("coinBurst", 150), ...on("hit", 160), sk1: 0 },
  11712: on("heal"),
  11720: on("powerUp", 80),
  11810: { ...cast, ...at("chuxian") },
  11820: on("shieldwave", 70),
  11830: on("heal"),
  11910: { ...cast, ...at("burst", 150), ...on("hitPurple", 120), sk1: 0 },
  11930: { ...cast, ...at("chuxian") },
  12010: { ...cast, ...on("hitBlue", 140) },
  12020: on("shieldwave", 100),
  12030: { ...at("ring", 150), ...on("hitBlue") },
  12110: { ...cast, ...on("hitPurple", 110) },
  12120: on("hitPurple", 80),
  12130: on("hit", 120),
  12210: { ...cast, ...on("heal") },
  12211: on("hitPurple"),
  12220: { ...at("ring", 110), ...on("hitPurple", 80) },
  12230: on("powerUp"),
  12310: { ...cast, ...at("chuxian") },
  12320: on("hitBlue"),
  12410: { ...cast, ...on("sparks", 140) },
  12420: on("sparks", 80),
  12430: on("sparks", 100),

  100000: on("hit", 120),
  100010: { ...at("burst", 110), ...on("hit", 130), sk1: 0 },
  100100: on("hitBlue"),
  100200: on("hit", 120),
  100210: on("hit", 80),
  100220: on("heal", 70),
  100300: on("hitBlue"),
  100310: on("sparks"),
  100320: on("shieldwave", 70),

  20010: on("heal", 70),
  ...itemLook(1, { ...at("smoke", 90), ...on("hit") }),
  ...itemLook(2, on("heal")),
  ...itemLook(3, on("sparks")),
  ...itemLook(4, on("hitPurple")),
  ...itemLook(5, on("shieldwave", 70)),
  ...itemLook(6, on("shieldwave", 70)),
  ...itemLook(7, { ...at("ring", 120), ...on("hit") }),
  21280: on("heal"),
  21290: on("shieldwave", 70),
  20040: on("slashRed"),
  15110: on("heal", 70),

  30110: { ...at("smoke", 200), ...on("hit") },
  30330: { ...at("smoke", 200), ...on("hit") },
  30340: at("chuxian"),
  30350: on("heal"),
  30370: at("smoke"),
  30380: at("chuxian"),
  30120: on("poison", 80),
  30140: on("weaken"),
  30160: { ...at("fizz", 100), ...on("hit") },
  30210: { ...cast, sc: 220, ...at("burst", 160), ...on("slashRed", 140), sk1: 0.1 },
  30211: { ...cast, sc: 220, ...at("chuxian", 150) },
  30220: { ...cast, sc: 220, ...on("hitPurple", 150), sk1: 0.1 },
  30221: { ...cast, sc: 220, ...on("hitPurple") },
  30222: at("chuxian", 150),
  30230: { ...cast, sc: 220, ...at("smoke", 260), ...on("hit", 140), sk1: 0 },
  30231: on("powerUp", 200),

  4001: { ...at("popcornRain", 160), ...on("hit"), sk1: 0.25 },
  4002: { ...at("burst", 160), ...on("hitPurple", 120), sk1: 0 },
  4003: on("shieldwave", 90),
  4004: on("levelUp"),
  4005: on("heal", 120),
  4006: on("coinBurst"),
  4007: at("chuxian", 130),
  4008: { ...at("smoke", 200), ...on("hit", 140), sk1: 0.5 },
  4103: { ...at("rush", 180), ...on("slash", 120) },
  4106: on("powerUp"),
  4202: { ...at("burst", 130), ...on("hitGreen", 120) },
};
