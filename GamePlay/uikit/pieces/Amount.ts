import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import type { amountKids } from "../parts/things";

export class Amount extends Piece<Names<typeof amountKids>> {
  changed: ((value: number) => void) | undefined;
  private now = 1;
  private most = 1;

  override ready(): void {
    const { minus, plus, max, slide } = this.ui;
    minus.onTap(() => this.choose(this.now - 1));
    plus.onTap(() => this.choose(this.now + 1));
    max.onTap(() => this.choose(this.most));
    slide.onSlide((at) => this.choose(Math.ceil(at * this.most)));
  }
  get value(): number {
    return this.now;
  }
  /** From 1 to `most`; of none there is none. */
  show(most: number, now = 1): void {
    this.most = most;
    this.ui.slide.enabled = most > 1;
    this.choose(now);
  }
  private choose(wanted: number): void {
    const { most, ui } = this;
    this.now = Math.max(Math.min(wanted, most), 1);
    ui.value.text = `${Math.min(this.now, most)}/${most}`;
    ui.slide.progress = this.now >= most ? 1 : (this.now - 1) / (most - 1);
    this.changed?.(this.now);
  }
}
