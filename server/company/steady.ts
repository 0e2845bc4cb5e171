/** The list in another order, always the same one for the same numbers. */
export function shuffled<T>(list: readonly T[], ...numbers: number[]): T[] {
  return list
    .map((entry, i) => ({ entry, key: mixed([...numbers, i]) }))
    .sort((a, b) => a.key - b.key)
    .map(({ entry }) => entry);
}

/** One whole number made of several, without anything left of their order of size. */
function mixed(numbers: readonly number[]): number {
  let mix = 0;
  for (const n of numbers) {
    mix = Math.imul(mix ^ n, 0x9e3779b1);
    mix ^= mix >>> 15;
    mix = Math.imul(mix, 0x85ebca6b);
    mix ^= mix >>> 13;
  }
  return mix;
}
