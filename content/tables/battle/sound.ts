import type { Sound } from "#content/sounds/sounds";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/**
 * What is heard in battle, by who does what: "<art>_attack", "skill_cast_<skill>", "skill_attack_…", "skill_hit_…",
 * "playerSkill_…"; and what taps on nodes of these names sound like.
 */
export interface BattleSound {
  sound: Sound;
  /** ms of battle time from one to the next. */
  interval?: number;
}

declare module "#content/tab" {
  interface Tables {
    sound: Table<BattleSound>;
  }
}

type Name = Sound extends `sound/${infer N}` ? N : never;
const heard = (sound: Name, interval = 0): BattleSound => ({ sound: `sound/${sound}`, interval });
const attacks = (sound: Name, interval: number, ...arts: string[]) =>
  Object.fromEntries(arts.map((art) => [`${art}_attack`, heard(sound, interval)]));
const skills = (sound: Name, ...ids: number[]) =>
  Object.fromEntries(ids.map((id) => [`skill_cast_${id}`, heard(sound, 400)]));

export default table<BattleSound>({
  // Shots and blows.
  ...attacks("popcorn", 250, "gun"),
  ...attacks("soda", 250, "gun2", "gun4"),
  ...attacks("throw", 250, "gun3"),
  ...attacks(
    "throw",
    700,
    "courier",
    "umbrella",
    "magician",
    "student",
    "granny",
    "pigeon",
    "claw",
    "cookPigeon",
    "picnicPigeon",
    "crumbs",
    "kingTwice",
  ),
  ...attacks(
    "throw",
    700,
    "melon",
    "sugar",
    "luck",
    "rocket",
    "vending",
    "darkVending",
    "clock",
    "nightCourier",
    "lionGranny",
  ),
  ...attacks("slap", 700, "cook", "boxer", "fish", "dancer", "lollipop", "boba", "diver", "canoe"),
  ...attacks("slap", 700, "goldenCook", "dinoBoxer", "bag"),
  ...attacks("slash", 700, "barber", "tea"),
  ...attacks("zap", 900, "fixer", "neon", "horn", "singer", "camera", "gloom"),
  ...attacks(
    "hit",
    600,
    "cart",
    "raccoon",
    "sock",
    "crab",
    "lidCrab",
    "catlord",
    "digger",
    "durian",
    "freezer",
    "goldCart",
    "queueCat",
    "lastTrain",
    "closingCat",
    "cargosaur",
    "picnicCat",
    "dockosaur",
  ),
  // Skills, by what they do.
  ...skills("skill", 10110, 10310, 10320, 10410, 10510, 10710, 10810, 11010, 11210, 11220),
  ...skills("skill", 11310, 11320, 11410, 11510, 11610, 11710, 11810, 11910, 12010, 12110, 12310, 12410),
  ...skills("heal", 10210, 10620, 10910, 11930, 12210),
  ...skills("shield", 10610, 11141),
  ...skills("explosion", 10150, 11140),
  ...skills("zap", 10430),
  ...skills("freeze", 11110),
  playerSkill_4001: heard("popcorn"),
  playerSkill_4002: heard("throw"),
  playerSkill_4003: heard("shield"),
  playerSkill_4004: heard("heal"),
  playerSkill_4005: heard("heal"),
  playerSkill_4006: heard("zap"),
  playerSkill_4007: heard("skill"),
  playerSkill_4008: heard("explosion"),
  // Whom it strikes.
  blow_lands: heard("hit", 120),
  blow_critical: heard("critical", 600),
  somebody_falls: heard("die", 200),
  boss_falls: heard("dieLarge"),
  shop_hit: heard("harm", 600),
  circle_fills: heard("circle"),
  circle_strikes: heard("explosion"),
  // What happens.
  battle_begins: heard("wave"),
  castle_roller_extend: heard("roller"),
  stage_boss_comming: heard("boss"),
  stage_treasure: heard("unlock"),
  treasure_bursts: heard("reward"),
  // Taps.
  close: heard("close"),
  outside: heard("close"),
  back: heard("back"),
});
