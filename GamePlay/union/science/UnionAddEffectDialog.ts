import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { FormationType } from "#shared/FormationType";
import { findHeroes } from "#shared/findHeroes";
import { HeroesUtils } from "#shared/HeroesUtils";
import { fitList } from "#uikit/fitList";
import { faceLook } from "#uikit/icons/faceLook";
import { heroPicture } from "#uikit/icons/heroPicture";
import { jobName } from "./kitchenLook";
import type prefab from "./UnionAddEffectDialog.prefab";

const COLUMNS = 4;

/** Who drinks what is cooked for a job. */
export class UnionAddEffectDialog extends BaseDialog<typeof prefab, { careerId: number }> {
  private readonly crew = getModel("HeroesModel")
    .getSortHeroData(FormationType.PVE)
    .sort(
      (a, b) =>
        a.formationCode - b.formationCode ||
        b.quality - a.quality ||
        b.star - a.star ||
        a.lb2 - b.lb2 ||
        a.lb1 - b.lb1 ||
        a.id - b.id,
    );

  override oninit(): void {
    const { tabs } = this.ui;
    tabs.changed = (i) => this.show(i + 1);
    tabs.choose(this.inData.careerId - 1);
  }
  private show(job: number): void {
    const { ui } = this;
    const crew = this.crew.filter(({ lb1 }) => lb1 === job);
    const team = new Set(HeroesUtils.seated());
    ui.title.text = format(I18N("谁喝：{0}"), jobName(job));
    ui.heroes.show(crew, (cell, { id, level, star }) => {
      cell.face.show(faceLook({ itemId: id, level, star }));
      cell.name.text = HeroesUtils.nameOf(id);
      cell.tick.visible = team.has(id);
    });
    fitList(ui.heroes, Math.ceil(crew.length / COLUMNS));
    ui.guests.show(crew.slice(0, COLUMNS), ({ who }, { id }) => who.show(heroPicture(id)));
    if (crew.length) ui.nobody.visible = false;
    else ui.nobody.show(I18N("这份还没人喝。去找个口渴的伙计吧。"), I18N("去拆宝箱"), findHeroes);
  }
}
