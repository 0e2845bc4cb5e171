/*
 * Draws a hero's star tab and carries out its button: making the hero, raising it by a star, or
 * awakening it after the last one. draw reads the record, the fragments and the next change, and
 * its tap handler keeps those values, so the tab has to be drawn again before the button knows of
 * new ones. Raising leads through a chain: the star dialog, an awakened skill if there is one, a
 * camp's gain, and the change of power.
 */
import { tab } from "#content/tab";
import { type AnyView, CreatePanelLayer, ShowDialog, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { IconUtils } from "#uikit/IconUtils";
import { setPowerNumberShow } from "#uikit/numbers";
import { showMissing } from "#uikit/popups/items/showMissing";
import { showPowerChange } from "#uikit/rewards";
import { DetailTab } from "../detail/DetailTab";
import { skillsOf } from "../levels/sheetLook";
import { showStage } from "../stages/showStage";
import type prefab from "./HeroDetailDialog_Star.prefab";
import { starChange, starShare } from "./starChange";

/** Fragments make a hero, and then every further star. */
export class HeroDetailDialog_Star extends DetailTab<typeof prefab> {
  protected override draw(): void {
    const { ui } = this;
    const id = this.inData.view.heroId;
    const { notHave, needChips = 0 } = getModel("HeroesModel").getDataById(id)!;
    const itemId = tab.heroBase[id]!.fr!;
    const have = getModel("ItemModel").getCountByItemId(itemId);
    const change = starChange(id);
    // A hero not yet owned is priced by needChips, an owned one by its next star. When no star is
    // left the price is 0, and the button's look and its tap both take 0 as the sign to awaken.
    const cost = notHave ? needChips : (change?.cost ?? 0);
    IconUtils.updateItem(ui.chip, { itemId, count: have, click: 2 });
    ui.chipName.text = Lang(tab.item[itemId]!.name);
    ui.have.visible = cost > 0;
    ui.have.show(have, cost);
    ui.next.visible = !!change;
    if (change) showStage(ui, change, id);
    ui.full.visible = !change;
    if (!change) this.showFull(id);
    const enough = have >= cost;
    ui.action.show(
      cost
        ? { text: I18N(notHave ? "激活" : "升星"), icon: "tex/ui/item/puzzle", cost, enough, red: enough }
        : { text: I18N("开挂人生"), red: true },
    );
    // The price must be tested first: at 0, `enough` is true as well, and an owned hero would fall
    // through to raise, which relies on a next star. With 30 fragments and a price of 50, the tap
    // opens the popup for missing items and nothing is asked of the server.
    ui.action.onTap(() => {
      if (!cost) this.awaken(id);
      else if (!enough) showMissing(itemId);
      else if (notHave) this.make(id);
      else this.raise(id);
    });
  }
  private make(id: number): void {
    ask("HeroesServer", "Merge", { id }, () => ShowView("heroesView", "HeroesShowDialog", { id }));
  }
  /** What all stars together have brought. */
  private showFull(id: number): void {
    const { ui } = this;
    const hero = getModel("HeroesModel").getDataById(id)!;
    const { aSt, hSt } = tab.heroBase[id]!;
    // The lists begin with the first star, so a hero with 3 stars reads index 2. A missing list or
    // entry counts as 0.
    const byStars = (list: number[] = []) => `+${setPowerNumberShow(list[hero.star - 1] ?? 0)}`;
    const gains = [
      { icon: "tex/ui/icon/fight", name: I18N("攻击"), value: byStars(aSt) },
      { icon: "tex/ui/icon/heart", name: I18N("生命"), value: byStars(hSt) },
      { icon: "tex/ui/icon/power", name: I18N("星级加成"), value: starShare(hero.star) },
    ];
    ui.gains.show(gains, ({ gain }, stat) => gain.show(stat));
    ui.skills.show(skillsOf(hero), ({ icon }, skill) => IconUtils.updateSkillIcon(icon, skill));
  }
  private raise(id: number): void {
    // Taken before asking, because the dialog must show the step just made; computed after the
    // answer, it could already describe the star that follows.
    const change = starChange(id)!;
    const book = getModel("GuidBookModel");
    // Called once before asking and again in the answer, so that the two results differ by what
    // this star has brought.
    const camps = () => book.getHeroCampAttrs([{ heroData: { id } }]);
    const before = camps();
    ask("HeroesServer", "HeroUpStar", { id }, () => {
      // Just the first changed camp gets a layer, and the power change waits for its callback.
      // With no changed camp the power change comes at once.
      const campList = book.getCampChangeList(before, camps());
      const strengthened = () => {
        const [school] = campList;
        if (!school) return showPowerChange();
        const data = { ...school, cb: () => showPowerChange() };
        const made = (layer: AnyView) => this.mountLayer(layer);
        CreatePanelLayer("camp", "CampHeroAttrChangeDialog", made, data, (root) => this.rootNode.add(root));
      };
      // An awakened skill has its own dialog, which is given `strengthened` as its callback;
      // otherwise that step runs directly.
      const updateCall = () =>
        change.gift?.awake
          ? ShowDialog("heroesView", "HeroesStarUpDialog", { id, gift: change.gift }, undefined, strengthened)
          : strengthened();
      // The follow-up travels in the dialog's data, so it is the star dialog that decides when the
      // chain goes on.
      ShowDialog("heroesView", "HeroesStarDialog", { id, change, updateCall });
    });
  }
  /** The last star is not the end. */
  private awaken(id: number): void {
    ask("HeroesServer", "HeroAwaken", { id }, () =>
      ShowView("heroesView", "HeroStartHangDialog", { id, stage: 0 }, undefined, () => showPowerChange()),
    );
  }
}
