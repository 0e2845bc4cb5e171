// What is heard: short sounds, loops that belong to a node, and one piece of music.
import { hasFile, loadFile } from "./assets";
import { warning } from "./log";
import type { Node } from "./Node";
import { platform, type SoundSource } from "./platform";

/** Short sounds at the same time; more is noise. */
const MOST = 5;

let soundVolume = 1;
let musicVolume = 1;
let paused = false;
let playing = 0;
const loops = new Set<SoundSource>();
let music: { path: string; source: SoundSource | undefined } | undefined;

/** The address of a listed sound; nothing, with a line in the log, for any other path. */
async function addressOf(path: string): Promise<string | undefined> {
  if (hasFile(path)) return loadFile("sound", path);
  warning("no such sound:", path);
  return undefined;
}

/** Plays once; nothing when sounds are off or five already play. */
export async function playSound(path: string): Promise<void> {
  if (!soundVolume || paused || playing >= MOST) return;
  playing++;
  const url = await addressOf(path);
  const ended = () => {
    playing = Math.max(playing - 1, 0);
  };
  if (url) platform.playSound(url, { loop: false, volume: soundVolume, onEnd: ended });
  else ended();
}

const loopOf = new WeakMap<Node, { stop(): void }>();
/**
 * Plays round and round until it is stopped, the node dies or gets another loop; nothing when sounds are off or five already
 * play.
 */
export function loopSound(path: string, node: Node): { stop(): void } | undefined {
  loopOf.get(node)?.stop();
  if (!soundVolume || playing >= MOST) return undefined;
  let source: SoundSource | undefined;
  let over = false;
  const stop = () => {
    over = true;
    if (source) loops.delete(source);
    source?.stop();
  };
  void addressOf(path).then((url) => {
    if (!url || over) return;
    source = platform.playSound(url, { loop: true, volume: soundVolume });
    loops.add(source);
  });
  const forget = node.atEnd(stop);
  const loop = {
    stop: () => {
      forget();
      stop();
    },
  };
  loopOf.set(node, loop);
  return loop;
}

/** Another piece takes the place of the one that plays; "" ends it. */
export function playMusic(path: string): void {
  if (path === (music?.path ?? "")) return;
  music?.source?.stop();
  const next = path ? { path, source: undefined as SoundSource | undefined } : undefined;
  music = next;
  if (next && musicVolume) startMusic(next);
}
function startMusic(piece: NonNullable<typeof music>): void {
  void addressOf(piece.path).then((url) => {
    if (url && music === piece && !piece.source && musicVolume)
      piece.source = platform.playSound(url, { loop: true, volume: musicVolume });
  });
}

/** 0 to 1. */
export function setSoundVolume(v: number): void {
  soundVolume = v;
  for (const loop of loops) loop.setVolume(v);
}
/** 0 to 1; at 0 the music ends, above it begins anew. */
export function setMusicVolume(v: number): void {
  musicVolume = v;
  if (!music) return;
  if (!v) {
    music.source?.stop();
    music.source = undefined;
  } else if (music.source) music.source.setVolume(v);
  else startMusic(music);
}

/** Holds everything while the game is not seen. */
export function pauseSounds(on: boolean): void {
  paused = on;
  if (!on) playing = 0; // a device may have dropped sounds without a word
  platform.holdSounds(on);
}
