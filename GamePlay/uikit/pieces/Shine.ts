import { Piece } from "#engine/build";
import { Node } from "#engine/Node";
import { type ParticleKind, Particles } from "#engine/Particles";
import { Sprite } from "#engine/Sprite";
import { tween } from "#engine/tween";

const BEAMS = 16;
const TURN = 60;
const colors = [0xf0433a, 0xffc629, 0x5cc84b, 0x5aa9f2, 0xa45de0, 0xfff4dc];
/** From the first moment all over the screen, then from above. */
const there = { burst: true, rate: 6, area: [360, 700] } as const;
const falling: ParticleKind = {
  pic: "tex/ui/fx/confetti",
  rate: 2,
  life: [5, 7],
  speed: [60, 160],
  direction: [250, 290],
  gravity: -30,
  area: [360, 20],
  spin: [-200, 200],
};

/** Confetti of all colours comes down from there. */
export function scatter(node: Node, more: Partial<ParticleKind> = {}): void {
  for (const tint of colors) new Particles(node.add(new Node()), { t: "", kind: { ...falling, ...more, tint } });
}

/** Light beams that turn slowly, and confetti from above: somebody got something. */
export class Shine extends Piece {
  override ready(): void {
    const { node } = this;
    const wheel = node.add(new Node("wheel"));
    for (let i = 0; i < BEAMS; i++) {
      const beam = wheel.add(new Node("beam"));
      new Sprite(beam, { t: "sprite", pic: "tex/ui/fx/ray" });
      beam.setAnchor(0.5, 0);
      beam.setSize(126, 640);
      beam.angle = (i * 360) / BEAMS;
    }
    tween(wheel)
      .repeat(Number.POSITIVE_INFINITY, (t) => t.by(TURN, { angle: -360 }))
      .start();
    const glow = node.add(new Node("glow"));
    new Sprite(glow, { t: "sprite", pic: "tex/ui/fx/glow" });
    glow.setSize(1100, 1100);
    scatter(node, there);
    const above = node.add(new Node());
    above.y = 540;
    scatter(above);
  }
}
