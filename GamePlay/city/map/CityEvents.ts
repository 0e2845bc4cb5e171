/*
 * Puts one spot on the map for each event in the table and keeps it in step with the city model.
 * The constructor builds and places the spots once; later draws only change their look, and a tap
 * leads either to the game of timing or to a request to the server. After the answer the spots are
 * redrawn first and the owner is told second.
 */
import { tab } from "#content/tab";
import { build } from "#engine/build";
import type { Component } from "#engine/Component";
import type { Node } from "#engine/Node";
import { box, label, row, sprite, type Ui } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { DateTool } from "#shared/DateTool";
import { showRewardView } from "#uikit/rewards";
import { eventAt, STREET_SIZE, streetAt } from "./places";

const part = box(
  { w: 96, h: 110 },
  {
    icon: sprite("", { w: 86, h: 86, bottom: 0 }),
    left: box(
      { pic: "tex/ui/pill/label", top: -8, h: 32, hidden: true },
      { _pad: row({ pad: 12 }, { time: label("", "badge") }) },
    ),
  },
);
const [GIFT, WORK, GAME] = [1, 2, 3];
const [RUNS, DONE] = [1, 2];
const SHORT = 4;

interface Spot {
  node: Node;
  ui: Ui<typeof part>;
  moves: boolean;
}
interface Screen {
  /** Something came of it: numbers and houses may have changed. */
  done(): void;
  /** A game of timing begins. */
  play(eventID: number): void;
  touched(): void;
}

/** What happens in the streets: somebody or something on the pavement, until it has been looked after. */
export class CityEvents {
  private readonly spots = new Map<number, Spot>();
  private readonly model = getModel("CityBuildModel");

  constructor(
    layer: Node,
    private readonly screen: Screen,
  ) {
    // Counts the events of each street so far, which numbers their places: the first event of a
    // street gets eventAt(0), the second eventAt(1), whatever their ids are.
    const nth: { [street: number]: number } = {};
    for (const { id, streetid, icon } of Object.values(tab.streetEvent).map((row) => row!)) {
      const place = eventAt((nth[streetid] = (nth[streetid] ?? -1) + 1));
      const street = streetAt(streetid);
      const ui: Record<string, Component> = {};
      const node = layer.add(build(part.d, ui));
      node.setPositionXY(street.x + STREET_SIZE * place.x, street.y + STREET_SIZE * place.y + 30);
      const spot: Spot = { node, ui: ui as unknown as Ui<typeof part>, moves: false };
      spot.ui.icon.pic = `tex/city/event/${icon}`;
      node.tap = () => this.act(id);
      this.spots.set(id, spot);
    }
    this.draw();
  }
  /**
   * Seconds until the event is over, by server time; begun at 1000 with a time of 600, it has 300
   * left at 1300. The result goes below zero once the time has passed, so callers compare it with
   * 0.
   */
  private leftOf(id: number): number {
    const { beginTime = 0 } = this.model.getEventInfo(id);
    return beginTime + (tab.streetEvent[id]!.time ?? 0) - getModel("UserModel").getServerTime();
  }

  /** Each second, too. */
  draw(): void {
    for (const [id, { node, ui }] of this.spots) {
      const { canShow, status, unlock } = this.model.getEventInfo(id);
      const runs = status === RUNS;
      // An event that does not run counts as having nothing left to wait for, which also lets it
      // hop below if it is unlocked and visible.
      const left = runs ? this.leftOf(id) : 0;
      node.visible = canShow && status !== DONE;
      ui.icon.grey = !unlock;
      ui.left.visible = runs;
      ui.time.text = left > 0 ? DateTool.getTiming(left, left >= 3600 ? 1 : SHORT) : I18N("领取");
      this.move(id, node.visible && unlock && left <= 0);
    }
  }
  private move(id: number, moves: boolean): void {
    const spot = this.spots.get(id)!;
    // Draws come each second, so an unchanged state must return here; otherwise the endless tween
    // would begin anew with every draw.
    if (spot.moves === moves) return;
    spot.moves = moves;
    const { node } = spot.ui.icon;
    stopTweens(node);
    // The tween may have been stopped in the middle of a squash, so the icon gets its plain shape
    // back.
    node.setScaleXY(1, 1);
    if (!moves) return;
    // The delay spreads the hops out: event 7 starts after 0.8 seconds, event 10 at once.
    tween(node)
      .delay((id % 5) * 0.4)
      .repeat(Number.POSITIVE_INFINITY, (t) =>
        t
          .to(0.13, { scaleX: 0.92, scaleY: 1.12 }, "quadOut")
          .to(0.13, { scaleX: 1.08, scaleY: 0.92 }, "quadInOut")
          .to(0.1, { scaleX: 1, scaleY: 1 })
          .delay(2.5),
      )
      .start();
  }
  /** Those of a new street come out of its box. */
  flyIn(street: number, seconds: number): void {
    // Needs a draw beforehand, because hidden spots are skipped. The present position is taken as
    // the goal of the flight, so the spots must be at rest when this is called.
    for (const [id, { node }] of this.spots) {
      if (tab.streetEvent[id]!.streetid !== street || !node.visible) continue;
      const { x, y } = node;
      const from = streetAt(street);
      node.setPositionXY(from.x, from.y + 120);
      node.scale = 0.2;
      tween(node).to(seconds, { x, y, scale: 1 }, "backOut").start();
    }
  }

  private act(id: number): void {
    this.screen.touched();
    const { type, unlock, status } = this.model.getEventInfo(id);
    // Games of timing pass even when locked; the screen gets their id and decides what follows.
    if (!unlock && type !== GAME) return ShowTips(I18N("事件未解锁"));
    if (status === DONE) return ShowTips(I18N("事件已完成"));
    if (type === GAME) return this.screen.play(id);
    // Work that still runs is answered here without asking the server; once its time is up, the
    // same tap goes through to the request.
    if (type === WORK && status === RUNS && this.leftOf(id) > 0) return ShowTips(Lang("SHEET_10"));
    ask("StreetServer", "DoEvent", { id }, ({ show }) => {
      if (show.length) showRewardView({ rewardData: show, type: 2 });
      else if (type === GIFT) ShowTips(I18N("暂无奖励可领取"));
      this.draw();
      this.screen.done();
    });
  }
}
