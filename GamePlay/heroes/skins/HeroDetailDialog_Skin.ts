/*
 * Shows the clothes of one hero and lets the player try on, unwrap and wear them. Each draw reads
 * the looks and the worn skin afresh, then fills the cards, the details of the chosen look and the
 * button. Choosing is local: a tap on a card changes only the figure and this page, and the server
 * is asked only by the button. What the button does follows from the skin's state, which stateOf
 * reads for cards, note and button alike.
 */
import { tab } from "#content/tab";
import { HintSide, ShowHintView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { showPowerChange } from "#uikit/rewards";
import { DetailTab } from "../detail/DetailTab";
import { burst } from "../skills/unlockBurst";
import type prefab from "./HeroDetailDialog_Skin.prefab";
import { gainsOf, type Look, looksOf } from "./looks";

/** States of a skin. */
const [WRAPPED, READY] = [2, 3];
/** Of a card with the gap behind it, and of both ends. */
const [PITCH, ENDS, WIDEST] = [208, 8, 664];

/** What the hero wears, and could wear; a tap tries it on. */
export class HeroDetailDialog_Skin extends DetailTab<typeof prefab> {
  /**
   * The hero drawn last; 0 before the first draw, so that draw starts with the worn skin.
   */
  private heroId = 0;
  private chosen = 0;

  protected override draw(): void {
    const { ui } = this;
    const { view } = this.inData;
    const looks = looksOf(view.heroId);
    const worn = getModel("HeroesModel").getDataById(view.heroId)!.skinId;
    // Must come before heroId is updated. Another hero resets the choice to what is worn; drawing
    // the same hero again keeps what is being tried on.
    if (this.heroId !== view.heroId) this.chosen = worn;
    this.heroId = view.heroId;
    // Cards are 188 wide with 20 between and 14 at both ends, which makes 208 for each and 8 over.
    // Two cards take 424; four would take 840 and are held at 664.
    ui.looks.node.replace({ w: Math.min(looks.length * PITCH + ENDS, WIDEST) });
    this.showCards(looks, worn);
    // Falls back on the own clothes, which are first in the list, so there is a look to show in
    // any case.
    const look = looks.find(({ skinId }) => skinId === this.chosen) ?? looks[0]!;
    ui.title.text = look.name;
    ui.title.style = `q${look.quality as 1}`;
    ui.tips.onTap(() =>
      ShowHintView("globalPrefab", "Wd5_7_small", ui.tips.node, HintSide.Below, { desc: "SKIN_IIUSTRATION" }),
    );
    ui.note.text = this.noteOn(look.skinId);
    ui.gains.show(gainsOf(look), ({ gain }, stat) => gain.show(stat));
    this.showAction(look, worn);
  }
  /** Of somebody who isn't there all clothes are out of reach. */
  private stateOf(skinId: number): number {
    const heroes = getModel("HeroesModel");
    return heroes.ifHaveHero(this.heroId) ? heroes.getHeroSkinState(skinId) : 0;
  }
  private showCards(looks: readonly Look[], worn: number): void {
    this.ui.looks.show(
      looks,
      (cell, { skinId, name, quality, art }) => {
        const state = this.stateOf(skinId);
        cell.card.pic = `tex/ui/card/${quality}`;
        cell.bust.pic = `tex/ui/heroCard/${tab.heroArt[art]!.art}`;
        cell.name.text = name;
        cell.chosen.visible = skinId === this.chosen;
        cell.veil.visible = state < READY;
        // What is there, though wrapped, shows through.
        cell.veil.node.opacity = state === WRAPPED ? 110 : 255;
        cell.worn.visible = state === READY && skinId === worn;
        cell.red.show(state === WRAPPED);
      },
      {
        // The choice is set before drawing again, since draw takes the chosen frame, the details
        // and the button from it.
        card: ({ skinId, art }) => {
          this.chosen = skinId;
          this.inData.view.setSelectHeroArt?.(this.heroId, tab.heroArt[art]!);
          this.draw();
        },
      },
    );
  }
  private noteOn(skinId: number): string {
    // The own clothes have id 0 and no row in tab.skin, so they must be answered before the lookup
    // at the end.
    if (!skinId) return I18N("洗得最勤的一套");
    const state = this.stateOf(skinId);
    if (state === WRAPPED) return I18N("还没拆包装");
    return state === READY ? I18N("给全队加成") : Lang(tab.skin[skinId]!.tips);
  }
  private showAction({ skinId }: Look, worn: number): void {
    const { action } = this.ui;
    const state = this.stateOf(skinId);
    const isWorn = state === READY && skinId === worn;
    const text = isWorn ? I18N("穿戴中") : Lang(state === READY ? "SKIN_BUTTON_USE" : "SKIN_BUTTON_ACTIVATE");
    // A button that isn't "enough" still has an answer: the tap below tells why nothing happens.
    action.show({ text, enough: state >= WRAPPED && !isWorn, red: state === WRAPPED });
    action.onTap(() => {
      // State 0 has to be asked first, as it is also below WRAPPED and would otherwise get the
      // skin's own tip.
      if (!state) ShowTips(Lang("SKIN_HERO_UNGOTTEN"));
      else if (state === WRAPPED) this.unwrap(skinId);
      else if (state < WRAPPED) ShowTips(Lang(tab.skin[skinId]!.tips));
      else if (isWorn) ShowTips(Lang("SKIN_WEARED_TIPS"));
      else ask("HeroesServer", "BindSkin", { heroId: this.heroId, skinId });
    });
  }
  private unwrap(skinId: number): void {
    // Unwrapping doesn't put the skin on; that takes another tap, which sends BindSkin. The burst
    // and the change of power wait for the server's answer.
    ask("HeroesServer", "ActiveSkin", { skinId }, () => {
      burst(this.ui.title.node);
      showPowerChange();
    });
  }
}
