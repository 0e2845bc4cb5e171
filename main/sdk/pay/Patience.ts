import type { SdkEventManager } from "../SdkEventManager";

/** Seconds that a payment may go without a word: once the player is back in the game, and in all. */
const [BACK, IN_ALL] = [10, 600];

/** The runtime may never say what became of a payment: that must not hold up the next one. */
export class Patience {
  /** While somebody waits. */
  private giveUp: (() => void) | undefined;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(events: SdkEventManager) {
    events.register("GAME_SHOW", () => {
      clearTimeout(this.timer);
      if (this.giveUp) this.timer = setTimeout(this.giveUp, 1000 * BACK);
    });
    // Gone once more: perhaps to go on paying.
    events.register("GAME_HIDE", () => clearTimeout(this.timer));
  }

  /** Whether it is answered, with whatever, before nobody waits any longer. */
  async isAnswered(payment: Promise<unknown>): Promise<boolean> {
    const silence = new Promise<boolean>((done) => (this.giveUp = () => done(false)));
    const last = setTimeout(this.giveUp!, 1000 * IN_ALL);
    const heard = () => true;
    const isAnswered = await Promise.race([payment.then(heard, heard), silence]);
    clearTimeout(last);
    clearTimeout(this.timer);
    this.giveUp = undefined;
    return isAnswered;
  }
}
