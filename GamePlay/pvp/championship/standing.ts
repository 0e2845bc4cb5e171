// What the player reads while there is no match of theirs.
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { Roll_Battle_Stage } from "./phases";

export interface Standing {
  title: string;
  caption: string;
  need: string;
  rank: string;
  /** The way to the next match: by the ladder of duels, or in front of others' matches. */
  toDuels: boolean;
}
const keys = (title: number, caption: number, need: number, rank: number) =>
  [title, caption, need, rank].map((n) => Lang(`ROLL_WAR_ME_${n}`)) as [string, string, string, string];
/** So many begin, and so many are left on Sunday. */
const [RACERS, QUALIFIED] = [256, 64];

export function standing(): Standing {
  const model = getModel("RollWarModel");
  const rank = model.getMyRank();
  const place = rank > 0 ? format(I18N("第{0}名"), rank) : "";
  const { Score, Final, ScoreToGroup } = Roll_Battle_Stage;
  const { status } = model.getRollBattleStatus();
  const as = (texts: [string, string, string, string], toDuels: boolean, of = ""): Standing => {
    const [title, caption, need, about] = texts;
    return { title, caption, need, rank: `${about}${of}`, toDuels };
  };
  if (status === Score) return as(keys(6, 7, 8, 9), false);
  if (status === Final) return rank > 0 ? as(keys(10, 7, 11, 12), false, place) : as(keys(10, 7, 11, 9), false);
  const plays = rank > 0 && rank <= (status === ScoreToGroup ? QUALIFIED : RACERS);
  if (status === ScoreToGroup) return as(keys(plays ? 1 : 16, 2, 11, plays ? 14 : 9), true);
  return as(keys(plays ? 1 : 15, 2, 3, 4), true, place || I18N("暂无排名"));
}
