import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What is heard in battle, by who does what: "<art>_attack", "skill_cast_<skill>", "skill_attack_…", "skill_hit_…", "playerSkill_…". */
export interface BattleSound {
  sound: string;
  /** ms of battle time from one to the next. */
  interval?: number;
}

declare module "#content/tab" {
  interface Tables {
    sound: Table<BattleSound>;
  }
}

const heard = (sound: string, interval: number): BattleSound => ({ sound: `sound/${sound}`, interval });
const attacks = (sound: string, interval: number, ...arts: string[]) =>
  Object.fromEntries(arts.map((art) => [`${art}_attack`, heard(sound, interval)]));
const skills = (sound: string, ...ids: number[]) =>
  Object.fromEntries(ids.map((id) => [`skill_cast_${id}`, heard(sound, 400)]));

export default table<BattleSound>({
  ...attacks("popcorn", 250, "gun"),
  ...attacks("soda", 250, "gun2", "gun4"),
  ...attacks("throw", 250, "gun3"),
  ...attacks("throw", 700, "courier", "umbrella", "magician", "student", "granny", "pigeon", "claw"),
  ...attacks("throw", 700, "melon", "sugar", "luck", "rocket"),
  ...attacks("slap", 700, "cook", "boxer", "fish", "dancer", "lollipop", "boba", "diver", "canoe"),
  ...attacks("slash", 700, "barber", "tea"),
  ...attacks("zap", 900, "fixer", "neon", "horn", "singer", "camera"),
  ...attacks("hit", 600, "cart", "raccoon", "sock", "crab", "catlord", "digger"),
  ...skills("skill", 10110, 10310, 10410, 10510, 10710, 10810, 11010, 11210),
  ...skills("skill", 11310, 11410, 11510, 11610, 11710, 11810, 11910, 12010, 12110, 12310, 12410),
  ...skills("heal", 10210, 10910, 12210),
  ...skills("freeze", 11110),
  playerSkill_4001: heard("popcorn", 0),
  playerSkill_4002: heard("throw", 0),
  playerSkill_4003: heard("shield", 0),
  playerSkill_4004: heard("heal", 0),
  playerSkill_4005: heard("heal", 0),
  playerSkill_4006: heard("zap", 0),
  playerSkill_4007: heard("skill", 0),
  playerSkill_4008: heard("explosion", 0),
  castle_roller_extend: heard("castle_roller_extend", 0),
  stage_boss_comming: heard("boss", 0),
  stage_treasure: heard("Common_systemopen", 0),
  treasure_bursts: heard("Common_congrat_getItem", 0),
});
