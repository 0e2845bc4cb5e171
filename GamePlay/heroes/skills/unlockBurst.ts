import { Node } from "#engine/Node";
import { type ParticleKind, Particles } from "#engine/Particles";
import { Sprite } from "#engine/Sprite";
import { tween } from "#engine/tween";
import type { SkillIcon } from "#uikit/pieces/SkillIcon";

const GLOW = 280;
const SECONDS = 1.4;
const sparks: ParticleKind = {
  pic: "tex/ui/fx/spark",
  rate: 18,
  burst: true,
  life: [0.6, 1.2],
  speed: [90, 240],
  direction: [0, 360],
  scale: [1.3, 0.2],
  spin: [-180, 180],
};

/** A skill has just been opened: its icon jumps, and light bursts out of it, once. */
export function unlockBurst({ ui }: SkillIcon): void {
  const icon = ui.button.node;
  burst(icon);
  tween(icon).to(0.12, { scale: 1.25 }, "quadOut").to(0.3, { scale: 1 }, "backOut").start();
}
/** Light and sparks out of the middle of something new. */
export function burst(from: Node): void {
  const layer = from.add(new Node("unlockBurst"));
  const glow = layer.add(new Node());
  new Sprite(glow, { t: "sprite", pic: "tex/ui/fx/glow" });
  glow.setSize(GLOW, GLOW);
  glow.scale = 0.3;
  new Particles(layer.add(new Node()), { t: "", kind: sparks });
  tween(glow).to(0.25, { scale: 1 }, "quadOut").to(0.5, { scale: 1.3, opacity: 0 }).start();
  tween(layer)
    .delay(SECONDS)
    .call(() => layer.destroy())
    .start();
}
