import { SKILL_SLOT } from "#content/items";
import { ShowDialog } from "#main/BaseView";
import { claim } from "#uikit/claim";

const SMALL = 3;

/** The oldest present of the album that waits. One of them opens a place for a skill. */
export function takeReward(): void {
  let opens = false;
  claim(
    "TreasureServer",
    "TakeAlbumReward",
    { count: 1 },
    ({ show }) => {
      opens = show.some(({ id }) => id === SKILL_SLOT);
    },
    { type: SMALL, callBack: () => opens && ShowDialog("treasure", "TreasureSkillUnlockDialog") },
  );
}
