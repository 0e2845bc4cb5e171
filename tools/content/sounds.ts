import { street } from "../../content/sounds/music";
import { otherNames, sounds } from "../../content/sounds/sounds";
import { lengthOf, perform, RATE } from "../../content/sounds/synth";
import { type FileEntry, type Share, store } from "./bundle";
import { hashOf, kept } from "./cache";
import { even } from "./loudness";
import { mp3 } from "./mp3";

/** Sixteen bits in eight, as telephones do it: fine steps where it is quiet. */
function mulaw(sample: number): number {
  const bias = 132;
  const v = Math.min(32635, Math.abs(Math.round(sample * 32767))) + bias;
  const exponent = 31 - Math.clz32(v) - 7;
  const mantissa = (v >> (exponent + 3)) & 15;
  return ~((sample < 0 ? 0x80 : 0) | (exponent << 4) | mantissa) & 255;
}

/** Decibels below full. Nothing stands out; the music stays below everything, for players hear it at half of this. */
const SOUND = -18;
const MUSIC = -17;

/** Without the silence at its end. */
function cut(samples: Float32Array): Float32Array {
  let end = samples.length;
  while (Math.abs(samples[end - 1]!) < 0.004) end--;
  return samples.subarray(0, end);
}

/** A wave file that every browser reads, half as large as usual. */
function wave(samples: Float32Array, rate: number): Buffer {
  const head = Buffer.alloc(58);
  head.write("RIFF");
  head.writeUInt32LE(50 + samples.length, 4);
  head.write("WAVEfmt ", 8);
  head.writeUInt32LE(18, 16);
  head.writeUInt16LE(7, 20);
  head.writeUInt16LE(1, 22);
  head.writeUInt32LE(rate, 24);
  head.writeUInt32LE(rate, 28);
  head.writeUInt16LE(1, 32);
  head.writeUInt16LE(8, 34);
  head.write("fact", 38);
  head.writeUInt32LE(4, 42);
  head.writeUInt32LE(samples.length, 46);
  head.write("data", 50);
  head.writeUInt32LE(samples.length, 54);
  return Buffer.concat([head, Uint8Array.from(samples, mulaw)]);
}

/** All sounds under "sound/", the music under "music/". */
export const allSounds = (): Promise<Share> =>
  kept(
    "res-sounds",
    () => [hashOf(["content/sounds", "tools/content/sounds.ts", "tools/content/mp3.ts", "tools/content/loudness.ts"])],
    async () => {
      const files: Record<string, FileEntry> = {};
      const entry = (file: string, content: Buffer): FileEntry => ({
        type: "sound",
        file: store("res", file, content),
      });
      for (const [name, notes] of Object.entries(sounds))
        files[`sound/${name}`] = entry(`${name}.wav`, wave(cut(even(perform(notes, lengthOf(notes)), SOUND)), RATE));
      for (const [name, same] of Object.entries(otherNames)) files[`sound/${name}`] = files[`sound/${same}`]!;
      const tune = even(perform(street.notes, street.seconds, true), MUSIC);
      files["music/street"] = entry("street.mp3", mp3(tune, RATE, 40));
      return { files };
    },
  );
