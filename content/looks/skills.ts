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

  100000: on("hit", 120),
  100010: { ...at("burst", 110), ...on("hit", 130), sk1: 0 },
  100100: on("hitBlue"),

  20010: on("heal", 70),
  20040: on("slashRed"),
  15110: on("heal", 70),

  30110: { ...at("smoke", 200), ...on("hit") },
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
