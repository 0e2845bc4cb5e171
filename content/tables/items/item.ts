/*
 * Builds one table of items from two sources: rows written out by number, and pieces worked out
 * from the tables of heroes, vehicles, treasures and streamers. Small builders fill in what rows
 * of one kind have in common, and a row spreads the builder's result and then adds or replaces
 * fields. All of this runs once, when the module loads, so the imported tables must be complete by
 * then. The four groups of pieces are ready before the table at the end spreads them in among the
 * written rows, and there the later of two equal keys wins.
 */
import { pieceOf } from "#content/streamers";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Vehicle } from "#content/tables/gear/weaponY";
import weaponY from "#content/tables/gear/weaponY";
import type { HeroBase } from "#content/tables/heroes/heroBase";
import heroBase from "#content/tables/heroes/heroBase";
import type { Vtuber } from "#content/tables/streamers/vtuber";
import vtuber from "#content/tables/streamers/vtuber";
import type { Treasure } from "#content/tables/treasures/treasure";
import treasure from "#content/tables/treasures/treasure";

/** Everything that lies in the bag. */
export interface Item {
  /**
   * For pieces it is put together from the owner's name and an ending, so renaming a hero,
   * vehicle, treasure or streamer renames its pieces as well.
   */
  name: string;
  /**
   * Texts of pieces quote how many are needed. For heroes, guns and treasures the number comes
   * from their row; for vehicles the 30 is written into the text.
   */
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
  /** Where much of it is shown at once, a cell holds so many. */
  stack?: number;
  /** What its fragments make. */
  hero?: number;
  /**
   * A row of heroBase with type 2. Other types fill `hero` instead, so a piece from that table
   * carries one of the two.
   */
  mainGun?: number;
  /**
   * The treasure's own id, which differs in role from the key of this row: the key is the
   * treasure's `fr`.
   */
  treasure?: number;
  /**
   * The streamer's id; the key of the row is what pieceOf makes of that id.
   */
  streamer?: number;
  /** It bears the mark of a fragment. */
  subscript?: [1];
  /** Effects of something rare: under its cell, behind its picture and above it. */
  rare?: string[];
}

/**
 * Merges the row type into the Tables interface of tab under the name item. It exists for the type
 * checker and leaves nothing behind at run time.
 */
declare module "#content/tab" {
  interface Tables {
    item: Table<Item>;
  }
}

/**
 * The base of the other builders. It sets the five required fields and leaves the optional ones
 * out, so a caller adds just what applies. The text comes last among the arguments but second in
 * the row; as four of the five are strings or numbers, swapping name and icon would still compile.
 */
const thing = (name: string, icon: string, color: number, label: Item["label"], des: string): Item => ({
  name,
  des,
  icon,
  color,
  label,
});
/**
 * Label 0 puts a row under "other", and that is all it decides. Besides currencies it serves rows
 * such as the chests of the guild war, 200005 and 200006.
 */
const money = (name: string, icon: string, color: number, des: string) => thing(name, icon, color, 0, des);
/**
 * Tab 1. box and envelope build on it, so what they make lies in the same tab.
 */
const goods = (name: string, icon: string, color: number, des: string) => thing(name, icon, color, 1, des);
/**
 * Tab 4. The pieces of vehicles, treasures and streamers come through here, while those of heroes
 * and guns call thing with tab 2 directly.
 */
const material = (name: string, icon: string, color: number, des: string) => thing(name, icon, color, 4, des);
/**
 * Tab 6, with the bosses as the one place to find it. `way` is declared further down, which works
 * because the body reads it only when called from the table at the end; a call placed above that
 * declaration would throw a ReferenceError.
 */
const ownItem = (name: string, icon: string, color: number, des: string): Item => ({
  ...thing(name, icon, color, 6, des),
  get: [way.bosses],
});
/**
 * Tab 1, usable, and announced when more arrives. Because of `use`, a new box also needs a row in
 * itemGift. No place to find it is set here; the fan letter, 102007, adds its own `get` after the
 * spread.
 */
const box = (name: string, icon: string, color: number, des: string): Item => ({
  ...goods(name, icon, color, des),
  use: 1,
  pres: 1,
});

/** A red envelope for one's guild. */
const envelope = (name: string, icon: string, color: number, from: number, des: string): Item => ({
  ...goods(name, icon, color, des),
  pres: 1,
  get: [from],
});

/** Where things are found: rows of systemOpen. */
const way = {
  chests: 107,
  idle: 105,
  tasks: 115,
  deeds: 116,
  street: 124,
  bosses: 134,
  tower: 135,
  campTower: 136,
  vault: 138,
  inspection: 139,
  fair: 142,
  album: 146,
  appraisal: 147,
  rides: 150,
  adventure: 141,
  arena: 151,
  duels: 152,
  pops: 187,
  mine: 192,
  city: 193,
  piggy: 162,
  guildShop: 186,
  guildBoss: 167,
  guildWar: 168,
  streamers: 196,
  shows: 197,
};
/** What can be opened when something is missing. */
const [PURSE, GROCERIES, MEALS] = [102001, 102002, [102003, 102005]];

/**
 * `id` is the gun's row in heroBase, not the key of the item: `fragments` files the result under
 * the hero's `fr`. It calls this builder for type 2 and heroPart for the rest, after dropping rows
 * where `is` or `fr` is falsy. If two rows shared one `fr`, the later would replace the earlier.
 */
const gunPart = (id: number, { name, qu, cn }: HeroBase): Item => ({
  ...thing(`${name}零件`, "gear", qu, 2, `凑齐${cn}个，就能拼出一门${name}。说明书早丢了，全靠手感。`),
  mainGun: id,
  get: [way.street, way.tower],
});
/**
 * Differs from gunPart in setting `hero` rather than `mainGun`, in being announced through `pres`,
 * and in where it is found. `qu` becomes the colour of the piece, and `cn` is the number of pieces
 * that the text names.
 */
const heroPart = (id: number, { name, qu, cn }: HeroBase): Item => ({
  ...thing(`${name}碎片`, "puzzle", qu, 2, `${name}的求职简历，撕成了好多片。凑齐${cn}片就来上班，以后还能升星。`),
  hero: id,
  pres: 1,
  get: [way.fair, way.chests, way.street, way.campTower],
});
/** Whoever can be owned has fragments. */
const fragments: { [id: number]: Item } = Object.fromEntries(
  (Object.entries(heroBase.rows) as [string, HeroBase][])
    .filter(([, hero]) => hero.is && hero.fr)
    .map(([id, hero]) => [hero.fr!, hero.type === 2 ? gunPart(Number(id), hero) : heroPart(Number(id), hero)]),
);
/**
 * The offset of 6000 and the 30 in the text repeat what compose.ts uses for the same vehicles.
 * Change them in both places, or the pieces there would point at other items and the text would
 * promise another number. The picture is that of the whole vehicle, so `subscript` is what tells
 * the piece apart.
 */
const vehicles: { [id: number]: Item } = Object.fromEntries(
  (Object.entries(weaponY.rows) as [string, Vehicle][]).map(([id, { name, icon, color }]) => [
    Number(id) + 6000,
    {
      ...material(`${name}零件`, icon, color, `凑齐30个，能攒出一辆${name}。跑不跑得动，得看运气。`),
      subscript: [1],
      get: [way.campTower, way.rides],
    },
  ]),
);
/**
 * Goes through the values, not the entries, since each row brings its own `id` and the key wanted
 * here is `fr`. The text takes its number from `cn3`, so it follows the treasure table.
 */
const wonders: { [id: number]: Item } = Object.fromEntries(
  (Object.values(treasure.rows) as Treasure[]).map(({ id, name, icon, qu, fr, cn3 }) => [
    fr,
    {
      ...material(`${name}碎片`, icon, qu, `凑齐${cn3}片，${name}就醒了。以后还能升星。`),
      treasure: id,
      pres: 1,
      get: [way.appraisal],
    },
  ]),
);
/**
 * Every streamer gets a piece, but the text depends on `type`: for 2 it says that enough pieces
 * bring the streamer in and that breakthroughs use them too, for the others it speaks of
 * breakthroughs only. `satisfies` checks the row where it is written, so a misspelt field is
 * reported here.
 */
const fans: { [id: number]: Item } = Object.fromEntries(
  (Object.values(vtuber.rows) as Vtuber[]).map(({ id, name, qu, type }) => [
    pieceOf(id),
    {
      ...material(
        `${name}碎片`,
        "puzzle",
        qu,
        type === 2 ? `凑齐了，${name}就来开播。以后突破也要用。` : `${name}突破的时候要用。`,
      ),
      streamer: id,
      pres: 1,
      get: [way.shows, way.streamers],
    } satisfies Item,
  ]),
);
/**
 * The order matters: under the cell, behind the picture, above it, as `rare` in Item lists them.
 * The rainbow key, 100109, takes it by shorthand, so the constant must keep the name of the field.
 */
const rare = ["halo", "rays", "glints"];

/**
 * Keys are item numbers that other tables refer to, so renumbering a row breaks those links, while
 * moving it does no harm unless its key occurs twice. A group of pieces replaces a written row
 * above it with the same key, and the rows below the groups replace pieces. In `fastUse`, PURSE is
 * a single number and needs brackets to be a group, but MEALS is a group already: gold gets
 * [[102001], [102003, 102005]], the two-hour meal before the half-hour one. The scraps 117001 and
 * 117002 lie 1000 above their whole items, the offset that compose.ts uses.
 */
export default table<Item>({
  1: {
    ...money("金币", "gold", 5, "街坊们一枚一枚花在店里的。听，叮当响！"),
    get: [way.pops, way.vault, way.idle, way.tasks],
    fastUse: [[PURSE], MEALS],
  },
  2: {
    ...money("钻石", "diamond", 4, "店长的私房钱，藏在米缸底下，千万别说出去。"),
    get: [way.tasks, way.deeds, way.bosses, way.tower],
  },
  3: {
    ...money("业绩", "trophy", 5, "给装备升级用。涨工资的事，我们改天再聊。"),
    get: [way.inspection, way.idle],
    fastUse: [MEALS],
  },
  4: { ...money("擂台币", "cupCoin", 5, "打出来的零花钱。输了也有，只是薄一点。"), get: [way.arena] },
  5: { ...money("砖头", "bricks", 3, "盖楼用的。刚出炉，闻着像面包，千万别咬。"), get: [way.city] },
  6: { ...money("木料", "wood", 3, "工地上剩下的。讲台、课桌、老师的尺子，都靠它。"), get: [way.city] },
  7: { ...money("试管", "tube", 3, "里面的东西会自己冒泡。西兰花说它还想再研究研究。"), get: [way.mine] },
  8: { ...money("螺栓", "bolt", 3, "地底下挖出来的，还带着体温。科学家最爱这一口。"), get: [way.mine] },
  9: money("特权券", "pass", 6, "出示此券，排队的人会自动让开，还会对您点头。"),
  10: {
    ...money("夜市币", "nightCoin", 4, "只在夜市里好使。白天拿出来，人家当您玩弹珠。"),
    get: [way.adventure],
  },
  12: { ...money("夜市印章", "stamp", 4, "走一站盖一个。盖满一页，人就机灵一点。"), get: [way.adventure] },
  13: { ...money("金印章", "goldenStamp", 6, "首领亲手盖的，盖得很不情愿。"), get: [way.adventure] },
  14: money("贵宾积分", "crown", 5, "花1元记1分。记够了，就换一张更好的桌子。"),
  16: {
    ...money("商会币", "guildCoin", 4, "商会自己印的，大厨为这张笑脸练了好几天。"),
    get: [way.piggy, way.guildBoss],
  },
  17: { ...money("香草", "herb", 3, "试菜厨房离不开它。闻一闻，锅都精神了。"), get: [way.guildBoss, way.guildShop] },
  18: {
    ...money("蜂蜜", "honeyPot", 5, "配方和研究都要用。蜜蜂说是借的，没说什么时候还。"),
    get: [way.guildShop, way.guildBoss],
  },
  19: {
    ...material("辣椒油", "chiliOil", 4, "座驾喝一口，跑得飞快。人别学。"),
    stack: 1000,
    get: [way.tasks, way.tower, way.campTower],
  },

  21: { ...money("切磋币", "duelCoin", 5, "两队人挣一份钱，分的时候又能打一场。"), get: [way.duels] },
  23: money("包子筹码", "betBun", 5, "只能押，不能吃。押输了也还您一半。"),

  100001: {
    ...material("进阶勋章", "medal", 6, "戴在胸口，走路都带风。英雄和店长进阶都要用。"),
    get: [way.bosses, way.idle, way.tasks],
    fastUse: [[GROCERIES], MEALS],
    fastCash: [[1]],
  },
  100002: money("代金券", "envelope", 6, "当钱花，还不找零。背面写着：解释权归奶奶所有。"),
  100003: goods("提神奶茶", "tea", 3, "喝上一杯，全店手脚麻利，半小时内战斗加速。"),
  100006: {
    ...goods("招聘券", "jobTicket", 5, "凭券进招聘会，抽一张简历。抽到谁，谁下一关就来上阵。"),
    get: [way.street, way.tasks, way.idle],
    fastCash: [[3]],
  },
  100007: goods("挑战书", "challenge", 5, "措辞非常客气，意思一点也不客气。"),
  100008: { ...goods("热包子", "bun", 4, "吃一个，擂台上再打一场。凉了也行，就是没气势。"), get: [way.arena] },
  100012: {
    ...goods("阵营招聘券", "campTicket", 5, "只在当天摆摊的阵营那里管用，别家不认。"),
    get: [way.tasks],
  },
  100013: {
    ...goods("座驾券", "rideTicket", 4, "转一次车行的轮盘。转到什么，就开什么回家。"),
    get: [way.tasks],
    fastCash: [[8]],
  },
  100014: {
    ...goods("金座驾券", "goldRideTicket", 6, "只转金轮盘。普通轮盘转十次，车行送一张。"),
    get: [way.rides, way.tasks],
  },
  100015: {
    ...goods("星光券", "starTicket", 6, "星光嘉宾来的时候，一张券掀一次蒸笼。平时可以先攒着。"),
    get: [way.tasks],
    jumpA: [[13]],
  },
  100018: {
    ...goods("鉴宝券", "treasureTicket", 5, "请笼婆婆掌一次眼。假货她当场拿去腌菜。"),
    get: [way.tasks, way.appraisal],
    fastCash: [[5]],
  },
  100019: {
    ...goods("展馆票", "galleryTicket", 5, "进展馆挑一间，请一件宝物回家。请勿喂食。"),
    get: [way.appraisal, way.tasks],
  },
  100011: goods("地下街门票", "ticket", 4, "撕票口的大爷认票不认人，店长也一样。"),

  100021: {
    ...material("抛光蜡", "polish", 4, "宝物擦一擦，越擦越亮。别擦自己的脑门。"),
    get: [way.tasks, way.album],
  },
  100031: envelope("金币红包", "goldEnvelope", 3, way.piggy, "里面是金币。在商会里发出去，五个人分。"),
  100032: envelope("商会币红包", "guildEnvelope", 4, way.guildWar, "里面是商会币。在商会里发出去，六个人分。"),
  100033: envelope(
    "勋章红包",
    "medalEnvelope",
    5,
    way.guildShop,
    "里面是勋章，摸着有点扎手。在商会里发出去，八个人分。",
  ),
  100034: envelope(
    "钻石红包",
    "diamondEnvelope",
    6,
    way.guildWar,
    "里面是钻石。在商会里发出去，十个人分，人人都记得您。",
  ),

  100039: material("技能槽位", "scroll", 6, "多带一个店长技能上阵。"),

  100038: { ...goods("派对糖", "candy", 3, "派对上的硬通货。纸龙一颗接一颗，越吃越长。"), jumpA: [[8, 300]] },
  100046: {
    ...goods("金钻头", "goldDrill", 5, "普通钻头累了就换它。它从不喊累，只喊好帅。"),
    get: [way.mine, way.tasks],
  },
  100047: { ...goods("爆米花炸弹", "popBomb", 5, "砰的一下，十三格全开，还有点香。"), get: [way.mine] },
  100048: { ...goods("派对激光", "laser", 6, "横着一条，竖着一条，挡路的都让开。"), get: [way.mine] },
  100049: {
    ...goods("巧克力钻头", "chocoDrill", 5, "巧克力工厂的工资。一个钻头敲开一格，碎屑归您。"),
    jumpA: [[8, 250]],
  },
  100050: {
    ...goods("可可豆", "bean", 4, "敲巧克力掉下来的。工厂里什么都能用它换，除了工厂。"),
    jumpA: [[8, 251]],
  },
  100061: { ...goods("鲜花", "flower", 2, "送给主播的。花店说它们只认直播间。"), get: [way.shows, way.streamers] },
  100062: { ...goods("小熊", "teddy", 3, "抱着它开播，手不抖。它也很紧张。"), get: [way.shows, way.streamers] },
  100063: { ...goods("小飞机", "plane", 4, "送到直播间只要三秒，落地要三次。"), get: [way.shows, way.streamers] },
  100064: { ...goods("大房子", "house", 5, "自带花园。门牌上写着：感谢家人。"), get: [way.shows, way.streamers] },
  104001: { ...goods("小费币", "tip", 3, "扔进罐子，叮的一声。罐子里好像有人说谢谢。"), jumpA: [[8, 301]] },

  100109: { ...material("彩虹钥匙", "key", 7, "能打开这条街上的任何一把锁，除了奶奶家的冰箱。"), rare },

  102001: box("一袋零钱", "purse", 2, "沉甸甸的，都是硬币。打开就归您。"),
  102002: box("杂货大礼箱", "box", 3, "里面有钱，有勋章，还有半包没吃完的瓜子。瓜子不算。"),
  102003: box("豪华盒饭", "feast", 5, "打开后全队吃饱，立刻拿到两小时的打工收入。"),
  102004: box("简历自选箱", "resumes", 4, "一叠简历挑一份。挑错了别怪人事，这店里没有人事。"),
  102005: box("员工盒饭", "bento", 3, "两荤一素，吃完加班，立刻拿到半小时的打工收入。"),
  102006: box("高手自荐箱", "bestResumes", 6, "高手的简历，一份比一份厚。挑一份，剩下的垫桌脚。"),

  102007: { ...box("粉丝来信", "letter", 4, "里面夹着主播的碎片。选一位，拆开就归您。"), get: [way.shows, way.tasks] },

  ...fragments,

  ...vehicles,

  ...wonders,

  ...fans,

  // What is said where no vehicle is left to choose.
  120002: { ...money("炭火", "fire", 5, "赛季靠它才有火候。炭越红，串越香。"), jumpA: [[9, 290]] },
  120003: {
    ...money("座驾", "wheel", 4, "有了座驾，上班不用跑。每位英雄一辆。"),
    get: [way.rides, way.campTower],
  },

  // Opened where they stand, after a war of the guilds.
  200005: money("凯旋宝箱", "winnersBox", 5, "赢的一方开的。光缠彩带就缠了半天。"),
  200006: money("振奋宝箱", "losersBox", 3, "输的一方开的。里面多放了一颗糖，别说出去。"),

  // For the items that only one hero can have: what they need, and the scraps of it.
  116001: ownItem("取件单", "slip", 4, "凭单取回首领顺走的东西。每位英雄都丢过一件。"),
  116002: ownItem("金线团", "thread", 5, "旧东西缝一缝，比新的还好用。"),
  117001: ownItem("撕碎的取件单", "slipScraps", 4, "10张拼一张完整的。胶带自备。"),
  117002: ownItem("金线头", "threadEnds", 5, "10截搓成一团金线。"),

  140001: goods("登塔票", "towerTicket", 4, "每层楼查一次票。过一会儿会自己长出来一张。"),
  140002: goods("金库门票", "vaultTicket", 5, "进去能搬多少搬多少。过一会儿会自己长出来一张。"),
  140003: goods("年会入场券", "partyTicket", 5, "检查日用一张。喵组长以为是来开年会的。过一会儿会自己长出来一张。"),
  140004: { ...goods("挖矿钻头", "drill", 3, "嗡嗡嗡。楼上邻居已经来敲过两次门了。"), get: [way.mine] },
  140005: { ...goods("开播卡", "camera", 4, "开播一次用一张。家人们，点点关注。"), get: [way.shows] },
});
