import { guarded } from "#engine/log";
import { ModelManager } from "#main/ModelManager";
import type { Red } from "#uikit/pieces/small";
import { type RedDotNotice, redDotNotices } from "./notices";

/** Answers walk through several models: a frame asks for this part of them. */
const PART = 0.2;

/** Keeps the main screen's red dots true: asks again for what may have changed, a few in every frame. */
export class MainViewRedDot {
  private readonly notices = redDotNotices();
  private readonly stale = new Set<RedDotNotice>();

  constructor(private readonly show: (icon: string, state: Red) => void) {
    for (const model of new Set(this.notices.flatMap((notice) => notice.changeModels)))
      ModelManager.registerListener(model, this, () => this.activeSingleCheckRedDotByModel(model));
    this.activeCheckRedDot();
  }
  destroy(): void {
    for (const { changeModels } of this.notices)
      for (const model of changeModels) ModelManager.unregisterListener(model, this);
  }

  /** Asks for all of them anew. */
  activeCheckRedDot(): void {
    for (const notice of this.notices) this.stale.add(notice);
  }
  activeSingleCheckRedDotByModel(model: string): void {
    for (const notice of this.notices)
      if ((notice.changeModels as readonly string[]).includes(model)) this.stale.add(notice);
  }

  /** Every frame. */
  checkRedDot(): void {
    let left = Math.ceil(PART * this.notices.length);
    for (const notice of this.stale) {
      if (!left--) return;
      this.stale.delete(notice);
      guarded(`red dot of ${notice.icon}`, () =>
        this.show(notice.icon, notice.isShowNew?.() ? "new" : notice.detectFuc()),
      );
    }
  }
}
