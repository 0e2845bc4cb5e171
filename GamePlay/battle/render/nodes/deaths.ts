import { Motion } from "#engine/animation";
import type { Node } from "#engine/Node";
import { tween } from "#engine/tween";
import { BattleDieKind } from "../../sim/enums";
import type { BattleSFAnimation } from "./BattleSFAnimation";

/** Where it stood, and where its killer did if there is one; cells. */
export interface DeathPlace {
  x: number;
  y: number;
  killerX?: number;
  killerY?: number;
}

/** Added to the height of those on the ground: they lie behind all who stand. */
export const FALLEN_DEPTH = 200;
/** Seconds that those stay who were run over. */
const FLAT = 20;

/** Seconds. */
const FADING = 0.2;
/** Fades away so many seconds from now. */
export function vanish(figure: Node, seconds: number): void {
  tween(figure)
    .delay(seconds - FADING)
    .to(FADING, { opacity: 0 })
    .call(() => {
      figure.visible = false;
    })
    .start();
}

/** How a figure leaves, by the kind of its death. */
export const deaths: Record<BattleDieKind, (role: BattleSFAnimation, place: DeathPlace) => void> = {
  [BattleDieKind.DieCommon]: (role) => role.lieDown(),
  [BattleDieKind.DieFly](role, { x, y, killerX, killerY }) {
    const away = killerX === undefined || killerY === undefined;
    const angle = away ? Math.random() * 2 * Math.PI : Math.atan2(y - killerY, x - killerX);
    role.flyAway(angle, 0.4 + 0.6 * Math.random());
    role.hideBar();
  },
  [BattleDieKind.DieGully](role) {
    role.depth = FALLEN_DEPTH;
    role.hideBar();
    tween(role.root).to(0.3, { scaleX: 0, scaleY: 0, angle: 120 }, "quadIn").start();
  },
  [BattleDieKind.DieCrush](role) {
    role.lieDown();
    role.dieDisappearTime = FLAT;
    role.SetMotion(Motion.Fallen);
    role.shadow.visible = false;
  },
  [BattleDieKind.DieDisappear](role) {
    role.visible = false;
  },
};
