import { Lang } from "#main/text";
import type { Page } from "../odds/DrawShowPercentDialog";
import type { Groups } from "../odds/showOdds";
import { GOLDEN, PLAIN, wheel } from "./spinRules";

/** What each wheel can bring; the golden one first meets the eye. */
export const wheelOdds = (): { groups: Groups; pages: [Page, Page]; at: 1 } => ({
  groups: { name: (quality) => Lang(`WEAYQU_${quality}`) },
  pages: [
    { name: Lang("WEAPONYCARD_TIPS_6"), odds: wheel(PLAIN) },
    { name: Lang("WEAPONYCARD_TIPS_7"), odds: wheel(GOLDEN) },
  ],
  at: 1,
});
