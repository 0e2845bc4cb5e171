// Somebody stands at the lower left, behind the main screen's bar, and says something.
import type { Talk } from "#content/tables/battle/talk";
import type { Node } from "#engine/Node";
import { box, col, label, mask, rich, row, skeleton, sprite, type Ui } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { Lang } from "#main/text";

/** As high as the bar, and how far above it the bubble ends. */
const [BAR, ROOM] = [118, 48];
/** Further than a bubble is wide, and how far beyond its place it slides. */
const [OUTSIDE, TOO_FAR] = [730, 20];

export const speechKids = {
  _behindBar: mask(
    { left: 0, w: 320, h: 560, bottom: BAR },
    {
      still: sprite("", { w: 480, h: 464, bottom: -92 }),
      moving: skeleton("", { w: 512, h: 512, bottom: -76, hidden: true }),
    },
  ),
  bubble: box(
    { pic: "tex/ui/panel/bubble", left: 296, right: 16, bottom: BAR + ROOM },
    {
      _least: box({ w: 1, h: 152 }, {}),
      _words: col({ w: "fill", pad: 34 }, { words: rich("", { w: "fill", style: "speech" }) }),
      _tail: sprite("tex/guide/tail", { left: -38, top: 34 }),
      _sign: box(
        { pic: "tex/ui/panel/sign", left: 24, top: -36, h: 64 },
        { _name: row({ pad: 40, y: 4 }, { name: label("", "speaker") }) },
      ),
    },
  ),
};
export type Speech = Ui<{ n?: import("#engine/prefab").Names<typeof speechKids> }>;

export function write(ui: Speech, talk: Talk): void {
  if (talk.sound) AudioManager.playSound(talk.sound);
  ui.words.text = Lang(talk.cn);
  ui.name.text = Lang(talk.name);
}
/** From the left, a little too far, and back. */
export function slideIn(node: Node, done: () => void = () => {}): void {
  stopTweens(node);
  const x = node.laidX;
  node.x = x - OUTSIDE;
  tween(node)
    .to(0.1, { x })
    .to(0.17, { x: x + TOO_FAR })
    .to(0.23, { x })
    .call(done)
    .start();
}
/** Somebody goes on speaking. */
export function pulse(node: Node, done: () => void = () => {}): void {
  stopTweens(node);
  tween(node).to(0.13, { scale: 1.1 }).to(0.27, { scale: 1 }).call(done).start();
}
