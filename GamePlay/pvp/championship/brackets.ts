// The brackets of the knock-out: eight groups of eight, their winners in one more, and two finals. For screens and for the
// server.

/** The stage that a bracket belongs to. */
export enum Roll_Group_Type {
  Group = 1,
  Qualify,
  Final,
}
/** Of a bracket's seven matches: whose winners meet there, as the first and the second. */
const feeders: { readonly [match: number]: readonly [number, number] } = { 5: [1, 2], 6: [3, 4], 7: [5, 6] };
/** The last match of a bracket. */
export const LAST = 7;

export interface Pair {
  player1: number;
  player2: number;
  /** 0 until it is known, as all below. */
  winner: number;
  battleId: number;
  score1: number;
  score2: number;
}
export interface Bracket {
  stage: Roll_Group_Type;
  player: { [match: number]: Pair };
}
const pairOf = (player1: number, player2: number): Pair => ({
  player1,
  player2,
  winner: 0,
  battleId: 0,
  score1: 0,
  score2: 0,
});
const loserOf = ({ player1, player2, winner }: Pair): number => (winner === player1 ? player2 : player1);

/** The best eight of a bracket meet as late as they can. */
const SEEDS = [
  [0, 7],
  [3, 4],
  [1, 6],
  [2, 5],
] as const;
const bracketOf = (stage: Roll_Group_Type, ids: readonly number[], seeds: readonly (readonly [number, number])[]) => ({
  stage,
  player: Object.fromEntries(seeds.map(([a, b], i) => [i + 1, pairOf(ids[a]!, ids[b]!)])),
});

/** So many brackets of the best, in the order of the race. */
export const drawGroups = (ids: readonly number[], groups: number): Bracket[] =>
  Array.from({ length: groups }, (_, group) => {
    const eight = Array.from({ length: 8 }, (_, row) => ids[row * groups + (row % 2 ? groups - 1 - group : group)]!);
    return bracketOf(Roll_Group_Type.Group, eight, SEEDS);
  });

/** Matches of the knock-out's rounds, from 1: the bracket's stage, and the numbers. */
const rounds: readonly (readonly [Roll_Group_Type, readonly number[]])[] = [
  [Roll_Group_Type.Group, [1, 2, 3, 4]],
  [Roll_Group_Type.Group, [5, 6]],
  [Roll_Group_Type.Group, [7]],
  [Roll_Group_Type.Qualify, [1, 2, 3, 4]],
  [Roll_Group_Type.Qualify, [5, 6]],
  [Roll_Group_Type.Final, [1]],
  [Roll_Group_Type.Final, [1]],
];
const THIRD_PLACE = 6;
export const ROUNDS = rounds.length;

export function matchesOf(brackets: readonly Bracket[], round: number): Pair[] {
  const [stage, numbers] = rounds[round - 1]!;
  const all = brackets.filter((bracket) => bracket.stage === stage);
  // First third place, then the championship.
  const playing = stage === Roll_Group_Type.Final ? all.slice(round - THIRD_PLACE, round - THIRD_PLACE + 1) : all;
  return playing.flatMap(({ player }) => numbers.flatMap((match) => player[match] ?? []));
}

/** After a round: the next matches have their players. */
export function advance(brackets: Bracket[], round: number): void {
  const next = rounds[round];
  const won = matchesOf(brackets, round);
  if (round === ROUNDS) {
    // The last match of the last eight is the championship itself.
    brackets.find(({ stage }) => stage === Roll_Group_Type.Qualify)!.player[LAST] = { ...won[0]! };
    return;
  }
  const [stage, [first]] = next!;
  if (stage === Roll_Group_Type.Final) {
    if (round >= THIRD_PLACE) return;
    const [a, b] = won as [Pair, Pair];
    const final = (pair: Pair): Bracket => ({ stage, player: { 1: pair } });
    brackets.push(final(pairOf(loserOf(a), loserOf(b))), final(pairOf(a.winner, b.winner)));
  } else if (first === 1) {
    const winners = won.map(({ winner }) => winner);
    brackets.push(
      bracketOf(stage, winners, [
        [0, 1],
        [2, 3],
        [4, 5],
        [6, 7],
      ]),
    );
  } else
    for (const { player } of brackets.filter((bracket) => bracket.stage === stage))
      for (const match of next![1]) {
        const [a, b] = feeders[match]!;
        player[match] = pairOf(player[a]!.winner, player[b]!.winner);
      }
}
