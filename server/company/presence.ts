// When those of the company are in their shops: each comes and goes by hours of their own, a third of them at any time.
import { shuffled } from "./steady";

const HOUR = 3600;
const worksIn = (id: number, hour: number): boolean => shuffled([0, 1, 2], id, hour)[0] === 0;

/** When somebody left, in seconds; 0 while they are here. */
export function companyLeft(id: number, now: number): number {
  // Nobody's hours begin with everybody else's.
  const shift = (id * 420) % HOUR;
  const current = Math.floor((now - shift) / HOUR);
  let hour = current;
  while (!worksIn(id, hour)) hour--;
  return hour === current ? 0 : (hour + 1) * HOUR + shift;
}
