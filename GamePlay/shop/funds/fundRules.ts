// Funds: stages that pay. For their pages, their red dots and the server.
import { tab } from "#content/tab";
import type { FundRow } from "#content/tables/offers/fund";
import type { FundConfig } from "#content/tables/offers/fundConfig";
import type { Price } from "../../shared/itemRules";

/** What the server keeps of a player's fund. */
export interface Fund {
  /** A job for each row; all of them say how far the player is. */
  jobs: readonly { id?: number; hasTake?: boolean; progs: readonly { prog?: number }[] }[];
  payRewards: { [row: number]: boolean };
  /** It is bought. */
  recharge?: boolean;
}

export const fundOf = (actId: number): FundConfig => tab.fundConfig[tab.activity[actId]!.task![0]!]!;
export const rowsOf = ({ fund }: FundConfig): FundRow[] =>
  fund.map((id) => tab.fund[id]!).sort((a, b) => a.order - b.order);

/** The stage that counts. */
export const stageOf = ({ jobs }: Fund): number => jobs[0]?.progs[0]?.prog ?? 0;
export const isFreeTaken = ({ jobs }: Fund, row: number): boolean => !!jobs.find(({ id }) => id === row)?.hasTake;
export const isPaidTaken = ({ payRewards }: Fund, row: number): boolean => !!payRewards[row];

/** What a claim of this row brings: nothing before its stage is reached. */
export function giftsOf({ id, conD, giftF, giftP }: FundRow, fund: Fund): readonly Price[] {
  if (stageOf(fund) < conD) return [];
  return [...(isFreeTaken(fund, id) ? [] : giftF), ...(fund.recharge && !isPaidTaken(fund, id) ? giftP : [])];
}
export const rowsDue = (rows: readonly FundRow[], fund: Fund): FundRow[] =>
  rows.filter((row) => giftsOf(row, fund).length > 0);
