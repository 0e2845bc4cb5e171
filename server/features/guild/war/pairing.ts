// Who meets whom in the guilds' war.

export interface Contender {
  id: number;
  power: number;
  /** Somebody in it is a player. */
  plays: boolean;
  /** Whom it met the day before. */
  last?: number;
}
/** Two guilds of players meet while the stronger one has less than so much of the other's power. */
const FAIR = 1.5;

/**
 * Guilds of players meet each other, or else the one of the company that is closest in power. Nobody meets the same one two
 * days in a row while there is another; whoever is left over has the day off.
 */
export function pairUp(all: readonly Contender[]): [Contender, Contender?][] {
  const waiting = all.filter(({ plays }) => plays).sort((a, b) => a.power - b.power);
  const company = new Set(all.filter(({ plays }) => !plays));
  const pairs: [Contender, Contender?][] = [];
  for (let one = waiting.shift(); one; one = waiting.shift()) {
    const { id, power, last } = one;
    const isNew = (other: Contender) => other.id !== last && other.last !== id;
    const distance = (other: Contender) => Math.abs(other.power - power);
    const fair = waiting.filter((other) => other.power < FAIR * power);
    const close = [...company].sort((a, b) => distance(a) - distance(b));
    const other = fair.find(isNew) ?? close.find(isNew) ?? fair[0] ?? close[0];
    if (other?.plays) waiting.splice(waiting.indexOf(other), 1);
    else if (other) company.delete(other);
    pairs.push([one, other]);
  }
  return pairs;
}
