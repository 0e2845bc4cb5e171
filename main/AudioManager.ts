// Sound and music with the player's settings, which are kept on the device.
import type { Music } from "#content/sounds/music";
import type { Sound } from "#content/sounds/sounds";
import { hasFile } from "#engine/assets";
import type { Node } from "#engine/Node";
import { platform } from "#engine/platform";
import { type How, loopSound, pauseSounds, playMusic, playSound, setMusicVolume, setSoundVolume } from "#engine/sound";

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
let music: Music | undefined;
let musicMay = false;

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
  /** Once; nothing when five sounds already play, nor before the game has its list of them. */
  playSound(path: Sound, how?: How): void {
    if (hasFile(path)) void playSound(path, how);
  },
  /** Until it is stopped, the node dies or gets another one; nothing when sounds are off or five already play. */
  playLoopSound: (path: Sound, node: Node): { stop(): void } | undefined => loopSound(path, node),
  /** Views name theirs as `music`. */
  playMusic(path: Music): void {
    music = path;
    if (musicMay) playMusic(path);
  },
  /** Music may be downloaded from now on. */
  beginMusic(): void {
    musicMay = true;
    if (music) playMusic(music);
  },
  pause: (): void => pauseSounds(true),
  resume: (): void => pauseSounds(false),
};
