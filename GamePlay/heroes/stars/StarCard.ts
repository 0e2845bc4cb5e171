/*
 * Fills a hero's card from the tables and the formation: face with stars, name, and below it
 * either a bar of fragments toward the next star or the label for full stars.
 */
import { tab } from "#content/tab";
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { faceLook } from "#uikit/icons/faceLook";
import type { HeroRecord } from "../models/records";
import type { starCardKids } from "./parts";

/** A hero as with these stars. */
export class StarCard extends Piece<Names<typeof starCardKids>> {
  show({ id }: Pick<HeroRecord, "id">, star: number, have: number): void {
    const { ui } = this;
    const seated = getModel("FormationModel").checInFormation(id).code !== undefined;
    // The row of the present star holds the price of the next one. A missing row or a cost of 0
    // counts as the last star, so `bar` and `full` never show together.
    const cost = tab.heroStar[star]?.cost;
    const { face, quality } = faceLook({ itemId: id });
    ui.face.show({ face, quality, stars: star, tag: seated ? I18N("上阵") : undefined });
    ui.name.text = HeroesUtils.nameOf(id);
    ui.name.style = HeroesUtils.nameStyle(id);
    ui.bar.visible = !!cost;
    ui.full.visible = !cost;
    if (cost) ui.bar.show(have, cost);
  }
}
