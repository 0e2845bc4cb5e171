// What is heard: short sounds, loops that belong to a node, and music whose pieces blend.
import { hasFile, loadFile, weightOf } from "./assets";
import { onUpdate } from "./frames";
import { warning } from "./log";
import type { Node } from "./Node";
import { platform, type SoundSource } from "./platform";

/** Short sounds at the same time; more is noise. */
const MOST = 5;
/** So many of them may be a crowd's: the others are for what the player does and gets. */
const CROWD = 3;
/** Seconds in which one piece of music gives way to another. */
const BLEND = 0.4;
/** How loud music is beside a feast, which is a sound of this weight. */
const BESIDE = 0.4;
const FEAST = 4;

interface Playing {
  path: string;
  crowd: boolean;
  weight: number;
  source: SoundSource | undefined;
}
export interface How {
  /** One of many, such as a fight's, and the first to give way. */
  crowd?: boolean;
  /** 2 is twice as fast and an octave higher. */
  rate?: number;
}

let soundVolume = 1;
let musicVolume = 1;
let paused = false;
/** The oldest first. */
const playing = new Set<Playing>();
const loops = new Set<SoundSource>();

/** The address of a listed sound; nothing, with a line in the log, for any other path. */
async function addressOf(path: string): Promise<string | undefined> {
  if (hasFile(path)) return loadFile("sound", path);
  warning("no such sound:", path);
  return undefined;
}

/** Plays once, if it finds a place; nothing when sounds are off. */
export async function playSound(path: string, { crowd = false, rate = 1 }: How = {}): Promise<void> {
  if (!soundVolume || paused) return;
  const own: Playing = { path, crowd, weight: weightOf(path), source: undefined };
  if (!makeRoom(own)) return;
  playing.add(own);
  const url = await addressOf(path);
  if (!playing.has(own)) return;
  const onEnd = () => void playing.delete(own);
  if (url) own.source = platform.playSound(url, { loop: false, volume: soundVolume, rate, onEnd });
  else onEnd();
}
/**
 * When all places are taken, a crowd's sound replaces a lighter one of its crowd, and any other sound one of a crowd, then
 * one like itself, then the lightest of all.
 */
function makeRoom({ path, crowd, weight }: Playing): boolean {
  const crowds = [...playing].filter((one) => one.crowd);
  if (playing.size < MOST && (!crowd || crowds.length < CROWD)) return true;
  const alike = [...playing].filter((one) => one.path === path);
  const [first, ...others] = [crowds, alike, [...playing]].find(({ length }) => length)!;
  const lightest = others.reduce((least, one) => (one.weight < least!.weight ? one : least), first)!;
  if (crowd && (!lightest.crowd || lightest.weight >= weight)) return false;
  lightest.source?.stop();
  return playing.delete(lightest);
}

const loopOf = new WeakMap<Node, { stop(): void }>();
/**
 * Plays round and round until it is stopped, the node dies or gets another loop; nothing when sounds are off or five already
 * play.
 */
export function loopSound(path: string, node: Node): { stop(): void } | undefined {
  loopOf.get(node)?.stop();
  if (!soundVolume || playing.size >= MOST) return undefined;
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

// ---- music ----
interface Piece {
  path: string;
  source: SoundSource;
  /** As part of the music's. */
  volume: number;
}
/** All that have begun, by path: each waits where it was until it is its turn again. */
const pieces = new Map<string, Piece>();
let music = "";

/** Another piece takes the place of the one that plays; "" ends it. */
export function playMusic(path: string): void {
  if (path === music) return;
  music = path;
  if (musicVolume) void startMusic(path);
}
async function startMusic(path: string): Promise<void> {
  if (!path) return;
  const url = await addressOf(path);
  if (!url || path !== music || !musicVolume) return;
  const piece = pieces.get(path);
  if (piece) piece.source.hold(false);
  else pieces.set(path, { path, source: platform.playSound(url, { loop: true, volume: 0 }), volume: 0 });
}
onUpdate(mix);
/** Brings each piece nearer to how loud it should be. */
function mix(dt: number): void {
  let feast = false;
  for (const one of playing) feast ||= one.weight >= FEAST;
  for (const piece of pieces.values()) {
    const { path, volume, source } = piece;
    const wanted = path !== music ? 0 : feast ? BESIDE : 1;
    if (volume === wanted) continue;
    const step = dt / BLEND;
    piece.volume = volume < wanted ? Math.min(volume + step, wanted) : Math.max(volume - step, wanted);
    source.setVolume(piece.volume * musicVolume);
    if (!piece.volume) source.hold(true);
  }
}

/** 0 to 1. */
export function setSoundVolume(v: number): void {
  soundVolume = v;
  for (const loop of loops) loop.setVolume(v);
}
/** 0 to 1; at 0 the music ends, above it begins anew. */
export function setMusicVolume(v: number): void {
  const was = musicVolume;
  musicVolume = v;
  for (const { source, volume } of pieces.values())
    if (v) source.setVolume(v * volume);
    else source.stop();
  if (!v) pieces.clear();
  else if (!was) void startMusic(music);
}

/** Holds everything while the game is not seen. */
export function pauseSounds(on: boolean): void {
  paused = on;
  if (!on) playing.clear(); // a device may have dropped sounds without a word
  platform.holdSounds(on);
}
