import type { Picture } from "#content/pictures.gen";

/** What every battle shows from its first frame on; the rest comes with who fights. */
const pictures: Picture[] = ["tex/ui/battle/shadow_1", "tex/ui/battle/hpbg", "tex/bg/shield1", "tex/bg/1/bg"];
const atlases = ["tex/sf/hit", "tex/sf/tree", "tex/sf/bunker3", "tex/bullet/bullet", "tex/role/gun"];

export const BattleResList = {
  /** Pictures and atlases; each brings its whole page. */
  GetList: (): string[] => [...pictures, ...atlases],
};
