/*
 * Shows the gear of one seated hero at a time and lets the player change, raise or reset it. The
 * shelf, the exchange and the drawing all work on `heroId`: a tap or a newcomer sets it and draws
 * again, and each drawing first checks that the hero still has a seat. The gear cards are kept by
 * a helper of their own, which is drawn along with the hero and scrolls the room when it needs to.
 */
import { tab } from "#content/tab";
import { layout } from "#engine/layout";
import { screen } from "#engine/screen";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { FormationType } from "#shared/FormationType";
import { HeroesUtils } from "#shared/HeroesUtils";
import { gotoFormation } from "#uikit/entries";
import { heroFacePath } from "#uikit/icons/faceLook";
import { setPowerNumberShow } from "#uikit/numbers";
import { exchangeInMainLine } from "../../heroes/exchange";
import { SubTab } from "../../heroes/SubTab";
import { goldAndGain, power } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import { cardRed } from "./cardList";
import type prefab from "./EquipMainLayer.prefab";
import { EQUIP_ITEM } from "./equipRules";
import { GearCards } from "./GearCards";
import { openMaster, openPiece } from "./openGear";
import { beginAgain, raiseSeat, seatOffer } from "./raiseSeat";

/** The dressing room: whoever is chosen on the shelf wears the gear of their seat. */
export class EquipMainLayer extends SubTab<typeof prefab> {
  override preloadResList = ["tex/gear/hook", "tex/gear/tool6"];
  protected readonly topBar: TopNodeData = {
    showNode: [power, goldAndGain, { type: 1, id: EQUIP_ITEM }],
    showStage: true,
  };
  /** Who is chosen; 0 for nobody. */
  heroId = 0;
  private cards!: GearCards;

  override oninit(): void {
    const { ui } = this;
    // Made before the base class has its turn, because `draw` relies on it.
    this.cards = new GearCards(this, [ui.ride, ui.own], (offset) => ui.room.scrollTo(offset));
    // The newcomer takes over the seat and becomes the chosen one, so the same seat's gear stays
    // in view.
    ui.swap.onTap(() => exchangeInMainLine(this.heroId, (newcomer) => this.choose(newcomer)));
    ui.again.onTap(() => beginAgain(this.heroId));
    ui.raise.onTap(() => raiseSeat(this, this.heroId, "WEAPONCANTOVERSHOPLV"));
    super.oninit();
    this.cards.tellNews();
  }
  override resize(): void {
    layout();
    // Heights count upwards from the middle of the screen. With a screen of 1600 and the layer's
    // upper edge at 650, `top` becomes 650 - 800 = -150, and the wall starts 150 above the layer,
    // at the screen's edge. The layout must be done first, or the edge would be an old one.
    this.ui.wall.node.replace({ top: this.node.toWorld(0, this.node.h / 2).y - screen.h / 2 });
  }
  override onShow(): void {
    super.onShow();
    this.cards.tellNews();
  }
  private choose(heroId: number): void {
    this.heroId = heroId;
    this.draw();
  }

  protected draw(): void {
    const { ui } = this;
    const heroes = getModel("HeroesModel");
    heroes.getHeroData();
    const team = HeroesUtils.seated();
    // Whoever lost the seat since the last drawing gives way to the first of the team, or to 0
    // when nobody is seated.
    if (!team.includes(this.heroId)) this.heroId = team[0] ?? 0;
    this.showTeam(team);
    ui.shelf.visible = ui.room.visible = ui.foot.visible = !!this.heroId;
    ui.nobody.visible = !this.heroId;
    // Ends here for an empty team, as everything below looks up the hero and relies on finding
    // one.
    if (!this.heroId)
      return ui.nobody.show(I18N("还没有人上阵，帽子都闲得发慌。"), I18N("布阵"), () =>
        gotoFormation(FormationType.PVE),
      );
    this.showHero();
    this.cards.show();
    // The note fills the place only while there is no card; `any` is asked after the cards are
    // drawn.
    ui.note.visible = !this.cards.any;
  }
  private showTeam(team: readonly number[]): void {
    const heroes = getModel("HeroesModel");
    this.ui.heroes.show(
      team,
      (cell, id) => {
        const { star, skinId, level } = heroes.getHeroDataByHeroId(id)!;
        cell.ring.visible = id === this.heroId;
        // One mark for two reasons: gear that can be raised, or news from the cards.
        const red = heroes.canRaiseGear(id) || cardRed(id);
        cell.face.show({ face: heroFacePath(id, skinId), quality: tab.heroBase[id]!.qu, stars: star, level, red });
      },
      { face: (id) => this.choose(id) },
    );
  }
  private showHero(): void {
    const { ui, heroId } = this;
    const heroes = getModel("HeroesModel");
    const hero = heroes.getDataById(heroId)!;
    // Drawing the gear also tells whether it has risen, and the wearer cheers only then. The cheer
    // follows the wearer's own drawing.
    const risen = ui.gear.show(hero, { piece: (i) => openPiece(heroId, i), badge: () => openMaster(heroId) });
    ui.wearer.show(heroes.getHeroArtByHeroId(heroId, 1)!.art, heroes.getHeroEquipId(hero).equips);
    if (risen) ui.wearer.cheer();
    ui.name.text = HeroesUtils.nameOf(heroId, hero.stage);
    ui.power.text = setPowerNumberShow(getModel("FormationModel").getPveGridPowerByHeroId(heroId) ?? 0);
    ui.raise.show(seatOffer(heroId));
  }
}
