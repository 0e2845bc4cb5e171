/*
 * Shows one stage of the run, or nothing, and plays the turn from one to the next. `show` sets
 * everything at once and ends a turn that is under way; turnTo narrows the face, flashes the back
 * and then calls `show` for the new face. `id` tells the caller what the card stands for, and that
 * is already the next stage while the card still turns.
 */
import type { Node } from "#engine/Node";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import type { RogueStage } from "#proto/gen/messages";
import { IconUtils } from "#uikit/IconUtils";
import { Pressable } from "#uikit/pieces/Pressable";
import type { stageCardKids } from "../parts";
import { stageLook } from "../run/stageLook";

const TURN = 0.15;
/**
 * Seconds for the back to open, and again to close. A whole turn takes 0.15 + 2 * 0.1 + 0.15 =
 * 0.5, besides its delay.
 */
const BEAT = 0.1;

/** A stage as a card. It shows what lies in its place, and turns over when that changes. */
export class StageCard extends Pressable<Names<ReturnType<typeof stageCardKids>>> {
  private stage: RogueStage | undefined;

  set chosen(on: boolean) {
    this.ui.ring.visible = on;
    this.node.scale = on ? 1.05 : 1;
  }
  /** The id of what it shows; 0 for none. */
  get id(): number {
    return this.stage?.id ?? 0;
  }

  show(stage: RogueStage | undefined): void {
    const { ui } = this;
    this.stage = stage;
    stopTweens(ui.face.node);
    stopTweens(ui.back.node);
    ui.face.node.scaleX = 1;
    ui.back.visible = false;
    this.visible = !!stage;
    if (!stage) return;
    const { title, text, view, sign, who, power, rewards, mayPass } = stageLook(stage);
    ui.view.pic = view;
    ui.sign.pic = sign;
    ui.who.visible = !!who;
    if (who) ui.who.show(who);
    ui.title.text = title;
    ui.text.text = text;
    ui.power.visible = !!power;
    ui.power.icon = "tex/ui/icon/power";
    ui.power.show(power);
    ui.prizes.visible = rewards.length > 0;
    ui.rewards.show(rewards, ({ item }, [itemId, count]) =>
      IconUtils.updateItem(item, { itemId, count, click: 4, notShowCount: true, isGetSp: stage.ext?.awarded }),
    );
    ui.skip.visible = mayPass;
  }

  /** Over its back to whatever lies there by then. */
  turnTo(next: () => RogueStage | undefined, delay = 0): void {
    const { face, back } = this.ui;
    this.chosen = false;
    this.ui.skip.visible = false;
    // Set before the turn, so that a caller comparing `id` meanwhile does not start the same turn
    // again.
    this.stage = next();
    const half = (node: Node) => tween(node).delay(delay);
    back.visible = true;
    // An empty place has no face to narrow, so it begins with the back fully open.
    if (!this.visible) face.node.scaleX = 0;
    back.node.scaleX = this.visible ? 0 : 1;
    this.visible = true;
    half(face.node)
      .to(TURN, { scaleX: 0 }, "quadIn")
      .call(() => tween(back.node).to(BEAT, { scaleX: 1 }, "quadOut").to(BEAT, { scaleX: 0 }, "quadIn").start())
      .delay(2 * BEAT)
      .call(() => {
        // Asked again, as the stage may have changed during the turn. `show` puts the width back
        // to 1, so the face is narrowed only after it.
        const stage = next();
        this.show(stage);
        if (!stage) return;
        face.node.scaleX = 0;
        tween(face.node).to(TURN, { scaleX: 1 }, "quadOut").start();
      })
      .start();
  }
}
