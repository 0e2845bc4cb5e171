import type { BattleAgent } from "../../sim/BattleAgent";
import { BattleAgentType } from "../../sim/enums";
import type { BattleRender_Main } from "../BattleRender_Main";
import type { BattleSFAnimation } from "../nodes/BattleSFAnimation";

/** Cells that the room around somebody who has left shrinks by in a step. */
const SHRINK = 0.06;

/** The room that a large unit takes on screen. */
interface Collider {
  x: number;
  y: number;
  radiu: number;
  type: BattleAgentType;
  /** Slope of the line along which others make way: across its own way. Without one nobody does. */
  k: number | undefined;
}
interface Pushed {
  role: BattleSFAnimation;
  x: number;
  y: number;
}

const slope = (dx: number, dy: number) => (dy ? -dx / dy : undefined);

/** Small enemies that the rules let walk through large ones are shown going around them. */
export class PushAside {
  private readonly collisions = new Map<number, Collider>();
  /** The first `count` are pushed now. */
  private readonly pushed: Pushed[] = [];
  private count = 0;

  constructor(private readonly render: BattleRender_Main) {}

  clear(): void {
    this.collisions.clear();
    this.count = 0;
  }

  UpdateCollisions(): void {
    this.count = 0;
    const { collisions } = this.render.logic;
    if (!collisions) return;
    for (const agent of collisions.values()) this.follow(agent);
    for (const [id, collider] of this.collisions) {
      if (!collisions.has(id) && (collider.radiu -= SHRINK) <= 0) this.collisions.delete(id);
      else if (collider.k !== undefined) this.push(collider, collider.k);
    }
  }

  private follow(agent: BattleAgent): void {
    const { sceneSpeedX, sceneSpeedY } = this.render;
    const { id, x, y, type, target, area = 0 } = agent;
    let collider = this.collisions.get(id);
    if (!collider) {
      collider = { x, y, radiu: 0.5 * area, type, k: slope(sceneSpeedX, sceneSpeedY) };
      this.collisions.set(id, collider);
    }
    collider.x = x;
    collider.y = y;
    if (type === BattleAgentType.Pawn)
      collider.k = target ? slope(target.x - x, target.y - y) : slope(sceneSpeedX, sceneSpeedY);
  }

  private push({ x: x0, y: y0, radiu: r }: Collider, k: number): void {
    const { logic, renderAgents } = this.render;
    for (let cx = Math.floor(x0 - r); cx <= Math.floor(x0 + r); cx++)
      for (let cy = Math.floor(y0 - r); cy <= Math.floor(y0 + r); cy++) {
        const cell = logic.logicCell[cx]?.[cy];
        if (!cell?.size) continue;
        for (const agent of cell.values()) {
          if (agent.type !== BattleAgentType.Pawn || agent.area) continue;
          const { x, y } = agent;
          if ((x - x0) * (x - x0) + (y - y0) * (y - y0) >= r * r) continue;
          const role = renderAgents.get(agent.id);
          if (role) this.toEdge(role, x, y, x0, y0, r, k);
        }
      }
  }

  /** Along the line with slope k to one of the two points where it leaves the circle; the nearer one is kept. */
  private toEdge(role: BattleSFAnimation, x: number, y: number, x0: number, y0: number, r: number, k: number): void {
    const p = y - k * x;
    const a = 1 + k * k;
    const b = 2 * (k * p - x0 - y0 * k);
    const d = Math.sqrt(Math.max(b * b - 4 * a * (x0 * x0 + (p - y0) * (p - y0) - r * r), 0));
    const x1 = (d - b) / (2 * a);
    const x2 = (-b - d) / (2 * a);
    role.collision ||= Math.abs(x1 - x) < Math.abs(x2 - x) ? 1 : 2;
    const to = role.collision === 1 ? x1 : x2;
    const one = (this.pushed[this.count++] ??= { role, x: 0, y: 0 });
    one.role = role;
    one.x = to;
    one.y = k * to + p;
    role.setPositionXY(one.x, one.y);
  }

  /** After the others moved on. */
  hold(): void {
    for (let i = 0; i < this.count; i++) {
      const { role, x, y } = this.pushed[i]!;
      role.setPositionXY(x, y);
    }
  }
}
