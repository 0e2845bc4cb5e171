/** Whether a push is the next one, was here before, or came after one that is missing. */
export class PushOrder {
  private last = 0;

  restart(): void {
    this.last = 0;
  }
  /** Pushes without a number stand outside the sequence. */
  check(sn: number): "next" | "old" | "gap" {
    if (!sn) return "next";
    if (sn <= this.last) return "old";
    if (sn > this.last + 1) return "gap";
    this.last = sn;
    return "next";
  }
}
