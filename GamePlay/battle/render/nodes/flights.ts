// How figures fly: a row a step, each with the size of the figure, its height and the way it has made, in units.

export interface FlightStep {
  size: number;
  height: number;
  way: number;
}
const step = (size: number, height: number, way: number): FlightStep => ({ size, height, way });

/** Off the field in a high arc, a bounce, and a bit of sliding. */
export const deathFlight: readonly FlightStep[] = [
  step(1, 0, 15),
  step(1.2, 30, 30),
  step(1.4, 60, 45),
  step(1.55, 75, 60),
  step(1.65, 85, 75),
  step(1.7, 90, 90),
  step(1.7, 90, 105),
  step(1.65, 85, 120),
  step(1.55, 75, 135),
  step(1.4, 60, 150),
  step(1.2, 30, 165),
  step(1, 0, 180),
  step(1, 0, 192),
  step(1, 0, 201),
  step(1, 0, 208),
  step(1, 0, 213),
  step(1, 0, 215),
  step(1, 0, 216),
  step(1, 0, 217),
];
/** The step at which it hits the ground and drops what it carried. */
export const landing = 11;

/** Thrown back by a blow, played from the last to the first; the rules move it. */
export const knockBack: readonly FlightStep[] = [
  step(1, 0, 0),
  step(1, 0, 0),
  step(1, 0, 0),
  step(1, 0, 0),
  step(1.2, 30, 0),
  step(1.4, 60, 0),
  step(1.55, 75, 0),
  step(1.65, 85, 0),
  step(1.7, 90, 0),
  step(1.7, 90, 0),
  step(1.65, 85, 0),
  step(1.55, 75, 0),
  step(1.4, 60, 0),
  step(1.55, 75, 0),
  step(1.4, 60, 0),
  step(1.2, 30, 0),
];
