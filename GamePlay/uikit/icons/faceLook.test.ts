/*
 * Feeds `faceLook` heroes and a main gun, and checks stars, camp, job and the awakening's colour.
 */
import "#testing";
import { expect, test } from "vitest";
import { faceLook } from "./faceLook";
import type { IconData } from "./IconData";

test.each<[string, IconData, object]>([
  [
    "heroes bear camp and job",
    { itemId: 101, star: 7 },
    { stars: 7, camp: expect.any(String), job: expect.any(String) },
  ],
  ["main guns neither", { itemId: 1000, star: 3 }, { stars: undefined, camp: undefined, job: undefined }],
  ["somebody else's awakening", { itemId: 101, hangCode: 18, otherPlayer: true }, { awake: 0xf83cff }],
  ["one's own hero who never awoke", { itemId: 101, hangCode: 1 }, { awake: undefined }],
  ["nobody asks for it", { itemId: 101, otherPlayer: true }, { awake: undefined }],
])("%s: %o", (_, data, look) => {
  // Taking the four out by name turns a key that a main gun's look lacks into one that holds
  // `undefined`; `toMatchObject` would fail on a missing key.
  const { stars, camp, job, awake } = faceLook(data);
  expect({ stars, camp, job, awake }).toMatchObject(look);
});
