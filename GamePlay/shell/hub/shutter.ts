import type { Node } from "#engine/Node";
import { stopTweens, tween } from "#engine/tween";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";

/** Kept on this device: the player has seen this one open. */
const SEEN = "roomSeen_";
/** Seconds in which a shutter goes up. */
const OPENS_IN = 0.6;

/** Shows a shutter, or none. The first time that the player finds a room open, it opens before their eyes. */
export function shut(shutter: Node, closed: boolean, key: string | undefined): void {
  stopTweens(shutter);
  const fresh = !closed && !getLoaclDataWithUId(SEEN + key);
  shutter.visible = closed || fresh;
  shutter.opacity = 255;
  if (!fresh) return;
  setLoaclDataWithUId(SEEN + key, true);
  tween(shutter)
    .delay(OPENS_IN)
    .to(OPENS_IN, { opacity: 0 })
    .call(() => {
      shutter.visible = false;
    })
    .start();
}
