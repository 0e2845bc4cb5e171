import type { Node } from "#engine/Node";
import type { AnyView } from "./BaseView";

type Create<L> = (done: (layer: L) => void) => void;

/** A layer over all screens that is made when it is first needed and then stays. */
export class StandingLayer<L extends AnyView> {
  private made: L | undefined;
  private waiting: ((layer: L) => void)[] | undefined;

  constructor(
    private readonly holder: Node,
    private readonly create: Create<L>,
    private readonly begin: (layer: L) => void,
  ) {}

  /** Runs f as soon as it is there. */
  use(f: (layer: L) => void): void {
    if (this.made) return f(this.made);
    if (this.waiting) return void this.waiting.push(f);
    this.waiting = [f];
    this.create((layer) => {
      this.made = layer;
      this.holder.add(layer.rootNode);
      this.begin(layer);
      for (const g of this.waiting!) g(layer);
      this.waiting = undefined;
    });
  }
  /** Only when it is there already. */
  tell(f: (layer: L) => void): void {
    if (this.made) f(this.made);
  }
}

// ---- the two that there are; the game registers them ----
/** The host of hint panels. */
export interface HintHost extends AnyView {
  Start(): void;
  RefreshData(
    group: string,
    name: string,
    anchor: Node | undefined,
    side: number,
    offset: Offset,
    dim: boolean,
    data: unknown,
  ): void;
  CloseHintLayer(): void;
  CloseAllHintLayer(): void;
}
export type Offset = { x: number; y: number };
export interface TaskTips extends AnyView {
  initData?(): void;
  start(): void;
}
