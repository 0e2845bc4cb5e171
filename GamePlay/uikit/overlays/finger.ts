// A finger that points at something until the player taps anywhere.
import type { Node } from "#engine/Node";
import { ScheduleManager } from "#main/ScheduleManager";
import { ViewManager } from "#main/ViewManager";
import { viewHooks } from "#main/viewHooks";

interface Pointing {
  scale?: number;
  /** Degrees. */
  angle?: number;
  offset?: { x: number; y: number };
}
const FOLLOW = "Viewmanager.showFingerLayer";
/**
 * One finger serves all calls; it is made on first use and again if its node was destroyed.
 */
let finger: Node | undefined;

/** Without a target it goes. What it points at may still move into place. */
export function showFingerLayer(
  target?: Node,
  { scale = 1, angle = 0, offset = { x: 0, y: 0 } }: Pointing = {},
  onTap?: () => void,
): void {
  const { AdFingerLayer } = ViewManager.Instance().layers;
  if (!target) return hideFingerLayer();
  if (!finger || finger.isDestroying()) {
    finger = viewHooks.createFinger(1)!;
    AdFingerLayer.add(finger);
  }
  const hand = finger;
  // Set with each call, defaults included, or the shared finger would keep the scale and angle of
  // the call before.
  hand.scale = scale;
  hand.angle = angle;
  AdFingerLayer.visible = true;
  AdFingerLayer.touch = onTap && { passes: true, end: onTap };
  const follow = () => {
    // The target may go while the finger still follows it; then the finger hides and the repeated
    // call is deleted.
    if (target.isDestroying()) return hideFingerLayer();
    const { x, y } = target.toWorld();
    hand.setPositionXY(x + offset.x, y + offset.y);
  };
  // Places the finger at once, before the scheduled calls correct it.
  follow();
  ScheduleManager.Instance().DelayCall(200, AdFingerLayer, follow, 10, FOLLOW);
}
export function hideFingerLayer(): void {
  const { AdFingerLayer } = ViewManager.Instance().layers;
  ScheduleManager.Instance().DeleteDelayCallByKey(FOLLOW, AdFingerLayer);
  // Hides the layer but keeps the finger for the next call.
  AdFingerLayer.visible = false;
}
