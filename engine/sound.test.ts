import { expect, test, vi } from "vitest";
import { addBundle } from "./assets";
import { Node } from "./Node";
import { setPlatform } from "./platform";
import { testPlatform } from "./platform/none";
import { loopSound, playMusic, playSound, setMusicVolume, setSoundVolume } from "./sound";

const platform = testPlatform();
setPlatform(platform);
const file = (name: string) => ({ type: "sound" as const, file: `${name}.mp3` });
addBundle("", {
  pages: [],
  pictures: {},
  atlases: {},
  files: { tap: file("tap"), song: file("song"), saw: file("saw") },
});

/** What is heard now, with its volume. */
const heard = new Map<string, number>();
const ends: (() => void)[] = [];
vi.spyOn(platform, "playSound").mockImplementation((url, { volume, onEnd }) => {
  heard.set(url, volume);
  if (onEnd) ends.push(onEnd);
  return { stop: () => void heard.delete(url), setVolume: (v) => void heard.set(url, v) };
});
const settle = () => new Promise((done) => setTimeout(done, 0));

test("at most five short sounds at a time, none when sounds are off", async () => {
  await Promise.all(Array.from({ length: 8 }, () => playSound("tap")));
  expect(ends).toHaveLength(5);
  ends[0]!();
  await playSound("tap");
  expect(ends).toHaveLength(6);
  setSoundVolume(0);
  ends.forEach((end) => void end());
  await playSound("tap");
  expect(ends).toHaveLength(6);
  setSoundVolume(1);
});

test("a node has one loop, which ends with it, also while it is still loading", async () => {
  const node = new Node();
  loopSound("saw", node);
  await settle();
  expect(heard.has("saw.mp3")).toBe(true);
  loopSound("song", node);
  expect(heard.has("saw.mp3")).toBe(false);
  node.destroy();
  await settle();
  expect(heard.has("song.mp3")).toBe(false);
});

test("no loop begins when sounds are off or five play", async () => {
  setSoundVolume(0);
  expect(loopSound("saw", new Node())).toBeUndefined();
  setSoundVolume(1);
  await Promise.all(Array.from({ length: 5 }, () => playSound("tap")));
  expect(loopSound("saw", new Node())).toBeUndefined();
  for (const end of ends.splice(0)) end();
});

test("music is one piece, silent at volume 0 and back above it", async () => {
  playMusic("song");
  playMusic("saw");
  await settle();
  expect([...heard.keys()].filter((k) => k !== "tap.mp3")).toEqual(["saw.mp3"]);
  setMusicVolume(0);
  expect(heard.has("saw.mp3")).toBe(false);
  setMusicVolume(0.5);
  await settle();
  expect(heard.get("saw.mp3")).toBe(0.5);
  playMusic("");
  expect(heard.has("saw.mp3")).toBe(false);
});
