/*
 * Runs the chat window, where one kind of talk is chosen at a time and, among private ones, one
 * conversation. Choosing either starts the talk from its end, while changes of the chat model go
 * through refresh, which redraws lines, tins, people and the hint for an empty talk. What the
 * player types or sticks is sent to the chosen talk, provided that a private one has somebody to
 * go to. Links and the way to friends close the window before they lead elsewhere.
 */
import { tab } from "#content/tab";
import type { Emoji } from "#content/tables/social/emoji";
import { playClip } from "#engine/clip";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { jumpTo } from "#shared/jumps";
import { IconUtils } from "#uikit/IconUtils";
import { lookAt } from "#uikit/players";
import type prefab from "./ChatDialog.prefab";
import type { Conversation, TalkLine } from "./ChatModel";
import { ChatGameType } from "./channels";
import { joinGuild, wayOf } from "./links";
import { sendTyped } from "./sendTyped";
import { ChatType, convertChatTypeToChatChannel, tabLooks, type WindowTab } from "./tabs";

export interface ChatDialogData {
  chatType?: ChatType;
  currentPrivateChatChannelId?: string;
}
/** ms between two bites of the pigeon. */
const SLURP = 10_000;
/** Room that the tray of stickers takes from the talk. */
const TRAY = 152;

/** All that is said, a tin for each kind of talk. */
export class ChatDialog extends BaseDialog<typeof prefab, ChatDialogData | undefined> {
  private readonly model = getModel("ChatModel");
  private chosen: WindowTab | undefined;
  /**
   * Channel of the private conversation, empty while there is none. It survives a change of tins,
   * so coming back to private talk shows the same person.
   */
  private talkWith = "";

  override oninit(): void {
    const { ui, model, inData } = this;
    model.checkMultipLog();
    // Tapping one's own head does nothing.
    ui.talk.onHead = ({ sender, mine }) => !mine && lookAt(sender, undefined, () => this.close());
    ui.talk.onLink = (line) => this.follow(line);
    ui.talk.onWaiting = (are) => {
      ui.news.visible = are;
    };
    ui.news.onTap(() => ui.talk.scrollToEnd());
    ui.faces.onTap(() => this.showTray(!ui.tray.visible));
    ui.shut.onTap(() => this.showTray(false));
    // Reads the chosen talk at the moment of sending, so one function serves button and key
    // whatever tin is open.
    const say = () => this.hasPeer && sendTyped(this, ui.line, this.chosen!, ShowTips, this.talkWith);
    ui.send.onTap(say);
    ui.line.onEnter(() => {
      say();
      ui.line.open();
    });
    ui.friends.onTap(() => this.findSomebody());
    const stickers = Object.entries(tab.emoji) as [string, Emoji][];
    ui.stickers.show(
      stickers,
      ({ picture, word }, [, { Icon, name }]) => {
        picture.pic = Icon;
        word.text = I18N(name);
      },
      { picture: ([expressionId]) => this.stick(expressionId) },
    );
    this.delayCall(SLURP, () => playClip(ui.eater.node, "slurp"));
    // Must be set before the first choose, which would otherwise pick the latest conversation
    // instead of the one asked for.
    this.talkWith = inData?.currentPrivateChatChannelId ?? "";
    this.choose((inData?.chatType as WindowTab) ?? ChatType.World);
    // The first choice can be refused, as with the guild talk for somebody without a guild.
    // Nothing is chosen then, and the window falls back to the world.
    if (this.chosen === undefined) this.choose(ChatType.World);
    this.keepDrawn(() => this.refresh(), "ChatModel");
  }

  /** Somebody may have been blocked on their card. */
  override onTop(): void {
    this.refresh();
  }

  // ---- tins
  private choose(type: WindowTab): void {
    if (type === this.chosen) return;
    // Refused before anything changes, so the former talk stays open.
    if (type === ChatType.Union && !getModel("UnionModel").checkHasUnion()) return ShowTips(I18N("您未加入任何商会"));
    this.chosen = type;
    const { ui } = this;
    const isPrivate = type === ChatType.Private;
    ui.title.text = I18N(tabLooks[type].name);
    ui.people.visible = isPrivate;
    ui.input.visible = type !== ChatType.System;
    this.showTray(false);
    this.begin();
  }
  /** Another talk from its end. */
  private begin(): void {
    // The conversation has to be known first, since the lines are looked up by it.
    this.findTalk();
    this.ui.talk.setData(this.lines);
    this.refresh();
  }
  /** Whoever has not chosen anybody sees the last one who wrote. */
  private findTalk(): void {
    // An existing choice is kept. Without any conversations it stays empty, and explain offers the
    // way to friends.
    if (this.chosen === ChatType.Private) this.talkWith ||= this.model.getConversations()[0]?.channelId ?? "";
  }
  private get lines(): TalkLine[] {
    return this.model.getChatData(this.chosen!, this.talkWith);
  }
  private refresh(): void {
    // Comes before the fields are read below: the first private message may arrive while the
    // window is open and nobody is chosen.
    this.findTalk();
    const { ui, model, chosen, talkWith, lines } = this;
    if (chosen === undefined) return;
    ui.talk.follow(lines);
    // Marked before the tins and heads are drawn, so their dots are counted from the new state.
    model.markAsRead(chosen, talkWith);
    // The Partition tin is left out while cross chat is closed, unless that talk is the one on
    // show.
    const all = (Object.keys(tabLooks).map(Number) as WindowTab[]).filter(
      (type) => type !== ChatType.Partition || type === chosen || model.openCrossChat(),
    );
    ui.tins.show(
      all,
      (cell, type) => {
        const { name, tin } = tabLooks[type];
        cell.tin.pic = type === chosen ? `tex/chat/tin/${tin}On` : `tex/chat/tin/${tin}`;
        cell.channel.text = I18N(name);
        cell.channel.style = type === chosen ? "tinOn" : "sideTab";
        cell.unread.show(type !== chosen && model.getUnReadCount(type));
      },
      { tin: (type) => this.choose(type) },
    );
    if (chosen === ChatType.Private) this.showPeople();
    if (lines.length) ui.none.visible = false;
    else this.explain(chosen);
  }
  private explain(type: WindowTab): void {
    const { none } = this.ui;
    if (type === ChatType.Private && !this.talkWith)
      none.show(I18N("还没人跟您说悄悄话。"), I18N("好友"), () => this.findSomebody());
    else if (type === ChatType.System) none.show(I18N("街上风平浪静。有新鲜事，这里最先知道。"));
    else none.show(I18N("还没人开口。您先说？"));
  }

  // ---- under four eyes
  private showPeople(): void {
    const { heads } = this.ui;
    heads.show(
      this.model.getConversations(),
      (cell, { peer, channelId, unread }) => {
        const { name, avatarInfo } = this.model.getSenderInfo(peer);
        IconUtils.setHeadPicByAvatarInfo(cell.face, avatarInfo);
        cell.who.text = name;
        cell.chosen.visible = channelId === this.talkWith;
        cell.unread.show(channelId !== this.talkWith && unread);
      },
      { face: (talk: Conversation) => this.turnTo(talk) },
    );
  }
  private turnTo({ channelId }: Conversation): void {
    if (channelId === this.talkWith) return;
    this.talkWith = channelId;
    this.begin();
  }

  // ---- what the player says
  /** Whoever talks to nobody yet finds somebody first. */
  private findSomebody(): void {
    this.close();
    jumpTo("friend");
  }
  /**
   * Not a plain question: it also shows a tip when a private talk has nobody to go to. Other talks
   * pass without a check.
   */
  private get hasPeer(): boolean {
    if (this.chosen !== ChatType.Private || this.talkWith) return true;
    ShowTips(I18N("去好友那儿找个人聊聊"));
    return false;
  }
  private stick(expressionId: string): void {
    const { chosen, model } = this;
    if (!this.hasPeer) return;
    // Stickers keep to the time limit of the channel; one sent too early is dropped with a tip and
    // the tray stays open.
    if (model.getTimeLimit(convertChatTypeToChatChannel(chosen!)!))
      return ShowTips(I18N("您的输入过于频繁，请稍后再输入"));
    this.showTray(false);
    // A sticker travels as JSON text with its id, and the message type tells it from typed words.
    model.sendMsg(chosen!, JSON.stringify({ expressionId }), ChatGameType.StaticExpression, this.talkWith);
  }
  private showTray(on: boolean): void {
    const { tray, room } = this.ui;
    tray.visible = on;
    // The room shares a column with the talk, so 152 here makes the talk 152 shorter and its last
    // lines stay above the tray.
    room.node.replace({ h: on ? TRAY : 0 });
  }

  /**
   * An invitation decides for itself when to close the window, through the callback. Other links
   * close it first and then go; a line that leads nowhere leaves it open.
   */
  private follow({ said }: TalkLine): void {
    if (said.kind === "invitation") return joinGuild(said.card, () => this.close());
    const go = wayOf(said);
    if (!go) return;
    this.close();
    go();
  }
}
