// Small dialogs with a bottle cap and a few words.
import type { Clips } from "#engine/clip";
import { box, label, sprite } from "#engine/prefab";

const lands: Clips = {
  land: {
    tracks: {
      badge: {
        scale: [
          [0, 1.9],
          [0.28, 0.92, "quadIn"],
          [0.42, 1.06],
          [0.54, 1],
        ],
        angle: [
          [0, -24],
          [0.28, 0, "quadIn"],
        ],
      },
    },
  },
};
export const badge = () =>
  box({ w: 300, h: 232, clips: lands, play: "land" }, { badge: sprite("", { w: 224, h: 232 }) });
export const words = () => label("", "body", { w: "fill" });
