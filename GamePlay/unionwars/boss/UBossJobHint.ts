/*
 * Names the camp and the job favoured against the boss that `getCurBossId` gives, each with the
 * attribute it gains.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { Lang, LangWithParam } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { HintPanel } from "#uikit/popups/tips/HintPanel";
import { attributeGain } from "../../heroes/attributeText";
import type prefab from "./UBossJobHint.prefab";

/** Who fights better against the present boss: a camp and a job. */
export class UBossJobHint extends HintPanel<typeof prefab, void> {
  override oninit(): void {
    const { lb1, lb2 } = tab.ghboss[getModel("UnionBossModel").getCurBossId()]!;
    // Skips the row's first entry, which the callers have already turned into `whose`. A row [3,
    // 7, 200] in `lb2` would give camp 3 a gain of 200 in attribute 7.
    const tell = (key: string, whose: string, [, attribute, value]: readonly [number, number, number]) =>
      LangWithParam(key, [whose, Lang(tab.attrDes[attribute]!.name), attributeGain(attribute, value)]);
    this.ui.camp.text = tell("GHBOSS_13", Lang(tab.camp[lb2[0]![0]]!.name), lb2[0]!);
    this.ui.job.text = tell("GHBOSS_14", Lang(HeroesUtils.classTypes[lb1[0]![0]]!), lb1[0]!);
  }
}
