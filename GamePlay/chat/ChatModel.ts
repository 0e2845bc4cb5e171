import { CHAT_LINE } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import { BaseModel } from "#main/BaseModel";
import { ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ScheduleManager } from "#main/ScheduleManager";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import type { MessageInfo, OtherUserInfo } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { SystemUtils } from "#shared/SystemUtils";
import { GameConfig } from "../startup/GameConfig";
import { ChatGameType, emChatChannel, guildId, peerOf, rollWarId } from "./channels";
import { idOf } from "./im/IMData";
import { IMSdkPro } from "./im/IMSdkPro";
import type { EnvelopeThanks, HelpMessage, RecruitCard } from "./posts";
import { ReadMarks } from "./ReadMarks";
import { whyRefused } from "./refusals";
import { inShort, type Saying, sayingOf } from "./sayings";
import { ChatType, convertChatTypeToChatChannel, tabLooks, tabOf, type WindowTab } from "./tabs";
import { People, type Talker } from "./talkers";

/** ms between two looks at the line. */
const EVERY = 200;
/** Conversations that are listed. */
const TALKS = 10;
/** Seconds for which a line stays on the street, and its letters. */
const [FRESH, SHORT] = [30, 60];
/** Settings: day of the account and stages, and day of the server, that open the chat between streets. */
const [ACCOUNT, SERVER] = [32009, 32012] as const;
/** What players say themselves. */
const own: ReadonlySet<ChatGameType> = new Set([ChatGameType.Text, ChatGameType.StaticExpression]);
const NEWS = "news";
const wishes = [
  "UNION_HELP_CHAT_NEED_TEXT_1",
  "UNION_HELP_CHAT_NEED_TEXT_2",
  "UNION_HELP_CHAT_NEED_TEXT_3",
  "UNION_HELP_CHAT_NEED_TEXT_4",
];
const thanks = [
  "UNION_HELP_CHAT_THANKS_TEXT_1",
  "UNION_HELP_CHAT_THANKS_TEXT_2",
  "UNION_HELP_CHAT_THANKS_TEXT_3",
  "UNION_HELP_CHAT_THANKS_TEXT_4",
];

/** A message as the lists show it. */
export interface TalkLine {
  id: number;
  /** In ms. */
  time: number;
  sender: number;
  mine: boolean;
  said: Saying;
}
export interface Conversation {
  channelId: string;
  peer: number;
  unread: number;
}
interface Ticker {
  /** Of the slip with the channel's name. */
  picName: (typeof tabLooks)[WindowTab]["pill"];
  channelName: string;
  currentChatType: ChatType;
  content: string;
}
const now = (): number => getModel("UserModel").getServerTime();
const me = (): number => getModel("UserModel").getUserId() ?? 0;

/** What players say to each other, and the door through which other features say something. */
export class ChatModel extends BaseModel {
  private sdk: IMSdkPro | undefined;
  private readonly marks = new ReadMarks();
  private readonly people = new People(() => this.reflashData());
  /** Conversations that nobody has begun yet. */
  private readonly invited = new Set<string>();
  private readonly lastSendTime: { [channel: number]: number } = {};
  private newest: MessageInfo | undefined;
  private shown = { content: "", since: 0 };

  // ---- the line
  /** Whatever only leads to the chat hides without it. */
  isThere(): boolean {
    return !!GameConfig.CHAT_URL && SystemUtils.isOpen("chatsystem");
  }
  /** Comes in as soon as the chat is open to the player. */
  InitChat(): void {
    if (this.sdk || !this.isThere()) return;
    const sdk = new IMSdkPro((channel, said) => this.changed(channel, said));
    this.sdk = sdk;
    sdk.reconnect();
    ScheduleManager.Instance().DelayCall(EVERY, this, () => sdk.update());
  }
  override end(): void {
    this.sdk?.close();
  }
  checkMultipLog(): void {
    this.sdk?.checkMultipLog();
  }
  /** Others see the player's new name, looks or union. */
  updateUserInfo(): void {
    this.sdk?.reconnect();
  }
  private changed(channelId: string, said?: MessageInfo): void {
    this.marks.meet(channelId, this.messages(channelId), me(), said);
    if (said && said.commonPart!.channelType !== emChatChannel.WarRoll && this.isHeard(said)) this.newest = said;
    this.reflashData();
  }

  // ---- what was said
  private isHeard({ commonPart }: MessageInfo): boolean {
    const { senderUserId, channelType } = commonPart!;
    if (channelType === emChatChannel.Cross && !this.openCrossChat()) return false;
    return !getModel("BlackListModel").isInBlackList(senderUserId);
  }
  private messages(channelId: string): readonly MessageInfo[] {
    return this.sdk?.data.getHistoryMsgList(channelId) ?? [];
  }
  private channelOf(type: ChatType, privateChannel = ""): string {
    if (type === ChatType.Private) return privateChannel;
    if (type === ChatType.WarRoll) return this.getRollWarChatChannelId();
    return this.sdk?.getChannelId(convertChatTypeToChatChannel(type) ?? emChatChannel.World) ?? "";
  }
  /** Oldest first; the street's news stand apart, and whoever is blocked is left out. */
  getChatData(type: ChatType, privateChannel?: string): TalkLine[] {
    const isNews = type === ChatType.System;
    return this.messages(this.channelOf(type, privateChannel)).flatMap((message) => {
      const { senderUserId: sender, gameType } = message.commonPart!;
      if ((gameType === ChatGameType.System) !== isNews || !this.isHeard(message)) return [];
      const said = sayingOf(message);
      const time = message.serverPart!.serverTime;
      return said ? { id: idOf(message), time, sender, mine: sender === me(), said } : [];
    });
  }
  /** Somebody as others see them in the chat; whoever is not known yet is asked for once. */
  getSenderInfo(player: number): Talker {
    return this.people.get(player, this.sdk?.data.getUserInfo(player));
  }
  /** The last ones first. */
  getConversations(): Conversation[] {
    const ids = new Set([...this.invited, ...(this.sdk?.getAllPrivateChatData() ?? [])]);
    const last = (id: string) => {
      const newest = this.messages(id).at(-1);
      return newest ? idOf(newest) : this.invited.has(id) ? Number.MAX_SAFE_INTEGER : 0;
    };
    return [...ids]
      .map((channelId) => ({
        channelId,
        peer: peerOf(channelId, me()),
        unread: this.unreadIn(ChatType.Private, channelId),
      }))
      .filter(({ peer }) => !getModel("BlackListModel").isInBlackList(peer))
      .sort((a, b) => last(b.channelId) - last(a.channelId))
      .slice(0, TALKS);
  }

  // ---- what was read
  private unreadIn(type: ChatType, privateChannel?: string): number {
    const read = this.marks.of(type === ChatType.System ? NEWS : this.channelOf(type, privateChannel));
    return this.getChatData(type, privateChannel).filter(({ id, mine }) => id > read && !mine).length;
  }
  getUnReadCount(type: ChatType): number {
    if (type !== ChatType.Private) return this.unreadIn(type);
    return this.getConversations().reduce((sum, { unread }) => sum + unread, 0);
  }
  getChatEntranceRed(): boolean {
    return Object.keys(tabLooks).some((type) => this.getUnReadCount(Number(type) as ChatType) > 0);
  }
  /** The player has seen all that is there. */
  markAsRead(type: ChatType, privateChannel?: string): void {
    const last = this.getChatData(type, privateChannel).at(-1);
    const key = type === ChatType.System ? NEWS : this.channelOf(type, privateChannel);
    if (last && this.marks.read(key, last.id)) this.reflashData();
  }

  // ---- the newest line, for the street and the guild's village
  /** Nothing once it is old. */
  getCurrentChatEntranceData(): Ticker | undefined {
    const said = this.newest && sayingOf(this.newest);
    if (!said) return undefined;
    const type = this.getCurrentChatChannel() as WindowTab;
    const { senderUserId: sender } = this.newest!.commonPart!;
    const words = inShort(said).slice(0, SHORT);
    const content = said.kind === "news" ? words : format(Lang("CHAT_LINE"), this.getSenderInfo(sender).name, words);
    if (content !== this.shown.content) this.shown = { content, since: now() };
    if (now() > this.shown.since + FRESH) return undefined;
    const { name, pill: picName } = tabLooks[type];
    return { picName, channelName: I18N(name), currentChatType: type, content };
  }
  /** Where the window opens for whoever taps that line. */
  getCurrentChatChannel(): ChatType {
    const { channelType, gameType } = this.newest?.commonPart ?? {};
    if (!channelType) return ChatType.World;
    if (gameType === ChatGameType.System) return ChatType.System;
    const type = tabOf(channelType);
    return type === ChatType.Union && !getModel("UnionModel").checkHasUnion() ? ChatType.World : type;
  }
  /** Opens the window. */
  show(chatType?: ChatType, currentPrivateChatChannelId?: string): void {
    ShowDialog("chat", "ChatDialog", { chatType, currentPrivateChatChannelId });
  }
  /** From somebody's card: a talk under four eyes. */
  invitePrivateChat({
    id,
    name,
    serverName,
    avatarInfo,
  }: Pick<OtherUserInfo, "id" | "name" | "serverName" | "avatarInfo">): void {
    if (!this.sdk) return;
    const channel = this.sdk.convertUserIdToPrivateChatChannelId(id);
    this.people.meet({ uid: id, name, serverName, avatarInfo: avatarInfo ?? {} });
    this.invited.add(channel);
    this.show(ChatType.Private, channel);
  }

  // ---- what the player says
  sendMsg(
    type: ChatType,
    content: string,
    gameType: ChatGameType = ChatGameType.Text,
    privateChannel?: string,
    onOk: () => void = () => {},
    onFail: (why: string) => void = ShowTips,
    extra?: object,
  ): void {
    const channelType = convertChatTypeToChatChannel(type)!;
    const channelId = this.channelOf(type, privateChannel);
    if (getModel("BlackListModel").isInBlackList(peerOf(channelId, me()))) return onFail(I18N("该店长在您的黑名单中"));
    this.lastSendTime[channelType] = now();
    if (!this.sdk || !channelId) return onFail(I18N("这句话没有送到，请再试一次"));
    this.sdk.reqSendChatMsg({ channelType, channelId, content, gameType, extra }, (result) => {
      if (result.errCode) return onFail(whyRefused(result));
      // Whoever has something to say is good for a party.
      if (own.has(gameType)) ask("CarnivalServer", "SendChatRecord", { channelId: type });
      onOk();
    });
  }
  /** Seconds until the player may say more there. */
  getTimeLimit(channel: emChatChannel): number {
    if (channel === emChatChannel.private) return 0;
    const passed = now() - (this.lastSendTime[channel] ?? -Infinity);
    const limit = Setting[CHAT_LINE][1];
    return passed > limit ? 0 : Math.floor(limit - passed) + 1;
  }
  /** Players of other streets are heard once both, player and street, have been here for a while. */
  openCrossChat(): boolean {
    const user = getModel("UserModel");
    const [day, stages] = Setting[ACCOUNT];
    if (user.serverOpenDay < Setting[SERVER]) return false;
    if (DateTool.getDaysBetweenTimestamps(now(), user.getUserCreateTime()) + 1 < day) return false;
    return getModel("BattleModel").getStageId() >= firstStage + stages;
  }

  // ---- guilds
  reqExitGuildChannel(guild: number): void {
    this.sdk?.reqExitChannel(emChatChannel.Guild, guildId(guild));
  }
  /** What the game says by itself: nobody waits for it. */
  private post(type: ChatType, content: string, gameType: ChatGameType, extra?: object): void {
    this.sendMsg(type, content, gameType, undefined, undefined, undefined, extra);
  }
  sendUnionRecruitment(card: RecruitCard): void {
    this.post(ChatType.World, "1", ChatGameType.UnionRecruit, card);
  }
  sendUnionHelp(help: HelpMessage): void {
    const what = `【${I18N(tab.item[help.itemId]?.name ?? "")}×${help.count}】`;
    const words = help.comPlete ? thanks : wishes;
    const content = format(Lang(words[Math.floor(words.length * Math.random())]!), what);
    this.post(ChatType.Union, JSON.stringify({ ...help, content }), ChatGameType.UnionHelp);
  }
  sendUnionRedEnvelope(thanks: EnvelopeThanks): void {
    this.post(ChatType.Union, thanks.content, ChatGameType.UnionRed, thanks);
  }
  /** Tells the world of a purchase. `id`: a row of the table "chatsystem". */
  sendSystemItem(id: string): void {
    this.post(ChatType.World, id, ChatGameType.System);
  }

  // ---- the championship
  getRollWarChatChannelId(): string {
    return rollWarId(getModel("UserModel").getCrossServerId() ?? 0);
  }
  reqJoinRollWarChannel(): void {
    this.InitChat();
    this.sdk?.reqJoinDisposableChannel(this.getRollWarChatChannelId());
  }
  reqExitRollWarChannel(): void {
    this.sdk?.reqExitDisposableChannel(this.getRollWarChatChannelId());
  }
  /** Tells the crowd on whom the player bets; one that nobody hears is no loss. */
  sendWarRollBetMsg(playerName2: string): void {
    const content = JSON.stringify({ playerName1: getModel("UserModel").getUserName(), playerName2 });
    const [channelType, channelId] = [emChatChannel.WarRoll, this.getRollWarChatChannelId()];
    this.lastSendTime[channelType] = now();
    this.sdk?.reqSendChatMsg({ channelType, channelId, content, gameType: ChatGameType.WarRollBet });
  }
}
