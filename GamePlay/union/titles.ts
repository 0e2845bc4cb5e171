// Who stands where in a union, and what that allows.
import { Setting, tab } from "#content/tab";
import type { UnionRight } from "#content/tables/union/unionLimit";
import type { GuildPlayerInfo } from "#proto/gen/messages";

export enum UnionLevel {
  None,
  /** Leader. */
  HUIZHANG,
  /** Vice leader. */
  FUHUIZHANG,
  /** Director. */
  ZHUREN,
  /** Member. */
  HUIYUAN,
  /** On probation, having just joined; the server's titles don't tell. */
  SHIXI,
}
/** Minutes on probation. */
const PROBATION = 26015;

type Member = Pick<GuildPlayerInfo, "title" | "enterTime">;
/** `now`: server time in seconds. */
export const titleOf = ({ title, enterTime }: Member, now: number): UnionLevel =>
  title === UnionLevel.HUIYUAN && now - enterTime < 60 * Setting[PROBATION] ? UnionLevel.SHIXI : title;

export const mayDo = (title: UnionLevel, right: UnionRight): boolean => !!tab.unionLimit[title]?.[right];

/** Who is here first; then by title, power, and for how long they have been away. */
export const byPresence = (a: GuildPlayerInfo, b: GuildPlayerInfo): number =>
  Number(b.online) - Number(a.online) || byTitle(a, b) || a.lastLoginOut - b.lastLoginOut;
export const byTitle = (a: GuildPlayerInfo, b: GuildPlayerInfo): number => a.title - b.title || b.power - a.power;
