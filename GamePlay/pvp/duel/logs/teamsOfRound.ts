// Who stood in a round of a match. Pure.
import type { BattleResultRecord, BattleSideStat, GunStat } from "../../../battle/sim/types";

/** Both sides as they left a round. Whoever has won the one before goes on: those who fell there still belong to the team. */
export const teamsOfRound = (rounds: readonly BattleResultRecord[], round: number): BattleSideStat[] =>
  [0, 1].flatMap((side) => {
    const now = rounds[round]?.stat?.[side];
    const before = rounds[round - 1];
    const won = before && before.win === (side === 0) ? before.stat?.[side] : undefined;
    if (!now || !won) return now ?? [];
    return { ...won, hero: asNow(won.hero, now.hero), gun: asNow(won.gun, now.gun) };
  });

const asNow = <S extends GunStat>(before: readonly S[], now: readonly S[]): S[] =>
  before.map((unit) => ({ ...unit, hp: now.find(({ id }) => id === unit.id)?.hp ?? unit.hp }));
