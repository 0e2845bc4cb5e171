// Whoever the game asks outside of its own server: each can also fail, and answer late, twice or never.

export type Mood = "well" | "fails" | "late" | "twice" | "never";

export class Outside {
  mood: Mood = "well";
  private held: (() => void)[] = [];

  /** Late answers come now. */
  deliver(): void {
    for (const say of this.held.splice(0)) say();
  }
  protected answer(say: () => void, fail: () => void): void {
    if (this.mood === "never") return;
    if (this.mood === "late") return void this.held.push(say);
    const word = this.mood === "fails" ? fail : say;
    queueMicrotask(word);
    if (this.mood === "twice") queueMicrotask(word);
  }
}
