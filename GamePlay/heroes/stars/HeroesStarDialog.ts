import { HeroCelebration } from "../stages/HeroCelebration";

/** The hero has a star more. */
export class HeroesStarDialog extends HeroCelebration {
  override readonly sound = "sound/starUp";
}
