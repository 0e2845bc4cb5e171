/*
 * Finds the name and picture that belong to a sender's id. Data that came with the message wins
 * over what is already known; failing both, `get` returns a nameless stand-by and asks the server.
 * The answer is stored and `changed` is called, after which the owner has to call `get` again to
 * see it.
 */
import { HttpUtils } from "#net/HttpUtils";
import type { AvatarInfo, SenderInfo } from "#proto/gen/messages";
import { playerName } from "#uikit/playerName";

/** Somebody as others see them in the chat. */
export interface Talker {
  uid: number;
  name: string;
  serverName: string;
  avatarInfo: Partial<AvatarInfo>;
}

/** Those whom the service does not tell. */
export class People {
  private readonly known = new Map<number, Talker>();

  /** `changed`: somebody is known now. */
  constructor(private readonly changed: () => void) {}

  meet(talker: Talker): void {
    this.known.set(talker.uid, talker);
  }
  get(uid: number, told?: SenderInfo): Talker {
    const talker = (told?.userInfo && this.read(uid, told.userInfo)) ?? this.known.get(uid);
    if (talker) return { ...talker, name: playerName(talker.name) };
    const nobody = { uid, name: "", serverName: "", avatarInfo: {} };
    // Stored before asking, so that repeated calls for this id, as when a list is redrawn, find an
    // entry and send no second request.
    this.meet(nobody);
    if (uid) this.ask(uid);
    return { ...nobody, name: playerName("") };
  }
  private read(uid: number, { userName, headPic, userExtra }: NonNullable<SenderInfo["userInfo"]>): Talker {
    let extra: Partial<AvatarInfo> & { serverName?: string } = {};
    try {
      // Malformed extras are dropped without losing the talker: name and picture number come from
      // other fields.
      extra = JSON.parse(userExtra || "{}");
    } catch {}
    const { serverName = "", avatarUrl, frame, title } = extra;
    return { uid, name: userName, serverName, avatarInfo: { avatar: Number(headPic), avatarUrl, frame, title } };
  }
  private ask(uid: number): void {
    const answered = ({ data }: { data?: Talker[] }) => {
      for (const card of data ?? []) this.meet(card);
      if (data?.length) this.changed();
    };
    HttpUtils.getCrossPlayerInfo([uid], answered, undefined, false);
  }
}
