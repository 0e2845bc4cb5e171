import { pace } from "#engine/frames";
import { BattleConst } from "../../sim/BattleConst";
import type { BattleSFAnimation } from "./BattleSFAnimation";
import { deathFlight, type FlightStep, knockBack, landing } from "./flights";

/** Drawn frames a second from which a flight takes twice as many of them. */
const SMOOTH = 45;

/** A figure that is thrown: back by a blow, or off the field when it is beaten. */
export class Leaps {
  /** Step of the knock-back, which runs down; and how many steps a frame. */
  private beatBack = -1;
  private beatBackStep = 1;
  /** Frames of the last flight so far, and frames a step. */
  private flown = -1;
  private framesAStep = 1;
  private dx = 0;
  private dy = 0;

  constructor(private readonly figure: BattleSFAnimation) {}

  get flies(): boolean {
    return this.flown >= 0;
  }
  stop(): void {
    this.beatBack = this.flown = -1;
    this.show(knockBack[0]!);
  }

  BeatBack(tickFrame: number): void {
    this.beatBack = knockBack.length - 1;
    this.beatBackStep = tickFrame === BattleConst.SpeedTickFrame[4] ? 2 : 1;
  }
  /** Towards a direction, a share of the usual way. */
  flyAway(angle: number, share: number): void {
    this.flown = 0;
    this.framesAStep = pace.rate < SMOOTH ? 1 : 2;
    this.dx = Math.cos(angle) * share;
    this.dy = Math.sin(angle) * share;
  }

  Update(): void {
    if (this.beatBack >= 0) {
      this.show(knockBack[this.beatBack]!);
      this.beatBack -= this.beatBackStep;
    }
    if (this.flown >= 0) this.fly();
  }
  private fly(): void {
    const step = Math.floor(this.flown / this.framesAStep);
    const row = deathFlight[step];
    if (!row) {
      this.flown = -1;
      return;
    }
    this.show(row);
    this.figure.root.setPositionXY(this.dx * row.way, this.dy * row.way);
    if (step === landing) this.figure.land();
    this.flown++;
  }
  private show({ size, height }: FlightStep): void {
    const { role } = this.figure;
    role.setScaleXY(size, size);
    role.y = height;
  }
}
