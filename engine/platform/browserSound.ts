import { Howl, Howler } from "howler";
import type { Platform } from "../platform";

/** A decoded sound, and whom to tell when it is over, by the numbers of its plays. */
interface Sound {
  howl: Howl;
  ends: Map<number, () => void>;
}
/** Kept by address: a tap must be heard at once. */
const sounds = new Map<string, Sound>();

/** Decibels by which a limiter at -6 makes everything louder; taken back before it. */
const MAKEUP = 3.42;
let limited = false;
/** Many sounds at once are louder than full: there nothing gets much louder any more, in place of breaking. */
function limit(): void {
  const { ctx, masterGain } = Howler as { ctx?: AudioContext; masterGain: GainNode };
  if (limited || !ctx) return;
  limited = true;
  const limiter = ctx.createDynamicsCompressor();
  const is = { threshold: -6, knee: 0, ratio: 20, attack: 0.001, release: 0.1 };
  for (const name of Object.keys(is) as (keyof typeof is)[]) limiter[name].value = is[name];
  Howler.volume(10 ** (-MAKEUP / 20));
  masterGain.disconnect();
  masterGain.connect(limiter);
  limiter.connect(ctx.destination);
}

function load(url: string): Sound {
  const ends: Sound["ends"] = new Map();
  const over = (id: number) => {
    ends.get(id)?.();
    ends.delete(id);
  };
  const howl = new Howl({
    src: [url],
    onend: over,
    onplayerror: over,
    onloaderror: () => {
      sounds.delete(url); // the next time it is tried again
      for (const id of ends.keys()) over(id);
    },
  });
  limit();
  return { howl, ends };
}

/** Browsers are silent until the first tap. Music then begins by itself; short sounds would all come at once, too late. */
const heard = () => navigator.userActivation?.hasBeenActive ?? true;

export const playSound: Platform["playSound"] = (url, { loop, volume, rate = 1, onEnd }) => {
  if (!loop && !heard()) {
    onEnd?.();
    return { stop() {}, setVolume() {}, hold() {} };
  }
  let sound = sounds.get(url);
  if (!sound) sounds.set(url, (sound = load(url)));
  const { howl, ends } = sound;
  const id = howl.play();
  howl.loop(loop, id);
  howl.volume(volume, id);
  howl.rate(rate, id);
  if (onEnd && !loop) ends.set(id, onEnd);
  return {
    stop: () => {
      ends.delete(id);
      howl.stop(id);
    },
    setVolume: (v) => void howl.volume(v, id),
    hold: (on) => void (on ? howl.pause(id) : howl.play(id)),
  };
};

export const holdSounds: Platform["holdSounds"] = (on) => {
  const context = Howler.ctx as AudioContext | undefined;
  void (on ? context?.suspend() : context?.resume());
};
