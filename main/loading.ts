import type { Node } from "#engine/Node";
import type { InputLocks } from "./locks";
import { ScheduleManager } from "./ScheduleManager";
import { viewHooks } from "./viewHooks";

/** Loading that takes longer than this, in ms, shows a sign of life. */
const PATIENCE = 3000;

/** While a screen loads nothing can be touched. */
export class Loading {
  private sign: Node | undefined;
  /** Who wants the sign to be seen. */
  private readonly slow = new Set<object>();

  constructor(
    private readonly layer: Node,
    private readonly locks: InputLocks,
  ) {}

  /** Gives what ends it. */
  begin(key: string): () => void {
    const load = {};
    this.locks.lock(key);
    ScheduleManager.Instance().DelayCall(PATIENCE, load, () => this.show(true, load), 1);
    return () => {
      ScheduleManager.Instance().CleanDelayCall(load);
      this.locks.unlock(key);
      this.show(false, load);
    };
  }

  show(on: boolean, who: object = this): void {
    if (on) this.slow.add(who);
    else this.slow.delete(who);
    if (this.slow.size && !this.sign) {
      this.sign = viewHooks.createLoading();
      if (this.sign) this.layer.add(this.sign);
    }
    if (this.sign) this.sign.visible = this.slow.size > 0;
  }
}
