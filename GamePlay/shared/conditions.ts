// What opens a feature, and what shows it before it opens: one line a condition.
import { getModel } from "#main/ModelManager";

/** One hero whom the hero conditions are about; otherwise the best one counts. */
export interface HeroAsked {
  level?: number;
  star?: number;
}
type Texts = "clicktip" | "clicktipHL" | "clicktipHS" | "clicktipTS" | "clicktipSd" | "clicktipVip";
type Field = "OB" | "hL" | "bStage" | "hS" | "tS" | "sd" | "vip" | "show" | "showTime" | "showStar";

export interface Condition {
  field: Field;
  holds(value: number, hero: HeroAsked | undefined): boolean;
  /** What a tap answers while it fails. */
  says: Texts;
  /** Only shows the feature: its name among the answer's flags. */
  flag?: string;
}

const stage = (value: number): boolean => getModel("BattleModel").getStageId() >= value;
const day = (value: number): boolean => getModel("UserModel").serverOpenDay >= value;
const heroes = () => getModel("HeroesModel");

export const conditions: readonly Condition[] = [
  { field: "OB", says: "clicktip", holds: stage },
  {
    field: "hL",
    says: "clicktipHL",
    holds: (value, hero) => (hero ? (hero.level ?? 0) : heroes().getHeroMostlevel()) >= value,
  },
  { field: "bStage", says: "clicktipHL", holds: (value) => heroes().getLairdData().stage >= value },
  {
    field: "hS",
    says: "clicktipHS",
    holds: (value, hero) => (hero ? (hero.star ?? 0) : heroes().getHasHeroMaxStar()) >= value,
  },
  { field: "tS", says: "clicktipTS", holds: (value) => getModel("TreasureModel").checkSkillUnlock(value) },
  { field: "sd", says: "clicktipSd", holds: day },
  { field: "vip", says: "clicktipVip", holds: (value) => getModel("UserModel").getViplevel() >= value },
  { field: "show", says: "clicktip", flag: "systemShow", holds: stage },
  { field: "showTime", says: "clicktipSd", flag: "showTime", holds: day },
  { field: "showStar", says: "clicktipHS", flag: "showStar", holds: (value, hero) => (hero?.star ?? 0) >= value },
];
