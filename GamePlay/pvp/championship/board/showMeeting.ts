import { getModel } from "#main/ModelManager";
import type { WarRollSide } from "#proto/gen/messages";
import type { Somebody } from "./Somebody";

/** The two sides of a match that can be bet on; while nobody has won it is still to come. */
export function showMeeting(
  { red, blue }: { red: Somebody; blue: Somebody },
  ids: readonly (number | undefined)[],
  winner = 0,
  betOn = 0,
): void {
  for (const [i, side] of [red, blue].entries()) {
    const id = ids[i];
    const won = winner ? id === winner : undefined;
    side.show(getModel("RollWarModel").getPlayerInfo(id), won, !!betOn && id === betOn);
  }
}
export const idsOf = (sides: readonly Partial<WarRollSide>[] = []): number[] => sides.map(({ id = 0 }) => id);
