import type { ShopType } from "#content/tables/shops/shopType";

/** Shops of the street, the newest first; those that stand elsewhere are not among them. */
export const tabOrder = (shops: readonly ShopType[]): ShopType[] =>
  shops.filter(({ type }) => type !== 1).sort((a, b) => b.id - a.id);
/** As they stand below each other. */
export const streetOrder = (shops: readonly ShopType[]): ShopType[] => tabOrder(shops).reverse();
