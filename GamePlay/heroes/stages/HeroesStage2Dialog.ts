import { HeroCelebration } from "./HeroCelebration";

/** The hero has taken the stage. */
export class HeroesStage2Dialog extends HeroCelebration {
  override readonly sound = "sound/levelUp";
}
