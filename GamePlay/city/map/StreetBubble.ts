/*
 * Shows the state of a street in a bubble: an icon, a store with a ring that fills, or a clock
 * with a bar while something takes time. Everything is read from the model on each draw, which the
 * map repeats every second. Only the last state is remembered, so that the hopping starts or stops
 * when the state changes and otherwise runs on undisturbed.
 */
import { build } from "#engine/build";
import type { Component } from "#engine/Component";
import type { Node } from "#engine/Node";
import { bar, box, label, sprite, type Ui } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { getModel } from "#main/ModelManager";
import { DateTool } from "#shared/DateTool";
import { itemPicture } from "#uikit/icons/itemLook";
import { Street_QiPao_Status as State } from "../rules/states";

const part = box(
  { w: 104, h: 126 },
  {
    paper: sprite("tex/city/bubble"),
    back: sprite("tex/city/ringBack", { top: 12 }),
    ring: sprite("tex/city/ring", { top: 12, fill: "radial" }),
    icon: sprite("", { top: 25, w: 54, h: 54 }),
    clock: box(
      { w: 150, h: 70, top: 24 },
      {
        _watch: sprite("tex/ui/icon/clock", { left: 6, top: 2, w: 32, h: 32 }),
        time: label("", "value", { left: 42, top: 1, w: 102, fit: "shrink" }),
        wait: bar("tex/ui/bar/secondS", { bottom: 8, w: 130, h: 20, back: "tex/ui/bar/troughS" }),
      },
    ),
  },
);

/**
 * States without an entry get an empty picture. hasReward is absent because its icon is the item
 * that the street makes, which differs by street.
 */
const icons: { [state in State]?: string } = {
  [State.lock]: "tex/ui/mark/lock",
  [State.can]: "tex/ui/icon/flag",
  [State.finish]: "tex/ui/icon/gift",
  [State.hasGezi]: "tex/ui/heroIcon/courier",
  [State.canUpEnd]: "tex/ui/mark/up",
  [State.facCanUp]: "tex/ui/icon/forge",
};
/** Bubbles with these hop until somebody comes. */
const urgent = [State.finish, State.canUpEnd, State.hasReward, State.can];

/** What waits in a street, or how long it takes. */
export class StreetBubble {
  readonly node: Node;
  private readonly ui: Ui<typeof part>;
  private state = State.none;
  private readonly model = getModel("CityBuildModel");

  constructor(parent: Node) {
    const ui: Record<string, Component> = {};
    this.node = parent.add(build(part.d, ui));
    this.ui = ui as unknown as Ui<typeof part>;
    // Hidden until the first draw knows the state.
    this.node.visible = false;
  }
  private get now(): number {
    return getModel("UserModel").getServerTime();
  }

  draw(street: number): void {
    const { ui, model } = this;
    const state = model.getStreetQipaoStatus(street);
    const isTimed = state === State.unlocking || state === State.waitUp;
    const isStore = state === State.hasReward;
    this.node.visible = state !== State.none;
    ui.paper.pic = isTimed ? "tex/city/bubbleWide" : "tex/city/bubble";
    ui.clock.visible = isTimed;
    ui.ring.visible = ui.back.visible = isStore;
    ui.icon.visible = !isTimed;
    // Looked up in every state, not just for a store, so each street drawn here needs a region
    // config with a produceBase.
    const made = model.getRegionCfgById(model.getRegionIdByStreetId(street))!.produceBase[0];
    ui.icon.pic = isStore ? itemPicture(made) : (icons[state] ?? "");
    // The time may run past the total, so the ring is capped at full.
    if (isStore) ui.ring.setFill("radial", 0, Math.min(this.fullness(street), 1));
    if (isTimed) this.showWait(street, state);
    // Must come before the new state is stored, or a change would never be noticed. Calling move
    // on every draw would restart the hop each second, though one round with its pause takes 2.34
    // seconds.
    if (state !== this.state) this.move(state);
    this.state = state;
  }
  private fullness(street: number): number {
    // A total of 0 is replaced by 1, which avoids dividing by zero: 0 of 0 gives an empty ring and
    // not NaN.
    return this.model.getRegionCurrTime(street) / (this.model.getRegionTotalTime(street) || 1);
  }
  private showWait(street: number, state: State): void {
    const { time, timeup } = this.model.getStreetCfg(street)!;
    const { unlockTime, levelUpTime } = this.model.getRegionData(street)!;
    const isOpening = state === State.unlocking;
    // Held at 0 once the time is over, so the clock does not go negative and the bar stays full
    // until the state changes.
    const left = Math.max((isOpening ? unlockTime : levelUpTime) - this.now, 0);
    // The list of waits starts with level 1 at index 0, so a street at level 2 takes timeup[1].
    const whole = isOpening ? time : timeup[this.model.getRegionLv(street) - 1]!;
    this.ui.time.text = DateTool.getTiming(left, left >= 3600 ? 1 : 4);
    // The bar grows as time runs out: 30 seconds left of 120 give 0.75.
    this.ui.wait.progress = 1 - left / whole;
  }
  private move(state: State): void {
    const { paper } = this.ui;
    const all = [paper, this.ui.icon, this.ui.ring, this.ui.back];
    for (const { node } of all) stopTweens(node);
    stopTweens(this.node);
    this.node.setScaleXY(this.node.scaleX, this.node.scaleX);
    // The hop is measured against the present scale, so a smaller bubble keeps its size: at 0.5
    // the first stretch goes to 0.47 by 0.55.
    const size = this.node.scaleX;
    if (!urgent.includes(state)) return;
    tween(this.node)
      .repeat(Number.POSITIVE_INFINITY, (t) =>
        t
          .to(0.12, { scaleX: 0.94 * size, scaleY: 1.1 * size }, "quadOut")
          .to(0.12, { scaleX: 1.05 * size, scaleY: 0.94 * size }, "quadInOut")
          .to(0.1, { scaleX: size, scaleY: size })
          .delay(2),
      )
      .start();
  }
}
