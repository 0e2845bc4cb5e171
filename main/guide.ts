// The tutorial's mask: touches pass only inside the rectangle of the node that the player is to tap, unless it is open.
import { log } from "#engine/log";
import type { Node } from "#engine/Node";
import { screen } from "#engine/screen";
import { stopTweens, tween } from "#engine/tween";
import type { AnyView } from "./BaseView";
import type { Layers } from "./layers";
import { ScheduleManager } from "./ScheduleManager";
import { viewHooks } from "./viewHooks";

export interface GuideRect {
  /** Shown only while this view is on top. */
  viewName: string;
  /** The node to tap, or its path under the view's root. */
  curNode?: Node;
  path?: string;
  /** Of the finger, in degrees. */
  angle?: number;
  offsetX?: number;
  offsetY?: number;
  /** 1 finger, 2 finger in a circle, 3 none, 4 finger in a circle from above. */
  type?: number;
  /** It only points: everything else can be tapped, too. */
  open?: boolean;
}

/** While the mask gets ready, nothing else may be tapped. */
const SETTLE = 100;
const SETTLING = "setGuideRect";
const FOLLOW = 200;
/** Room that a pointing hand takes. */
const HAND = 180;

export class GuideMask {
  /** Whether a tutorial runs: the mask then stays after a tap and follows its node. */
  running = false;
  private target: Node | undefined;
  private finger: Node | undefined;
  private open = false;

  constructor(
    private readonly layers: Layers,
    private readonly lock: (key: string) => void,
    private readonly unlock: (key: string) => void,
    private readonly topView: () => AnyView | undefined,
  ) {
    const { GuideLayer, GuideTipLayer } = layers;
    GuideLayer.visible = GuideTipLayer.visible = false;
    GuideLayer.touch = {
      start: (t) => {
        if (!this.target?.hits(t.x, t.y)) {
          if (!this.open) this.insist();
          return !this.open;
        }
        if (!this.running) this.visible = false;
        return false;
      },
    };
  }

  setRect(rect: GuideRect): void {
    this.unlock(SETTLING); // held by a call that this one replaces
    this.lock(SETTLING);
    ScheduleManager.Instance().DelayCall(
      SETTLE,
      this,
      () => {
        this.unlock(SETTLING);
        const view = this.topView();
        if (view?.className !== rect.viewName) return log("guide waits for", rect.viewName);
        this.target = rect.curNode ?? view.node.getChildByPath(rect.path ?? "");
        if (!this.target) return log("guide finds no node", rect.path);
        this.point(rect);
      },
      1,
      "set",
    );
  }

  /** Who taps elsewhere sees where the finger is. */
  private insist(): void {
    const { finger } = this;
    if (!finger) return;
    stopTweens(finger);
    finger.scaleY = 1;
    tween(finger).to(0.1, { scaleY: 1.35 }, "quadOut").to(0.1, { scaleY: 0.9 }).to(0.1, { scaleY: 1 }).start();
  }

  private point(rect: GuideRect): void {
    this.open = !!rect.open;
    this.finger?.destroy();
    this.finger = rect.type === 3 ? undefined : viewHooks.createFinger(rect.type ?? 1);
    this.layers.GuideLayer.visible = true;
    const follow = () => {
      if (!this.target || this.target.isDestroying()) {
        this.visible = false; // nothing is left to tap
        return;
      }
      const at = this.target.toWorld();
      if (!this.finger) return;
      this.finger.setPositionXY(at.x + (rect.offsetX ?? 0), at.y + (rect.offsetY ?? 0));
      // From the side on which there is room for a hand.
      this.finger.scaleX = at.x > screen.w / 2 - HAND ? -1 : 1;
    };
    if (this.finger) {
      this.finger.angle = rect.angle ?? 0;
      this.layers.GuideLayer.add(this.finger);
    }
    follow();
    ScheduleManager.Instance().DelayCall(FOLLOW, this, follow, 0, "follow");
  }

  private stop(): void {
    ScheduleManager.Instance().CleanDelayCall(this);
    this.unlock(SETTLING);
    this.target = undefined;
  }

  get visible(): boolean {
    return this.layers.GuideLayer.visible;
  }
  set visible(on: boolean) {
    this.layers.GuideLayer.visible = on;
    if (!on) this.stop();
  }
  get tipVisible(): boolean {
    return this.layers.GuideTipLayer.visible;
  }
  set tipVisible(on: boolean) {
    this.layers.GuideTipLayer.visible = on;
  }
}
