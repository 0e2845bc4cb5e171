// What puts a red dot on a button of the main screen. Features register their own.
import type { Models } from "#main/registry";

export interface RedDotNotice {
  /** The button: a tab's or an entry's key in systemOpen. */
  icon: string;
  /** Their changes may change the answer. */
  changeModels: readonly (keyof Models)[];
  /** A number above 0 shows as a number, true as a dot. */
  detectFuc(): number | boolean;
  /** While true the button says "new", whatever the answer is. */
  isShowNew?(): boolean;
}

const notices = new Map<string, RedDotNotice>();
export const watchRedDot = (notice: RedDotNotice): void => void notices.set(notice.icon, notice);
/** What the button would show now. */
export const redDotOf = (icon: string): number | boolean => notices.get(icon)?.detectFuc() ?? false;
export const redDotNotices = (): readonly RedDotNotice[] => [...notices.values()];
