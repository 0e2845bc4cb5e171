/*
 * Builds a long list of made-up items by cycling through seven goods, so that the same row holds
 * the same item on each load.
 */
import type { ItemLook } from "#uikit/pieces/cells";

export const kinds = ["", "material", "piece", "gift"] as const;
export interface ShowcaseItem extends ItemLook {
  name: string;
  kind: (typeof kinds)[number];
}

const goods: readonly [name: string, icon: string, kind: ShowcaseItem["kind"]][] = [
  ["大号螺丝", "bolt", "material"],
  ["珍珠奶茶", "tea", "gift"],
  ["老师傅的锤子", "hammer", "material"],
  ["拼图碎片", "puzzle", "piece"],
  ["豪华汉堡", "burger", "gift"],
  ["掉漆的皇冠", "crown", "piece"],
  ["万能钥匙", "key", "gift"],
];
const ROWS = 10_000;

/** A bag of ten thousand things, to scroll through. */
export const stock: readonly ShowcaseItem[] = Array.from({ length: ROWS }, (_, i) => {
  // Adding i / 7 shifts the goods by one every seven rows; otherwise name and quality would both
  // hang on i % 7. Rows 0 and 7 both have quality 1, but take goods 0 and 1.
  const [name, icon, kind] = goods[(i * 5 + Math.floor(i / 7)) % goods.length]!;
  return {
    name,
    kind,
    icon: `tex/ui/item/${icon}`,
    quality: (i % 7) + 1,
    count: 1 + ((i * 37) % 12_000),
    red: i % 31 === 0,
  };
});
