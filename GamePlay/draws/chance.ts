// What draws bring: one source of chance for the pages that tell the odds and for the server that draws.

/** Percents: that a draw brings a whole thing of this group, and that it brings pieces of one. */
export type Chances = [group: number, whole: number, pieces: number];
/** A page of odds: all its percents together are 100, and the things of a group come equally often. */
export interface Odds {
  showP: Chances[];
  /** The things of each group. */
  showT: number[][];
}

export interface Drawn {
  id: number;
  whole: boolean;
}
/** Evenly from 0 to 1, anew each time. */
export type Luck = () => number;

export const oneOf = <T>(things: readonly T[], luck: Luck): T => things[Math.floor(luck() * things.length)]!;

export function drawn({ showP, showT }: Odds, luck: Luck): Drawn {
  const ends = showP
    .flatMap(([, whole, pieces], i) => [
      { chance: whole, whole: true, things: showT[i]! },
      { chance: pieces, whole: false, things: showT[i]! },
    ])
    .filter(({ chance }) => chance > 0);
  let left = 100 * luck();
  const { things, whole } = ends.find(({ chance }) => (left -= chance) < 0) ?? ends.at(-1)!;
  return { id: oneOf(things, luck), whole };
}

/** The things of the best group: whoever draws for long gets a whole one of them for sure. */
export function best({ showP, showT }: Odds): number[] {
  const groups = showP.map(([group]) => group);
  return showT[groups.indexOf(Math.max(...groups))]!;
}
/** What is for sure brings something new, as long as there is any. */
export function surely(things: readonly number[], isNew: (id: number) => boolean, luck: Luck): number {
  const fresh = things.filter(isNew);
  return oneOf(fresh.length ? fresh : things, luck);
}
