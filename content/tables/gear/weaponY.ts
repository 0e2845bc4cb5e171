import { attr } from "#content/attr";
import { CHILI_OIL } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** Vehicles that heroes ride. Lists by star start with the first. */
export interface Vehicle {
  name: string;
  des: string;
  /** Its picture: tex/ui/item/<icon>, and large below tex/ride/. */
  icon: string;
  /** Colour as an item, 3 to 7; and its quality among vehicles, 1 to 5. */
  color: number;
  qu: number;
  /** What levels raise: 1 attack, 2 hit points, 3 both. */
  lx: 1 | 2 | 3;
  /** Fresh copies that raise a star to the next one; the last star has none. */
  starUp: number[];
  /** What taking it apart yields beside all that was spent on it. */
  bre?: Price[];
  /** Attributes, and for each star their values in the same order. */
  attr: number[];
  attrN: number[][];
  /** Per mille of attack and hit points, by star. */
  atkUp?: number[];
  hpUp?: number[];
  /** Its skill by star, a skillBase row; 0 while it has none. */
  effect: number[];
  /** Power by star: as it stands, and in per mille of the hero's, which counts by job. */
  sc: number[];
  scAc: number[];
  scJob: number[];
}

declare module "#content/tab" {
  interface Tables {
    weaponY: Table<Vehicle>;
  }
}

const STARS = 6;
const byStar = (step: number): number[] => Array.from({ length: STARS }, (_, i) => step * (i + 1));
/** From which star on vehicles of a quality have their skill. */
const skillFrom = [4, 2, 1, 1, 1];
/** Who attacks gains most from attack, who stands in front from hit points. */
const jobs = { 1: [0.7, 1.2, 1.2, 0.9], 2: [1.3, 0.9, 0.7, 1.1], 3: [1, 1, 1, 1] };

function vehicle(
  [name, icon, des]: [name: string, icon: string, des: string],
  color: number,
  lx: Vehicle["lx"],
  attribute: number,
  skill: number,
): Vehicle {
  const qu = color - 2;
  const share = byStar(10 * (qu + 1));
  return {
    name,
    icon,
    des,
    color,
    qu,
    lx,
    starUp: [1, 1, 2, 2, 3],
    bre: [[CHILI_OIL, 10 * 2 ** (qu - 1)]],
    attr: [attribute],
    attrN: byStar(5 * qu).map((value) => [value]),
    atkUp: lx === 2 ? undefined : share,
    hpUp: lx === 1 ? undefined : share,
    effect: share.map((_, i) => (i + 1 < skillFrom[qu - 1]! ? 0 : skill)),
    sc: byStar(40 * qu),
    scAc: lx === 3 ? share : share.map((value) => value / 2),
    scJob: jobs[lx],
  };
}

export default table<Vehicle>({
  107001: vehicle(["电驴", "zapDonkey", "充一次电跑一整天。充电要两天。"], 5, 1, attr.crit, 2001),
  107002: vehicle(["三轮车", "trike", "能装下一台冰箱。冰箱不太乐意。"], 4, 2, attr.guard, 2002),
  107003: vehicle(["滑板", "skateboard", "刹车靠墙，转弯靠叫。"], 3, 1, attr.dodge, 2003),
  107004: vehicle(["共享单车", "rentalBike", "骑多久都行，它自己会还。"], 3, 2, attr.hit, 2004),
  107005: vehicle(["拖拉机", "tractor", "慢是慢，可是谁也不敢超。"], 5, 3, attr.damage, 2005),
  107006: vehicle(["摇摇马", "rockingHorse", "投一个币，它就唱歌。不投也唱。"], 4, 3, attr.heal, 2011),
  107007: vehicle(["火箭浴缸", "rocketTub", "三秒到对街。毛巾请自备。"], 6, 1, attr.critDamage, 2012),
  107008: vehicle(["冰淇淋车", "iceCreamVan", "听见音乐，连敌人都来排队。"], 6, 2, attr.beHeal, 2013),
  107009: vehicle(["外卖飞碟", "flyingSaucer", "四十分钟送到。从火星算起。"], 7, 1, attr.finalDamage, 2014),
  107010: vehicle(["龙舟", "dragonBoat", "没有水也划，大家喊得响就行。"], 7, 3, attr.finalGuard, 2015),
});
