/** The fractions all battles draw from: k / 65536 to ten decimals, spread evenly and shuffled once for ever. */
export const randomSeed = shuffled(5000);

function shuffled(length: number): Float64Array {
  const k = Array.from({ length }, (_, i) => Math.floor((i * 65536) / length));
  let x = 2463534242;
  for (let i = length - 1; i > 0; i--) {
    x ^= x << 13;
    x ^= x >>> 17;
    x ^= x << 5;
    x >>>= 0;
    const j = x % (i + 1);
    [k[i], k[j]] = [k[j]!, k[i]!];
  }
  return Float64Array.from(k, (n) => Math.floor(n * (1e10 / 65536) + 0.5) / 1e10);
}
