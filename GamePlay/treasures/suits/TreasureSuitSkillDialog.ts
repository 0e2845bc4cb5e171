/*
 * Explains the skill of a suit as it is now, and then what its stars make of it. The model gathers
 * the star, the configs and the list of levels, and the suit words turn them into text. Whether
 * those texts differ is found out first, because the rows, the height of the list and the
 * scrolling depend on it.
 */
import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { bothWaits, castKind } from "../../heroes/skills/castKinds";
import { suitSkillIcon, suitSkillStep, suitSkillText } from "../rules/suitWords";
import { CAST } from "../rules/treasureRules";
import { showSuitMembers } from "../showShelf";
import { skillKinds } from "../showSuit";
import type prefab from "./TreasureSuitSkillDialog.prefab";

/** How high a single row is. */
const ONE = 72;

/** The skill of a suit, and what each star of the suit makes of it. */
export class TreasureSuitSkillDialog extends BaseDialog<typeof prefab, { suitId: number }> {
  override oninit(): void {
    const { ui } = this;
    const { suitId } = this.inData;
    const model = getModel("TreasureModel");
    const { currLv, suitCfg, skillCfg, skillId, list } = model.getSuitSkillInfo(suitId);
    ui.title.text = Lang(skillCfg.name);
    ui.skill.show({ icon: suitSkillIcon(suitId), level: currLv, locked: !currLv });
    const kind = suitCfg.skillType === CAST ? castKind(skillId)?.word : undefined;
    // The filter drops a missing kind, so no dot is left hanging at the end.
    ui.kind.text = [I18N(skillKinds[suitCfg.skillType][0]), kind].filter(Boolean).join(" · ");
    const row = tab.skillPlayer[skillId];
    ui.waits.visible = suitCfg.skillType === CAST && !!row;
    if (row) ui.waits.text = bothWaits(row);
    ui.does.text = suitSkillText(suitId, currLv);
    showSuitMembers(ui, suitCfg.treasure);
    // Where no numbers grow, all stars say the same: the next one is enough.
    const differ = new Set(list.slice(1).map(({ lv }) => suitSkillStep(suitId, lv))).size > 1;
    // With equal texts one row is left: star 0 is lifted to 1 and shows star 2, star 2 shows star
    // 3. At the last star none is left and the list is hidden.
    const rows = differ ? list : list.filter(({ lv }) => lv === Math.max(currLv, 1) + 1);
    if (!differ) ui.levels.node.replace({ h: ONE });
    ui.levels.visible = rows.length > 0;
    ui.levels.show(rows, (cell, { lv }) => {
      cell.stars.show(lv);
      cell.now.visible = lv === currLv;
      cell.ground.pic = lv === currLv ? "tex/ui/panel/stripDone" : "tex/ui/panel/card";
      cell.text.text = suitSkillStep(suitId, lv);
    });
    // Index of the current row in a list that begins with star 1: star 3 gives 2, and star 0 stays
    // at the top.
    if (differ) ui.levels.scrollTo(Math.max(currLv - 1, 0));
  }
}
