import type { AvatarInfo } from "#proto/gen/messages";
import { playerName } from "#uikit/playerName";
import type { BattleResultRecord } from "../../sim/types";
import type { MatchLook, MatchSide } from "./MatchResult";

export type About = Omit<MatchSide, "name" | "avatarInfo">;

/** Who met, as they stood in the battle, the player first; and what became of each. */
export function sidesOf({ stat = [] }: BattleResultRecord, own: About = {}, enemy: About = {}): MatchLook["sides"] {
  const side = (i: 0 | 1, about: About) => {
    const { playerName: name = "", avatarInfo } = stat[i] ?? {};
    return { name: playerName(name), avatarInfo: avatarInfo as Partial<AvatarInfo>, ...about };
  };
  return [side(0, own), side(1, enemy)];
}
