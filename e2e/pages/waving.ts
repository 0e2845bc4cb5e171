/*
 * Describes a small skeleton and its pictures as one bundle that needs no file from a server, for
 * page and skeleton are both data URLs. The hand hangs at the tip of the arm, 80 along it, so
 * turning the arm alone carries the coin. The arm rests at 90 degrees; `wave` adds up to 40,
 * reaching 130 after half a second, and is back after one. The JSON is percent-encoded, as its
 * quotes and braces can't stand in a URL.
 */
import type { BundleIndex } from "#engine/assets";

/** A coin on an arm of two bones, waving; made by hand. */
const skeleton = {
  skeleton: { spine: "4.3.0", width: 100, height: 200 },
  bones: [
    { name: "root" },
    { name: "arm", parent: "root", length: 80, rotation: 90 },
    { name: "hand", parent: "arm", x: 80 },
  ],
  slots: [
    { name: "body", bone: "root", attachment: "diamond" },
    { name: "hand", bone: "hand", attachment: "gold" },
  ],
  skins: [
    {
      name: "default",
      attachments: {
        body: { diamond: { width: 80, height: 80 } },
        hand: { gold: { width: 60, height: 60 } },
      },
    },
  ],
  events: { hello: {} },
  animations: {
    wave: {
      bones: { arm: { rotate: [{ value: 0 }, { time: 0.5, value: 40 }, { time: 1, value: 0 }] } },
      events: [{ time: 0.5, name: "hello" }],
    },
  },
};

/** A gold square beside a blue one. */
const squares =
  "data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAABAAAAAICAMAAADHqI+lAAAABlBMVEX/xyhAsPBW8nB9AAAACXBIWXMAAAPoAAAD6AG1e1JrAAAAEUlEQVQI12NggAJGKGAYGAEAEIgAQd31AYwAAAAASUVORK5CYII=";

export const waving: BundleIndex = {
  pages: [squares],
  pictures: {
    "waving/gold": { p: 0, x: 0, y: 0, w: 8, h: 8 },
    "waving/diamond": { p: 0, x: 8, y: 0, w: 8, h: 8 },
  },
  atlases: { waving: [0] },
  files: {
    waving: { type: "skeleton", file: `data:application/json,${encodeURIComponent(JSON.stringify(skeleton))}` },
  },
};
