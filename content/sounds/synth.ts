// A small synthesiser: an instrument gives the sample of a note at a time, a score is a list of notes.

/** Samples a second. */
export const RATE = 22050;
const TURN = Math.PI * 2;

/** Hits, whistles, plucks: what is heard `t` seconds after a note of this pitch (Hz) began; `length` is how long it is held. */
export interface Instrument {
  sound: (t: number, pitch: number, length: number) => number;
  /** Seconds it rings on after the note's length. */
  tail: number;
}

/** Always the same noise, so that a build gives the same files everywhere. */
const noise = (() => {
  const samples = new Float32Array(1 << 15);
  let seed = 1;
  for (let i = 0; i < samples.length; i++) {
    seed = (Math.imul(seed, 1103515245) + 12345) & 0x7fffffff;
    samples[i] = seed / 0x3fffffff - 1;
  }
  /** `rate`: how often a second its value changes; low is a rumble, high a hiss. */
  return (t: number, rate = RATE) => samples[Math.floor(t * rate) & (samples.length - 1)]!;
})();

const sine = (turns: number) => Math.sin(turns * TURN);
const triangle = (turns: number) => 1 - 4 * Math.abs(((turns + 0.25) % 1) - 0.5);
const square = (turns: number, width: number) => (turns % 1 < width ? 1 : -1);
/** A reed: the lower part of a square's overtones, so that none is too high for the samples. */
const reed = (turns: number) => [1, 2, 3, 4, 5, 7].reduce((sum, k) => sum + sine(turns * k) / k, 0);
/** Starts without a click. */
const soft = (t: number, seconds = 0.004) => Math.min(1, t / seconds);
const held = (t: number, length: number, release: number) => (t < length ? 1 : Math.max(0, 1 - (t - length) / release));

/** Turns of a tone that slides from one pitch to another within some time. */
const slide = (t: number, from: number, to: number, seconds: number) => {
  const k = Math.log(to / from) / seconds;
  const end = (from * (Math.exp(k * seconds) - 1)) / k;
  return t < seconds ? (from * (Math.exp(k * t) - 1)) / k : end + (t - seconds) * to;
};

export const instruments = {
  /** Wooden bars: the shop's own sound. */
  marimba: {
    sound: (t, p) =>
      soft(t) *
      (sine(t * p) * Math.exp(-t * 7) +
        0.35 * sine(t * p * 4) * Math.exp(-t * 22) +
        0.12 * sine(t * p * 9.2) * Math.exp(-t * 60)),
    tail: 0.7,
  },
  bell: {
    sound: (t, p) =>
      soft(t) *
      (sine(t * p) * Math.exp(-t * 5) +
        0.5 * sine(t * p * 2.76) * Math.exp(-t * 9) +
        0.25 * sine(t * p * 5.4) * Math.exp(-t * 16)) *
      0.7,
    tail: 1,
  },
  ukulele: {
    sound: (t, p) =>
      soft(t) * Math.exp(-t * 9) * (triangle(t * p) + 0.4 * square(t * p, 0.3) * Math.exp(-t * 30)) * 0.8,
    tail: 0.45,
  },
  whistle: {
    sound: (t, p, length) =>
      soft(t, 0.04) * held(t, length, 0.08) * (sine(t * p + 0.006 * p * 0.01 * sine(t * 5.5)) * 0.8 + noise(t) * 0.03),
    tail: 0.1,
  },
  accordion: {
    sound: (t, p, length) => soft(t, 0.03) * held(t, length, 0.06) * (reed(t * p) + reed(t * p * 1.005)) * 0.3,
    tail: 0.08,
  },
  bass: {
    sound: (t, p, length) =>
      soft(t) * held(t, length, 0.05) * (triangle(t * p) + 0.4 * sine(t * p * 2)) * Math.exp(-t * 3),
    tail: 0.06,
  },
  kick: { sound: (t) => sine(slide(t, 150, 48, 0.09)) * Math.exp(-t * 16), tail: 0.3 },
  shaker: { sound: (t) => (noise(t) - noise(t - 1 / RATE)) * 0.5 * soft(t, 0.012) * Math.exp(-t * 45), tail: 0.12 },
  clap: { sound: (t) => noise(t, 9000) * (Math.exp(-t * 26) + Math.exp(-(((t - 0.012) * 400) ** 2))) * 0.6, tail: 0.2 },
  block: { sound: (t, p) => soft(t, 0.001) * sine(t * p) * Math.exp(-t * 55), tail: 0.1 },

  /** What makes no music: pitches fall or rise by an octave or two. */
  pop: { sound: (t, p) => soft(t, 0.002) * sine(slide(t, p * 0.6, p * 1.7, 0.05)) * Math.exp(-t * 38), tail: 0.14 },
  drop: { sound: (t, p) => soft(t) * sine(slide(t, p * 2, p * 0.5, 0.22)) * Math.exp(-t * 9), tail: 0.4 },
  rise: { sound: (t, p) => soft(t, 0.02) * triangle(slide(t, p * 0.5, p * 2, 0.3)) * Math.exp(-t * 5), tail: 0.5 },
  thud: {
    sound: (t, p) => (sine(slide(t, p * 2, p * 0.6, 0.06)) + noise(t, 3000) * Math.exp(-t * 50)) * Math.exp(-t * 22),
    tail: 0.25,
  },
  crash: {
    sound: (t, p) => noise(t, p * 20) * Math.exp(-t * 8) * 0.9 + sine(slide(t, 110, 40, 0.2)) * Math.exp(-t * 9),
    tail: 0.6,
  },
  whoosh: {
    sound: (t, p, length) =>
      noise(t, p * (6 + 30 * Math.sin((Math.PI * t) / length))) * Math.max(0, Math.sin((Math.PI * t) / length)) ** 2,
    tail: 0,
  },
  fizz: {
    sound: (t, _, length) => (noise(t) - noise(t - 1 / RATE)) * 0.6 * soft(t, 0.01) * held(t, length, 0.15),
    tail: 0.15,
  },
  buzz: { sound: (t, p, length) => soft(t) * held(t, length, 0.05) * square(t * p, 0.3) * 0.5, tail: 0.05 },
} satisfies Record<string, Instrument>;
export type Player = keyof typeof instruments;

export interface Note {
  by: Player;
  /** Seconds from the beginning. */
  at: number;
  /** MIDI number: 60 is the middle C, 12 an octave. */
  pitch?: number;
  length?: number;
  volume?: number;
}

const hertz = (midi: number) => 440 * 2 ** ((midi - 69) / 12);

/** Plays a score. `loop`: what rings on after the end is heard at the beginning, so that it can go round. */
export function perform(notes: Note[], seconds: number, loop = false): Float32Array {
  const out = new Float32Array(Math.round(seconds * RATE));
  for (const { by, at, pitch = 60, length = 0.1, volume = 1 } of notes) {
    const { sound, tail }: Instrument = instruments[by];
    const start = Math.round(at * RATE);
    const count = Math.ceil((length + tail) * RATE);
    const p = hertz(pitch);
    for (let i = 0; i < count; i++) {
      const to = loop ? (start + i) % out.length : start + i;
      if (to >= out.length) break;
      out[to]! += sound(i / RATE, p, length) * volume;
    }
  }
  return out;
}
/** When the last note has faded. */
export const lengthOf = (notes: Note[]) =>
  Math.max(...notes.map((n) => n.at + (n.length ?? 0.1) + instruments[n.by].tail));
