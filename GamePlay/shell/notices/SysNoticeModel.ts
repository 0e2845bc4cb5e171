/*
 * Keeps a queue of news: the ids the server pushes are joined with their marquee rows and wait,
 * highest priority first, until shifted out one at a time.
 */
import { Setting, tab } from "#content/tab";
import type { Marquee as MarqueeRow } from "#content/tables/shell/marquee";
import { BaseModel } from "#main/BaseModel";
import type { S_Marquee } from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";

export interface Notice extends MarqueeRow {
  params: readonly number[];
}
/** Setting: with so many waiting, later ones are not taken in. */
const MOST = 46001;

/** News that waits to run over the screen. */
export class SysNoticeModel extends BaseModel<undefined, Partial<S_Marquee>> {
  private noticeArray: Notice[] = [];

  setData(push: S_Marquee): void {
    // Counted once per push, before it is added: a push that finds room is taken whole, even past
    // the limit.
    if (SystemUtils.isOpen("marquee") && this.noticeArray.length < Setting[MOST]) {
      const known = push.marquee.filter(({ id }) => tab.marquee[id]);
      this.noticeArray.push(...known.map(({ id, params }) => ({ ...tab.marquee[id]!, params })));
      // The sort is stable, so equal priorities keep their order of arrival.
      this.noticeArray.sort((a, b) => b.priority - a.priority);
    }
    this.reflashData();
  }
  getNoticeData(): readonly Notice[] {
    return this.noticeArray;
  }
  shiftNoticeData(): Notice | undefined {
    return this.noticeArray.shift();
  }
}
