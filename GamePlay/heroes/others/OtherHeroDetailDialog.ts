/*
 * Shows one hero from the team that OtherPlayerModel holds, and lets the arrows step through that
 * team. Opening and turning both end in refresh, which reads the hero anew and fills the whole
 * page from it. That model must hold the player before the page opens, since without a hero
 * refresh leaves the page unfilled.
 */
import { BaseView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { itemLook } from "#uikit/icons/itemLook";
import { setPowerNumberShow } from "#uikit/numbers";
import { BattleAttr } from "../../battle/sim/enums";
import { OWN_ITEM } from "../../gear/equipment/cardList";
import { gearPicture } from "../../gear/equipment/gearLook";
import { rideName, single } from "../../gear/vehicles/vehicleLook";
import { belongings } from "../detail/belongings";
import { showPerson } from "../detail/showPerson";
import { skillsOf, statsOf } from "../levels/sheetLook";
import { stageLevel, topLevel } from "../rules/growthRules";
import type prefab from "./OtherHeroDetailDialog.prefab";

export interface OtherHero {
  /** One of the team of the player whom OtherPlayerModel holds. */
  id: number;
  /** When the player leaves by the way back. */
  closeCall?: () => void;
}

/** A hero of somebody else's team, to look at; the arrows lead to the others. */
export class OtherHeroDetailDialog extends BaseView<typeof prefab, OtherHero> {
  /**
   * Starts as the hero asked for and moves with the arrows; inData keeps the first one.
   */
  private heroId = 0;

  override oninit(): void {
    const { ui } = this;
    this.heroId = this.inData.id;
    ui.left.onTap(() => this.turn(-1));
    ui.right.onTap(() => this.turn(1));
    ui.close.onTap(() => {
      this.inData.closeCall?.();
      this.close();
    });
    this.refresh();
  }
  private get team(): number[] {
    return getModel("OtherPlayerModel")
      .getTeam()
      .map(({ heroId }) => heroId);
  }
  private turn(by: 1 | -1): void {
    // Past either end the lookup gives undefined and the hero stays: in a team of three, index 2 +
    // 1 finds nobody.
    this.heroId = this.team[this.team.indexOf(this.heroId) + by] ?? this.heroId;
    this.refresh();
  }

  private refresh(): void {
    const { ui, team } = this;
    const other = getModel("OtherPlayerModel");
    const hero = other.getHeroDataById(this.heroId);
    if (!hero) return;
    const at = team.indexOf(this.heroId);
    ui.left.visible = at > 0;
    ui.right.visible = at < team.length - 1;
    showPerson(ui, hero, getModel("HeroesModel").getHeroArtByHeroId(hero.id, 2, hero.skinId)!.art);
    ui.power.show(hero.power);
    const vehicle = other.getBookItemByUuid(hero.bookId);
    // Hidden rather than skipped, because the same page may have shown the previous hero's
    // vehicle.
    ui.ride.visible = !!vehicle;
    if (vehicle) {
      ui.rideThing.show({ ...itemLook(single(vehicle)), stars: undefined });
      ui.rideName.text = rideName(vehicle.id);
    }
    const item = belongings[OWN_ITEM]?.ofOther?.(hero);
    ui.own.visible = !!item;
    if (item) {
      ui.ownThing.show({ icon: item.icon, quality: item.quality });
      ui.ownName.text = item.name;
    }
    // Computed once for both the stats and the worth of the gear, so the two rest on the same
    // bonuses.
    const panel = other.getOtherPlayerHeroBaseAttr(hero);
    const { stage, level } = hero;
    // The cap is never below the level: level 60 in a stage that ends at 50 shows 60. Where
    // stageLevel has no answer, topLevel stands in.
    ui.sheet.show({
      stage,
      level,
      stageLevel: Math.max(level, stageLevel("hero", stage) ?? topLevel()),
      stats: statsOf(panel),
      skillTitle: I18N("技能"),
      skills: skillsOf(hero),
      gift: "",
    });
    ui.gear.show(other.getEquipAttr(hero, panel), (cell, { id, level, quality, attr }) => {
      cell.piece.show({ icon: gearPicture(id, quality), quality, level });
      // Worth is the piece's attack, or its health where attack is 0 or absent.
      cell.worth.text = `+${setPowerNumberShow(attr[BattleAttr._atk_]! || attr[BattleAttr._hp_]!)}`;
    });
  }
}
