import type { TableView } from "#engine/list/TableView";
import type { Ui } from "#engine/prefab";
import type { Sprite } from "#engine/Sprite";
import { stopTweens, tween } from "#engine/tween";
import type { AnyView } from "#main/BaseView";
import type { Price } from "#shared/itemRules";
import { updateItem } from "#uikit/IconUtils";
import { openItem } from "#uikit/icons/openItem";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { CELL_TOP, type gifts, ROW, type step } from "./parts";

export interface Step {
  id: number;
  /** What it takes, and what its piece says. */
  need: number;
  number: number;
  free: Price;
  paid: readonly Price[];
  freeTaken: boolean;
  paidTaken: boolean;
}
export interface Look {
  /** Where its pictures lie. */
  folder: "pass" | "fund";
  piece(i: number, isDone: boolean): string;
  styles: readonly [done: "stepDone" | "melonDone", ahead: "stepRaw" | "melonRaw"];
}
interface Taps {
  take(step: Step): void;
  /** What is paid for was tapped, and the player has not paid yet. */
  offer(): void;
}
type StepUi = Ui<ReturnType<typeof step>>;
type GiftsUi = Pick<StepUi, keyof ReturnType<typeof gifts>>;

/** Seconds for the way from the progress that was last seen to the one of now. */
const GROW = 0.8;
const RAISED = 23;
const LARGE = 1.14;

/** The list of a season, or of a fund. */
export class Ladder {
  private steps: readonly Step[] = [];
  private progress = 0;
  private isPaid = false;
  /** So many rows are behind the player, as far as can be seen. */
  private done = 0;

  /** `seen`: where this device keeps the progress that was last shown. */
  constructor(
    page: AnyView,
    private readonly ui: { rows: TableView<StepUi>; way: Sprite },
    private readonly look: Look,
    private readonly seen: string,
    private readonly taps: Taps,
  ) {
    page.atEnd(() => stopTweens(this.rows.node));
    page.atEnd(this.rows.scrollController.on("scrolling", () => this.showWay()));
  }

  private get rows(): TableView<StepUi> {
    return this.ui.rows;
  }
  show(steps: readonly Step[], progress: number, isPaid: boolean): void {
    const isFirst = !this.steps.length;
    const before = this.next;
    Object.assign(this, { steps, progress, isPaid });
    this.grow();
    this.rows.show(steps, (ui, one, i) => this.fill(ui, one, i));
    if (isFirst || before !== this.next) this.rows.scrollTo(Math.max(this.next - 2, 0), isFirst ? 0 : 0.3);
  }
  private isReached({ need }: Step): boolean {
    return need <= this.progress;
  }
  private isDue(one: Step): boolean {
    return this.isReached(one) && !(this.isPaid ? one.paidTaken : one.freeTaken);
  }
  /** The first row that waits for the player, or that the player waits for. */
  private get next(): number {
    const next = this.steps.findIndex((one) => !this.isReached(one) || this.isDue(one));
    return next < 0 ? this.steps.length - 1 : next;
  }
  /** The last row of which anything can be seen. */
  get lastSeen(): number {
    return Math.floor((this.rows.offset + this.rows.node.h - 1) / ROW);
  }

  // ---- the way up ----
  private behind(progress: number): number {
    const next = this.steps.findIndex(({ need }) => need > progress);
    return next < 0 ? this.steps.length : next;
  }
  private grow(): void {
    const { seen, progress } = this;
    const before = Math.min(getLoaclDataWithUId(seen) ?? 0, progress);
    if (before !== progress) setLoaclDataWithUId(seen, progress);
    const [from, to] = [this.behind(before), this.behind(progress)];
    stopTweens(this.rows.node);
    this.done = from;
    this.showWay();
    if (from !== to)
      tween(this.rows.node)
        .run(GROW, (t) => {
          this.done = from + (to - from) * t;
          this.showWay();
          for (const { ui, at } of this.rows.cells) this.fillWay(ui, at);
        })
        .start();
  }
  /** What lies above the first row in sight. */
  private showWay(): void {
    const { way, rows } = this.ui;
    way.pic = `tex/${this.look.folder}/${this.done > Math.floor(rows.offset / ROW) ? "lit" : "cold"}`;
  }
  private fillWay(ui: StepUi, i: number): void {
    const { look, done } = this;
    const share = Math.min(Math.max(done - i, 0), 1);
    const isDone = share > 0.5;
    const isNow = isDone && i + 1 >= done;
    ui.done.visible = share > 0;
    ui.done.node.replace({ h: ROW * share });
    ui.piece.pic = look.piece(i, isDone);
    ui.piece.node.scale = isNow ? LARGE : 1;
    ui.number.style = look.styles[isDone ? 0 : 1];
    ui.now.visible = ui.flames.visible = isNow;
  }

  private fill(ui: StepUi, one: Step, i: number): void {
    this.fillWay(ui, i);
    ui.number.text = one.number;
    this.fillGifts(ui, one);
    const reached = this.isReached(one);
    const [free, paid] = [reached && !one.freeTaken, reached && this.isPaid && !one.paidTaken];
    for (const [button, waits] of [
      [ui.takeFree, free],
      [ui.takePaid, paid],
    ] as const) {
      button.visible = waits;
      button.red = waits;
      button.onTap(() => this.taps.take(one));
    }
    ui.free.node.replace({ top: CELL_TOP - (free ? RAISED : 0) });
    ui.paid.node.replace({ top: CELL_TOP - (paid ? RAISED : 0) });
  }
  /** The gifts of a row, in the list or below it. */
  fillGifts(ui: GiftsUi, one: Step): void {
    const reached = this.isReached(one);
    const [itemId, count] = one.free;
    const free = reached && !one.freeTaken;
    updateItem(ui.free, { itemId, count, isGetSp: one.freeTaken });
    ui.free.onTap(() => (free ? this.taps.take(one) : openItem({ itemId, count })));
    ui.paid.show(one.paid, ({ gift, lock }, [itemId, count]) => {
      updateItem(gift, { itemId, count, isGetSp: one.paidTaken });
      lock.visible = !this.isPaid;
      const waits = reached && !one.paidTaken;
      gift.onTap(() => {
        if (!waits) openItem({ itemId, count });
        else if (this.isPaid) this.taps.take(one);
        else this.taps.offer();
      });
    });
  }
}
