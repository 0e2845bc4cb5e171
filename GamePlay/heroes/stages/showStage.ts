import type { Ui } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { IconUtils } from "#uikit/IconUtils";
import type { Offer } from "#uikit/pieces/CostButton";
import type { stageDialog, stageDone } from "./parts";
import type { StageChange } from "./stageChange";

type StageUi = Ui<ReturnType<typeof stageDialog>> | Ui<ReturnType<typeof stageDone>>;

/** Writes a stage's change into either dialog; `heroId` for the skill that it opens. */
export function showStage(ui: StageUi, { from, changes, gift }: StageChange, heroId?: number): void {
  ui.from.text = `+${from}`;
  ui.to.text = `+${from + 1}`;
  ui.changes.show(changes, (cell, change) => {
    cell.what.text = change.name;
    cell.before.text = change.before;
    cell.after.text = change.after;
  });
  ui.skill.visible = !!gift?.skillId;
  ui.gift.text = gift ? (gift.skillId ? I18N("解锁新技能") : gift.text) : "";
  ui.gift.visible = !!gift;
  if (gift?.skillId) {
    const { skillId, level, slot } = gift;
    const heroData = getModel("HeroesModel").getDataById(heroId!)!;
    IconUtils.updateSkillIcon(ui.skill, { skillId, level, eventType: 1, skillData: { heroData, skillIndex: slot! } });
  }
}

export const stageOffer = ({ cost }: StageChange): Offer => ({
  text: I18N("进阶"),
  icon: "tex/ui/icon/medal",
  cost,
  color: "main",
});
