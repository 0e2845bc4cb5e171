/*
 * Swaps the test platform's playSound for a fake that keeps a list of what is heard, and compares
 * that list after calls to the functions of sound.ts. Those functions keep their state between
 * tests, so a test that fills the places ends with silence and turns the volume up again. Since
 * sounds load asynchronously, play or settle has to be awaited before a new one can be heard;
 * music also needs frames to change its volume, which pass runs.
 */
import { expect, test, vi } from "vitest";
import { addBundle } from "./assets";
import { runFrame } from "./frames";
import { Node } from "./Node";
import { setPlatform } from "./platform";
import { testPlatform } from "./platform/none";
import { loopSound, playMusic, playSound, setMusicVolume, setSoundVolume } from "./sound";

const platform = testPlatform();
setPlatform(platform);
const file = (name: string, weight = 0) => ({ type: "sound" as const, file: name, weight });
addBundle("", {
  pages: [],
  pictures: {},
  atlases: {},
  files: { tap: file("tap", 1), hit: file("hit"), harm: file("harm", 3), chest: file("chest", 4), saw: file("saw") },
});
addBundle("", { pages: [], pictures: {}, atlases: {}, files: { day: file("day"), night: file("night") } });

/** What is heard now, in the order in which it began. */
interface Heard {
  name: string;
  volume: number;
  held: boolean;
  end: (() => void) | undefined;
}
let heard: Heard[] = [];
const names = () => heard.filter(({ held }) => !held).map(({ name }) => name);
vi.spyOn(platform, "playSound").mockImplementation((name, { volume, onEnd }) => {
  // A stop only takes the entry away, since its caller frees the place itself; a natural end also
  // calls onEnd, which frees it.
  const gone = () => void (heard = heard.filter((other) => other !== one));
  const end = () => {
    gone();
    onEnd?.();
  };
  const one: Heard = { name, volume, held: false, end };
  heard.push(one);
  return {
    stop: gone,
    setVolume: (v) => void (one.volume = v),
    hold: (on) => void (one.held = on),
  };
});
const settle = () => new Promise((done) => setTimeout(done, 0));
const play = (...sounds: string[]) => Promise.all(sounds.map((name) => playSound(name, { crowd: name !== "tap" })));
const silence = () => {
  for (const { end } of heard) end!();
};

test("a crowd has three of five places; there the heavier, and everywhere what is no crowd, takes the lightest one's", async () => {
  await play("hit", "hit", "harm", "hit", "tap", "tap");
  expect(names()).toEqual(["hit", "hit", "harm", "tap", "tap"]);
  await play("harm", "tap");
  expect(names()).toEqual(["harm", "tap", "tap", "harm", "tap"]);
  // Two taps push out both harms, the third replaces the oldest tap, and hit may not replace what
  // is no crowd.
  await play("tap", "tap", "tap", "hit");
  expect(names()).toEqual(["tap", "tap", "tap", "tap", "tap"]);
  silence();
  setSoundVolume(0);
  await play("tap");
  expect(names()).toEqual([]);
  setSoundVolume(1);
});

test("a node has one loop, which ends with it, also while it is still loading; none begins when all places are taken", async () => {
  const node = new Node();
  loopSound("saw", node);
  await settle();
  expect(names()).toEqual(["saw"]);
  // This stops saw at once while day is still loading, so nothing is heard; the end of the node
  // then keeps day from starting.
  loopSound("day", node);
  expect(names()).toEqual([]);
  node.destroy();
  await settle();
  expect(names()).toEqual([]);
  setSoundVolume(0);
  expect(loopSound("saw", new Node())).toBeUndefined();
  setSoundVolume(1);
  await play("tap", "tap", "tap", "tap", "tap");
  expect(loopSound("saw", new Node())).toBeUndefined();
  silence();
});

test("music blends, goes on where it was, steps back for a feast, and ends at volume 0", async () => {
  const root = new Node();
  const pass = async (seconds: number) => {
    await settle();
    for (let t = 0; t < seconds; t += 0.05) runFrame(root, 0.05);
  };
  const loud = () => heard.map(({ name, volume, held }) => (held ? `${name} waits` : `${name} ${volume.toFixed(1)}`));
  playMusic("day");
  await pass(0.5);
  const [day] = heard;
  playMusic("night");
  // Four frames of 0.05 with a BLEND of 0.4 move each volume by 4 * 0.125 = 0.5.
  await pass(0.2);
  expect(loud()).toEqual(["day 0.5", "night 0.5"]);
  await pass(0.3);
  expect(loud()).toEqual(["day waits", "night 1.0"]);
  playMusic("day");
  await pass(0.5);
  // The same entry comes back: a piece that waits is released, not played anew.
  expect([heard[0] === day, ...loud()]).toEqual([true, "day 1.0", "night waits"]);
  await playSound("chest");
  await pass(0.5);
  expect(loud()[0]).toBe("day 0.4");
  heard.at(-1)!.end!();
  await pass(0.5);
  expect(loud()[0]).toBe("day 1.0");
  setMusicVolume(0);
  expect(heard).toEqual([]);
  // Volume 0 dropped the pieces, so day begins anew and rises to 1 * 0.5.
  setMusicVolume(0.5);
  await pass(0.5);
  expect(loud()).toEqual(["day 0.5"]);
  playMusic("");
  await pass(0.5);
  expect(names()).toEqual([]);
});
