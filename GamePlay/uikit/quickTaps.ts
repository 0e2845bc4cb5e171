import type { AnyView } from "#main/BaseView";

/** Two taps are quick until so many ms lie between them. */
const QUICK = 600;
const REST = "rest";

/** For what stays under the finger: the second of two quick taps would pay again, or hit whoever has moved up. */
export function restAfterTap(screen: AnyView): void {
  screen.lock(REST);
  screen.delayCall(QUICK, () => screen.unlock(REST), 1);
}
