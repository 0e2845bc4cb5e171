/*
 * Turns touches on the shaft into digs or into meetings with the events in its rooms. A touch
 * marks what the chosen tool would reach; letting go digs there, or queues the cell while the map
 * rolls or a jump is under way. `dig` checks the cell, the tool and who would be left behind, then
 * starts a jump, a bomb or a laser, and all three end in `strike`. That changes the mine held by
 * `Digging` ahead of the server's answer, and then the map is redrawn or rolled down. `AutoDig`
 * comes in through the same `dig`.
 */
import type { Touch } from "#engine/input";
import type { Ui } from "#engine/prefab";
import { tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { type AnyView, ShowDialog, ShowTips } from "#main/BaseView";
import { format, I18N, Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { RET } from "#proto/RET";
import { dialogWd1_3 } from "#uikit/openPopups";
import { hideFingerLayer, showFingerLayer } from "#uikit/overlays/finger";
import { checkSavePowerShow } from "#uikit/overlays/savePower";
import { showRewardView } from "#uikit/rewards";
import type { TopUserInfo } from "../../shell/topBar/TopUserInfo";
import { AutoDig } from "./AutoDig";
import { type Event, eventAt } from "./chambers";
import { Digging } from "./Digging";
import { DigTools } from "./DigTools";
import { Driller } from "./Driller";
import { Finds } from "./Finds";
import type prefab from "./MineDigView.prefab";
import { MineMap, ROLL } from "./MineMap";
import { DigMode, hitsLeft, keyOf, No, type Place, reachOf, refusal, SHOWN, WIDTH } from "./shaft";

/** ms until a bomb goes off, and between two cells of the laser. */
const [FUSE, RAY] = [530, 110];
const [EFFECT, NEXT] = ["Miner:Effect", "Miner:Next"];
/** Taps that are remembered while the drill is busy. */
const AHEAD = 3;
const tips = { [No.Dark]: "MINER_MAIN_7", [No.Empty]: "MINER_MAIN_6", [No.Full]: "MINER_MAIN_54" };

/** The shaft under the player's finger: tools, what they do there, and who lives in it. */
export class DigSite {
  readonly digging: Digging;
  readonly map: MineMap;
  readonly tools: DigTools;
  readonly auto: AutoDig;
  private readonly jill: Driller;
  private readonly finds: Finds;
  /** Where the finger is. */
  private held: Place | undefined;
  /** The drill is in the air. */
  private isJumping = false;
  /** Tapped meanwhile: Jill gets to it. */
  private readonly taps: Place[] = [];

  constructor(
    private readonly view: AnyView,
    private readonly ui: Ui<typeof prefab>,
  ) {
    // Runs later, from `compare`, and not while `Digging` is being built, so it may use the map,
    // Jill and the auto drill that are assigned below. The flag has to be reset here: `settle`
    // stops Jill's tweens, so the landing that would have cleared it never comes and `canDig`
    // would stay false.
    this.digging = new Digging(() => {
      // Jill is called back from her jump: what was tapped was meant for another mine.
      this.isJumping = false;
      this.taps.length = 0;
      this.map.draw();
      this.jill.settle();
      this.auto.forget();
      this.showDepth();
    });
    this.map = new MineMap(ui.map.node, this.digging);
    this.jill = new Driller(this.map, this.digging);
    this.auto = new AutoDig(view, this, ui.auto);
    this.tools = new DigTools(ui, {
      touched: () => this.auto.stop(),
      held: (touch) => this.preview(touch),
      dropped: (touch) => this.release(touch),
    });
    this.finds = new Finds(this.map, view.rootNode, {
      counter: (item) => (view.topUserInfo as unknown as TopUserInfo | undefined)?.getTopNodeById(item),
      tool: (item) => this.tools.nodeOf(item),
      shown: () => this.auto.closeSoon(),
    });
    ui.area.node.touch = {
      start: (touch) => {
        this.preview(touch);
        return true;
      },
      move: (touch) => this.preview(touch),
      end: (touch) => this.release(touch),
      cancel: () => this.map.mark([], false),
    };
    this.showDepth();
  }

  /** The map's lowest row that is seen. */
  get depth(): number {
    return this.digging.mine.lowestY + SHOWN - 1;
  }
  private showDepth(): void {
    this.ui.depth.text = format(I18N("{0}米"), this.depth);
  }

  // ---- fingers ----
  private preview({ x, y }: Touch): void {
    const place = this.map.cellAt(x, y);
    const { mine } = this.digging;
    const isInside = place.column >= 0 && place.column < WIDTH && place.row >= mine.lowestY && place.row <= this.depth;
    // Outside the shaft nothing is held, so a finger let go there digs nothing. `cancel` leaves
    // this as it is, which does no harm because `release` runs the preview again first.
    this.held = isInside ? place : undefined;
    if (!isInside) return this.map.mark([], false);
    const { mode } = this.tools;
    const event = eventAt(this.digging.events, place);
    // An event is marked with all its cells, whichever of them is touched; elsewhere the tool's
    // reach is shown.
    this.map.mark(event ? event.cells : reachOf(mine, mode, place), this.answers(place));
  }
  /** There is somebody or something to dig. */
  private answers(place: Place): boolean {
    const { mine, light, events } = this.digging;
    // An event answers whatever the tool, but only where there is light; `refusal` is falsy when
    // the tool may dig.
    return light.lit.has(keyOf(place)) && (!!eventAt(events, place) || !refusal(mine, this.tools.mode, place, light));
  }
  private release(touch: Touch): void {
    this.preview(touch);
    this.map.mark([], false);
    this.auto.stop();
    if (!this.held) return;
    if (this.canDig) this.dig(this.held);
    else if (this.taps.length < AHEAD) this.taps.push(this.held);
  }
  /** What was tapped while she was busy, unless it is gone by now. */
  private goOn(): void {
    if (!this.canDig) return;
    // The queue is emptied and tested against the mine as it is now. Of taps A, B and C with B dug
    // meanwhile, A is dug and C waits again. If a dialog is open, all of them are dropped.
    const next = this.taps.splice(0).filter((place) => this.answers(place));
    const [place] = next;
    if (!place || ViewManager.Instance().getCurDialogName()) return;
    this.taps.push(...next.slice(1));
    this.dig(place);
  }

  // ---- digging ----
  get canDig(): boolean {
    return !this.map.isRolling && !this.isJumping;
  }
  /** `forced`: nobody has to be asked, whatever goes out of sight. */
  dig(place: Place, forced = false): void {
    if (!this.canDig) return;
    const { mine, light, events } = this.digging;
    const event = light.lit.has(keyOf(place)) ? eventAt(events, place) : undefined;
    if (event) return this.meet(event);
    const { mode } = this.tools;
    const no = refusal(mine, mode, place, light);
    if (no) return ShowTips(Lang(tips[no]));
    // The model still counts tools whose digs are unanswered. With 3 bombs and 3 bomb digs
    // awaited, 3 <= 3 refuses a fourth.
    if (this.tools.countOf(mode) <= this.digging.spent(mode)) return ShowTips(Lang("MINER_MAIN_8"));
    const left = forced || mode !== DigMode.Drill ? undefined : this.leftBehind(place);
    if (left) return this.warn(place, left);
    if (mode === DigMode.Drill) this.jump(place);
    else if (mode === DigMode.Bomb) this.lightBomb(place);
    else this.shootLaser(place);
  }
  /** Somebody who would go out of sight with the next row. */
  private leftBehind(place: Place): Event | undefined {
    const { mine, events } = this.digging;
    // Only the last hit on a cell of the lowest visible row is of interest; a rock with 2 hits
    // left there gives no warning yet.
    if (place.row !== this.depth || hitsLeft(mine, place) !== 1) return undefined;
    // The event must lie wholly at or above the top row. With `lowestY` 10, one with cells in rows
    // 9 and 10 is found, one that reaches row 11 is not.
    return events.find(({ cells }) => cells.every(({ row }) => row <= mine.lowestY));
  }
  private warn(place: Place, { cells }: Event): void {
    dialogWd1_3({
      title: I18N("确  认"),
      rxdesc: Lang("MINER_MAIN_50"),
      select: false,
      hideTips: true,
      // Goes through `dig` again, so light, tool count and `canDig` are checked anew after the
      // dialog; only the question is skipped.
      callback1: () => this.dig(place, true),
      // Declining digs nothing and points a finger at the last cell of the event instead.
      callback2: () => {
        this.view.atEnd(hideFingerLayer);
        showFingerLayer(this.map.spot(cells.at(-1)!), { scale: 0.7, angle: -17 }, hideFingerLayer);
      },
    });
  }

  private jump(place: Place): void {
    this.isJumping = true;
    this.jill.hit(place, () => {
      this.isJumping = false;
      this.strike(DigMode.Drill, place);
      // Put off until the landing is over: after this callback `Driller.hit` still calls `settle`,
      // which stops her tweens and would cut off a jump started here. If the map is rolling by
      // then, `goOn` returns and the end of the roll calls it again.
      this.view.delayCall(0, () => this.goOn(), 1, NEXT);
    });
  }
  /** Input comes back by itself, and with the screen's end. */
  private lockFor(ms: number, then: () => void): void {
    const { view } = this;
    // The lock and the delayed call share one key, and the lock is lifted before `then` runs.
    view.lock(EFFECT);
    const end = () => {
      view.unlock(EFFECT);
      then();
    };
    view.delayCall(ms, end, 1, EFFECT);
  }
  private lightBomb(place: Place): void {
    this.jill.lightFuse(place, FUSE / 1000);
    this.lockFor(FUSE, () => {
      // The reach is read before `strike` changes the mine it depends on.
      for (const at of reachOf(this.digging.mine, DigMode.Bomb, place)) this.jill.burst(at, "popcorn", 0.42);
      AudioManager.playSound("sound/explosion");
      this.strike(DigMode.Bomb, place);
    });
  }
  /** A cross that runs outwards, cell by cell. */
  private shootLaser(place: Place): void {
    const far = ({ row, column }: Place) => Math.abs(row - place.row) + Math.abs(column - place.column);
    const cells = reachOf(this.digging.mine, DigMode.Laser, place);
    AudioManager.playSound("sound/zap");
    for (const at of cells) this.map.beam(at, place, (RAY * far(at)) / 1000);
    // Lasts one step longer than the farthest cell's delay: at distance 3 its beam starts after
    // 330 ms and the strike comes after 440 ms.
    this.lockFor(RAY * (Math.max(...cells.map(far)) + 1), () => this.strike(DigMode.Laser, place));
  }

  private strike(mode: DigMode, place: Place): void {
    // Has to be read before the dig, which changes the hits left. With 2 left the rock only
    // cracks, with 1 it breaks.
    const cracks = mode === DigMode.Drill && hitsLeft(this.digging.mine, place) > 1;
    const { dug, rows } = this.digging.dig(mode, place, ({ code, mapReward, show }, cells) => {
      if (code === RET.Success) this.finds.show(cells, mapReward, show);
    });
    if (cracks) this.jill.crack(place);
    this.jill.break(dug);
    // After a bomb or laser the choice falls back to the drill, so the next tap doesn't spend
    // another; it also refreshes the counts.
    this.tools.use(DigMode.Drill);
    checkSavePowerShow();
    if (rows) this.goDown();
    else this.map.draw();
  }
  private goDown(): void {
    const { cog1, cog2 } = this.ui;
    // The planned path was found for the mine before it moved down.
    this.auto.forget();
    this.showDepth();
    AudioManager.playSound("sound/roller");
    tween(cog1.node).by(ROLL, { angle: 180 }, "quadInOut").start();
    tween(cog2.node).by(ROLL, { angle: -180 }, "quadInOut").start();
    // Jill settles only when the rows are in place, since her old cell may now be above the top
    // row; then the queued taps get their turn.
    this.map.roll(() => {
      this.jill.settle();
      this.goOn();
    });
  }

  /** Somebody in a room has an errand, a gift, or three crates. */
  private meet(event: Event): void {
    AudioManager.playSound("sound/unlock");
    this.digging.meet(event, ({ code, boxes, tasks, show }) => {
      if (code !== RET.Success) return;
      // The first box wins over the first task, and without either the reward is shown. A box
      // stops the auto drill, the other two only close by themselves while it is on.
      const [box] = Object.values(boxes);
      const [task] = Object.keys(tasks);
      if (box) {
        this.auto.stop();
        ShowDialog("mineDig", "MineBlindBoxDialog", box);
      } else if (task) {
        // Object keys are strings, so "12" has to become 12 again.
        ShowDialog("mineDig", "MineEmployeeDialog", { Id: Number(task) });
        this.auto.closeSoon(() => ShowTips(Lang("MINER_MAIN_79")));
      } else {
        showRewardView({ rewardData: show, type: 3 });
        this.auto.closeSoon();
      }
    });
    // Doesn't wait for the answer: `Digging.meet` has already marked the event as used in the
    // local mine.
    this.map.draw();
  }
}
