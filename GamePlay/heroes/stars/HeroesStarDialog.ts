import { HeroCelebration } from "../stages/HeroCelebration";

/** The hero has a star more. */
export class HeroesStarDialog extends HeroCelebration {
  protected readonly sound = "sound/Common_herostar_up";
}
