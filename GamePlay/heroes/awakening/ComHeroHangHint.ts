/*
 * Fills the bubble once, when it is made, from the id of the hero handed in: first the sum of what
 * awakening has brought, then a row for each stage, faded if the hero hasn't reached it.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { written } from "#uikit/numbers";
import { HintPanel } from "#uikit/popups/tips/HintPanel";
import { getHeroHangInfo } from "../../battle/fighters/gear";
import type prefab from "./ComHeroHangHint.prefab";
import { stageGift } from "./cooking";

const STAGES = [1, 2, 3, 4, 5];
const FADED = 120;
/**
 * Per mille to per cent with one decimal at most: 25 becomes "+2.5%".
 */
const percent = (perMille: number): string => `+${written(Math.round(perMille) / 10)}%`;

/** All that a hero's awakening has brought so far, and what each stage brings. */
export class ComHeroHangHint extends HintPanel<typeof prefab, { id: number }> {
  override oninit(): void {
    const { ui } = this;
    const heroes = getModel("HeroesModel");
    const hero = heroes.getDataById(this.inData.data.id)!;
    const { addPro, attr } = getHeroHangInfo(hero);
    // Attack and life are listed even at zero, other attributes only if they have a value.
    const gains: [name: string, perMille: number][] = [
      [I18N("攻击"), addPro[0]],
      [I18N("生命"), addPro[2]],
      ...[...attr.entries()]
        .filter(([, value]) => value)
        .map(([id, value]): [string, number] => [Lang(tab.attrDes[id]!.name), value]),
    ];
    ui.gains.show(gains, (cell, [name, perMille]) => {
      cell.what.text = name;
      cell.value.text = percent(perMille);
    });
    const now = heroes.getHeroHangStage(hero.id);
    ui.stages.show(STAGES, (cell, stage) => {
      cell.flame.pic = `tex/ui/heroHang/flame${stage}`;
      cell.flame.node.opacity = stage > now ? FADED : 255;
      cell.stage.text = Lang(`HERO_HANG_${stage}`);
      // Stage 1 is written in q2 and stage 5 in q6; the cast only satisfies the type.
      cell.stage.style = stage > now ? "side" : `q${(stage + 1) as 2}`;
      cell.brings.text = stageGift(hero.id, stage);
    });
  }
}
