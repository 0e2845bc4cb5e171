import { ModeBoard } from "./ModeBoard";

/** Against the boss of a chapter. */
export class Formation_MainBoss extends ModeBoard {
  protected override get starts(): boolean {
    return true;
  }
}
