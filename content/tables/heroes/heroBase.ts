import { type Flag, withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Vehicle } from "#content/tables/gear/weaponY";
import weaponY from "#content/tables/gear/weaponY";

/** Heroes and main guns. Lists by stage and by star start with the first. */
export interface HeroBase {
  id: number;
  name: string;
  /** 2 is a main gun. */
  type: 1 | 2;
  /** Players can own it. */
  is?: Flag;
  /** Job: 1 guard, 2 fighter, 3 shooter, 4 helper; 6 for main guns. */
  lb1: number;
  /** Camp. */
  lb2: number;
  /** Super camp, 5 to 8: counts twice for the camp four below. */
  lb3?: number;
  /** Quality, 1 to 6. */
  qu: number;
  /** The group in which a hire can bring this hero, 2 to 4. */
  qu1?: number;
  /** Art, a row of heroArt. */
  art: number;
  /** Attack range in cells, attack speed (100 is one attack a second), movement speed. */
  aa: number;
  as: number;
  sM: number;
  atk: number;
  def: number;
  hp: number;
  /** Growth by level. */
  aG: number;
  dG: number;
  hG: number;
  /** Values by stage. */
  aE: number[];
  dE: number[];
  hE: number[];
  /** Values by star. */
  aSt?: number[];
  dSt?: number[];
  hSt?: number[];
  /** A main gun's values by its star, for the gun itself and, in per mille, for every gun of the owner. */
  mgAtk?: number[];
  mgHp?: number[];
  /** What it adds by star while it teaches, in ten-thousandths: to everyone, and to its own kind on top; then to power. */
  camp?: number[];
  campex?: number[];
  campb?: number[];
  campexb?: number[];
  /** Luck on errands by star. */
  minerNumber?: number[];
  /** Skill slots; each lists the skillBase rows that stars turn it into. */
  s1?: number[];
  s2?: number[];
  s3?: number[];
  s4?: number[];
  /** Power: at level 1, by level, by stage and by star; of a gun's star, in per mille, for every gun of the owner. */
  sc: number;
  scG: number;
  scE: number[];
  scSt: number[];
  mgBc?: number[];
  /** Effects around its cell where it is shown off, as those of items. */
  rare?: string[];
  /** When players may know of it before they own it: VIP level, time, stage of the main line. */
  showVip?: number;
  showTime?: [kind: 1, from: string, to: string] | [kind: 2, fromDay: number, toDay: number];
  showStage?: number;
  /** The item of its fragments, how many make it whole, and its star then. */
  fr?: number;
  cn?: number;
  ss?: number;
  /** Progress that each of its stars brings the handbook, 1 to 5. */
  bookexp?: number;
  /** A few words on a main gun's manners. */
  pos?: string;
  /** Skills beside the slots. */
  jn?: [skill: number, level: number][];
  /** Equipment by slot. */
  weapon?: number[];
  /** Vehicles that suit the hero. */
  book?: number[];
  /** The mainGun row from a gun's star on. */
  mainGun?: [star: number, mainGun: number][];
}

declare module "#content/tab" {
  interface Tables {
    heroBase: Table<HeroBase>;
  }
}

/** At level 1 and quality 3: job, attack, defence, hit points, range in cells, attack speed. */
const roles = {
  guard: [1, 70, 30, 1900, 10, 90],
  fighter: [2, 105, 15, 1300, 10, 110],
  shooter: [3, 115, 5, 950, 14, 100],
  artist: [3, 120, 5, 900, 13, 85],
  helper: [4, 75, 10, 1150, 12, 90],
} as const;
type Role = keyof typeof roles;
/** What a level, a stage and a star add, as a part of the value at level 1. */
const byLevel = 0.08;
const byStage = 0.5;
const byStar = 0.15;
export const maxStage = 20;
export const maxStar = 30;

const steps = (count: number, step: number) => Array.from({ length: count }, (_, i) => Math.round(step * (i + 1)));
const growth = (atk: number, def: number, hp: number) => ({
  atk,
  def,
  hp,
  aG: atk * byLevel,
  dG: def * byLevel,
  hG: hp * byLevel,
  aE: steps(maxStage, atk * byStage),
  dE: steps(maxStage, def * byStage),
  hE: steps(maxStage, hp * byStage),
  aSt: steps(maxStar, atk * byStar),
  hSt: steps(maxStar, hp * byStar),
  ...worthOf(atk + def + hp / 10),
});
/** Power grows as the attributes do. */
const worthOf = (sc: number) => ({
  sc: Math.round(sc),
  scG: sc * byLevel,
  scE: steps(maxStage, sc * byStage),
  scSt: steps(maxStar, sc * byStar),
});

const fighter = (art: number, name: string, role: Role, lb2: number, qu: number): Omit<HeroBase, "id"> => {
  const [lb1, atk, def, hp, aa, as] = roles[role];
  const worth = 1 + 0.15 * (qu - 3);
  return {
    name,
    type: 1,
    lb1,
    lb2,
    qu,
    art,
    aa,
    as,
    sM: 100,
    ...growth(Math.round(atk * worth), def, Math.round(hp * worth)),
    ...lessons(qu),
    minerNumber: steps(maxStar, qu),
  };
};
/** Power grows as the attributes do. */
function lessons(qu: number): Pick<HeroBase, "camp" | "campex" | "campb" | "campexb"> {
  const [all, own] = [steps(maxStar, 0.4 * qu), steps(maxStar, 1.2 * qu)];
  return { camp: all, campex: own, campb: all, campexb: own };
}
/** A hero has the skillBase rows of its number and slot. */
const hero = (id: number, name: string, role: Role, lb2: number, qu: number): Omit<HeroBase, "id"> => ({
  ...fighter(id, name, role, lb2, qu),
  is: 1,
  s1: [id * 10 + 1],
  s2: [id * 10 + 2],
  s3: [id * 10 + 3],
  s4: [id * 10 + 4],
  fr: 103000 + id,
  cn: 10 * qu,
  ss: 1,
  bookexp: Math.min(qu, 5),
  qu1: Math.min(Math.max(qu - 1, 2), 4),
  weapon: [1, 2, 3, 4].map((kind) => 10 * roles[role][0] + kind),
  book: vehiclesFor(roles[role][0]),
  rare: qu > 4 ? ["halo", "", "glints"] : undefined,
});
/** Those that count more than others for a job. */
const vehiclesFor = (job: number): number[] =>
  (Object.entries(weaponY.rows) as [string, Vehicle][])
    .filter(([, { scJob }]) => scJob[job - 1]! > 1)
    .map(([id]) => Number(id));
const gun = (id: number, name: string, pos: string, qu: number, as: number): Omit<HeroBase, "id"> => ({
  name,
  pos,
  type: 2,
  is: 1,
  lb1: 6,
  lb2: 0,
  qu,
  art: id,
  aa: 60,
  as,
  sM: 0,
  ...growth(130, 20, 2600),
  mgAtk: steps(maxStar, 12),
  mgHp: steps(maxStar, 12),
  mgBc: steps(maxStar, 12),
  fr: 113000 + id,
  cn: 30,
  ss: 1,
  bookexp: qu,
  mainGun: [
    [0, id * 10],
    [5, id * 10 + 1],
    [12, id * 10 + 2],
  ],
});

export default table<HeroBase>(
  withId<HeroBase>({
    101: { ...hero(101, "包小达", "shooter", 1, 2), s1: [1011, 1015] },
    102: hero(102, "面大勺", "helper", 1, 3),
    103: hero(103, "丁当当", "shooter", 2, 3),
    104: hero(104, "霓小虹", "artist", 3, 4),
    105: hero(105, "门墩叔", "guard", 2, 4),
    106: hero(106, "雨点点", "helper", 1, 3),
    107: hero(107, "球先生", "artist", 3, 4),
    108: hero(108, "夜小困", "helper", 3, 3),
    109: { ...hero(109, "笼婆婆", "helper", 2, 5), lb3: 6 },
    110: hero(110, "刘海哥", "fighter", 3, 3),
    111: hero(111, "冻鱼强", "guard", 2, 2),
    112: hero(112, "舞阿姨", "fighter", 1, 5),
    113: hero(113, "停大姐", "guard", 1, 3),
    114: { ...hero(114, "瓜小甜", "shooter", 1, 5), lb3: 5 },
    115: hero(115, "糖三笔", "artist", 2, 4),
    116: hero(116, "茶丈八", "fighter", 2, 4),
    117: { ...hero(117, "转小运", "shooter", 3, 5), lb3: 7 },
    118: hero(118, "波波弟", "guard", 3, 3),
    119: { ...hero(119, "月小亮", "artist", 4, 6), lb3: 8 },
    120: hero(120, "憋气叔", "guard", 4, 3),
    121: hero(121, "山大喊", "shooter", 4, 3),
    122: hero(122, "麦霸姐", "helper", 4, 4),
    123: hero(123, "扛船哥", "fighter", 4, 3),
    124: hero(124, "咔小嚓", "artist", 4, 4),
    // Helpers that skills call, and a guest who must not be disturbed.
    151: { ...fighter(151, "自愿的白鸽", "shooter", 3, 1), s1: [1511] },
    152: fighter(152, "临时工", "shooter", 1, 1),
    153: fighter(153, "检查组喵组长", "guard", 1, 5),

    1000: gun(1000, "爆米花炮·老爆", "脾气爆，心肠热", 3, 100),
    1001: gun(1001, "汽水炮·小滋", "摇一摇，更来劲", 4, 120),
    1002: gun(1002, "吐司炮·弹弹", "一次两片，片片烫手", 4, 110),
    // Nobody has heard of it before the lights of the funfair.
    1003: { ...gun(1003, "甜筒炮·阿凉", "外表冷，内心甜", 5, 100), showStage: 70141 },
  }),
);
