import { Node } from "#engine/Node";
import { type ParticleKind, Particles } from "#engine/Particles";
import type { Ui } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import type prefab from "./BoxMainView.prefab";

/** Seconds: it draws breath, then everything flies. */
const BREATH = 0.45;
const SQUASH = 0.1;
/** From the first breath until it is seen what was in it. */
const SHOW = 1.2;

const popcorn: ParticleKind = {
  pic: "tex/ui/chests/corn",
  rate: 46,
  burst: true,
  life: [0.8, 1.5],
  speed: [500, 1250],
  direction: [35, 145],
  gravity: -1500,
  area: [70, 10],
  scale: [1, 0.7],
  spin: [-400, 400],
};
/** Where the lid lies, from the middle of the stage. */
const LID = -20;

type Stage = Pick<Ui<typeof prefab>, "flash" | "pip" | "dot" | "chest" | "body" | "cat" | "corn" | "lid" | "boom">;

/** A chest on the counter: it breathes while it waits, and opens with a sneeze. */
export class BoxOpenAni {
  private picture = "";
  /** What stands there, until it sneezes. */
  private waits = "";
  private readonly corn: Particles;

  constructor(private readonly ui: Stage) {
    this.corn = new Particles(ui.corn.node.add(new Node("popcorn")));
  }

  /** This kind waits to be opened; one that has run out stands there pale. */
  wait(picture: string, held: boolean): void {
    const waits = `${picture} ${held}`;
    if (waits === this.waits) return;
    this.waits = waits;
    this.picture = `tex/ui/main/${picture}`;
    const { chest, body, cat, pip, dot, flash, lid, boom } = this.ui;
    for (const part of [flash, lid, boom]) {
      stopTweens(part.node);
      part.visible = false;
    }
    pip.pic = "tex/ui/chests/pip";
    dot.pic = "tex/ui/chests/dot";
    body.pic = held ? this.picture : `${this.picture}Asleep`;
    body.grey = !held;
    cat.visible = true;
    const { node } = chest;
    stopTweens(node);
    node.setAnchor(0.5, 0);
    node.scale = 1;
    if (held)
      tween(node)
        .repeat(Number.POSITIVE_INFINITY, (t) =>
          t.to(0.9, { scaleX: 0.99, scaleY: 1.025 }, "sineInOut").to(0.9, { scaleX: 1, scaleY: 1 }, "sineInOut"),
        )
        .start();
  }

  sneeze(done: () => void): void {
    this.waits = "";
    const { node } = this.ui.chest;
    stopTweens(node);
    tween(node)
      .to(BREATH, { scaleX: 1.03, scaleY: 1.1 }, "quadOut")
      .to(SQUASH, { scaleX: 1.12, scaleY: 0.82 }, "quadIn")
      .call(() => this.burst())
      .to(0.12, { scaleX: 0.96, scaleY: 1.12 }, "quadOut")
      .to(0.12, { scaleX: 1, scaleY: 1 })
      .delay(SHOW - BREATH - SQUASH - 0.24)
      .call(done)
      .start();
  }
  private burst(): void {
    const { body, cat, flash, lid, boom, pip, dot } = this.ui;
    body.pic = `${this.picture}Open`;
    cat.visible = false;
    pip.pic = "tex/ui/chests/pipShocked";
    dot.pic = "tex/ui/chests/dotHappy";
    this.corn.start(popcorn);
    flash.visible = boom.visible = lid.visible = true;
    flash.node.scale = 0.2;
    tween(flash.node).to(0.15, { scale: 1.1 }, "quadOut").to(0.1, { scale: 1 }).start();
    boom.node.scale = 0.4;
    tween(boom.node).to(0.12, { scale: 1.3 }, "quadOut").to(0.12, { scale: 1 }).start();
    lid.pic = `${this.picture}Lid`;
    const { node } = lid;
    Object.assign(node, { x: 0, y: LID, angle: 0 });
    tween(node)
      .to(0.25, { x: 120, y: LID + 215, angle: -14 }, "quadOut")
      .by(0.5, { y: 16, angle: 4 }, "sineInOut")
      .start();
  }
}
