/** A whole number in so many whole shares: by chance, none below 1. `random` is below 1. */
export function tornUp(all: number, count: number, random: () => number): number[] {
  const weights = Array.from({ length: count }, () => 0.4 + random());
  const sum = weights.reduce((total, weight) => total + weight, 0);
  const shares = weights.map((weight) => 1 + Math.floor(((all - count) * weight) / sum));
  // What rounding left over.
  for (let left = all - shares.reduce((total, share) => total + share, 0), i = 0; left > 0; left--, i++)
    shares[i % count]!++;
  return shares;
}
