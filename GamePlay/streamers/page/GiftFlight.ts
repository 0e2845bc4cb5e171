// How gifts reach the set: small ones rise, the plane flies in, the house comes down from above.

import { tab } from "#content/tab";
import { build } from "#engine/build";
import { type Clips, playClip } from "#engine/clip";
import type { Node } from "#engine/Node";
import { box, label, sprite, type Ui } from "#engine/prefab";
import { itemPicture } from "#uikit/icons/itemLook";

/** By the gift's `show`. */
const ways: Clips = {
  1: {
    tracks: {
      gift: {
        y: [
          [0, -300],
          [0.5, -120, "quadOut"],
        ],
        opacity: [
          [0, 255],
          [0.25, 255],
          [0.5, 0],
        ],
      },
    },
  },
  2: {
    tracks: {
      gift: {
        x: [
          [0, -500],
          [0.7, 0, "quadOut"],
          [1.2, 520, "quadIn"],
        ],
        y: [
          [0, -60],
          [0.7, 20],
          [1.2, 180, "quadIn"],
        ],
      },
    },
  },
  3: {
    tracks: {
      gift: {
        y: [
          [0, 560],
          [0.45, -40, "quadIn"],
        ],
        scaleY: [
          [0.45, 1],
          [0.53, 0.8],
          [0.65, 1],
        ],
        opacity: [
          [1, 255],
          [1.2, 0],
        ],
      },
    },
  },
};
const [RISES, LARGE] = [1, 1.9];
const flight = box(
  { w: "fill", h: "fill", clips: ways },
  {
    gift: box(
      { w: 260, h: 160, y: 180 },
      { picture: sprite("", { w: 130, h: 130 }), count: label("", "onPicture", { x: 84, y: -44 }) },
    ),
  },
);

/** `done` runs when the power may be shown. */
export function flyGift(place: Node, giftId: number, num: number, done: () => void): void {
  const { item, show } = tab.vtuberGift[giftId]!;
  const ui = {} as Ui<typeof flight>;
  const node = place.add(build(flight.d, ui));
  ui.picture.pic = itemPicture(item);
  ui.count.text = `×${num}`;
  if (show !== RISES) ui.picture.node.scale = LARGE;
  else done();
  playClip(node, String(show), () => {
    node.destroy();
    if (show !== RISES) done();
  });
}
