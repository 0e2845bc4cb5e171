/*
 * Plays a scripted talk from the rows of `tab.vtuberRe`. Each row says one line, and its `re`
 * decides what follows: another row after a pause, a choice of two answers, or the gifts. Timer
 * and taps both lead to `goOn`, and `nextTabID` and `currentTabId` keep them from saying a row
 * twice. The row reached last is what `take` sends to the server.
 */
import type { Picture } from "#content/pictures.gen";
import { tab } from "#content/tab";
import { tween } from "#engine/tween";
import { BaseDialog, BgType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { claim } from "#uikit/claim";
import { IconUtils } from "#uikit/IconUtils";
import { showFace } from "../face";
import type prefab from "./VtuberChatDialog.prefab";
import { Speaker } from "./VtuberChatScrollView";

/**
 * First entry of a row's `re`; with any other value the talk ends in gifts.
 */
const [GOES_ON, ASKS] = [1, 2];
const SMALL_RECEIPT = 3;
/** Between two lines, in ms. */
const PAUSE = 1000;
/**
 * Every talk has a block of 100 rows: talk 1 starts at 10001, talk 2 at 10101.
 */
const firstRow = (talk: number): number => 10_001 + 100 * (talk - 1);

/** A streamer writes, line by line, and wants an answer. What it brings lies in the envelope. */
export class VtuberChatDialog extends BaseDialog<typeof prefab, { vtuberId: number; awardId: number }> {
  override bgType: number = BgType.None;
  /**
   * Equal to `currentTabId` while there is nothing more to say, that is, at a question or at the
   * end.
   */
  private nextTabID = 0;
  private currentTabId = 0;

  override oninit(): void {
    const { ui } = this;
    const { vtuberId, awardId } = this.inData;
    const { icon } = tab.vtuber[vtuberId]!;
    ui.writer.pic = `tex/streamers/figure/${icon}` as Picture;
    ui.about.pic = `tex/letter/about/${icon}` as Picture;
    this.nextTabID = firstRow(tab.vtuberAward[awardId]!.re!);
    const avatar = getModel("UserModel").getAvatarInfo();
    // Has to be set before the first line is appended, as the list fills its cells with it. The
    // first line has no `before`, so it gets a face.
    ui.talk.registerCellInitFunc((cell, { content, type }, before) => {
      // Only the first of several lines has a face.
      const isFirst = type !== before?.type;
      cell.text.text = content;
      cell.writer.visible = isFirst && type === Speaker.Streamer;
      cell.head.visible = isFirst && type === Speaker.Player;
      if (cell.writer.visible) showFace(cell, vtuberId);
      if (cell.head.visible) IconUtils.setHeadPicByAvatarInfo(cell.head, avatar);
    });
    ui.wall.onTap(() => this.close());
    ui.talk.onTap(() => this.goOn());
    ui.sheet.onTap(() => this.goOn());
    ui.enclosed.onTap(() => this.take());
    ui.take.onTap(() => this.take());
    this.soon(() => this.goOn());
  }
  /** One thing at a time: what was to come before is forgotten. */
  private soon(what: () => void): void {
    // Without this, a tap shortly before the timer fires would bring two lines almost at once.
    this.deleteDelayCallByKey("soon");
    this.delayCall(PAUSE, what, 1, "soon");
  }

  /** The next line, unless an answer or the end is awaited. */
  private goOn(): void {
    // Returning before `soon` also keeps the pending gifts: a tap at the end neither repeats the
    // line nor puts them off.
    if (this.nextTabID === this.currentTabId) return;
    this.currentTabId = this.nextTabID;
    const { left, right = "", re, des1, des2, select1, select2 } = tab.vtuberRe[this.currentTabId]!;
    this.say(left ?? right, left ? Speaker.Streamer : Speaker.Player);
    const [action, next] = re;
    if (action === GOES_ON) {
      this.nextTabID = next!;
      this.soon(() => this.goOn());
    } else if (action === ASKS) this.offer([des1!, select1!], [des2!, select2!]);
    else this.soon(() => this.showGifts());
  }
  private say(words: string, type: 1 | 2): void {
    this.ui.talk.appendData({ content: Lang(words), type });
  }
  /**
   * The choice moves `nextTabID` on, which opens `goOn` again; the reply then comes after the
   * pause or by a tap.
   */
  private offer(...answers: [words: string, next: number][]): void {
    const { ui } = this;
    ui.answers.visible = true;
    for (const [i, button] of [ui.upper, ui.lower].entries()) {
      const [words, next] = answers[i]!;
      button.text = Lang(words);
      button.onTap(() => {
        ui.answers.visible = false;
        this.nextTabID = next;
        this.say(words, Speaker.Player);
        this.soon(() => this.goOn());
      });
    }
  }

  private showGifts(): void {
    const { enclosed, gifts } = this.ui;
    enclosed.visible = true;
    gifts.show(tab.vtuberRe[this.currentTabId]!.award!);
    const { node } = enclosed;
    node.opacity = 0;
    tween(node).to(0.25, { opacity: 255 }).start();
  }
  /**
   * The last row's id tells the server which end was reached. The dialog closes only in the
   * callback.
   */
  private take(): void {
    const { vtuberId: id, awardId } = this.inData;
    claim("VtuberServer", "ChatReward", { id, awardId, reId: this.currentTabId }, undefined, {
      type: SMALL_RECEIPT,
      callBack: () => this.close(),
    });
  }
}
