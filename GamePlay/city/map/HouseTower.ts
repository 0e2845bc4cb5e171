import { tab } from "#content/tab";
import { Node } from "#engine/Node";
import { hasPicture } from "#engine/pictures";
import { Sprite } from "#engine/Sprite";
import { stopTweens, tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";

/** So much higher with every floor; the ground floor. */
const [FLOOR, GROUND] = [44, 84];
/** Each of the first floors is seen; of the others one in some. */
const [FIRST, EVERY, MOST] = [6, 14, 9];
/** Houses were never quite straight. */
const sway = [3, -4, 2, -2, 4, -3, 1, -2, 3];
const WIDTH = 190;
const FALL = 0.2;
const HEIGHT = 260;

/** Floors that players see on a house. */
const seenFloors = (floors: number): number =>
  Math.min(floors <= FIRST ? floors : FIRST + Math.floor((floors - FIRST) / EVERY), MOST);

/** A house: its floors stand on each other, and the next one drops onto them. */
export class HouseTower {
  readonly node: Node;
  private readonly stack: Node;
  private readonly sprites: Sprite[] = [];
  private floors = -1;
  private shown = "";

  constructor(parent: Node) {
    this.node = parent.add(new Node("house"));
    this.node.setAnchor(0.5, 0);
    this.stack = this.node.add(new Node("stack"));
  }
  /** Above the ground. */
  get height(): number {
    return GROUND + FLOOR * (seenFloors(Math.max(this.floors, 0)) + 2);
  }

  /** What is already shown goes on moving. */
  draw(things: readonly number[], floors: number): void {
    const asked = `${things}/${floors}`;
    if (asked === this.shown) return;
    this.shown = asked;
    this.floors = floors;
    const art = tab.streetThing[things[0]!]!.art;
    const seen = seenFloors(floors);
    const parts: [pic: string, x: number, y: number][] = [[`tex/city/${art}/foot`, 0, 0]];
    // Those further up began earlier: what lies on top stays as it was.
    const kinds = 1 + kindsOf(art);
    for (let i = 0; i < seen; i++)
      parts.push([`tex/city/${art}/floor${(floors - seen + i) % kinds}`, sway[i % sway.length]!, GROUND + i * FLOOR]);
    parts.push([`tex/city/${art}/top`, 0, GROUND + seen * FLOOR]);
    for (const thing of things.slice(1)) {
      const { more } = tab.streetThing[thing]!;
      if (more) parts.push([`tex/city/roof/${more}`, 0, more === "flag" ? GROUND + seen * FLOOR : 0]);
    }
    this.node.setSize(WIDTH, this.height);
    while (this.sprites.length < parts.length) this.sprites.push(new Sprite(this.stack.add(new Node())));
    for (const [i, sprite] of this.sprites.entries()) {
      const [pic, x, y] = parts[i] ?? ["", 0, 0];
      sprite.pic = pic;
      stopTweens(sprite.node);
      sprite.node.setPositionXY(x, y);
    }
  }

  /** The newest floor comes down with all that lies on it; the house gives way, and dust flies. */
  drop(landed: () => void = () => {}): void {
    const seen = seenFloors(this.floors);
    const falling = this.sprites.slice(Math.max(seen, 1)).filter(({ pic }) => pic && !pic.endsWith("lamps"));
    for (const { node } of falling) {
      const { y } = node;
      node.y = y + HEIGHT;
      tween(node).to(FALL, { y }, "quadIn").start();
    }
    stopTweens(this.stack);
    this.stack.setScaleXY(1, 1);
    tween(this.stack)
      .delay(FALL)
      .call(() => {
        AudioManager.playSound("sound/floor");
        this.dust(GROUND + (seen - 1) * FLOOR);
        landed();
      })
      .to(0.07, { scaleX: 1.08, scaleY: 0.9 }, "quadOut")
      .to(0.1, { scaleX: 0.97, scaleY: 1.04 }, "quadInOut")
      .to(0.1, { scaleX: 1, scaleY: 1 }, "quadOut")
      .start();
  }
  /** Each tap makes it tremble. */
  knock(): void {
    stopTweens(this.stack);
    tween(this.stack).to(0.05, { scaleX: 1.03, scaleY: 0.97 }).to(0.09, { scaleX: 1, scaleY: 1 }, "quadOut").start();
  }
  private dust(y: number): void {
    for (const side of [-1, 1]) {
      const puff = this.node.add(new Node("puff"));
      new Sprite(puff, { t: "sprite", pic: "tex/city/puff" });
      puff.setPositionXY(side * 84, y);
      puff.scale = 0.6;
      tween(puff)
        .by(0.35, { x: side * 60, y: 12, scale: 0.6 }, "quadOut")
        .to(0.2, { opacity: 0 })
        .call(() => puff.destroy())
        .start();
    }
  }
}

/** Houses have up to three sorts of floors, which take turns. */
const kindsOf = (art: string): number => [2, 1].find((n) => hasPicture(`tex/city/${art}/floor${n}`)) ?? 0;
