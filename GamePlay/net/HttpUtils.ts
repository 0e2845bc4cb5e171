// What the game's HTTP server tells: players, unions, server groups and stored battles.
import { base64Decode } from "@bufbuild/protobuf/wire";
import { I18N } from "#main/text";
import { decode } from "#proto/codec";
import type { AvatarInfo, BattleReplay } from "#proto/gen/messages";
import { HttpError, type HttpFailed, HttpManager } from "./HttpManager";
import { ServerManager } from "./ServerManager";

/**
 * Shared by the calls of `getData` that lock, so they hold and release input under one key.
 */
const LOCK = "HttpUtils_getData";

type Answer<T> = { data?: T };
export interface PlayerCard {
  uid: number;
  name: string;
  serverName: string;
  sid: number;
  power: number;
  stage: number;
  hero_id: number;
  avatar: number;
  avatarUrl: string;
  frame: number;
  title: number;
  decoration_book: number;
  lastLogin: number;
  lastLogout: number;
  avatarInfo: Pick<AvatarInfo, "avatar" | "avatarUrl" | "frame" | "title">;
}
export interface UnionCard {
  uid: number;
  name: string;
  avatar: number;
  flag: number;
}
/** A stored battle; what else the server keeps with it, names and time, stays in the record. */
export type StoredReplay = { replay: string; battleReplay: BattleReplay } & Record<string, unknown>;

/**
 * The host's address already ends with a slash, so paths are given without one at the front. It is
 * asked anew for each request, which needs a host in use by then.
 */
const server = (path: string): string => ServerManager.Instance().host.serverUrl() + path;

export const HttpUtils = {
  /** Input stays locked until the answer unless `lock` is false. */
  getData<T = any>(url: string, onOk: (json: T) => void, onErr?: HttpFailed, lock = true): void {
    // Taken once, so that the unlock reaches the same host as the lock even if another is in use
    // by the time the answer comes.
    const { host } = ServerManager.Instance();
    const unlock = () => lock && host.unlock(LOCK);
    if (lock) host.lock(LOCK);
    HttpManager.Instance().sendMsg(
      url,
      (body) => {
        // Comes before parsing and before the caller's code, so that an exception in either can't
        // leave input locked.
        unlock();
        let json: T;
        try {
          json = JSON.parse(body);
        } catch {
          // A body that isn't JSON counts as a failure although the transfer worked: the caller
          // gets status 200 and the raw body.
          return onErr?.(200, HttpError.STATUS, body);
        }
        // Stands outside the `try`, or a mistake in the caller's own code would be taken for a
        // broken answer and `onErr` would be called as well.
        onOk(json);
      },
      (...failure) => {
        unlock();
        onErr?.(...failure);
      },
    );
  },

  getCrossPlayerInfo(
    ids: readonly number[],
    onOk: (answer: Answer<PlayerCard[]>) => void,
    onErr?: HttpFailed,
    lock = true,
  ): void {
    // The ids travel as one list: 3 and 5 give `role/ids?ids=3,5`. An empty list is still sent.
    HttpUtils.getData<Answer<PlayerCard[]>>(
      server(`role/ids?ids=${ids.join(",")}`),
      (answer) => {
        // An answer without `data` has no cards to complete, but still goes to `onOk`, so callers
        // must expect it to be missing.
        for (const card of answer.data ?? []) {
          const { avatar, avatarUrl, frame, title } = card;
          // The server's flat fields are gathered into `avatarInfo` on the card itself; the flat
          // ones stay for those who read them there.
          card.avatarInfo = { avatar, avatarUrl, frame, title };
        }
        onOk(answer);
      },
      onErr,
      lock,
    );
  },
  getPlayerSimpleList(ids: readonly number[], onOk: (answer: Answer<PlayerCard[]>) => void, onErr?: HttpFailed): void {
    HttpUtils.getCrossPlayerInfo(ids, onOk, onErr);
  },
  getCrossUnionInfo(
    ids: readonly number[],
    onOk: (answer: Answer<UnionCard[]>) => void,
    onErr?: HttpFailed,
    lock = true,
  ): void {
    HttpUtils.getData(server(`guild/ids?ids=${ids.join(",")}`), onOk, onErr, lock);
  },
  getCrossGroupInfo(
    serverIds: readonly number[],
    onOk: (answer: Answer<{ servers: unknown[] }>) => void,
    onErr?: HttpFailed,
  ): void {
    HttpUtils.getData(server(`server/best?serverId=${serverIds.join(",")}`), onOk, onErr);
  },

  getBattleReplay(replayId: number | string, onOk: (data: StoredReplay) => void, onErr?: () => void): void {
    HttpUtils.getBattleReplayByUrl(server(`battle/replay/${replayId}`), onOk, onErr);
  },
  getBattleReplayByUrl(url: string, onOk: (data: StoredReplay) => void, onErr?: () => void): void {
    const { showTip } = ServerManager.Instance().host;
    // Serves both a failed request and a replay that can't be decoded. It drops the failure's
    // details, so `onErr` here takes no arguments.
    const failed = () => {
      showTip(I18N("暂无战报"));
      onErr?.();
    };
    HttpUtils.getData<Answer<StoredReplay>>(
      url,
      ({ data }) => {
        if (!data) return showTip(I18N("战报已过期"));
        try {
          // The replay comes as base64 text within the JSON. The decoded battle is added to the
          // same record, next to the text it came from.
          data.battleReplay = decode("BattleReplay", base64Decode(data.replay));
        } catch {
          return failed();
        }
        // Outside the `try` for the same reason as in `getData`: an error while showing the battle
        // must not read as a missing one.
        onOk(data);
      },
      failed,
    );
  },
};
