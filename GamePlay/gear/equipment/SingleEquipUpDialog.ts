/*
 * Shows one piece and offers its next step, levels or a quality. Drawing works out a single offer
 * from the piece, the lord's level and the items in the bag; the stat preview, the button and its
 * tap come from that same offer, so they can't disagree. A step that can be paid becomes a server
 * request, and nothing is changed locally. A quality goes through a confirming dialog first.
 */
import { attr } from "#content/attr";
import { tab } from "#content/tab";
import { BaseDialog, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { HeroesUtils } from "#shared/HeroesUtils";
import { itemPicture } from "#uikit/icons/itemLook";
import type { Offer } from "#uikit/pieces/CostButton";
import { showMissing } from "#uikit/popups/items/showMissing";
import { showPowerChange } from "#uikit/rewards";
import type { HeroRecord } from "../../heroes/models/records";
import { EQUIP_ITEM, type Equip, isTop, levelBatch, levelRoom, nextQualityLevel, qualityCost } from "./equipRules";
import { gearPicture } from "./gearLook";
import { tellOfMaster } from "./raiseSeat";
import type prefab from "./SingleEquipUpDialog.prefab";

export interface PieceAsked {
  heroId: number;
  /** The piece's place, from 0, and its number there. */
  index: number;
  equipGridId: number;
  /** The seat whose pieces the hero wears. */
  gridId: number;
  equips: readonly Equip[];
}

const icons: { [attribute: number]: string } = { [attr.atk]: "tex/ui/icon/fight", [attr.hp]: "tex/ui/icon/heart" };

/** One piece of equipment: so many levels for so much, or the next quality. */
export class SingleEquipUpDialog extends BaseDialog<typeof prefab, PieceAsked> {
  override oninit(): void {
    // Both models matter: level and quality come from one, the item count that decides the button
    // from the other.
    this.keepDrawn(() => this.draw(), "HeroesModel", "ItemModel");
  }
  private get hero(): HeroRecord {
    return getModel("HeroesModel").getDataById(this.inData.heroId)!;
  }
  /**
   * Looked up by id first; the position serves when no piece has that id.
   */
  private get piece(): Equip {
    const { equips } = this.hero;
    return equips.find(({ id }) => id === this.inData.equipGridId) ?? equips[this.inData.index]!;
  }

  private draw(): void {
    const { ui, hero, piece } = this;
    const { level, quality } = piece;
    const heroes = getModel("HeroesModel");
    const weapon = heroes.getHeroEquipId(hero).equips[this.inData.index]!.id;
    ui.tile.pic = `tex/ui/cell/${quality}`;
    ui.thing.pic = gearPicture(weapon, quality);
    ui.title.text = Lang(tab.weapon[weapon]!.name);
    ui.quality.text = HeroesUtils.qualityName(quality);
    ui.quality.style = `q${quality as 1}`;
    // The bar fills towards the level where a quality is due: level 4 of quality 1 reads 4/10. At
    // the top there is no such level, so the piece's own is used and the bar is full.
    const cap = nextQualityLevel(piece);
    ui.level.show(level, cap, `${I18N("等级")} ${level}/${cap}`);
    const offer = this.offer();
    this.showWorth(offer.next);
    ui.extras.show(this.extras(), (cell, [what, percent]) => {
      cell.what.text = what;
      cell.worth.text = `+${percent}%`;
    });
    ui.raise.visible = !isTop(piece);
    ui.full.visible = isTop(piece);
    ui.raise.show(offer);
    ui.raise.onTap(offer.tap);
  }
  /**
   * Gets the gain by having the model compute a copy of the hero with one piece replaced, so the
   * preview follows the same formula as the real value. Without a next step there is no second
   * number.
   */
  private showWorth(next: Equip | undefined): void {
    const { hero } = this;
    const { index } = this.inData;
    const heroes = getModel("HeroesModel");
    const worth = (equips: HeroRecord["equips"]) => heroes.getEquipAttr({ ...hero, equips }).weaponSingle[index]!;
    const now = worth(hero.equips);
    const attribute = now.findIndex((value) => value > 0);
    const raised = next && worth(hero.equips.map((piece, i) => (i === index ? next : piece)));
    this.ui.stat.show({
      icon: icons[attribute] ?? "tex/ui/icon/fight",
      name: Lang(tab.attrDes[attribute]?.name ?? ""),
      value: `+${now[attribute] ?? 0}`,
      next: raised && `+${raised[attribute]}`,
    });
  }
  /** What makes every piece of this hero worth more: the badge and the hero's stars. */
  private extras(): [what: string, percent: number][] {
    const { hero } = this;
    const { attr: bonus, masterLev } = getModel("HeroesModel").getEquipMasterData(hero);
    const badge = bonus.map(([attribute, percent]): [string, number] => [
      `${I18N("大师")} ${masterLev} · ${Lang(tab.attrDes[attribute]!.name)}`,
      percent,
    ]);
    // ac counts tenths of a percent, and the rest is cut off: 155 would show as 15.
    return [...badge, [I18N("英雄星级加成"), Math.trunc((tab.heroStar[hero.star]?.ac ?? 0) / 10)]];
  }

  /**
   * The order of the cases matters. A due quality leaves no room for levels, so asking for room
   * first would blame the lord's level for it. After that, no room means that the lord is in the
   * way, or that the piece is at its top, where draw hides the button.
   */
  private offer(): Offer & { next?: Equip; tap: () => void } {
    const { piece } = this;
    const lordLevel = getModel("HeroesModel").getData().laird.level;
    const have = getModel("ItemModel").getCountByItemId(EQUIP_ITEM);
    const icon = itemPicture(EQUIP_ITEM);
    const quality = qualityCost(piece);
    const missing = () => showMissing(EQUIP_ITEM);
    if (quality !== undefined) {
      const enough = have >= quality;
      const next = { ...piece, quality: piece.quality + 1 };
      const tap = enough ? () => this.askForQuality() : missing;
      return { text: I18N("升品"), icon, cost: quality, enough, color: enough ? "second" : "off", next, tap };
    }
    // The largest batch that fits both room and stock: from level 4 towards 10, 5 levels; then
    // from 9 a single one. If not even one can be paid, its price is still offered, and the tap
    // shows what is missing.
    const { levels, cost } = levelBatch(piece, lordLevel, have);
    const text = levels > 1 ? format(I18N("升{0}级"), levels) : I18N("升级");
    if (!levelRoom(piece, lordLevel))
      return { text, why: I18N("店长先升级"), color: "off", tap: () => ShowTips(I18N("装备等级不能超过店长")) };
    const enough = have >= cost;
    const next = { ...piece, level: piece.level + levels };
    return { text, icon, cost, enough, next, tap: enough ? () => this.levelUp(levels) : missing };
  }
  private get request() {
    const { gridId, equipGridId: equipId } = this.inData;
    return { gridId, equipId };
  }
  private levelUp(count: number): void {
    ask("EquipServer", "Upgrade", { ...this.request, count }, () => showPowerChange());
  }
  private askForQuality(): void {
    const { heroId, index } = this.inData;
    const heroes = getModel("HeroesModel");
    const callBack = () => {
      // Taken before the request, since afterwards the model may already hold the new quality; the
      // hero is read again for the comparison.
      const before = heroes.getEquipMasterData(this.hero);
      ask("EquipServer", "UpQuality", this.request, () => tellOfMaster(before, heroes.getEquipMasterData(this.hero)));
    };
    ShowDialog("equipView", "EquipUpQuConfirmDialog", { heroId, index, callBack });
  }
}
