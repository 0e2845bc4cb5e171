import { BulletAnimation } from "#engine/animation";
import { pace } from "#engine/frames";
import type { Node } from "#engine/Node";
import type { BattleBullet } from "../../sim/BattleBullet";
import { BattleConst } from "../../sim/BattleConst";
import { BattleBulletKind, BattleBulletPath } from "../../sim/enums";
import { degrees, inCells } from "../measures";
import type { BattleSFAnimation } from "../nodes/BattleSFAnimation";
import { paths } from "./paths";
import { bodyOf, muzzleOf } from "./places";

type Roles = ReadonlyMap<number, BattleSFAnimation>;

/** Cells by which shots miss the middle of their target, to either side. */
const SCATTER = 0.6;
const scatters = new Set([BattleBulletPath.Line, BattleBulletPath.Parabola]);
/** A targeted bullet is seen this many cells before its shooter, and at most this part of the way. */
const AHEAD = 2;
const MOST_AHEAD = 0.3;
/** ms in which a flying prop comes from the muzzle onto its course, which the rules lay over the ground. */
const JOINS = 200;
/** Beams show this part of their length from the start, and get thinner by this much a drawn frame once they are over. */
const STUB = 0.1;
const THINNING = 0.0125;

/** A bullet on its way. Used again when it has landed. */
export class Flight {
  node = BulletAnimation.Create("missing");
  bullet!: BattleBullet;
  /** Where it starts, in cells. */
  cx = 0;
  cy = 0;
  /** From where a flying prop's course begins to where it is seen first. */
  private fromX = 0;
  private fromY = 0;
  /** By how much it misses the middle of its target. */
  private dx = 0;
  private dy = 0;
  /** Part of the way that it has before it sets out. */
  private pro2 = 0;
  /** Where the rules have it now, and where it was shown before. */
  nx = 0;
  ny = 0;
  private ox = 0;
  private oy = 0;
  /** A beam is at its place at once. */
  jumps = false;
  /** A flying prop that has just hit an edge. */
  bounced = false;
  private vx = 0;
  private vy = 0;
  /** Length of a beam's picture in cells; 0 for what is no beam. */
  private resWidth = 0;

  start(bullet: BattleBullet, layer: Node, roles: Roles): void {
    const { node } = this;
    const { D, target, caster, kind } = bullet;
    this.bullet = bullet;
    node.Play(D.res);
    node.usePool = true;
    const [anchor = 0.5, resWidth = 0] = D.clip ?? [];
    this.resWidth = resWidth;
    node.setAnchor(anchor, 0.5);
    if (resWidth) node.sp.setFill("bar", 1, -STUB);

    const role = roles.get(caster.id);
    const { x, y } = role ? muzzleOf(role) : caster;
    this.cx = x;
    this.cy = y;
    if (kind === BattleBulletKind.FlightProps) {
      this.fromX = x - bullet.x;
      this.fromY = y - bullet.y;
    }
    this.dx = this.dy = this.pro2 = 0;
    if (target) {
      if (scatters.has(D.type)) {
        this.dx = SCATTER * (2 * Math.random() - 1);
        this.dy = SCATTER * (2 * Math.random() - 1);
      }
      const way = Math.hypot(target.x - this.cx, target.y - this.cy);
      this.pro2 = Math.min(AHEAD / (way || 1), MOST_AHEAD);
    }
    node.scale = inCells(D.scale);
    node.setPositionXY(this.cx, this.cy);
    this.jumps = this.bounced = false;
    this.vx = bullet.vx;
    this.vy = bullet.vy;
    layer.add(node);
  }

  /** Finds its next place. */
  follow(tick: number, roles: Roles): void {
    const { bullet, dx, dy, pro2, node } = this;
    const { D, target, kind, bt, et } = bullet;
    this.ox = node.x;
    this.oy = node.y;
    if (kind === BattleBulletKind.FlightProps) {
      const apart = Math.max(1 - (tick - bt) / JOINS, 0);
      this.nx = bullet.x + apart * this.fromX;
      this.ny = bullet.y + apart * this.fromY;
      node.angle = degrees(bullet.vy, bullet.vx);
      this.bounced = !!D.rb && (this.vx * bullet.vx < 0 || this.vy * bullet.vy < 0);
      this.vx = bullet.vx;
      this.vy = bullet.vy;
      this.stretch();
      return;
    }
    const part = pro2 + (1 - pro2) * (et > bt ? Math.min((tick - bt) / (et - bt), 1) : 1);
    const role = target && roles.get(target.id);
    const x = role ? role.x + dx : target ? target.x + dx : bullet.ex;
    const y = role ? bodyOf(role) + dy : target ? target.y + dy : bullet.ey;
    paths[D.type](this, x, y, part);
  }

  /** As much of a beam as it has come. */
  stretch(): void {
    if (!this.resWidth) return;
    const way = Math.hypot(this.nx - this.cx, this.ny - this.cy);
    this.node.sp.setFill("bar", 1, -Math.min(STUB + way / this.resWidth, 1));
  }

  place(lerp: number): void {
    const part = this.jumps ? 1 : lerp;
    this.node.setPositionXY(this.ox + (this.nx - this.ox) * part, this.oy + (this.ny - this.oy) * part);
  }

  /** A beam that is over fades; true when nothing is left to see. */
  fade(): boolean {
    if (!this.resWidth) return true;
    const { node } = this;
    const thinner = node.scaleY - THINNING * BattleConst.ObjScale * (60 / pace.rate);
    node.scaleY = Math.max(thinner, 0);
    return thinner <= 0;
  }

  rest(): void {
    this.node.removeFromParent();
    this.node.ReleaseRef();
  }
}
