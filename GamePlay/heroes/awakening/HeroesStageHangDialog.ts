import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { IconUtils } from "#uikit/IconUtils";
import { skillsOf } from "../levels/sheetLook";
import { skillLevels } from "../rules/awakening";
import { unlockBurst } from "../skills/unlockBurst";
import type prefab from "./HeroesStageHangDialog.prefab";

/** The key of "Got it!" stands so many behind that of the stage itself. */
const DONE = 5;
/** One skill after the other, in ms. */
const BEAT = 200;

/** A stage of the awakening is complete: what comes out of the pot, and the skills as they are now. */
export class HeroesStageHangDialog extends BaseDialog<typeof prefab, { id: number }> {
  override readonly sound = "sound/starUp";
  override setEnterData(): void {
    this.preloadResList = [this.figure()];
  }
  private figure(): string {
    return getModel("HeroesModel").fullSizeOf(this.inData.id, 1);
  }
  override oninit(): void {
    const { ui } = this;
    const heroes = getModel("HeroesModel");
    const hero = heroes.getDataById(this.inData.id)!;
    const row = heroes.getHangUpItemData(hero.id)!;
    ui.figure.pic = this.figure();
    ui.blaze.pic = `tex/ui/heroHang/blaze${row.stage}`;
    ui.title.text = Lang(`HERO_HANG_${DONE + row.stage}`);
    ui.what.text = Lang(row.des);
    const skills = skillsOf(hero);
    ui.skills.show(skills, ({ icon }, skill) => IconUtils.updateSkillIcon(icon, skill));
    if (!skillLevels(row)) return;
    const open = ui.skills.cells.filter((_, i) => !skills[i]!.lock);
    this.delayCall(BEAT, () => unlockBurst(open.shift()!.icon), open.length);
  }
}
