import { HeroCelebration } from "./HeroCelebration";

/** The hero has taken the stage. */
export class HeroesStage2Dialog extends HeroCelebration {
  protected readonly sound = "sound/Common_herostage_up";
}
