// How a change runs in time: fractions of the time -> fractions of the way.
type Ease = (t: number) => number;

/**
 * These are the In forms; each must give 0 at 0 and 1 at 1, since the other forms are built from
 * them.
 */
const ins = {
  quad: (t: number) => t * t,
  cubic: (t: number) => t ** 3,
  quart: (t: number) => t ** 4,
  sine: (t: number) => 1 - Math.cos((t * Math.PI) / 2),
  // 2 ** -10 is not 0, so the start is a case of its own.
  expo: (t: number) => (t ? 2 ** (10 * t - 10) : 0),
  circ: (t: number) => 1 - Math.sqrt(1 - t * t),
  // Dips below 0 first, to about -0.09 at 0.5.
  back: (t: number) => 2.70158 * t ** 3 - 1.70158 * t * t,
  elastic: (t: number) =>
    t === 0 || t === 1 ? t : -(2 ** (10 * t - 10)) * Math.sin(((t * 10 - 10.75) * 2 * Math.PI) / 3),
  bounce: (t: number) => 1 - bounced(1 - t),
};
function bounced(t: number): number {
  const n = 7.5625;
  if (t < 1 / 2.75) return n * t * t;
  if (t < 2 / 2.75) return n * (t - 1.5 / 2.75) ** 2 + 0.75;
  if (t < 2.5 / 2.75) return n * (t - 2.25 / 2.75) ** 2 + 0.9375;
  return n * (t - 2.625 / 2.75) ** 2 + 0.984375;
}

export type Easing = "linear" | `${keyof typeof ins}${"In" | "Out" | "InOut"}`;

const all: Record<string, Ease> = { linear: (t) => t };
for (const [name, f] of Object.entries(ins)) {
  all[`${name}In`] = f;
  // The In curve turned round: quadOut at 0.5 is 1 - 0.25 = 0.75.
  all[`${name}Out`] = (t) => 1 - f(1 - t);
  // Each half runs at double speed over half the way, so they meet at 0.5.
  all[`${name}InOut`] = (t) => (t < 0.5 ? f(2 * t) / 2 : 1 - f(2 - 2 * t) / 2);
}
export const easing = (name: Easing): Ease => all[name]!;
