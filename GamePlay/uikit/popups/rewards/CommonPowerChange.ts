import { playClip } from "#engine/clip";
import { layout } from "#engine/layout";
import type { Node } from "#engine/Node";
import { stopTweens, tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { BaseLayer } from "#main/BaseView";
import { setPowerNumberShow } from "../../numbers";
import { Chip } from "../../pieces/small";
import type prefab from "./CommonPowerChange.prefab";

export interface PowerChange {
  oldPower: number;
  newPower: number;
  callback?: () => void;
  /** Nothing can be tapped until the number stands. */
  lock?: boolean;
}
const LOCK = "showPowerChange";
/** In seconds. */
const BEFORE = 0.6;
const COUNTING = 0.5;
const AFTER = 0.6;
/** Between it and the edges of the screen. */
const EDGE = 14;
const FROM_TOP = 74;

/** Where the screen tells the player's power. */
function counter(node: Node): Node | undefined {
  if (!node.shown) return undefined;
  if (node.comp instanceof Chip && node.comp.icon === "tex/ui/icon/power") return node;
  for (const kid of node.kids) {
    const found = counter(kid);
    if (found) return found;
  }
  return undefined;
}

/** Celebrates a rise of the player's power: the old number counts up to the new one. */
export class CommonPowerChange extends BaseLayer<typeof prefab, PowerChange> {
  override oninit(): void {
    this.rootNode.z = 999;
    this.showNumber();
  }

  /** Begins anew, also while it runs; then only the last one's callback is called. */
  showNumber(record = this.inData): void {
    const { ui } = this;
    const { oldPower, newPower, lock, callback } = record;
    this.unlock(LOCK);
    stopTweens(this);
    this.inData = record;
    if (lock) this.lock(LOCK);
    this.rootNode.visible = true;
    this.rootNode.opacity = 255;
    AudioManager.playSound("sound/power");
    playClip(ui.sign.node, "pop");
    const write = (t: number) => {
      const now = oldPower + (newPower - oldPower) * t;
      ui.power.text = setPowerNumberShow(Math.floor(now));
      ui.gain.text = t < 1 ? `+${setPowerNumberShow(Math.floor(newPower - now))}` : "";
    };
    write(0);
    this.place();
    tween<CommonPowerChange>(this, this.rootNode)
      .delay(BEFORE)
      .run(COUNTING, write)
      .call(() => {
        this.unlock(LOCK);
        callback?.();
      })
      .delay(AFTER)
      .call(() => {
        this.rootNode.visible = false;
      })
      .start();
  }
  /** Over the number that it is about, so that it hides nothing else. */
  private place(): void {
    const { rootNode: root } = this;
    const sign = this.ui.sign.node;
    layout();
    const there = counter(root.parent!)?.toWorld();
    const at = there ? root.toLocal(there.x, there.y) : { x: 0, y: root.h / 2 - FROM_TOP };
    const most = (root.w - sign.w) / 2 - EDGE;
    sign.setPositionXY(Math.max(-most, Math.min(at.x, most)), at.y);
  }
}
