import { tab } from "#content/tab";
import { Node } from "#engine/Node";
import { type ParticleKind, Particles } from "#engine/Particles";
import type { Ui } from "#engine/prefab";
import { tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import type { AnyView } from "#main/BaseView";
import type { ShownItem } from "#proto/gen/messages";
import { ridePicture } from "../../gear/vehicles/vehicleLook";
import { kindOf } from "../../gear/vehicles/vehicleRules";
import { cardSound } from "../cardSound";
import type { Batch } from "../prices";
import type prefab from "./DrawBookView.prefab";
import { GOLDEN, wheel } from "./spinRules";

type Parts = Pick<Ui<typeof prefab>, "wheel" | "disc" | "spokes" | "corn">;

/** Seconds, and whole turns. */
const SPIN: Record<Batch, number> = { 1: 1.6, 10: 2.4 };
const TURNS: Record<Batch, number> = { 1: 3, 10: 5 };
const LOOK = 0.8;
const LOCK = "DrawBookView:spin";

const corn: ParticleKind = {
  pic: "tex/ui/chests/corn",
  rate: 22,
  burst: true,
  life: [0.7, 1.2],
  speed: [350, 900],
  direction: [0, 180],
  gravity: -1300,
  area: [60, 20],
  scale: [0.9, 0.6],
  spin: [-400, 400],
};

/** Everything that can be won has its place on the wheel, which stops at the best of what was. */
export class Wheel {
  private pool = 0;
  private kinds: number[] = [];

  constructor(
    private readonly view: AnyView,
    private readonly ui: Parts,
  ) {}

  show(pool: number): void {
    if (pool === this.pool) return;
    const { ui } = this;
    this.pool = pool;
    this.kinds = wheel(pool).showT.flat();
    ui.disc.pic = pool === GOLDEN ? "tex/ui/spins/wheelGold" : "tex/ui/spins/wheel";
    ui.spokes.show(this.kinds, ({ spoke, ride }, id, i) => {
      spoke.node.angle = -this.angleOf(i);
      ride.show(ridePicture(id));
    });
    this.hang();
  }
  /** Like gondolas: whatever the wheel does, they hang upright. */
  private hang(): void {
    const { wheel, spokes } = this.ui;
    for (const { spoke, ride } of spokes.cells) ride.node.angle = -wheel.node.angle - spoke.node.angle;
  }
  private angleOf = (i: number): number => (360 * i) / this.kinds.length;

  /** The lock ends by the clock, whatever becomes of the wheel. */
  spin(pool: number, count: Batch, came: readonly ShownItem[], seen: () => void): void {
    const { view, ui } = this;
    this.show(pool);
    const { node } = ui.wheel;
    const won = came.map(({ id }) => tab.compose[id]?.result ?? id);
    const at = this.kinds.findIndex((id) => won.includes(id));
    const stop = this.angleOf(at);
    view.lock(LOCK);
    AudioManager.playSound("sound/draw");
    node.angle %= 360;
    tween(node)
      .together(
        (t) => t.to(SPIN[count], { angle: 360 * TURNS[count] + stop }, "quadOut"),
        (t) => t.run(SPIN[count], () => this.hang()),
      )
      .call(() => this.cheer(kindOf(this.kinds[at]!).color))
      .start();
    const end = () => {
      view.unlock(LOCK);
      seen();
    };
    view.delayCall(1000 * (SPIN[count] + LOOK), end, 1, "seen");
  }
  private cheer(color: number): void {
    AudioManager.playSound(cardSound(color));
    const node = this.ui.corn.node.add(new Node("popcorn"));
    new Particles(node).start(corn);
    tween(node)
      .delay(corn.life[1])
      .call(() => node.destroy())
      .start();
  }
}
