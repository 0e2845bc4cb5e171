import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { HeroBase } from "#content/tables/heroes/heroBase";
import heroBase from "#content/tables/heroes/heroBase";

/** Everything that lies in the bag. */
export interface Item {
  name: string;
  des: string;
  /** Its picture: tex/ui/item/<icon>. Fragments show who or what they make. */
  icon: string;
  /** Quality, 1 to 7. */
  color: number;
  /** Tab of the bag: 0 other, 1 items, 2 heroes, 4 materials, 6 exclusive items. */
  label: 0 | 1 | 2 | 4 | 6;
  /** It can be used from the bag: a row of itemGift says what happens. */
  use?: 1;
  /** More of it is news, until the player has looked at that tab. */
  pres?: 1;
  /** What the player may have that gives this one, the best first in each group. */
  fastUse?: number[][];
  /** Packs that hold it, rows of cashGift, in such groups, too. */
  fastCash?: number[][];
  /** Features where it can be found, rows of systemOpen: with a way there, and only named. */
  get?: number[];
  get1?: number[];
  /** Activities that give it: [mainIcon, activity]. */
  jumpA?: [mainIcon: number, activity?: number][];
  /** The feature that must be open to use it, a row of systemOpen. */
  condition?: number;
  /** What its fragments make. */
  hero?: number;
  mainGun?: number;
  treasure?: number;
  /** It bears the mark of a fragment. */
  subscript?: [1];
  /** Effects of something rare: under its cell, behind its picture and above it. */
  rare?: string[];
}

declare module "#content/tab" {
  interface Tables {
    item: Table<Item>;
  }
}

const thing = (name: string, icon: string, color: number, label: Item["label"], des: string): Item => ({
  name,
  des,
  icon,
  color,
  label,
});
const money = (name: string, icon: string, color: number, des: string) => thing(name, icon, color, 0, des);
const goods = (name: string, icon: string, color: number, des: string) => thing(name, icon, color, 1, des);
const material = (name: string, icon: string, color: number, des: string) => thing(name, icon, color, 4, des);
const box = (name: string, icon: string, color: number, des: string): Item => ({
  ...goods(name, icon, color, des),
  use: 1,
  pres: 1,
});

/** Where things are found: rows of systemOpen. */
const way = { chests: 107, idle: 105, tasks: 115, deeds: 116, street: 124 };
/** What can be opened when something is missing. */
const [PURSE, GROCERIES, MEALS] = [102001, 102002, [102003, 102005]];

const gunPart = (id: number, { name, qu, cn }: HeroBase): Item => ({
  ...thing(`${name}零件`, "gear", qu, 2, `凑齐 ${cn} 个，就能拼出一门${name}。说明书早丢了，全靠手感。`),
  mainGun: id,
  get: [way.chests],
});
const heroPart = (id: number, { name, qu, cn }: HeroBase): Item => ({
  ...thing(`${name}碎片`, "puzzle", qu, 2, `${name}的求职简历，撕成了好多片。凑齐 ${cn} 片就来上班，以后还能升星。`),
  hero: id,
  pres: 1,
  get: [way.street, way.chests],
});
/** Whoever can be owned has fragments. */
const fragments: { [id: number]: Item } = Object.fromEntries(
  (Object.entries(heroBase.rows) as [string, HeroBase][])
    .filter(([, hero]) => hero.is && hero.fr)
    .map(([id, hero]) => [hero.fr!, hero.type === 2 ? gunPart(Number(id), hero) : heroPart(Number(id), hero)]),
);
const vehicle = (name: string, color: number): Item => ({
  ...material(`${name}零件`, "gear", color, `凑齐 30 个，能攒出一辆${name}。跑不跑得动，得看运气。`),
  subscript: [1],
});
const rare = ["halo", "rays", "glints"];

export default table<Item>({
  1: {
    ...money("金币", "gold", 5, "街坊们一枚一枚花在店里的。听，叮当响！"),
    get: [way.idle, way.tasks],
    fastUse: [[PURSE], MEALS],
  },
  2: { ...money("钻石", "diamond", 4, "店长的私房钱，藏在米缸底下，千万别说出去。"), get: [way.tasks, way.deeds] },
  3: money("业绩", "trophy", 5, "又超额完成啦！涨工资的事，我们改天再聊。"),
  9: money("特权券", "pass", 6, "出示此券，排队的人会自动让开，还会对你点头。"),
  10: money("夜市币", "dice", 4, "只在夜市里好使。白天拿出来，人家当你玩弹珠。"),
  16: money("商会币", "flag", 4, "商会自己印的，会长的头像画得比本人瘦。"),

  100001: {
    ...material("进阶勋章", "medal", 6, "别在胸口，走路都带风。英雄和店长进阶都要用。"),
    get: [way.idle, way.tasks],
    fastUse: [[GROCERIES], MEALS],
    fastCash: [[1]],
  },
  100002: money("代金券", "envelope", 6, "当钱花，还不找零。背面写着：解释权归奶奶所有。"),
  100003: goods("提神奶茶", "tea", 3, "喝上一杯，全店手脚麻利，半小时内战斗加速。"),
  100004: goods("改名卡", "nameTag", 4, "换一块招牌要用一张。旧招牌可以拿来垫桌脚。"),
  100005: goods("大喇叭", "megaphone", 3, "喊一嗓子，整条街都听得见。请别在午休时用。"),
  100006: goods("挑战书", "letter", 5, "措辞非常客气，意思一点也不客气。"),
  100011: goods("地下街门票", "ticket", 4, "撕票口的大爷认票不认人，店长也一样。"),

  100101: material("大号螺丝", "bolt", 1, "拧哪儿都差半圈。装备强化全靠它。"),
  100102: material("老师傅的锤子", "hammer", 2, "敲三下，好了。敲第四下，又坏了。"),
  100103: material("活动扳手", "wrench", 3, "什么都能拧，包括瓶盖和隔壁老王的耳朵。"),
  100104: material("超能电池", "battery", 3, "续航三天三夜。第四天请自备。"),
  100105: { ...material("压箱底的皇冠", "crown", 6, "塑料的，但气势是真的。"), rare: ["", "", "glints"] },
  100106: material("耐火砖", "brick", 1, "盖店用的。有人说能拿来练功，别信。"),
  100107: material("万能海绵", "sponge", 1, "吸水，吸油，吸走一天的坏心情。"),
  100108: material("祖传秘方", "scroll", 4, "写着：适量，少许，看着办。"),
  100109: { ...material("彩虹钥匙", "key", 7, "能打开这条街上的任何一把锁，除了奶奶家的冰箱。"), rare },
  100110: material("开业花篮", "flower", 2, "祝生意兴隆。落款被风吹跑了。"),

  102001: box("一袋零钱", "purse", 2, "沉甸甸的，都是硬币。打开就归你。"),
  102002: box("杂货大礼箱", "box", 3, "里面有钱，有勋章，还有半包没吃完的瓜子。瓜子不算。"),
  102003: box("豪华盒饭", "bento", 5, "打开后全队吃饱，立刻拿到两小时的打工收入。"),
  102004: box("简历自选箱", "gift", 5, "三份简历挑一份。挑错了别怪人事，这店里没有人事。"),
  102005: box("员工盒饭", "bento", 3, "两荤一素，吃完加班，立刻拿到半小时的打工收入。"),

  ...fragments,

  113001: vehicle("电驴", 3),
  113002: vehicle("三轮车", 3),
  113003: vehicle("滑板", 4),
  113004: vehicle("共享单车", 2),
  113005: vehicle("拖拉机", 5),

  140001: goods("登塔票", "ticket", 4, "每层楼查一次票。过一会儿会自己长出来一张。"),
  140002: goods("金库门票", "pass", 5, "进去能搬多少搬多少。过一会儿会自己长出来一张。"),
  140003: goods("年会入场券", "letter", 5, "凭券抽奖，凭本事拿业绩。过一会儿会自己长出来一张。"),
  140004: goods("挖矿钻头", "pick", 3, "嗡嗡嗡。楼上邻居已经来敲过两次门了。"),
  140005: goods("开播卡", "camera", 4, "开播一次用一张。家人们，点点关注。"),
});
