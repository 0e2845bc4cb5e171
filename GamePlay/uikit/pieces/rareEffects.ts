// Light around rare things, in three layers of a cell; tables name the effect of each.
import { Node } from "#engine/Node";
import { type ParticleKind, Particles } from "#engine/Particles";
import { Sprite } from "#engine/Sprite";
import { tween } from "#engine/tween";

/** What the effects are drawn for; layers are scaled to the cell. */
export const RARE_SIDE = 120;

function picture(layer: Node, pic: string, w: number, h: number): Node {
  const node = layer.add(new Node());
  new Sprite(node, { t: "sprite", pic });
  node.setSize(w, h);
  return node;
}

const BEAMS = 8;
const BEAM = 54;
const TURN = 12;
const glints: ParticleKind = {
  pic: "tex/ui/fx/spark",
  rate: 2.5,
  life: [0.7, 1.2],
  speed: [4, 14],
  direction: [60, 120],
  area: [50, 46],
  scale: [0.75, 0.1],
  spin: [-90, 90],
};

const effects: { [name: string]: (layer: Node) => void } = {
  /** Breathes behind the cell and reaches beyond it. */
  halo(layer) {
    const glow = picture(layer, "tex/ui/fx/glow", 250, 250);
    tween(glow)
      .repeat(Number.POSITIVE_INFINITY, (t) => t.to(0.9, { opacity: 130 }).to(0.9, { opacity: 255 }))
      .start();
  },
  /** Turn behind the picture. */
  rays(layer) {
    const wheel = layer.add(new Node());
    for (let i = 0; i < BEAMS; i++) {
      const beam = picture(wheel, "tex/ui/fx/ray", 22, BEAM);
      beam.setAnchor(0.5, 0);
      beam.angle = (i * 360) / BEAMS;
    }
    tween(wheel)
      .repeat(Number.POSITIVE_INFINITY, (t) => t.by(TURN, { angle: -360 }))
      .start();
  },
  glints(layer) {
    new Particles(layer.add(new Node()), { t: "", kind: glints });
  },
};

/** Puts an effect in place of what the layer showed; without a name it is empty. */
export function showRare(layer: Node, name: string | undefined): void {
  layer.deleteAllChildren();
  if (name) effects[name]?.(layer);
}
