// Sounds as MP3; music goes round without a gap.
import { Mp3Encoder } from "@breezystack/lamejs";

/** Samples in a frame at rates up to 24 kHz. */
const FRAME = 576;
/** Samples by which this encoder is late. */
const DELAY = 576;
/** The tune's end is heard before its beginning and the other way round, so that the cut falls inside the music. */
const ROUND = 2 * FRAME;

/** One channel at a rate from 16 to 24 kHz. */
export function mp3(tune: Float32Array, rate: number, kbps: number, goesRound = true): Buffer {
  const more = goesRound ? ROUND : 0;
  const at = (i: number) => tune[(i + tune.length) % tune.length]!;
  const samples = Int16Array.from({ length: tune.length + 2 * more }, (_, i) => Math.round(at(i - more) * 32767));
  const encoder = new Mp3Encoder(1, rate, kbps);
  const sound = Buffer.concat([encoder.encodeBuffer(samples), encoder.flush()].map((part) => Buffer.from(part)));
  return Buffer.concat([cuts(sound, tune.length, DELAY + more, (72_000 * kbps) / rate), sound]);
}

/** A silent first frame that tells players how many samples to leave out at both ends. */
function cuts(sound: Buffer, length: number, before: number, frameSize: number): Buffer {
  const frames = Math.round(sound.length / frameSize);
  const after = frames * FRAME - before - length;
  const frame = Buffer.alloc(Math.floor(frameSize));
  sound.copy(frame, 0, 0, 4);
  frame[2]! &= ~2; // not a byte longer
  frame.write("Info", 13);
  frame.writeUInt32BE(3, 17); // both numbers follow
  frame.writeUInt32BE(frames, 21);
  frame.writeUInt32BE(frame.length + sound.length, 25);
  frame.write("LAME3.98 ", 29);
  frame.writeUIntBE((before << 12) | after, 50, 3);
  return frame;
}
