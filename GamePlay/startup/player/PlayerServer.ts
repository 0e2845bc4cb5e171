import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type { SC_OtherUser, SC_UserData } from "#proto/gen/messages";
import { RET } from "#proto/RET";

/** The first brings a new day's data, the second says only how far the tutorial is, which the client knows. */
const APART = ["GetUserData", "SaveGuide"];

export class PlayerServer extends BaseServer {
  override keeps = (method: string): boolean => !APART.includes(method);
  /** Everything starts over, as at a login. */
  GetUserData(_: unknown, { result }: SC_UserData, code: number): void {
    if (code === RET.Success && result?.data) getModel("GlobalModel").handLoginServerData(result.data);
  }
  /** Somebody else's card. */
  GetOtherUserInfo(_: unknown, { userInfo }: SC_OtherUser): void {
    getModel("OtherPlayerModel").setOtherPlayerData(userInfo);
  }
}
