// The shop behind the diamonds' plus: a tab for each kind of offer. Each feature adds its own.
import type { Picture } from "#content/pictures.gen";
import type { Models, View, Views } from "#main/registry";
import type { Red } from "#uikit/pieces/small";

/** What a tab's layer is given. */
export interface ShopData {
  /** The first one to show. */
  tabIndex?: number;
  /** The VIP level whose page comes first. */
  jumpLevel?: number;
}
type LayerName = { [K in keyof Views]: View<K> extends { group: "recharge" } ? K : never }[keyof Views];

export interface ShopTab {
  layer: LayerName;
  name(): string;
  icon(): Picture;
  /** There is something behind it now; always, when nothing is said. */
  isOpen?(): boolean;
  red(): Red;
  /** Their changes can change that. */
  models: readonly (keyof Models)[];
}
/** From left to right. */
export const ShopPlace = { Vip: 1, Diamonds: 2, Packs: 3, Videos: 4 } as const;

const tabs: { [place: number]: ShopTab } = {};
/** The models of all tabs: whoever shows their red dots listens to these. */
export const shopModels: (keyof Models)[] = ["ActivityModel", "BattleModel", "UserModel"];

export function addShopTab(place: number, tab: ShopTab): void {
  tabs[place] = tab;
  for (const model of tab.models) if (!shopModels.includes(model)) shopModels.push(model);
}
export const shopTab = (place: number): ShopTab | undefined => tabs[place];
export const openShopTabs = (): number[] =>
  Object.keys(tabs)
    .map(Number)
    .filter((place) => tabs[place]!.isOpen?.() ?? true);
/** Something waits behind one of them. */
export const shopRed = (): boolean => openShopTabs().some((place) => !!tabs[place]!.red());
