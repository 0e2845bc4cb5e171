import { RATE } from "../../content/sounds/synth";

/** The ear is dull below this, in hertz. */
const DULL = 400;
/** It hears a sound as loud as its loudest moment of this length, in seconds. */
const MOMENT = 0.1;
const LOUDEST_PEAK = 0.85;

/** How loud a sound is to the ear, in decibels below full. */
export function loudness(samples: Float32Array): number {
  const slow = Math.exp((-2 * Math.PI * DULL) / RATE);
  const window = Math.round(RATE * MOMENT);
  const powers = new Float32Array(samples.length);
  let low = 0;
  let sum = 0;
  let most = 0;
  for (const [i, v] of samples.entries()) {
    low = low * slow + v * (1 - slow);
    powers[i] = (v - 0.8 * low) ** 2;
    sum += powers[i]! - (powers[i - window] ?? 0);
    most = Math.max(most, sum / window);
  }
  return 10 * Math.log10(most);
}

/** Brings a sound to a loudness, or as near as it gets without breaking. */
export function even(samples: Float32Array, decibels: number): Float32Array {
  const peak = samples.reduce((m, v) => Math.max(m, Math.abs(v)), 0);
  const gain = Math.min(10 ** ((decibels - loudness(samples)) / 20), LOUDEST_PEAK / peak);
  return samples.map((v) => v * gain);
}
