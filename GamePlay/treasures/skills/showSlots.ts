import { tab } from "#content/tab";
import type { Node } from "#engine/Node";
import type { Ui } from "#engine/prefab";
import { HintSide, ShowHintView, ShowTips } from "#main/BaseView";
import { I18N, Lang } from "#main/text";
import type { slots } from "../parts";
import { type Edit, putIn, SLOTS, slotOf, takenOut } from "./slotEdits";
import type { Choice, TeamSkills } from "./TeamSkills";

type SlotsUi = Ui<{ n?: { s: NonNullable<ReturnType<typeof slots>["h"]> } }>["s"];

/** What a slot can do with the chosen skill. */
function actionFor(
  team: TeamSkills,
  slot: number,
  id: number,
): { word: string; edit: Edit; takes?: boolean } | undefined {
  const { skills } = team;
  const held = skills[slot]?.id;
  if (!team.isOpen(slot) || team.isFixed(id) || team.isFixed(held ?? 0)) return undefined;
  if (held === id) return { word: I18N("卸下"), edit: takenOut(skills, slot), takes: true };
  // To an empty slot it goes from outside; from one slot to another by way of exchange.
  if (!held && slotOf(skills, id)) return undefined;
  return { word: held ? I18N("替换") : Lang("TREASURE_PUT"), edit: putIn(skills, slot, id, team.otherSkills) };
}

export const explainSkill = (at: Node, id: number, level = 1): void =>
  ShowHintView("common", "BattleSkillDetailHint", at, HintSide.Below, { id, skillLevel: level });

/** The four slots: an empty one calls while there is a skill for it. On each what can be done with the skill that is chosen. */
export function showSlots(ui: SlotsUi, team: TeamSkills, chosen?: Choice, done = () => {}): void {
  const { skills } = team;
  const more = team.choices().some(({ equip, otherEquip }) => !equip && !otherEquip);
  const name = (cast: number) => Lang(tab.skillPlayer[cast]?.name ?? "");
  ui.show(SLOTS, (cell, slot) => {
    const held = skills[slot]?.id;
    const open = team.isOpen(slot);
    const [word = "", why] = open ? [] : team.lockOf(slot);
    const cast = held ? team.castOf(held) : 0;
    const icon = cast ? `tex/ui/iconSkill/${cast}` : "tex/ui/skill/empty";
    cell.skill.show({ icon, level: held ? team.levelOf(held) || undefined : undefined, locked: !open });
    cell.free.show(open && !held && more);
    cell.name.text = cast ? name(cast) : open ? Lang("TREASURE_FREE") : word;
    const explain = () => explainSkill(cell.skill.node, cast, team.levelOf(held!) || 1);
    cell.skill.onTap(open ? (cast ? explain : undefined) : () => why && ShowTips(why));
    const action = chosen && actionFor(team, slot, chosen.treasureSkillId);
    cell.act.visible = !!action;
    if (!action) return;
    cell.act.text = action.word;
    cell.act.color = action.takes ? "danger" : "good";
    cell.act.onTap(() => team.keep(action.edit, name(chosen.id), done));
  });
}
