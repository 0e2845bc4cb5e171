import { LooperSFAnimation } from "#engine/animation";

/** An effect that loops through some of its pictures, at the battle's pace. */
export class BattleLooperSFAnimation extends LooperSFAnimation {
  static override frameInterval = 4;
  static readonly animations = new Set<BattleLooperSFAnimation>();

  constructor(name: string, first: number, last: number) {
    super(name, first, last);
    BattleLooperSFAnimation.animations.add(this);
  }

  override ReleaseRef(): void {
    BattleLooperSFAnimation.animations.delete(this);
    super.ReleaseRef();
  }
}
