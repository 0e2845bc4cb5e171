// Which boards a player sees: pure rules over the table adShow.
import type { AdShow } from "#content/tables/shell/adShow";

const DAY = 86_400;
/** Seconds that must be left. */
const WORTH_IT = 10;

/** What the rules ask about the player, times in seconds. */
export interface Visitor {
  now: number;
  stage: number;
  vip: number;
  server: number;
  serverDay: number;
  /** Midnights of the days on which the server opened and the account was made. */
  opened: number;
  made: number;
  /** 1 on the account's first day. */
  accountDay: number;
  isOpen(system: number): boolean;
  /** How often the board was shown today. */
  shown(row: AdShow): number;
  readTime(text: string): number;
}

/** When a board is over; Infinity when never. */
export function endOf({ openType, stopTime }: AdShow, { opened, made, readTime }: Visitor): number {
  if (!openType || stopTime === undefined) return Number.POSITIVE_INFINITY;
  if (openType === 1) return readTime(String(stopTime));
  return (openType === 2 ? opened : made) + Number(stopTime) * DAY;
}
function isNow(row: AdShow, visitor: Visitor): boolean {
  const left = endOf(row, visitor) - visitor.now;
  if (row.openType !== 1) return left >= WORTH_IT;
  return left >= 0 && (!row.startTime || visitor.readTime(row.startTime) <= visitor.now);
}

export function isDue(row: AdShow, visitor: Visitor): boolean {
  const { stage, vip, serverDay, accountDay, server } = visitor;
  return (
    !!row.open &&
    stage >= (row.stageVis ?? 0) &&
    vip >= (row.vipVis ?? 0) &&
    serverDay > (row.sVis ?? 0) &&
    accountDay >= (row.cVis ?? 0) &&
    (row.systemVis ?? []).every(visitor.isOpen) &&
    (!row.serverID || row.serverID.includes(server)) &&
    !row.exceptID?.includes(server) &&
    isNow(row, visitor) &&
    (row.showType === 1 || visitor.shown(row) < (row.times ?? 0))
  );
}

/** Of more than `most` those whose turn it is, after the one that came last; and which is the last now. */
export function inTurn<T>(due: readonly T[], most: number, last: number | null): { rows: T[]; last: number | null } {
  if (most <= 0 || due.length <= most) return { rows: [...due], last: null };
  const rows: T[] = [];
  let at = last ?? -1;
  while (rows.length < most) {
    at = at + 1 < due.length ? at + 1 : 0;
    rows.push(due[at]!);
  }
  return { rows, last: at };
}
