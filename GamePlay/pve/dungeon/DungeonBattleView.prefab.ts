/*
 * Adds two celebrations to the common battle screen: a rain of coins and a stamp that comes down.
 * Both start hidden and call their clip `fall`, so the view can play either in the same way.
 * Tracks find their nodes by name, so the coins must be named alike in the clip and in the box.
 */
import type { Clip, Clips } from "#engine/clip";
import { box, label, row, type Spec, sprite } from "#engine/prefab";
import type { Sprite } from "#engine/Sprite";
import { battleScreen } from "../../battle/screens/battleScreen";

const coins = Array.from({ length: 18 }, (_, i) => i);
/** Out of the customer and down on everybody, in all directions. */
const rain: Clip = {
  tracks: Object.fromEntries(
    coins.map((i) => {
      // Coins leave 0.03 apart: the last starts at 0.51 and lands at 1.51.
      const from = 0.03 * i;
      // As 7 and 18 share no factor, the 18 coins get 18 different directions between -1 and 1.
      // Coin 1 gets 7 / 8.5 - 1, about -0.18, and drifts 58 to the left.
      const side = ((i * 7) % 18) / 8.5 - 1;
      return [
        `_coin${i}`,
        {
          x: [
            [from, 0],
            [from + 1, 330 * side],
          ],
          y: [
            [from, 0],
            [from + 0.35, 130 + ((i * 53) % 170), "quadOut"],
            [from + 1, -620, "quadIn"],
          ],
          opacity: [
            [from, 0],
            [from + 0.01, 255],
          ],
        },
      ] as const;
    }),
  ),
};
/** Bang, on the report. */
const stamped: Clips = {
  fall: {
    tracks: {
      _stamp: {
        scale: [
          [0, 3],
          [0.18, 0.9, "quadIn"],
          [0.28, 1],
          [1.1, 1],
        ],
        opacity: [
          [0, 0],
          [0.1, 255],
        ],
      },
    },
  },
};

export default battleScreen("dungeon", {
  rain: box(
    { w: 100, h: 100, y: 190, hidden: true, clips: { fall: rain } },
    Object.fromEntries(
      coins.map((i): [string, Spec<Sprite>] => [`_coin${i}`, sprite("tex/ui/icon/gold", { w: 64, h: 64 })]),
    ),
  ),
  passed: box(
    { w: 460, h: 130, y: 190, hidden: true, clips: stamped },
    {
      _stamp: box(
        { pic: "tex/ui/pill/good", w: 420, h: 110, angle: 10 },
        { _pad: row({ pad: 30 }, { _word: label("检查合格！", "title", { w: 360, fit: "shrink" }) }) },
      ),
    },
  ),
});
