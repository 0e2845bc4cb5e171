import { touching } from "#engine/input";

/** What the player tapped last to go somewhere. */
let latest = { touch: 0 };
/** A finger opens a screen, or asks for one. */
export function doorTapped(): void {
  const touch = touching();
  if (touch && touch !== latest.touch) latest = { touch };
}
/** What opens now must be seen: whatever else was to open stays shut. */
export function shutDoors(): void {
  latest = { touch: 0 };
}

/**
 * For what opens another screen once an answer is there, which may take as long as the line is down: it opens only if the
 * player has tapped no other door since.
 */
export function lastDoor<A extends unknown[]>(open: (...said: A) => void): (...said: A) => void {
  doorTapped();
  const mine = latest;
  return (...said) => {
    if (mine === latest) open(...said);
  };
}
