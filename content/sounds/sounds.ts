// Short sounds. What sings is in the key of the street's music, so that it never jars with it.
import type { Note, Player } from "./synth";

/** Notes one after the other, `step` seconds apart. */
const run = (by: Player, step: number, pitches: number[], more: Partial<Note> = {}): Note[] =>
  pitches.map((pitch, i) => ({ by, at: i * step, pitch, length: step, ...more }));
/** Notes at once. */
const chord = (by: Player, at: number, pitches: number[], more: Partial<Note> = {}): Note[] =>
  pitches.map((pitch, i) => ({ by, at: at + i * 0.012, pitch, length: 0.3, volume: 0.6, ...more }));
const one = (by: Player, pitch: number, more: Partial<Note> = {}): Note => ({ by, at: 0, pitch, ...more });

export const sounds: Record<string, Note[]> = {
  // The interface.
  tap: [one("block", 84, { volume: 0.7 }), one("marimba", 79, { volume: 0.35 })],
  back: [one("block", 79, { volume: 0.7 }), one("marimba", 72, { volume: 0.35 })],
  refuse: run("buzz", 0.09, [55, 51], { volume: 0.5 }),
  open: [one("whoosh", 66, { length: 0.16, volume: 0.35 }), ...run("marimba", 0.05, [72, 79], { volume: 0.5 })],
  coin: run("bell", 0.06, [88, 93], { volume: 0.6 }),
  reward: [...run("marimba", 0.07, [72, 76, 79, 84]), ...chord("bell", 0.28, [84, 88, 91])],
  levelUp: [
    one("rise", 60, { volume: 0.3 }),
    ...run("marimba", 0.08, [67, 72, 76, 79, 84]),
    ...chord("bell", 0.4, [79, 84, 88]),
  ],
  starUp: [...run("bell", 0.07, [79, 83, 86, 91, 95], { volume: 0.7 }), { by: "shaker", at: 0.28, volume: 0.5 }],
  power: [...run("marimba", 0.045, [60, 64, 67, 72, 76, 79, 84, 88], { volume: 0.7 })],
  unlock: [one("block", 72), { by: "block", at: 0.09, pitch: 76 }, ...chord("bell", 0.2, [76, 79, 84])],
  chest: [
    one("thud", 50, { volume: 0.6 }),
    { by: "rise", at: 0.05, pitch: 62, volume: 0.35 },
    ...chord("bell", 0.4, [72, 79, 84, 88]),
  ],
  draw: [
    one("whoosh", 70, { length: 0.35, volume: 0.5 }),
    ...run("bell", 0.06, [72, 76, 79, 84, 88]).map((n) => ({ ...n, at: n.at + 0.3 })),
  ],
  win: [
    ...run("marimba", 0.13, [67, 72, 76, 79, 76, 79, 84]),
    ...chord("accordion", 0.78, [72, 76, 79], { length: 0.6 }),
    ...chord("bell", 0.78, [84, 88, 91]),
  ],
  lose: [
    ...run("whistle", 0.24, [67, 66, 65], { volume: 0.7 }),
    { by: "whistle", at: 0.72, pitch: 64, length: 0.5, volume: 0.7 },
    { by: "thud", at: 1.25, pitch: 45 },
  ],
  boss: [
    ...run("bass", 0.22, [40, 40, 41, 40], { volume: 1.2 }),
    ...run("buzz", 0.22, [64, 64, 65, 64], { volume: 0.35 }),
    { by: "crash", at: 0.9, pitch: 60, volume: 0.6 },
  ],

  // The battle: short, low and dry, for many are heard at once.
  hit: [one("thud", 57, { volume: 0.8 })],
  critical: [one("thud", 50), one("crash", 72, { volume: 0.45 })],
  slap: [one("clap", 60, { volume: 0.8 })],
  slash: [one("whoosh", 80, { length: 0.12, volume: 0.7 })],
  popcorn: [one("pop", 67, { volume: 0.8 }), one("thud", 45, { volume: 0.5 })],
  soda: [one("pop", 74, { volume: 0.7 }), one("fizz", 60, { length: 0.12, volume: 0.5 })],
  throw: [one("whoosh", 68, { length: 0.14, volume: 0.5 })],
  zap: run("buzz", 0.025, [88, 76, 91, 79], { volume: 0.4 }),
  explosion: [one("crash", 55)],
  heal: run("bell", 0.05, [76, 79, 84], { volume: 0.45 }),
  shield: [one("rise", 67, { volume: 0.35 }), { by: "bell", at: 0.12, pitch: 79, volume: 0.4 }],
  freeze: run("bell", 0.03, [96, 93, 89, 86], { volume: 0.4 }),
  appear: [one("pop", 60, { volume: 0.7 }), { by: "pop", at: 0.06, pitch: 67, volume: 0.6 }],
  die: [one("drop", 60, { volume: 0.6 })],
  skill: [one("rise", 64, { volume: 0.45 }), ...chord("marimba", 0.16, [72, 79, 84])],
};

/** Names under which screens ask for them. */
export const otherNames: Record<string, keyof typeof sounds & string> = {
  Common_click_feedback1: "tap",
  Common_click_feedback2: "tap",
  Common_coinget: "coin",
  Common_congrat_getItem: "reward",
  Common_powerscore_up: "power",
  Common_herostage_up: "levelUp",
  Common_herostar_up: "starUp",
  Common_systemopen: "unlock",
  Common_win: "win",
  Common_lose: "lose",
  Chest_getStar_feedback: "starUp",
  Chest_openChest: "chest",
  Carddrawhero_1: "draw",
  Carddrawhero_10: "draw",
  Monthcard_buy_success: "reward",
  Activity_Firstcharge: "reward",
  Street_cofferopen: "chest",
  Street_cofferopening: "open",
  Street_levelup: "levelUp",
  Street_popularup: "power",
  castle_strat: "skill",
  castle_roller_extend: "skill",
  dichaolaixi: "boss",
  speedup_item_used: "power",
};
