// Who fights, as battle screens show it: heroes, their helpers, whole teams.
import { tab } from "#content/tab";
import { HeroesUtils } from "#shared/HeroesUtils";
import type { FighterLook } from "../pieces/FighterCard";
import { heroFacePath } from "./faceLook";

const TEAM = 3;
const TIMED = 4;

export interface FighterData {
  /** A row of heroBase. */
  id: number;
  /** 2 a helper, 3 the whole team, 4 somebody who stays for a time; all others are heroes with job and camp. */
  heroType?: number;
  damage?: number;
  /** Hit points, 0 to 1. */
  hpPer?: number;
  count?: number;
  totalCount?: number;
  time?: string;
  darkF?: boolean;
}

type Who = Pick<FighterLook, "face" | "quality" | "camp" | "job" | "time" | "turned">;
const plain = ({ id }: FighterData): Who => ({ face: heroFacePath(id), quality: tab.heroBase[id]?.qu ?? 1 });
const whos: { [heroType: number]: (d: FighterData) => Who } = {
  2: plain,
  [TEAM]: () => ({ face: "tex/ui/icon/friends", quality: 2, turned: true }),
  [TIMED]: (d) => ({ ...plain(d), time: d.time }),
};
const hero = (d: FighterData): Who => ({
  ...plain(d),
  camp: HeroesUtils.getHeroCampPath(d.id),
  job: HeroesUtils.getHeroJobPath(tab.heroBase[d.id]?.lb1 ?? 0),
});

export function fighterLook(d: FighterData): FighterLook {
  const { damage, hpPer: hp, count: left, totalCount: all, darkF: dark } = d;
  return { ...(whos[d.heroType ?? 0] ?? hero)(d), damage, hp, left, all, dark };
}
