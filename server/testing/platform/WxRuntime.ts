/*
 * Puts a `wx` object on the global scope and plays both the app and the player behind it. Most
 * calls that take callbacks go through `reply` to the inherited `answer`, so `mood` decides
 * whether they succeed, fail, wait, repeat or stay silent. Videos and payments also follow
 * `watching` and `paying`. The fields are read when a call comes, so a test can change them while
 * the runtime is open.
 */
import type { Callbacks, Wx, WxAd, WxCard, WxOpened, WxUserInfo } from "#main/sdk/wx";
import { Outside } from "./Outside";

type Close = (r?: { isEnded?: boolean }) => void;

/** What a player does who is shown a video. */
export type Watching = "to the end" | "closes it" | "never ends";

/** The messaging app around the mini-game. */
export class WxRuntime extends Outside {
  opened: WxOpened = { scene: 1001, query: {} };
  user: WxUserInfo = { userInfo: { nickName: "老王", avatarUrl: "https://faces.test/1.png" } };
  phone = { brand: "apple", model: "phone 7", system: "iOS 17" };
  watching: Watching = "to the end";
  /** What the player taps when they may have reminders. */
  reminders = "accept";
  /** What the player does who is asked for money. */
  paying: "pays" | "cancels" | "pays, and nobody hears of it" | "later" = "pays";
  /** What was paid for, by its `offerId`. */
  readonly paid: string[] = [];
  /** Pays what was left for later. */
  payNow: () => void = () => {};
  readonly shared: (WxCard & Callbacks)[] = [];
  private readonly shows: ((r: WxOpened) => void)[] = [];
  private readonly hides: ((r: object) => void)[] = [];

  /** From now on it lies around the game; gives what ends it. */
  open(): () => void {
    const page = globalThis as unknown as { wx?: Partial<Wx> };
    page.wx = this.host;
    return () => {
      delete page.wx;
    };
  }
  /** The player comes back. */
  show(opened = this.opened): void {
    // Another `opened` goes to the listeners only; the launch options stay those of the field.
    for (const f of this.shows) f(opened);
  }
  hide(): void {
    for (const f of this.hides) f({});
  }

  /**
   * `complete` follows either outcome, after its own callback. With the mood "twice" both run
   * twice, with "never" neither does.
   */
  private reply<R>({ success, fail, complete }: Callbacks<R>, result: R): void {
    const then = (word?: () => void) => () => {
      word?.();
      complete?.();
    };
    this.answer(
      then(() => success?.(result)),
      then(() => fail?.({ errMsg: "fail" })),
    );
  }
  private video(): WxAd {
    const closes = new Set<Close>();
    return {
      load: async () => {
        // Only the mood "fails" matters to a video; the other moods let it load.
        if (this.mood === "fails") throw { errCode: 1004, errMsg: "no ad" };
      },
      show: async () => {
        // Settled when the video is shown, so changing `watching` afterwards does not alter how
        // this one ends.
        const isEnded = this.watching === "to the end";
        const close = () => {
          for (const f of closes) f({ isEnded });
        };
        // The timer lets `show` resolve first, and a listener added in between still hears the
        // close.
        if (this.watching !== "never ends") setTimeout(close);
      },
      onClose: (f: Close) => closes.add(f),
      offClose: (f: Close) => closes.delete(f),
      onError() {},
      offError() {},
    } as unknown as WxAd;
  }

  private readonly host: Partial<Wx> = {
    onShow: (f) => void this.shows.push(f),
    onHide: (f) => void this.hides.push(f),
    onError() {},
    onNetworkStatusChange() {},
    onShareAppMessage() {},
    showShareMenu() {},
    getLaunchOptionsSync: () => this.opened,
    getNetworkType: (o) => this.reply(o, { networkType: "wifi" }),
    getSystemInfo: (o) =>
      this.reply(o, {
        platform: "ios",
        ...this.phone,
        version: "8.0",
        SDKVersion: "3.1.0",
        benchmarkLevel: 30,
      }),
    login: (o) => this.reply(o, { code: "SECRET-CODE" }),
    getUserInfo: (o) => this.reply(o, this.user),
    getSetting: (o) => this.reply(o, { authSetting: { "scope.userInfo": true } }),
    requirePrivacyAuthorize: (o) => this.reply(o, undefined),
    updateShareMenu: (o) => this.reply(o, undefined),
    shareAppMessage: (o) => {
      this.shared.push(o);
      // Sharing is answered only when it fails. Otherwise the callbacks just lie in `shared` with
      // the card.
      if (this.mood === "fails") this.reply(o, undefined);
    },
    showLoading() {},
    hideLoading() {},
    requestMidasPayment: ({ offerId, fail, ...o }) => {
      // A cancel is told at once, whatever the mood, and without `complete`.
      if (this.paying === "cancels") return fail?.({ errMsg: "cancel", errCode: -2 } as { errMsg: string });
      this.payNow = () => {
        // Recorded before the reply, so `PayService` already finds the order paid when the game
        // asks it to confirm. The mood "fails" changes only what the game is told, not that it was
        // paid.
        this.paid.push(offerId);
        if (this.paying !== "pays, and nobody hears of it") this.reply({ fail, ...o }, undefined);
      };
      // With "later" the order waits in `payNow` until a test calls it; a further request would
      // take its place.
      if (this.paying !== "later") this.payNow();
    },
    createRewardedVideoAd: () => this.video(),
    // Each template gets the same word: ids a and b give {a: "accept", b: "accept"}.
    requestSubscribeMessage: (o) => this.reply(o, Object.fromEntries(o.tmplIds.map((id) => [id, this.reminders]))),
  };
}
