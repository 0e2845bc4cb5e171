import type { Sprite } from "#engine/Sprite";
import type { Label } from "#engine/text";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { IconUtils } from "#uikit/IconUtils";
import type { ItemCell } from "#uikit/pieces/cells";
import type { Several } from "#uikit/pieces/Several";

interface Parts {
  title: Label;
  houses: Several<{ card: Sprite }>;
  product: ItemCell;
}
/** Its name, its houses and what it makes. */
export function showStreet({ title, houses, product }: Parts, street: number): void {
  const model = getModel("CityBuildModel");
  const regionId = model.getRegionIdByStreetId(street);
  title.text = I18N(model.getRegionName(street));
  houses.show(model.getRegionFacs(regionId), ({ card }, house) => {
    card.pic = `tex/city/${model.getThingCfgById(model.getCurrShwoThing(street, house)!)!.art}/card`;
  });
  const [itemId] = model.getRegionCfgById(regionId)!.produceBase;
  IconUtils.updateItem(product, { itemId, click: 2 });
}
