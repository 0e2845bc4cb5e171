import type { BattleResultRecord, BattleSideStat } from "../../battle/sim/types";

/** All rounds of a match as one battle: whoever fought in several has done it all. */
export function wholeMatch(match: BattleResultRecord): BattleResultRecord {
  const sides = [0, 1].map((side) => (match.rounds ?? []).flatMap(({ stat }) => stat?.[side] ?? []));
  return { ...match, stat: sides.flatMap((rounds) => (rounds.length ? [joined(rounds)] : [])) };
}

const joined = (rounds: readonly BattleSideStat[]): BattleSideStat => ({
  ...rounds[0]!,
  gun: summed(rounds.flatMap(({ gun }) => gun)),
  hero: summed(rounds.flatMap(({ hero }) => hero)),
  skill: summed(rounds.flatMap(({ skill }) => skill)),
});

/** As they left the last round, with what they did in all. */
function summed<S extends BattleSideStat["skill"][number]>(stats: readonly S[]): S[] {
  const all = new Map<number, S>();
  for (const stat of stats) {
    const { damage = 0, heal = 0, shield = 0, hurt = 0 } = all.get(stat.id) ?? {};
    all.set(stat.id, {
      ...stat,
      damage: stat.damage + damage,
      heal: stat.heal + heal,
      shield: stat.shield + shield,
      hurt: stat.hurt + hurt,
    });
  }
  return [...all.values()];
}
