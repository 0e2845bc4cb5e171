import { ModeBoard } from "./ModeBoard";

/** Whoever wins hires the other one. */
export class Formation_Employ extends ModeBoard {
  protected override get starts(): boolean {
    return true;
  }
}
