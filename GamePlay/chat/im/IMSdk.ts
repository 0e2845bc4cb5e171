import { log } from "#engine/log";
import { decode, encode } from "#proto/codec";
import type {
  AnotherLoginPush,
  ChannelEntry,
  ChannelUpdatePush,
  ConfigReq,
  Init,
  InitPush,
  MessageInfo,
  MessageInfoCommonPart,
  NewMessagePush,
} from "#proto/gen/messages";
import { APP, emChatChannel, peerOf } from "../channels";
import { type ClientUser, IMClient } from "./IMClient";
import { IMData } from "./IMData";
import { type ChatResult, CommonOpCode, failed, IMErrorCode, isLost } from "./result";

export interface ChatHost extends Pick<ClientUser, "openSocket" | "now" | "address"> {
  userId(): number;
  /** In seconds. */
  serverTime(): number;
  about(): Init<ConfigReq>;
  /** Those that the player belongs to. */
  channels(): readonly ChannelEntry[];
  /** So many messages of a channel come first. */
  few(): number;
  /** A channel has other messages; one of them has just been said. */
  changed(channel: string, said?: MessageInfo): void;
}
/** What a message says. */
export type Said = Pick<MessageInfoCommonPart, "channelType" | "channelId" | "content"> & {
  gameType?: number;
  extra?: object;
};
/** What a channel's messages may be like, by its type. */
interface Limit {
  lordLevel: number;
  characterCount: number;
  frequency: number;
}
interface Post {
  postId: number;
  commonPart: Init<MessageInfoCommonPart>;
  done: (result: ChatResult) => void;
}
/** What a message's type says; it says nothing in guilds. */
const [NOTHING, TEXT] = [0, 1];

/** The chat: comes in, joins the player's channels, fetches what was said there, and says what the player says, once. */
export class IMSdk {
  readonly data = new IMData();
  /** The same player has come in from elsewhere: this one stays outside until it is asked in again. */
  isMutiLogin = false;
  /** Private ones among them; what is joined for a single screen stays until that goes. */
  private joined: ChannelEntry[] = [];
  private readonly disposable = new Set<string>();
  private isReady = false;
  private limits: { [type: string]: Limit | undefined } = {};
  private readonly lastPost = new Map<number, number>();
  /** One at a time goes out. What has no answer when the line ends is said again, and the service knows it by its number. */
  private readonly posts: Post[] = [];
  /** The one that went out last, until it has its answer. */
  private sent: Post | undefined;
  private isPosting = false;
  /** In ms, by channel type: until then the service hears nothing more there. */
  private readonly nextPost = new Map<number, number>();
  private postId = 0;
  private readonly client: IMClient;

  constructor(private readonly host: ChatHost) {
    this.client = new IMClient({
      openSocket: host.openSocket,
      now: host.now,
      address: host.address,
      heartbeat: () => ({ appId: APP, userId: host.userId(), pingTime: Math.floor(host.now()) }),
      onLost: () => {
        this.isReady = false;
      },
      onPush: (name, body) => this.pushes[name]?.(body),
    });
  }

  // ---- the line
  /** Also to be known by other looks, or to belong to another guild. */
  reconnect(): void {
    if (!this.isMutiLogin) this.client.connect();
  }
  checkMultipLog(): void {
    if (!this.isMutiLogin) return;
    this.isMutiLogin = false;
    this.reconnect();
  }
  update(): void {
    this.client.update();
    this.post();
  }
  close(): void {
    this.client.clear();
    this.posts.length = 0;
    this.sent = undefined;
  }

  private readonly pushes: { [name: string]: ((push: any) => void) | undefined } = {
    InitPush: ({ channelList, sendUserMap }: InitPush) => {
      this.client.settled();
      this.joined = channelList.filter(({ channelType }) => channelType === emChatChannel.private);
      this.data.recordSenderInfo(sendUserMap);
      this.setUp();
    },
    NewMessagePush: ({ senderInfo, messageInfo }: NewMessagePush) => {
      if (senderInfo) this.data.recordSenderInfo({ [senderInfo.userId]: senderInfo });
      if (messageInfo?.commonPart) this.hear(messageInfo);
    },
    AnotherLoginPush: ({ uid }: AnotherLoginPush) => {
      if (uid !== this.host.userId()) return;
      this.isMutiLogin = true;
      this.client.clear();
    },
    ChannelUpdatePush: ({ channelData }: ChannelUpdatePush) => {
      const { channelBase, group } = channelData ?? {};
      if (channelBase && group?.status) this.reqExitChannel(channelBase.channelType, channelBase.channelId);
    },
  };
  private hear(message: MessageInfo): void {
    const { channelId, channelType } = message.commonPart!;
    if (channelType === emChatChannel.private && !this.isInChannel(channelId))
      this.joined.push({ channelId, channelType });
    if (this.data.add(channelId, [message]).length) this.host.changed(channelId, message);
  }

  // ---- channels
  private setUp(): void {
    this.client.sendRequest("ConfigReq", this.host.about(), (config) => {
      if (isLost(config)) return;
      try {
        this.limits = JSON.parse(config.data!.config).globalConfig.chatLimit;
      } catch (e) {
        log("chat: no limits:", e);
      }
      const channelType = emChatChannel.WarRoll;
      const own = [...this.disposable].map((channelId) => ({ channelId, channelType }));
      this.reqJoinChannel([...this.host.channels(), ...own], () => {
        this.isReady = true;
        this.fetch(this.joined);
        this.post();
      });
    });
  }
  /** Those that let nobody in are left out. */
  private reqJoinChannel(joinReqList: readonly ChannelEntry[], joined: () => void): void {
    this.client.sendRequest("JoinChannelReq", { joinReqList: [...joinReqList] }, (answer) => {
      if (isLost(answer)) return;
      for (const { result, channelId, channelType } of answer.data?.joinResultList ?? [])
        if (result?.success && !this.isInChannel(channelId)) this.joined.push({ channelId, channelType });
      joined();
    });
  }
  isInChannel(id: string): boolean {
    return this.joined.some(({ channelId }) => channelId === id);
  }
  /** For as long as a screen is open. */
  reqJoinDisposableChannel(channelId: string): void {
    const entry = { channelId, channelType: emChatChannel.WarRoll };
    this.disposable.add(channelId);
    if (this.isReady) this.reqJoinChannel([entry], () => this.fetch([entry]));
  }
  reqExitDisposableChannel(channelId: string): void {
    this.disposable.delete(channelId);
    this.reqExitChannel(emChatChannel.WarRoll, channelId);
  }
  reqExitChannel(channelType: number, channelId: string): void {
    this.joined = this.joined.filter((entry) => entry.channelId !== channelId);
    this.client.sendRequest("ExitChannelReq", { channelList: [{ channelId, channelType }] });
    this.data.levelChannel(channelId);
    this.host.changed(channelId);
  }
  /** Who talks in private with the player, whoever began. */
  getAllPrivateChatData(): string[] {
    return this.joined
      .filter(({ channelType }) => channelType === emChatChannel.private)
      .map(({ channelId }) => channelId);
  }

  /** What was said there and is not here yet. */
  private fetch(channels: readonly ChannelEntry[]): void {
    const channelMsgIdMap = Object.fromEntries(channels.map(({ channelId }) => [channelId, 0]));
    this.client.sendRequest("HistoryMsgIdReq", { channelMsgIdMap, needReadMark: false }, ({ data }) => {
      for (const { result, channelId, msgIdList } of data?.channelMsgList ?? []) {
        const ids = result?.success ? this.data.missing(channelId, msgIdList, this.host.few()) : [];
        if (ids.length) this.reqHistoryMsg(channelId, ids);
      }
    });
  }
  private reqHistoryMsg(channelId: string, msgIdList: number[]): void {
    this.client.sendRequest("HistoryMsgReq", { msgIdList }, ({ data }) => {
      if (!data || !this.isInChannel(channelId)) return;
      this.data.recordSenderInfo(data.sendUserMap);
      if (this.data.add(channelId, data.msgList).length) this.host.changed(channelId);
    });
  }

  // ---- what the player says
  /** `done` hears once what became of it, which takes as long as there is no line. */
  reqSendChatMsg(said: Said, done: (result: ChatResult) => void = () => {}): void {
    const { extra, gameType = 0, ...what } = said;
    const refusal = this.chatLimitValidator(said);
    if (refusal) return done(refusal);
    const userId = this.host.userId();
    const commonPart = {
      ...what,
      type: said.channelType === emChatChannel.Guild ? NOTHING : TEXT,
      sendLocalTime: this.host.serverTime(),
      senderUserId: userId,
      gameType,
      serverId: this.host.about().userInfo?.serverId,
      extra: extra && JSON.stringify(extra),
      receiverId: peerOf(what.channelId, userId) || undefined,
    };
    this.postId = Math.max(this.postId + 1, 1000 * this.host.serverTime());
    this.posts.push({ postId: this.postId, commonPart, done });
    this.post();
  }
  /** Of what players type; the service has the last word. */
  private chatLimitValidator({ channelType, content, gameType }: Said): ChatResult | undefined {
    const limit = this.limits[channelType];
    if (gameType || !limit) return undefined;
    const { characterCount, frequency } = limit;
    if (!content) return failed(IMErrorCode.ChatLimit_Param_Error, "nothing is said");
    if (content.length > characterCount) return failed(IMErrorCode.ChatLimit_Length, "too long", characterCount);
    const passed = (this.host.now() - (this.lastPost.get(channelType) ?? -Infinity)) / 1000;
    if (passed < frequency) return failed(IMErrorCode.ChatLimit_Time, "too soon", Math.ceil(frequency - passed));
    this.lastPost.set(channelType, this.host.now());
    return undefined;
  }
  private post(): void {
    if (this.isPosting || !this.isReady) return;
    const now = this.host.now();
    const mayGo = ({ commonPart }: Post) => now >= (this.nextPost.get(commonPart.channelType!) ?? 0);
    const post = this.sent ?? this.posts.find(mayGo);
    if (!post) return;
    const { postId, commonPart, done } = post;
    this.sent = post;
    this.isPosting = true;
    this.client.sendRequest("SendMessageReq", { commonPart, postId }, (answer) => {
      this.isPosting = false;
      if (isLost(answer) || this.sent !== post) return;
      this.sent = undefined;
      // The player did wait, but a slow line has brought the one before late; or the game speaks for them, too.
      if (answer.errCode === CommonOpCode.ExceedRateLimit) {
        const { channelType } = commonPart;
        this.nextPost.set(channelType!, this.host.now() + 1000 * (this.limits[channelType!]?.frequency ?? 1));
        return this.post();
      }
      this.posts.splice(this.posts.indexOf(post), 1);
      const { serverPart } = answer.data ?? {};
      // As all others get it.
      if (serverPart) this.hear(decode("MessageInfo", encode("MessageInfo", { commonPart, serverPart })));
      done(answer);
      this.post();
    });
  }
}
