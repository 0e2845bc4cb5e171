// Sound and music with the player's settings, which are kept on the device.
import type { Node } from "#engine/Node";
import { platform } from "#engine/platform";
import { loopSound, pauseSounds, playMusic, playSound, setMusicVolume, setSoundVolume } from "#engine/sound";

const SOUND = "GAME_SET_AUDIO";
const MUSIC = "GAME_SET_MUSIC";
const MUSIC_VOLUME = 0.5;

const stored = (key: string) => platform.storage.get(key) !== "0";
function keep(key: string, on: boolean): void {
  platform.storage.set(key, on ? "1" : "0");
  apply();
}
let hushed = false;
function apply(): void {
  setSoundVolume(!hushed && stored(SOUND) ? 1 : 0);
  setMusicVolume(!hushed && stored(MUSIC) ? MUSIC_VOLUME : 0);
}

export const AudioManager = {
  /** Once at the start: what the player chose last time. */
  applySettings: apply,
  get soundEnabled(): boolean {
    return stored(SOUND);
  },
  set soundEnabled(on: boolean) {
    keep(SOUND, on);
  },
  get musicEnabled(): boolean {
    return stored(MUSIC);
  },
  set musicEnabled(on: boolean) {
    keep(MUSIC, on);
  },
  /** Silent for a while; what the player chose stays as it is. */
  hush(on: boolean): void {
    hushed = on;
    apply();
  },
  /** Once; nothing when five sounds already play. */
  playSound: (path: string): void => void playSound(path),
  /** Until it is stopped, the node dies or gets another one; nothing when sounds are off or five already play. */
  playLoopSound: (path: string, node: Node): { stop(): void } | undefined => loopSound(path, node),
  playMusic,
  pause: (): void => pauseSounds(true),
  resume: (): void => pauseSounds(false),
};
