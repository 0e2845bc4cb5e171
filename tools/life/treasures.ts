import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { setLoaclDataWithUId } from "#uikit/playerStorage";
import { SEEN } from "../../GamePlay/treasures/models/TreasureSuits";
import { putIn, SLOTS, slotOf } from "../../GamePlay/treasures/skills/slotEdits";
import { TeamSkills } from "../../GamePlay/treasures/skills/TeamSkills";
import type { Habit } from "./playing/Habit";

const treasures = () => getModel("TreasureModel");

/** Stars and levels for whatever has been found, and the album that they fill. */
function grow(): void {
  for (const id of Object.keys(tab.treasure).map(Number)) {
    if (treasures().checkCanCompose(id)) ask("TreasureServer", "Merge", { id });
    if (!treasures().getTreasureInfo(id)) continue;
    while (treasures().checkTreaCanStarUp(id)) ask("TreasureServer", "UpStar", { id });
    while (treasures().checkTreaCanLevel(id)) ask("TreasureServer", "Upgrade", { id, count: 1 });
    while (treasures().hasNewStars(id)) ask("TreasureServer", "TakeAlbumExp", { id, count: 1 });
  }
  while (treasures().checkBookReward()) ask("TreasureServer", "TakeAlbumReward", { count: 1 });
}
/** Every open slot holds a skill, as long as there are some. */
function takeSkills(): void {
  const team = new TeamSkills();
  for (const slot of SLOTS) {
    const free = team.choices().find(({ treasureSkillId: id }) => !slotOf(team.skills, id));
    if (free && team.isOpen(slot) && !team.skills[slot])
      team.keep(putIn(team.skills, slot, free.treasureSkillId), "", () => {});
  }
  const suits = [false, true].flatMap((passive) => treasures().getTreasureSuitIdByMainSkill(passive));
  setLoaclDataWithUId(SEEN, Object.fromEntries(suits.map(({ suitCfg }) => [suitCfg?.id, true])));
}

export default {
  door: "treasure",
  visit() {
    grow();
    takeSkills();
  },
  news: () => SLOTS.flatMap((slot) => (new TeamSkills().isOpen(slot) ? [`${slot} skills of the boss`] : [])),
} satisfies Habit;
