import { Howl, Howler } from "howler";
import type { Platform } from "../platform";

/** A decoded sound, and whom to tell when it is over, by the numbers of its plays. */
interface Sound {
  howl: Howl;
  ends: Map<number, () => void>;
}
/** Kept by address: a tap must be heard at once. */
const sounds = new Map<string, Sound>();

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
  return { howl, ends };
}

/** Browsers are silent until the first tap. Music then begins by itself; short sounds would all come at once, too late. */
const heard = () => navigator.userActivation?.hasBeenActive ?? true;

export const playSound: Platform["playSound"] = (url, { loop, volume, onEnd }) => {
  if (!loop && !heard()) {
    onEnd?.();
    return { stop() {}, setVolume() {} };
  }
  let sound = sounds.get(url);
  if (!sound) sounds.set(url, (sound = load(url)));
  const { howl, ends } = sound;
  const id = howl.play();
  howl.loop(loop, id);
  howl.volume(volume, id);
  if (onEnd && !loop) ends.set(id, onEnd);
  return {
    stop: () => {
      ends.delete(id);
      howl.stop(id);
    },
    setVolume: (v) => void howl.volume(v, id),
  };
};

export const holdSounds: Platform["holdSounds"] = (on) => {
  const context = Howler.ctx as AudioContext | undefined;
  void (on ? context?.suspend() : context?.resume());
};
