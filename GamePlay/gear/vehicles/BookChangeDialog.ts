import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { updateItem } from "#uikit/IconUtils";
import { heroFacePath } from "#uikit/icons/faceLook";
import { showPowerChange } from "#uikit/rewards";
import type prefab from "./BookChangeDialog.prefab";
import type { VehicleRecord } from "./BookRecords";
import { levelAndStar, showBonuses } from "./showBonuses";
import { nameStyle, rideName, single, skillName, skillOrPromise } from "./vehicleLook";

export interface Choice {
  itemData: VehicleRecord;
  /** Who takes it, and the vehicle that this hero has now. */
  heroId: number;
  bookUuid?: string;
  bindCallBack: () => void;
}

/** A vehicle for a hero; whoever rides it now gets the other one. */
export class BookChangeDialog extends BaseDialog<typeof prefab, Choice> {
  override oninit(): void {
    const { ui } = this;
    const { itemData, heroId } = this.inData;
    const { id, star } = itemData;
    const holder = getModel("BookModel").getBookItemByUuid(itemData.uuid)?.heroId;
    ui.name.text = rideName(id);
    ui.name.style = nameStyle(id);
    updateItem(ui.ride, single(itemData));
    ui.holder.visible = ui.from.visible = !!holder;
    if (holder) ui.face.pic = faceOf(holder);
    ui.rider.pic = faceOf(heroId);
    showBonuses(ui.bonuses, levelAndStar(itemData, true));
    ui.skill.text = skillName(id, star);
    ui.words.text = skillOrPromise(id, star);
    ui.go.text = I18N(holder ? "互换" : "骑走");
    ui.cancel.onTap(() => this.close());
    ui.go.onTap(() => this.take(holder));
  }
  private take(holder: number | null | undefined): void {
    const { itemData, heroId, bindCallBack } = this.inData;
    const done = () => {
      this.close();
      bindCallBack();
      showPowerChange();
    };
    if (holder) ask("HeroesServer", "ExchangeBiHeroBook", { newId: heroId, oldId: holder }, done);
    else ask("HeroesServer", "BindBook", { heroId, bUuid: itemData.uuid }, done);
  }
}

const faceOf = (heroId: number): string =>
  heroFacePath(heroId, getModel("HeroesModel").getHeroDataByHeroId(heroId)?.skinId);
