/*
 * Shows one vehicle in full: either an owned record, looked up in BookModel by uuid, or a kind of
 * which just the id is given. oninit draws both the same way from id, star and level; the row of
 * steps appears, and offerSteps wires it, just for an owned one. Each step closes this dialog
 * before it opens the next screen.
 */
import { BaseDialog, ShowDialog, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import type { VehicleRecord } from "./BookRecords";
import type prefab from "./BookViewDetailDialog.prefab";
import { levelAndStar, showBonuses } from "./showBonuses";
import { nameStyle, rideName, ridePicture, skillName, skillOrPromise } from "./vehicleLook";
import { kindOf, levelCap } from "./vehicleRules";

/** One's own vehicle, or a kind as it comes out of the box. */
export interface VehicleAsked {
  itemData: Partial<VehicleRecord> & { itemId?: number };
  isMine: boolean;
}

/** What a vehicle is and can, and everything that can be done with it. */
export class BookViewDetailDialog extends BaseDialog<typeof prefab, VehicleAsked> {
  override preloadResList = ["tex/ride/garage"];

  override oninit(): void {
    const { ui } = this;
    const { itemData, isMine } = this.inData;
    const book = getModel("BookModel");
    const own = isMine ? book.getBookItemByUuid(itemData.uuid!) : null;
    // A kind is drawn at star 1 and level 1, so its level reads 1/10. Either `id` or `itemId` must
    // be given, and `id` wins.
    const { id, star, level } = own ?? { id: itemData.id ?? itemData.itemId!, star: 1, level: 1 };
    ui.title.text = rideName(id);
    ui.ride.show(ridePicture(id));
    ui.stars.show(star);
    ui.level.show(level, levelCap(star), `${I18N("等级")} ${level}/${levelCap(star)}`);
    ui.about.text = I18N(kindOf(id).des);
    showBonuses(ui.bonuses, levelAndStar({ id, star, level }));
    ui.skill.text = skillName(id, star);
    ui.skill.style = nameStyle(id);
    ui.words.text = skillOrPromise(id, star);
    ui.steps.visible = !!own;
    if (own) this.offerSteps(own);
  }
  private offerSteps(own: VehicleRecord): void {
    const { change, again, starUp, levelUp } = this.ui;
    const { uuid, heroId, star, level } = own;
    const book = getModel("BookModel");
    // Wraps a step: the inner function runs on the tap, not while the buttons are wired.
    const leave = (then: () => void) => () => {
      this.close();
      then();
    };
    starUp.red = book.checkCanUpByUuid(uuid);
    starUp.onTap(leave(() => ShowDialog("bookView", "BookUpStarDialog", { itemData: own, showReBtn: true })));
    levelUp.red = book.checkCanUpLevel(uuid);
    levelUp.onTap(leave(() => ShowDialog("bookView", "BookUpLevelDialog", { itemData: own })));
    // At star 1 and level 1 there is nothing to give back, and the server refuses a rebirth.
    again.visible = star > 1 || level > 1;
    again.onTap(leave(() => ShowDialog("bookView", "BookRecycleDialog", { itemData: own })));
    // Shown just while somebody rides it, which is what `heroId!` below relies on.
    change.visible = !!heroId;
    change.onTap(leave(() => ShowView("bookView", "BookListView", { heroId: heroId!, bookUuid: uuid })));
  }
}
