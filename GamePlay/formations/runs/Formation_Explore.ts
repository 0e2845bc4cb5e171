import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { FormationType } from "#shared/FormationUtils";
import { HeroesUtils } from "#shared/HeroesUtils";
import { dialogWd1_1 } from "#uikit/openPopups";
import { BENCH } from "../../exploration/runRules";
import { RunBoard } from "./RunBoard";

/** Before an adventure: who comes along? It begins with the main line's team, which is its own from now on. */
export class Formation_Explore extends RunBoard {
  override oninit(): void {
    super.oninit();
    if (!getModel("FormationModel").getDataByType(FormationType.Rogue)) this.saveFormation(this.shown);
  }
  /** An empty place on the bench is worth a question, an empty seat is not. */
  protected finish(): void {
    const bench = this.run.getStandByHeroData() ?? {};
    if (BENCH.every((slot) => bench[slot])) return this.setOff();
    dialogWd1_1({
      title: I18N("提 示"),
      descType: 1,
      desc: { desc1: I18N("您尚未选择足够英雄"), desc2: I18N("（请问是否保存）") },
      lab1: I18N("确定"),
      lab2: I18N("取消"),
      callback1: () => this.setOff(),
    });
  }
  private setOff(): void {
    const monsterAttr = HeroesUtils.getHeroDegreeByFormationType(FormationType.Rogue);
    ask("RogueServer", "SavePrepare", { monsterAttr }, () => this.inData.callback?.());
  }
}
