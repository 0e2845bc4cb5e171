import { BattleConst, round } from "../../BattleConst";
import { BattleAgent } from "../../types";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import { gunSpot } from "../targets/gunSpot";
import { nearestOne } from "../targets/nearest";
import type { BattleCaster, BattleTotem, Point, SkillPoint } from "../types";

/** Where a totem was asked for: its offset from a skill's point, and the point itself. */
export interface Place {
  dx: number;
  dy: number;
  point: SkillPoint | undefined;
}

/** How a totem is put on the field and moves there. It stands at the given place before `place`. */
interface Movement {
  place?(totem: BattleTotem, logic: BattleLogic_Skill, caster: BattleCaster | undefined, at: Place): void;
  move?(totem: BattleTotem, logic: BattleLogic_Skill, now: number): void;
}

/** Number n of the row's position kind and its parameters. */
const po = ({ D }: BattleTotem, n: number): number => (typeof D.po === "object" ? D.po[n] : n === 0 && D.po) || 0;

function start(totem: BattleTotem, { x, y }: Point): void {
  totem.x = totem.bx = x;
  totem.y = totem.by = y;
}

function straight(totem: BattleTotem, _logic: BattleLogic_Skill, now: number): void {
  const { bx, by, ex, ey, bt, et } = totem;
  const f = (now - bt) / (et - bt);
  totem.x = round(bx + (ex - bx) * f, 2);
  totem.y = round(by + (ey - by) * f, 2);
}

function towardsEnd(totem: BattleTotem, logic: BattleLogic_Skill): void {
  const dx = totem.ex - totem.x;
  const dy = totem.ey - totem.y;
  const distance = Math.sqrt(dx * dx + dy * dy);
  if (distance < totem.speed + 0.01) {
    totem.x = totem.ex;
    totem.y = totem.ey;
    return;
  }
  const factor = BattleConst.TickFrameMap[logic.TickFrame]!;
  totem.x += (dx * totem.speed * factor) / distance;
  totem.y += (dy * totem.speed * factor) / distance;
}

const inCell = ({ x, y }: BattleTotem, cx: number, cy: number) => (x | 0) === (cx | 0) && (y | 0) === (cy | 0);

const withGround: Movement["move"] = (totem, logic) => {
  totem.x -= logic.sceneSpeedX;
  totem.y -= logic.sceneSpeedY;
};

/** Starts at the caster, the given place being its end. */
const fromCaster: Movement["place"] = (totem, _logic, caster) => {
  if (caster) start(totem, caster);
};

const movements: { [kind: number]: Movement | undefined } = {
  0: {},
  1: {},
  2: {},

  3: {
    place: (totem) => {
      totem.ey += totem.camp === 1 ? (totem.D.ml ?? 0) : -(totem.D.ml ?? 0);
    },
    move: straight,
  },

  /** From the caster past the given place. */
  4: {
    place: (totem, logic, caster, at) => {
      fromCaster(totem, logic, caster, at);
      const dx = totem.ex - totem.bx;
      const dy = totem.ey - totem.by;
      const distance = Math.sqrt(dx * dx + dy * dy);
      const length = distance && (totem.D.ml ?? 0) / distance;
      totem.ex = totem.bx + dx * length;
      totem.ey = totem.by + dy * length;
    },
    move: straight,
  },

  /** From enemy to enemy. */
  5: {
    place: fromCaster,
    move: (totem, logic, now) => {
      if (inCell(totem, totem.ex, totem.ey)) {
        const later = (totem.pointTicks ??= new Map());
        const search = { camp: 3 - totem.camp, count: 1, alive: true, row: totem.D, later };
        const next = nearestOne(logic, totem, search);
        if (next) {
          totem.ex = next.x | 0;
          totem.ey = next.y | 0;
          later.set(next.id, now + po(totem, 1));
        }
      }
      towardsEnd(totem, logic);
    },
  },

  6: { move: withGround },

  /** With the slant of a ground that scrolls both ways. */
  7: {
    place: (totem, logic, _caster, { dx, dy }) => {
      const { sceneSpeedX, sceneSpeedY } = logic;
      const ml = totem.D.ml ?? 0;
      const angle = sceneSpeedX && sceneSpeedY ? -24 : 0;
      let { x, y } = totem;
      if (angle) {
        const [ox, oy] = logic.GetBoundOffSet();
        const baseX = po(totem, 1) + ox;
        const baseY = po(totem, 2) + oy;
        [x, y] = BattleConst.RotateCoordinate(baseX, baseY, baseX + dx, baseY + dy, angle);
      }
      const [ex, ey] = ml
        ? BattleConst.RotateCoordinate(x, y, x, y + ml, angle)
        : [x + sceneSpeedX, y + (sceneSpeedY || 0.1)];
      const mirrored = totem.camp === 2;
      start(totem, mirrored ? { x: BattleConst.SceneWidth - x, y: BattleConst.SceneHeight - y } : { x, y });
      totem.ex = mirrored ? BattleConst.SceneWidth - ex : ex;
      totem.ey = mirrored ? BattleConst.SceneHeight - ey : ey;
    },
    move: straight,
  },

  /** Out and back, however long that takes. */
  8: {
    place: (totem, _logic, caster) => {
      const edge = totem.camp === 2 ? BattleConst.SceneBattleAreaUp : BattleConst.SceneBattleAreaDown;
      start(totem, caster ?? { x: 19, y: edge });
    },
    move: (totem, logic, now) => {
      towardsEnd(totem, logic);
      totem.et = now + 1;
      if (!inCell(totem, totem.ex, totem.ey)) return;
      if (inCell(totem, totem.bx, totem.by)) totem.et = now;
      totem.ex = totem.bx;
      totem.ey = totem.by;
    },
  },

  9: { place: fromCaster, move: withGround },

  10: {
    place: (totem, _logic, _caster, { point }) => {
      totem.target = point;
    },
    move: (totem, _logic, now) => {
      const { target } = totem;
      if (!target) return;
      if (target instanceof BattleAgent && target.hp > 0) {
        totem.x = target.x;
        totem.y = target.y;
      } else totem.et = now;
    },
  },

  /** Around the main gun, from the side where the caster stands. */
  11: {
    place: (totem, logic, caster) => {
      const gun = gunSpot(logic, totem.camp);
      const x = gun.x + po(totem, 1) + po(totem, 3);
      const y = gun.y + po(totem, 4);
      start(totem, { x, y });
      totem.ex = x - po(totem, 1);
      totem.ey = y;
      const angle = caster && BattleConst.GetPointAngle(totem.ex, y, caster.x, caster.y);
      if (angle) [totem.bx, totem.by] = BattleConst.RotateCoordinate(totem.ex, y, x, y, angle, 4);
    },
    move: (totem, _logic, now) => {
      const { bx, by, ex, ey, bt, caster } = totem;
      let angle = ((now - bt) / 1000) * po(totem, 2);
      if (caster) angle += BattleConst.GetPointAngle(ex, ey, caster.x, caster.y);
      [totem.x, totem.y] = BattleConst.RotateCoordinate(ex, ey, bx, by, angle, 4);
    },
  },
};

const plain: Movement = { move: straight };
export const movementOf = (totem: BattleTotem): Movement => movements[po(totem, 0)] ?? plain;
