/*
 * Gathers the cards that introduce enemies, place bosses, tower offices, dungeon guests and the
 * crews of Boss Street, all by number. One object is put together from rows written out by hand,
 * the spread of meetings, and six rows computed for Boss Street. It is built from top to bottom,
 * so where two parts hold the same number, the later row replaces the earlier one as a whole. A
 * row may leave out its ground and time, and the last argument of table holds the values for them.
 * Nothing is read from the pawn table: numbers, names and skills have to be kept in step with it
 * by hand.
 */
import { meetings } from "#content/meetings";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Introduces an enemy when it first comes. */
export interface Prompt {
  /**
   * Written a second time here: pawn has its own name under the same number, as 312 试吃大王 in both,
   * so a new name has to go into both tables. Two numbers may share one, as 221 and 225 do for the
   * same boss with and without the circle. The names of 301 to 306 also stand in mainBossChapter
   * and at the end of each gang's names in mainBossStage. Some rows have no pawn behind them: 351
   * to 354 are offices.
   */
  name: string;
  /**
   * 221, 222 and 223 repeat the text of 225, 226 and 227 word for word, so a change to one belongs
   * in its twin too; these pairs differ only in their advice and skills. The six crews of Boss
   * Street share a single text, and what tells them apart is name, picture and sp1.
   */
  des: string;
  /** Its picture. */
  art: string;
  /** Quality of the ground behind it. */
  bj: number;
  /** What a boss asks for above all, in a line; the first of those below when absent. */
  ask?: string;
  /** How to deal with it, a line each. */
  sp1?: string;
  /**
   * The order of the lines counts, because without ask the first one takes its part. 221 to 223
   * and 311 have no ask, so SHUTTERS has to stay in their sp1; if it changed places with sp2, 221
   * would ask for its followers to be cleared first. 336 does it the other way round: its own
   * advice comes first and SHUTTERS second. A row may also do without any advice, as 207 does.
   */
  sp2?: string;
  sp3?: string;
  /** Its skills, rows of skillBase. */
  jn?: number[];
  /** ms until it has introduced itself. */
  time: number;
}

/**
 * Adds to the interface of #content/tab, which works only because the imports above make this a
 * module; without them it would declare a new module of that name. It exists for the type checker
 * alone and leaves nothing behind at run time.
 */
declare module "#content/tab" {
  // Interfaces of one name merge, so this stands beside the entries that the other tables add. A
  // key used twice with different row types is a type error.
  interface Tables {
    /**
     * Rows here count as complete, with bj and time, though 201 writes neither: 3 and 15000 are
     * meant for it, while 212 sets its own bj of 4. Boss Street's rows are numbered 301 + i by
     * their place in the list: 夹夹大王 is fifth, so i is 4 and the number 305, which the fifth gang
     * of mainBossStage names as its prompt. Reordering that list would give crews the wrong card.
     * The skills in jn are a choice, not a copy: 316 shows 3024 and 3037, but not 3023, which its
     * pawn has as s1.
     */
    prompt: Table<Prompt>;
  }
}

/** Against the red circle: players without Shutters read the next line instead (BossLine). */
const SHUTTERS = "红圈快满时，拉下卷帘门！";

/** By the pawn's number. */
export default table<Prompt, "bj" | "time">(
  {
    201: {
      name: "脱缰购物车",
      art: "cart",
      des: "超市追了它三条街。它只想自由地奔跑，顺便撞翻您的招牌。",
      sp1: "跑得快，趁远先打。",
    },
    202: { name: "贪吃鸽", art: "pigeon", des: "闻到爆米花就来，赶都赶不走。", sp1: "来一群，打一片。" },
    203: {
      name: "暴躁贩卖机",
      art: "vending",
      des: "吞了您的硬币，还嫌您投得慢。",
      sp1: "站得远，会扔滚烫的饮料。",
      jn: [3016],
    },
    204: {
      name: "起床铃",
      art: "clock",
      des: "没人敢关它。它一响，谁都别想好好干活。",
      sp1: "会吵断英雄的技能。",
      jn: [3014],
    },
    205: {
      name: "翻桶大盗",
      art: "raccoon",
      des: "白天睡觉，晚上营业，专收您家的剩菜。",
      sp1: "倒下时桶会炸，别凑太近。",
      jn: [3011],
    },
    206: {
      name: "落单臭袜",
      art: "sock",
      des: "另一只在洗衣机里失踪了，它看谁都有嫌疑。",
      sp1: "臭味一直掉血。",
      jn: [3012, 3013],
    },
    207: { name: "飘飘袋", art: "bag", des: "风往哪吹，它往哪飘。反正不进垃圾桶。" },
    208: { name: "路锥蟹", art: "crab", des: "把路锥当成了家，谁动跟谁急。", sp1: "壳很硬，多打几下。", jn: [3015] },
    209: {
      name: "倔榴莲",
      art: "durian",
      des: "谁也不许抱它。整条街的皮球都是它扎破的，还不肯还。",
      sp1: "离远点打，别用手。",
    },
    212: {
      name: "胖鸽总",
      art: "pigeon",
      des: "三条街的爆米花都进了它的肚子。它说，这叫市场调研。",
      sp1: "个头大，血也厚，集中火力。",
      bj: 4,
    },
    213: {
      name: "祖传臭袜",
      art: "sock",
      des: "传了三代，从没下过水。小臭袜们都叫它一声老祖。",
      sp1: "别让它站稳，越近越臭。",
      jn: [3012, 3013],
      bj: 4,
    },
    214: {
      name: "满载购物车",
      art: "cart",
      des: "大促那天装满了就没停下来过，刹车早就忘在收银台了。",
      sp1: "又快又重，一露面就瞄准它。",
      bj: 4,
    },
    215: {
      name: "收费站蟹",
      art: "crab",
      des: "此路是它开，每过一辆车，留下一罐虾滑。",
      sp1: "壳最硬，先清掉旁边的。",
      jn: [3015],
      bj: 4,
    },
    216: {
      name: "分类大师",
      art: "raccoon",
      des: "干垃圾、湿垃圾，分得一清二楚，然后全部带走。",
      sp1: "倒下时桶会炸，让英雄离远点。",
      jn: [3011],
      bj: 4,
    },
    217: {
      name: "龙卷袋",
      art: "bag",
      des: "全街的塑料袋刮到了一起，谁也拆不开，谁也装不下。",
      sp1: "会飞，跑得快，早点瞄准。",
      bj: 4,
    },
    218: {
      name: "榴莲大哥",
      art: "durian",
      des: "水果摊的小弟都归它管。它说话，没人敢闻。",
      sp1: "又硬又扎，离远点打。",
      bj: 4,
    },
    219: {
      name: "夜班贩卖机",
      art: "vending",
      des: "上了十年夜班，没人给它换过灯泡，脾气越来越大。",
      sp1: "站得远，会扔滚烫的饮料。",
      jn: [3016],
      bj: 4,
    },
    220: {
      name: "午夜巨铃",
      art: "clock",
      des: "凌晨三点准时响，关掉它的人，第二天都上早班。",
      sp1: "会吵断英雄的技能，先让它闭嘴。",
      jn: [3014],
      bj: 4,
    },
    225: {
      name: "包租喵",
      art: "catlord",
      des: "这条街的房租，它说了算。下个月起，按爪印收费。",
      sp1: "首领：血厚，慢慢磨。",
      sp2: "先清掉它的跟班。",
      jn: [3021],
      bj: 6,
    },
    226: {
      name: "夹夹大王",
      art: "claw",
      des: "从来没人夹到过它。现在轮到它来夹您。",
      sp1: "首领：站着不动也能打到您。",
      jn: [3022],
      bj: 6,
    },
    227: {
      name: "拆拆龙",
      art: "digger",
      des: "看见招牌就想拆，看见您家招牌更想拆。",
      sp1: "首领：拆墙一把好手。",
      jn: [3023],
      bj: 6,
    },
    232: {
      name: "占道大闹钟",
      art: "clock",
      des: "站在路中间响个没完。英雄们都戴着耳塞。",
      sp1: "只有您能关掉它：瞄准它！",
    },
    // On the main line they draw a circle under the shop.
    221: {
      name: "包租喵",
      art: "catlord",
      des: "这条街的房租，它说了算。下个月起，按爪印收费。",
      sp1: SHUTTERS,
      sp2: "先清掉它的跟班。",
      jn: [3024, 3021],
      bj: 6,
    },
    222: {
      name: "夹夹大王",
      art: "claw",
      des: "从来没人夹到过它。现在轮到它来夹您。",
      sp1: SHUTTERS,
      sp2: "站着不动也能打到您。",
      jn: [3024, 3022],
      bj: 6,
    },
    223: {
      name: "拆拆龙",
      art: "digger",
      des: "看见招牌就想拆，看见您家招牌更想拆。",
      sp1: SHUTTERS,
      sp2: "离它的正面远一点。",
      jn: [3024, 3023],
      bj: 6,
    },
    // Whom each place ends with.
    311: {
      name: "插队喵",
      art: "queueCat",
      des: "它说只问一句话，然后就排到了最前面。",
      sp1: SHUTTERS,
      sp2: "先清掉它的跟班。",
      jn: [3024, 3021],
      bj: 6,
    },
    312: {
      name: "试吃大王",
      art: "crumbs",
      des: "别人试吃一口，它试吃一锅，还分给大家。",
      ask: "先瞄准喂饭鸽：别让它们吃饱！",
      sp1: SHUTTERS,
      sp2: "身边的敌人吃饱了打不倒。",
      jn: [3024, 3031],
      bj: 6,
    },
    313: {
      name: "末班车",
      art: "lastTrain",
      des: "错过它，就得走路回家。不错过它，也得走路回家。",
      ask: "爆米花雨留到车门打开再放！",
      sp1: SHUTTERS,
      sp2: "跑得飞快。",
      jn: [3024, 3023],
      bj: 6,
    },
    314: {
      name: "黑灯大王",
      art: "gloom",
      des: "它把整条街的灯都关了，说这样有气氛。",
      ask: "瞄准黑灯贩卖机：只有您看得见！",
      sp1: SHUTTERS,
      sp2: "先打黑灯贩卖机。",
      jn: [3024, 3022],
      bj: 6,
    },
    315: {
      name: "关门喵",
      art: "closingCat",
      des: "离打烊还有三小时，它已经在拉门了。",
      ask: "先瞄准盖子蟹，掀掉盖子！",
      sp1: SHUTTERS,
      sp2: "盖子下面的敌人不怕疼。",
      jn: [3024, 3032],
      bj: 6,
    },
    316: {
      name: "超载龙",
      art: "cargosaur",
      des: "限带一件行李。它带了一件，很大的一件。",
      ask: "行李车一倒就炸：趁远先打！",
      sp1: SHUTTERS,
      sp2: "每掉一截血，就掉一车行李。",
      jn: [3024, 3037],
      bj: 6,
    },
    317: {
      name: "野餐喵",
      art: "picnicCat",
      des: "它带了格子布、靠垫和遮阳伞，就是没带吃的。",
      ask: "伙伴饿了，就瞄准野餐鸽！",
      sp1: SHUTTERS,
      sp2: "篮子里的午饭，饿了再打。",
      jn: [3024, 3021],
      bj: 6,
    },
    318: {
      name: "双面大王",
      art: "kingTwice",
      des: "它照了照镜子，镜子也照了照它。",
      ask: "先打镜子袋，动作要快！",
      sp1: SHUTTERS,
      sp2: "血到一半，就有两个它。",
      jn: [3024, 3038],
      bj: 6,
    },
    319: {
      name: "码头龙",
      art: "dockosaur",
      des: "船等它装货，它在等午饭。两边都等了三年。",
      ask: "先瞄准烟花蟹，别让它放！",
      sp1: SHUTTERS,
      sp2: "潮水会帮您收拾小喽啰。",
      jn: [3024, 3023],
      bj: 6,
    },
    // Who carries the rule of a place.
    331: {
      name: "喂饭鸽",
      art: "cookPigeon",
      des: "给街上每张嘴都喂一口，就是不喂您。",
      sp1: "先打它！喂饱的敌人打不倒。",
      jn: [3031],
      bj: 5,
    },
    332: {
      name: "盖子蟹",
      art: "lidCrab",
      des: "它的锅盖很大，谁都能躲进来。",
      sp1: "盖子下面没人怕疼：先打它！",
      jn: [3032],
      bj: 5,
    },
    333: {
      name: "爆满行李车",
      art: "cart",
      des: "塞了三个假期的行李，拉链快撑不住了。",
      sp1: "倒下就炸：趁远先打！",
      jn: [3033],
      bj: 5,
    },
    334: {
      name: "镜子袋",
      art: "bag",
      des: "它照见谁，谁就多一个。它最爱照自己。",
      sp1: "越照越多：动作要快！",
      jn: [3034],
      bj: 5,
    },
    335: {
      name: "黑灯贩卖机",
      art: "darkVending",
      des: "灯坏了好几年，正好没人看见它。",
      sp1: "英雄看不见它，您看得见：瞄准它！",
      bj: 5,
    },
    336: {
      name: "烟花蟹",
      art: "crab",
      des: "它说每天都是新年。",
      sp1: "先打它，不然店门口就放烟花！",
      sp2: SHUTTERS,
      jn: [3036],
      bj: 5,
    },
    337: {
      name: "野餐鸽",
      art: "picnicPigeon",
      des: "篮子里是您的午饭。它不肯说是怎么来的。",
      sp1: "伙伴们饿了再打它：人人有份！",
      jn: [3035],
      bj: 5,
    },
    ...meetings,
    // Offices of the towers, each with its own way.
    351: {
      name: "祖传臭袜的办公室",
      art: "sock",
      des: "老祖第一个到，最后一个走。",
      sp1: "它一开始就在：把火力留给它。",
      jn: [3012, 3013],
      bj: 4,
    },
    352: {
      name: "机房",
      art: "vending",
      des: "这里不见客，只收硬币。",
      sp1: "都站得远远的：带上打得远的伙伴。",
      jn: [3016],
      bj: 4,
    },
    353: { name: "仓库", art: "cart", des: "来的不多，可都装满了。", sp1: "个个血厚：一个一个来。", bj: 4 },
    354: { name: "水果部", art: "durian", des: "门上写着：请勿拥抱。", sp1: "谁打它谁疼：让扛打的先上。", bj: 4 },
    // Guests of the dungeons.
    153: {
      name: "检查组喵组长",
      art: "catlord",
      des: "来看我们怎么干活。少一根毛，都要写进报告。",
      sp1: "敌人只追它，挡在前面。",
      sp2: "带上护卫和后勤。",
      bj: 5,
    },
    224: {
      name: "招财大冰柜",
      art: "freezer",
      des: "全街最有钱的冰柜，门一开就往外掉金币。赶时间，只待一分钟。",
      sp1: "一分钟内打倒它。",
      sp2: "带上伤害最高的英雄。",
      bj: 5,
    },
    // Boss Street: they mind the cannon of their crew.
    ...Object.fromEntries(
      [
        ["胖鸽总", "pigeon", "前排一倒，后排就慌。"],
        ["午夜巨铃", "clock", "慢性子，守得久。上打手。"],
        ["榴莲大哥", "durian", "他们互相治疗，动作要快。"],
        ["拆拆龙", "digger", "一上来就冲。护卫站稳。"],
        ["夹夹大王", "claw", "躲得远远的，一打一片。"],
        ["包租喵", "catlord", "什么人都有。带上最强的六位。"],
      ].map(([name, art, sp1], i) => [
        301 + i,
        { name: name!, art: art!, des: "首领自己守着大炮，手下冲在前面。", sp1, bj: 6 },
      ]),
    ),
  },
  { bj: 3, time: 15000 },
);
