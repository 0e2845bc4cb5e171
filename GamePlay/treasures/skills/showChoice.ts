/*
 * Fills one skill card from a choice. The skill's row comes from the player table or, failing
 * that, from the base table, while the suit, if there is one, decides colour, source and text.
 * What isn't written anew in a reused cell is hidden.
 */
import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { format, I18N, Lang } from "#main/text";
import { bothWaits, castKind } from "../../heroes/skills/castKinds";
import { SkillUtils } from "../../heroes/skills/SkillUtils";
import { suitSkillText } from "../rules/suitWords";
import type { skillCard } from "./parts";
import type { Choice } from "./TeamSkills";

type Card = Ui<ReturnType<typeof skillCard>>;
/** Those that everybody has. */
const PLAIN = 3;

/** A skill as its card tells of it: what it does, how often, where it comes from, and where it is now. */
export function showChoice(
  ui: Card,
  { suitCfg, id, level, equip, otherEquip }: Choice,
  chosen = false,
  fresh = false,
): void {
  // Only a row found here has waits to tell; a skill from skillBase names just its source.
  const cast = tab.skillPlayer[id];
  const row = cast ?? tab.skillBase[id]!;
  const kind = castKind(id);
  ui.chosen.visible = chosen;
  ui.tile.show({ icon: `tex/ui/iconSkill/${id}`, level });
  ui.name.text = Lang(row.name);
  // Colour 5 gives the style q5; without a suit it is q3.
  ui.name.style = `q${(suitCfg?.color ?? PLAIN) as 3}`;
  ui.kind.visible = !!kind && (!suitCfg || suitCfg.skillType === 1);
  if (kind) {
    ui.kind.pic = `tex/ui/pill/${kind.pill}`;
    ui.kindWord.text = kind.word;
  }
  const from = suitCfg ? Lang(suitCfg.name) : I18N("店长自带");
  const casts = cast && (!suitCfg || suitCfg.skillType === 1);
  ui.from.text = casts ? `${from} · ${bothWaits(cast)}` : from;
  ui.does.text = suitCfg ? suitSkillText(suitCfg.id, level ?? 1) : SkillUtils.getSkillPlayerDesc(id);
  ui.place.visible = !!equip || !!otherEquip;
  // The slot in this team wins over a place in the other one: equip 2 shows "2". The 0 never
  // shows, as the label is hidden when both are missing.
  ui.placeWord.text = equip ? String(equip) : format(I18N("队伍{0}"), otherEquip ?? 0);
  ui.fresh.visible = fresh;
}
