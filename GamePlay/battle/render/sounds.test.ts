/*
 * Plays a long battle against a fake sound platform and compares what was asked for with what was
 * played. The spy on `AudioManager` notes the requests, the one on the platform notes what starts,
 * what is cut off and when each sound is due to end. The loop ends sounds itself by the platform's
 * clock.
 */
import { expect, test, vi } from "vitest";
import { levels, type Score, type Sound, sounds } from "#content/sounds/sounds";
import { lengthOf } from "#content/sounds/synth";
import { addBundle } from "#engine/assets";
import { Node } from "#engine/Node";
import { testPlatform } from "#engine/platform/none";
import { AudioManager } from "#main/AudioManager";
import { begin } from "./testing";

vi.spyOn(console, "log").mockImplementation(() => {});
const scores: Record<string, Score> = sounds;
/**
 * A sound's weight is the place of its level among the keys of `levels`, so their order matters.
 */
const weight = (name: string) => Object.keys(levels).indexOf(scores[name]![0]);
const file = (name: string) => ({ type: "sound" as const, file: name, weight: weight(name) });
addBundle("", {
  pages: [],
  pictures: {},
  atlases: {},
  files: Object.fromEntries(Object.keys(scores).map((name) => [`sound/${name}`, file(name)])),
});

test("a busy stage swallows no tap, no coin and no reward, and cuts off nothing but coins by coins", async () => {
  const platform = testPlatform();
  const asked: string[] = [];
  const heard: string[] = [];
  const cut = new Set<string>();
  const playing = new Map<object, { until: number; end: () => void }>();
  vi.spyOn(platform, "playSound").mockImplementation((name, { rate = 1, onEnd }) => {
    const stop = () => {
      cut.add(name);
      playing.delete(source);
    };
    const source = { stop, setVolume() {}, hold() {} };
    const [, ...notes] = scores[name]!;
    // In ms: notes of 2 seconds at a rate of 2 last 1000.
    playing.set(source, { until: platform.now() + (1000 * lengthOf(notes)) / rate, end: onEnd! });
    heard.push(name);
    return source;
  });
  // Taken before the spy is set, which would otherwise call itself.
  const play = AudioManager.playSound;
  vi.spyOn(AudioManager, "playSound").mockImplementation((path: Sound, how) => {
    if (!how?.crowd) asked.push(path.slice("sound/".length));
    play(path, how);
  });
  const { battle, frames } = begin(70130);
  const ui = new Node("ui");
  battle.SetUINode(ui);
  battle.SetGoldIcon(ui.add(new Node()));
  battle.SetAutoBattle(true);
  let most = 0;
  for (let i = 0; i < 40 * 60; i++) {
    frames(1);
    if (i % 50 === 0) AudioManager.playSound("sound/tap");
    if (i % 600 === 0) for (const gain of ["reward", "power"] as const) AudioManager.playSound(`sound/${gain}`);
    // Lets waiting promises finish, so that sounds they hold back can start within this frame.
    await new Promise(setImmediate);
    most = Math.max(most, playing.size);
    for (const [source, { until, end }] of playing)
      if (until <= platform.now()) {
        // Removed before `end` is called, so a sound that starts in answer does not meet the old
        // one in the map.
        playing.delete(source);
        end();
      }
  }
  battle.destroy();
  const own = ["tap", "coin", "reward", "power"];
  const count = (list: string[]) => own.map((name) => list.filter((one) => one === name).length);
  // Five sounds at once at the peak, and each of the four kinds was heard as often as asked.
  expect([most, ...count(heard)]).toEqual([5, ...count(asked)]);
  // Without enough coins the comparison above would prove little.
  expect(asked.filter((name) => name === "coin").length).toBeGreaterThan(20);
  expect(own.filter((name) => name !== "coin" && cut.has(name))).toEqual([]);
});
