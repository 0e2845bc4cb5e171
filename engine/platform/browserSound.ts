import { Howl, Howler } from "howler";
import type { Platform } from "../platform";

/** Decoded sounds by address: a tap must be heard at once. */
const sounds = new Map<string, Howl>();

/** Browsers are silent until the first tap. Music then begins by itself; short sounds would all come at once, too late. */
const heard = () => navigator.userActivation?.hasBeenActive ?? true;

export const playSound: Platform["playSound"] = (url, { loop, volume, onEnd }) => {
  if (!loop && !heard()) {
    onEnd?.();
    return { stop() {}, setVolume() {} };
  }
  let sound = sounds.get(url);
  if (!sound) sounds.set(url, (sound = new Howl({ src: [url] })));
  const id = sound.play();
  sound.loop(loop, id);
  sound.volume(volume, id);
  const ended = () => onEnd?.();
  if (!loop) sound.once("end", ended, id);
  sound.once("playerror", ended, id);
  sound.once("loaderror", () => {
    sounds.delete(url); // the next time it is tried again
    ended();
  });
  return { stop: () => void sound.stop(id), setVolume: (v) => void sound.volume(v, id) };
};

export const holdSounds: Platform["holdSounds"] = (on) => {
  const context = Howler.ctx as AudioContext | undefined;
  void (on ? context?.suspend() : context?.resume());
};
