// What whoever opens a pop-up says.
import type { Price } from "#shared/itemRules";

/** A choice such as "don't ask again today": its owner keeps it. */
export interface Reminder {
  setTipFlag?: () => void;
  getTipFlag?: () => boolean;
}

export interface Confirm extends Reminder {
  title: string;
  lab1: string;
  lab2: string;
  /** 0 the rich text, 1 two lines, 2 one line, 3 a line with an item's symbol in its middle. */
  descType: 0 | 1 | 2 | 3;
  rxdesc: string;
  desc: { desc1: string; desc2: string };
  itemId: number;
  callback1: () => void;
  callback2: () => void;
  closeBtnCb?: () => void;
  /** Not 0: shows the reminder's row. */
  tipType: number;
  tipLab?: string;
  /** "createWechatAuthrizeBtn": confirming also asks the messaging app for the player's picture. */
  extraData?: string;
}
export type Notice = Pick<Confirm, "title" | "lab1" | "rxdesc" | "desc" | "callback1"> & { descType: 0 | 1 | 2 };
export interface TickConfirm extends Pick<Confirm, "title" | "lab1" | "lab2" | "rxdesc" | "callback1" | "callback2"> {
  /** 1: without the text. */
  descType: 0 | 1;
  select?: boolean;
  /** After every change of the tick. */
  callback3: (on: boolean) => void;
  hideTips: boolean;
  okNotClose: boolean;
}
export interface CostConfirm {
  title: string;
  desc: string;
  desc1: string;
  lab1: string;
  lab2: string;
  itemId: number;
  itemCost: number;
  /** Pays; the pop-up stays until its owner closes it. */
  callback2: () => void;
}
export interface RewardConfirm extends Reminder {
  titleStr: string;
  desStr: string;
  reward: readonly Price[];
  tipVisible?: boolean;
  callback1?: () => void;
  callback2?: () => void;
}
export interface Typing {
  title: string;
  desc: string;
  placeholder: string;
  /** Said when nothing was typed. */
  emptyDesc: string;
  lab1: string;
  /** `clear` empties the field, with `clearEditBox`. */
  callback: (text: string, clear: () => void) => void;
  clearEditBox?: boolean;
  /** Mends what the player has typed. */
  editDidEndedCallback?: (text: string) => string;
}
export interface Exchange {
  title?: string;
  des?: string;
  /** What one exchange costs, and what comes for it. */
  itemData: readonly Price[];
  targetData: readonly Price[];
  /** At most so often; 1 when absent. */
  limitCount?: number;
  taskId?: number;
  callback1?: (times: number) => void;
}
