import { ShowDialog } from "#main/BaseView";
import { I18N } from "#main/text";

/** What the system dialog says and offers. */
export interface Notice {
  title: string;
  desc: string;
  lab1: string;
  lab2: string;
  callback1(): void;
  callback2(): void;
  /** Number of buttons. */
  btnType: 1 | 2;
}

/** Opens the system dialog; what is left out says that the network failed. */
export function globalNetworkDialog(notice: Partial<Notice> = {}): void {
  ShowDialog("lc", "NetworkDialog", {
    title: notice.title || I18N("网络错误"),
    desc: notice.desc || I18N("网络错误，请检查网络后重试"),
    lab1: notice.lab1 || I18N("重试"),
    lab2: notice.lab2 || I18N("取消"),
    callback1: notice.callback1 ?? (() => {}),
    callback2: notice.callback2 ?? (() => {}),
    btnType: notice.btnType ?? 2,
  });
}

/** Asks the player; true when they choose the first button. */
export const ask = (notice: Omit<Partial<Notice>, "callback1" | "callback2">): Promise<boolean> =>
  new Promise((answer) =>
    globalNetworkDialog({ ...notice, callback1: () => answer(true), callback2: () => answer(false) }),
  );
