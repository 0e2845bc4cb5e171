import type { Table } from "#content/tab";
import { table } from "#content/table";

/** How a house looks from some floor on. */
export interface StreetThing {
  name: string;
  /** Its pictures: tex/city/<art>/… */
  art: string;
  /** What has come onto its roof: tex/city/roof/<more>. */
  more?: string;
}

declare module "#content/tab" {
  interface Tables {
    streetThing: Table<StreetThing>;
  }
}

const houses: { [house: number]: [name: string, art: string] } = {
  101: ["面碗楼", "noodles"],
  102: ["蒸笼塔", "buns"],
  103: ["奶茶熊", "tea"],

  201: ["爆米花楼", "popcorn"],
  202: ["冰棍公寓", "lollies"],
  203: ["饭团屋", "rice"],

  301: ["汉堡塔", "burger"],
  302: ["薯条楼", "fries"],
  303: ["热狗大厦", "hotdog"],

  401: ["松饼塔", "pancakes"],
  402: ["吐司楼", "toast"],
  403: ["鸡蛋公寓", "eggs"],
  404: ["咖啡塔", "coffee"],

  501: ["蛋糕宫", "cake"],
  502: ["甜甜圈塔", "donuts"],
  503: ["冰淇淋塔", "icecream"],
  504: ["布丁楼", "pudding"],
};
/** First the house alone. */
const roofs = [undefined, "lamps", "flag"];

export default table<StreetThing>(
  Object.fromEntries(
    Object.entries(houses).flatMap(([house, [name, art]]) =>
      roofs.map((more, i) => [10 * Number(house) + i, { name, art, more }]),
    ),
  ),
);
