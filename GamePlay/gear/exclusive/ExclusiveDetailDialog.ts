/*
 * Shows a hero's exclusive item and leads on to the view where it is raised. The title and the tap
 * of the button are set once in oninit, while draw fills in what depends on the state of the item
 * and is handed to keepDrawn together with the names of the two models it reads from.
 */
import { tab } from "#content/tab";
import { BaseDialog, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang, LangWithParam } from "#main/text";
import { setPowerNumberShow } from "#uikit/numbers";
import type prefab from "./ExclusiveDetailDialog.prefab";
import { ExclusiveState } from "./ExclusiveModel";
import type { ItemAsked } from "./ExclusiveUpView";
import { ownItemLook, ownSkills, sleeps, stateOf } from "./ownItem";
import { showSkills, showStats } from "./showItem";

/** All about the item that only one hero can have. */
export class ExclusiveDetailDialog extends BaseDialog<typeof prefab, ItemAsked> {
  override oninit(): void {
    const { selectHeroId } = this.inData;
    this.ui.title.text = LangWithParam("HERO_EXCLUSIVE_25", [Lang(tab.heroBase[selectHeroId]!.name)]);
    this.ui.action.onTap(() => {
      // Closes first, so that this dialog is not left open beneath the next view.
      this.close();
      ShowView("exclusive", "ExclusiveUpView", { selectHeroId });
    });
    this.keepDrawn(() => this.draw(), "HeroesModel", "ItemModel");
  }
  private draw(): void {
    const { ui } = this;
    const { selectHeroId: id } = this.inData;
    const [state] = stateOf(id);
    const { title, style, pic, stars, quality } = ownItemLook(id);
    const heroes = getModel("HeroesModel");
    ui.tile.pic = `tex/ui/cell/${quality}`;
    ui.thing.pic = pic;
    ui.name.text = title;
    ui.name.style = style;
    ui.stars.show(stars);
    // The hero needs a record here, as getDataById is used without a check.
    ui.power.text = setPowerNumberShow(heroes.getExclusivePower(heroes.getDataById(id)!));
    showStats(ui, id);
    showSkills(ui, ownSkills(id));
    ui.action.visible = state !== ExclusiveState.Max;
    ui.action.text = sleeps(state) ? Lang("EXCLUSIVE_WAKE") : I18N("升级");
    // Lit only for CanActive and CanUp, that is when the next step can be paid, if need be after
    // putting scraps together.
    ui.action.red = getModel("ExclusiveModel").red(id);
  }
}
