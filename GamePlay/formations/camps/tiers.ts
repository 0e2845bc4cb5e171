// What heroes of one camp bring their whole team, tier by tier. Pure: battles, screens and tools count alike.
import { tab } from "#content/tab";
import type { CampTier } from "#content/tables/formations/campAddition";
import type { CampCount } from "#shared/teams";

/** Tiers that count where the rules of a battle name no other number. */
export const ALL_TIERS = 3;

/** What the number of a tier stands on, from none. */
export const pills = ["label", "green", "blue", "purple", "purple"].map((colour) => `tex/ui/pill/${colour}`);

export function tiersOf(camp: number, most = ALL_TIERS): CampTier[] {
  const { add1, add2, add3, add4 } = tab.campAddition[camp]!;
  return [add1, add2, add3, add4].slice(0, most);
}
const heroesFor = (tier: CampTier): number => tier[0]![0];

/** The highest tier that so many heroes reach, from 1; 0: none yet. */
export const tierReached = (camp: number, count: number, most = ALL_TIERS): number =>
  tiersOf(camp, most).filter((tier) => count >= heroesFor(tier)).length;

/** A badge keeps the number that was reached ("2/2") until somebody joins: then the next one calls. */
export function campGoal(camp: number, count: number, most = ALL_TIERS): number {
  const goals = tiersOf(camp, most).map(heroesFor);
  return goals.find((goal) => count <= goal) ?? goals.at(-1)!;
}
/** Who asks reads at once what comes next: "2/4". */
export function nextGoal(camp: number, count: number, most = ALL_TIERS): number {
  const goals = tiersOf(camp, most).map(heroesFor);
  return goals.find((goal) => count < goal) ?? goals.at(-1)!;
}

/** All camps together, in the order of a tier's bonuses; the names of the first camp's while there is nothing yet. */
export function campTotals(
  counts: { [camp: number]: CampCount },
  most = ALL_TIERS,
): [attribute: number, sum: number][] {
  const totals = tiersOf(1)[0]!.map(([, attribute]): [number, number] => [attribute, 0]);
  for (const [camp, { campNum }] of Object.entries(counts)) {
    const tier =
      tab.campAddition[Number(camp)] && tiersOf(Number(camp), most)[tierReached(Number(camp), campNum, most) - 1];
    tier?.forEach(([, , value], i) => void (totals[i]![1] += value));
  }
  return totals;
}
