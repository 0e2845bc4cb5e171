// What lists of players say of each of them.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import type { PlayerCard } from "#net/HttpUtils";
import { DateTool } from "#shared/DateTool";
import { streetName } from "../pvp/streets/streetName";

export const stageText = (stageId: number): string => format(I18N("第{0}关"), tab.stage[stageId]?.ib ?? 1);
/** Whoever the game brings along lives in the player's own street. */
export const homeOf = ({ serverName }: PlayerCard): string =>
  streetName(serverName || getModel("UserModel").getServerName());

const MINUTE = 60;
type Seen = Pick<PlayerCard, "lastLogin" | "lastLogout">;
export const isHere = ({ lastLogin, lastLogout }: Seen): boolean => !lastLogout || lastLogout <= lastLogin;
/** `most`: seconds beyond which it no longer matters how long they have been away. */
export function seenText(card: Seen, most = Infinity): string {
  if (isHere(card)) return I18N("在线");
  const away = getModel("UserModel").getServerTime() - card.lastLogout;
  return format(I18N("{0}前"), DateTool.leftTimeFormat(Math.max(Math.min(away, most), MINUTE)));
}
