// The game's club, where the messaging app has one.
import { warning } from "#engine/log";
import type { Node } from "#engine/Node";
import { getModel } from "#main/ModelManager";
import { SdkManager } from "#main/sdk/SdkManager";
import { SdkUtils } from "#main/sdk/SdkUtils";
import { asked, wx } from "#main/sdk/wx";
import { GameConfig } from "../../startup/GameConfig";
import { type ClubFigure, clubFigures } from "./WechatHubModel";

/** The way into the players' group changes now and then; without a picture there is none. */
export const groupPicture = (): string => `${GameConfig.CDN_URL}groupqr.png?timeStr=${Date.now()}`;

export const hasClub = (): boolean => !!wx()?.getGameClubData;

/** What the player has done there; only the account service can read it. */
export async function fetchClubFigures(): Promise<void> {
  if (!hasClub()) return;
  try {
    const { encryptedData, iv } = await asked<{ encryptedData: string; iv: string }>((o) =>
      wx().getGameClubData!({ dataTypeList: clubFigures, ...o }),
    );
    const reply = await SdkManager.getInstance().account?.getWxEncryptedData(encryptedData, iv);
    const { code, data } = (reply as { data?: { result?: { code: number; data?: { dataList?: ClubFigure[] } } } })?.data
      ?.result ?? { code: -1 };
    if (code === 0) getModel("WechatHubModel").setWechatHubData(data?.dataList ?? []);
  } catch (e) {
    warning("getWxEncryptedData  fail", String(e));
  }
}

/** The platform's own button lies over a node: only by it the club opens. Gives what ends it. */
export function clubButtonOver(node: Node): () => void {
  const { left, top, width, height } = SdkUtils.convertNodeLTPosToWorldPos(node, "UICanvas");
  const button = wx()?.createGameClubButton?.({ type: "text", text: "", style: { left, top, width, height } });
  return () => button?.destroy();
}
