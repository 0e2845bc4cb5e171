import { Motion } from "#engine/animation";
import { tween } from "#engine/tween";
import { BattleAgentType, BattleDieKind } from "../../sim/enums";
import { keepEffect } from "./BattleEffectSFAnimation";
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
/** Units over who lies there, and over the main gun's roof. */
const [STARS, STARS_OF_GUN] = [74, 215];

/** Fades away after a while. Heroes of a team stay where they fell: an empty place would look as if nobody had been there. */
export function leave(role: BattleSFAnimation): void {
  const { agent, isAssist, dieDisappearTime } = role;
  if (agent.type === BattleAgentType.Hero && !agent.summonType && !isAssist) {
    keepEffect(role.onBody(), "stun", 0, agent.cannon ? STARS_OF_GUN : STARS, 1);
    return;
  }
  tween(role)
    .delay(dieDisappearTime - FADING)
    .to(FADING, { opacity: 0 })
    .call(() => {
      role.visible = false;
    })
    .start();
}

/** How a figure leaves, by the kind of its death. */
export const deaths: Record<BattleDieKind, (role: BattleSFAnimation, place: DeathPlace) => void> = {
  [BattleDieKind.DieCommon]: (role) => role.lieDown(),
  [BattleDieKind.DieFly](role, { x, y, killerX, killerY }) {
    const away = killerX === undefined || killerY === undefined;
    const angle = away ? Math.random() * 2 * Math.PI : Math.atan2(y - killerY, x - killerX);
    role.flyAway(angle, role.disK ?? 0.4 + 0.6 * Math.random());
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
