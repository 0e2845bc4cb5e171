import type { Node } from "#engine/Node";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { hideFingerLayer, showFingerLayer } from "#uikit/overlays/finger";
import type { BattleInstance } from "../../battle/flow/BattleInstance";
import type { BattleUIView } from "./BattleUIView";
import { type Missed, missedIn, readySkill, waiting } from "./pointed";

/** Long enough to be read in the middle of a fight. */
const SECONDS = 4;
/** ms of the next battle until what tells of the loss has gone. */
const BREATH = 2500;

/** After a lost stage a finger points, once, at what would have helped. */
export class LossHint {
  /** Until it is pointed out. */
  private missed: Missed | undefined;
  /** Lost one after the other. */
  private losses = 0;
  /** Takes the words away, while the finger points. */
  private hush: (() => void) | undefined;

  constructor(private readonly hud: BattleUIView) {}

  stageEnded(battle: BattleInstance, win: boolean): void {
    this.losses = win ? 0 : this.losses + 1;
    // Whoever lost twice needs more than a good moment.
    this.missed = win ? undefined : this.losses > 1 ? waiting() : missedIn(battle);
  }

  /** Where the finger points; nowhere while that would not help. */
  private target(missed: Missed, battle: BattleInstance): Node | undefined {
    if (missed !== "skill") return this.hud.host.bottomUiNode?.getButton(missed) ?? this.hud.getButton(missed);
    const { skill1, skill2, skill3, skill4 } = this.hud.ui.skills.ui;
    return [skill1, skill2, skill3, skill4][readySkill(battle)]?.node;
  }
  /** Every second: only while the player looks at the next battle. */
  refresh(): void {
    const { missed, hud } = this;
    const { battle } = hud;
    if (!missed || !battle?.running || !hud.seen || getModel("GuideModel").isGuiding()) return;
    if (battle.logic.tick < BREATH) return;
    const target = this.target(missed, battle);
    if (!target) return;
    this.missed = undefined;
    // One finger at a time.
    hud.ui.finger.node.opacity = 0;
    showFingerLayer(target);
    // Not until the next tap: who aims taps all the time.
    hud.delayCall(1000 * SECONDS, () => this.end(), 1, "loss hint");
    this.hush = ViewManager.Instance().tipHere(Lang(`LOST_TIP_${missed}`), SECONDS);
  }
  /** Every frame. */
  update(): void {
    const { hud } = this;
    if (this.hush && !hud.seen) this.end();
    // Whoever is behind another tab is seeing to it.
    if (!hud.rootNode.visible) this.missed = undefined;
  }
  end(): void {
    if (!this.hush) return;
    this.hush();
    this.hush = undefined;
    this.hud.ui.finger.node.opacity = 255;
    hideFingerLayer();
  }
}
