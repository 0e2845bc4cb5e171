import { tab } from "#content/tab";
import { I18N, Lang } from "#main/text";
import { HintPanel } from "../tips/HintPanel";
import { gunSkills, reached, starOf } from "./gunSkills";
import type prefab from "./Wd7_1.prefab";

const FADED = 180;

/** What each star level of a main gun brings. */
export class Wd7_1 extends HintPanel<typeof prefab, { id: number }> {
  override oninit(): void {
    const { steps } = this.ui;
    const { id } = this.inData.data;
    const star = starOf(id);
    const skills = gunSkills(id);
    const now = skills[reached(skills, star)];
    // The first is what the gun can do anyway.
    steps.show(skills.slice(1), (cell, { from, skill, row }) => {
      const { skillName, effDes } = tab.mainGun[row]!;
      cell.way.text = I18N(skillName);
      cell.stars.show(from);
      cell.now.visible = now?.from === from;
      cell.effect.text = `${I18N(effDes)}\n${Lang(tab.skillBase[skill]?.text ?? "")}`;
      cell.effect.node.opacity = from > star ? FADED : 255;
    });
  }
}
