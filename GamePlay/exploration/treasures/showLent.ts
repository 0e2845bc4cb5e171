/*
 * Fills a lent card from the tables: the row names the treasure and its star, and these two lead
 * to the skill and its description.
 */
import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { Lang } from "#main/text";
import { SkillUtils } from "../../heroes/skills/SkillUtils";
import type { lentCard } from "./parts";

/** `id`: a row of rogueTreasure. */
export function showLent(card: Ui<ReturnType<typeof lentCard>>, id: number): void {
  const { treid, star } = tab.rogueTreasure[id]!;
  const { name, skill } = tab.treasure[treid]!;
  // Stars count from 1: star 3 casts skill[2].
  const cast = skill![star - 1]!;
  card.stars.show(star - 1);
  card.wonder.show({ id: treid, mood: "awake" });
  card.name.text = Lang(name);
  card.skill.show({ icon: `tex/ui/iconSkill/${cast}` });
  card.does.text = SkillUtils.getSkillPlayerDesc(cast, { skillLevel: star });
}
