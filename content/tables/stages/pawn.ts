import type { Flag } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Enemies and buildings. */
export interface Pawn {
  name: string;
  /** Text key of the name in logs. */
  mz?: string;
  atk: number;
  hp: number;
  def: number;
  /** Attack and hit points added by every stage level. */
  cza: number;
  cah: number;
  /** Kill and survival rating added by every stage level. */
  zf?: number;
  dk?: number;
  /** Attack speed; 100 is one attack a second. */
  as: number;
  /** Movement speed; 100 is one cell a second. */
  sM: number;
  /** Art, a row of heroArt. */
  heroA: number;
  /** Attack range in cells, or [base, step, n]: base + step x a roll of 1 to n. */
  aa: number | [base: number, step: number, n: number];
  /** 1 and 2 ordinary, 3 boss, 5 building. */
  type: 1 | 2 | 3 | 5;
  /** How it chooses its target: 1 the nearest, 2 the main gun first, 3 the main line's boss order, 4 and 5 the left and right first. */
  fT: number;
  /** Spared by the hazards of the ground. */
  antiEnv?: Flag;
  /** Buff categories that it is immune to. */
  ws?: number[];
  /** A building that skills cannot choose. */
  antiAim?: Flag;
  /** Its skills, each a list of skillBase rows. */
  s1?: number[];
  s2?: number[];
  s3?: number[];
  s4?: number[];
  /** Size in percent. */
  sc?: number;
  /** How many coins its gold comes in, and how far they scatter in cells. */
  coin?: [pieces: number, spread: number];
  /** Effect in place of a fall, and its size in percent. */
  coinE?: [effect: string, percent: number];
}

declare module "#content/tab" {
  interface Tables {
    pawn: Table<Pawn>;
  }
}

/** Attack and hit points at level 1; every further level adds this part of them. */
const byLevel = 0.1;
const worth = (atk: number, hp: number, def = 0) => ({ atk, hp, def, cza: atk * byLevel, cah: hp * byLevel });
/** Stops at one to three cells, closer as its group gets smaller. */
const melee: Pick<Pawn, "aa"> = { aa: [0.5, 0.5, 3] };
const walker = { type: 1 as const, fT: 1, as: 80, sM: 170 };
const shooter = { type: 2 as const, fT: 1, as: 60, sM: 130 };
/** Too big to be chilled or frozen. */
const giant = { sc: 170, ws: [1, 4] };
/** Its gold goes in all directions. */
const hoard: Pick<Pawn, "coin"> = { coin: [12, 2.5] };
const boss = { ...hoard, type: 3 as const, fT: 1, as: 60, sM: 110, antiEnv: 1 as const, ws: [1, 2, 6] };

type Fighter = Omit<Pawn, "heroA"> & { heroA?: number };
const cat: Fighter = { name: "包租喵", heroA: 221, ...worth(90, 3200, 20), ...boss, ...melee, s1: [3021] };
const claw: Fighter = { name: "夹夹大王", heroA: 222, ...worth(100, 2800, 10), ...boss, aa: 7, s1: [3022] };
const digger: Fighter = { name: "拆拆龙", heroA: 223, ...worth(120, 4200, 40), ...boss, ...melee, s1: [3023] };
/** Under the shop, in the middle of the street: wherever else a boss fights, it is without it. */
const circle: Pick<Pawn, "s3"> = { s3: [3024] };
/**
 * They carry the rule of their place, and stay behind the crowd, but below the buttons in the street's corners: heroes and
 * guns that aim by themselves take the nearest, and come to them last.
 */
const carrier = { ...shooter, as: 50, sM: 200, sc: 150, aa: 7 };

/** An enemy has the art row of its number. */
const pawns: { [id: number]: Fighter } = {
  201: { name: "脱缰购物车", ...worth(26, 130), ...walker, ...melee, sM: 230 },
  202: { name: "贪吃鸽", ...worth(18, 80), ...walker, ...melee, sM: 260 },
  203: { name: "暴躁贩卖机", ...worth(40, 260, 10), ...shooter, aa: [6, 0.5, 3], s1: [3016] },
  204: { name: "起床铃", ...worth(30, 140), ...shooter, aa: [7, 0.5, 3], s1: [3014] },
  205: { name: "翻桶大盗", ...worth(32, 170), ...walker, ...melee, s1: [3011] },
  206: { name: "落单臭袜", ...worth(22, 110), ...walker, ...melee, s1: [3012], s2: [3013] },
  207: { name: "飘飘袋", ...worth(20, 70), ...walker, ...melee, sM: 200 },
  208: { name: "路锥蟹", ...worth(28, 300, 30), ...walker, ...melee, sM: 120, s1: [3015] },
  209: { name: "倔榴莲", ...worth(34, 190, 10), ...walker, ...melee, sM: 150 },
  // They come in crowds.
  210: { name: "小臭袜", ...worth(10, 45), ...walker, ...melee, sM: 240 },
  211: { name: "小馋鸽", ...worth(9, 35), ...walker, ...melee, sM: 300 },
  // They lead, and take a while.
  212: { name: "胖鸽总", ...worth(45, 1000), ...walker, ...melee, ...giant, sM: 150 },
  213: { name: "祖传臭袜", ...worth(55, 1300), ...walker, ...melee, ...giant, sM: 120, s1: [3012], s2: [3013] },
  214: { name: "满载购物车", ...worth(70, 1200, 10), ...walker, ...melee, ...giant, sM: 200 },
  215: { name: "收费站蟹", ...worth(50, 1900, 40), ...walker, ...melee, ...giant, sM: 90, s1: [3015] },
  216: { name: "分类大师", ...worth(65, 1400), ...walker, ...melee, ...giant, sM: 130, s1: [3011] },
  217: { name: "龙卷袋", ...worth(50, 1100), ...walker, ...melee, ...giant, sM: 190 },
  218: { name: "榴莲大哥", ...worth(75, 1600, 20), ...walker, ...melee, ...giant, sM: 130 },
  219: { name: "夜班贩卖机", ...worth(80, 1500, 20), ...shooter, ...giant, aa: 6, s1: [3016] },
  220: { name: "午夜巨铃", ...worth(65, 1300), ...shooter, ...giant, aa: 7, s1: [3014] },

  221: { ...cat, ...circle },
  222: { ...claw, ...circle },
  223: { ...digger, ...circle },
  225: cat,
  226: claw,
  227: digger,
  // Worth more than its guards.
  224: { name: "招财大冰柜", ...worth(500, 5000, 20), ...boss, aa: 1, sM: 0 },

  231: { name: "占道贩卖机", ...worth(35, 500, 20), type: 5, fT: 2, as: 50, sM: 0, aa: 12 },
  // Heroes do not hear it, and neither does a gun that aims by itself.
  232: { name: "占道大闹钟", ...worth(180, 500, 20), type: 5, fT: 1, as: 50, sM: 0, aa: 14, antiAim: 1 },

  // Whom each place of the main line ends with.
  311: { ...cat, ...circle, heroA: 311, name: "插队喵" },
  312: { ...claw, ...circle, heroA: 312, name: "试吃大王", s2: [3031] },
  313: { ...digger, ...circle, heroA: 313, name: "末班车", sM: 330 },
  314: { ...claw, ...circle, heroA: 314, name: "黑灯大王" },
  315: { ...cat, ...circle, heroA: 315, name: "关门喵", s2: [3032] },
  316: { ...digger, ...circle, heroA: 316, name: "超载龙", s2: [3037] },
  317: { ...cat, ...circle, heroA: 317, name: "野餐喵" },
  318: { ...claw, ...circle, heroA: 318, name: "双面大王", s2: [3038] },
  319: { ...digger, ...circle, heroA: 319, name: "码头龙" },
  // Who carries the place's rule.
  331: { name: "喂饭鸽", ...carrier, ...worth(30, 500), s1: [3031] },
  332: { name: "盖子蟹", ...carrier, ...worth(30, 160), s1: [3032] },
  333: { name: "爆满行李车", heroA: 214, ...walker, ...melee, ...giant, ...worth(70, 600, 10), sM: 110, s1: [3033] },
  334: { name: "镜子袋", heroA: 217, ...carrier, ...worth(150, 300), s1: [3034] },
  // Only the player sees it.
  335: {
    name: "黑灯贩卖机",
    ...worth(600, 150),
    type: 5,
    fT: 1,
    as: 50,
    sM: 0,
    aa: 18,
    sc: 180,
    antiAim: 1,
  },
  337: { name: "野餐鸽", ...carrier, ...worth(20, 150), s1: [3035] },
  336: { name: "烟花蟹", heroA: 215, ...carrier, ...worth(90, 250), s1: [3036] },

  60900: { name: "逃单购物车", ...worth(0, 600), type: 2, fT: 1, as: 50, sM: 100, aa: 1, antiEnv: 1 },
};

export default table<Pawn>(Object.fromEntries(Object.entries(pawns).map(([id, row]) => [id, { heroA: +id, ...row }])));
