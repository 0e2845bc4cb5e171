// The player comes to the stand: what happened meanwhile is told first.
import { getModel } from "#main/ModelManager";
import { I18N, LangWithParam } from "#main/text";
import { ask } from "#net/ask";
import { HttpUtils } from "#net/HttpUtils";
import type { EmployRecord } from "#proto/gen/messages";
import { dialogWd1_4 } from "#uikit/openPopups";
import { playerName } from "#uikit/playerName";
import { streetName } from "../../pvp/streets/streetName";
import { sharePercent, Told } from "./hireRules";

const [COUNT, NEWS] = [50, 1];

/** `_closeFlag`: whoever has left hears nothing more. */
export function openHiring(screen: { readonly _closeFlag: boolean }): void {
  ask("EmployServer", "GetRecord", { count: COUNT, rType: NEWS }, ({ records }) => {
    // The visit counts even if the screen has closed meanwhile; only the notices are held back. It
    // waits for the records, so the red dots stay until the answer is there.
    getModel("EmployModel").hasCome();
    if (!screen._closeFlag) tellNews(records, screen);
  });
}

const notice = (rxdesc: string, closeCallBack?: () => void) =>
  dialogWd1_4({ title: I18N("提  示"), rxdesc, lab1: I18N("确定"), closeCallBack });

function tellNews(records: readonly EmployRecord[], screen: { readonly _closeFlag: boolean }): void {
  const lost = records.filter(({ rType }) => rType === Told.HelperWon).length;
  // With no helper lost, the 0 ends the expression and no notice opens.
  const tellLoss = () => lost && notice(LangWithParam("HIRE_MAIN_59", [lost]));
  // Only the last employer counts: the others have lost the player again.
  const hired = [...records].reverse().find(({ rType }) => rType === Told.Hired);
  // The latest record may name an employer whom the player has left since; then only the losses
  // are told.
  if (!hired || !getModel("EmployModel").isMyEmployer(hired.employerId)) return void tellLoss();
  HttpUtils.getPlayerSimpleList([hired.employerId], ({ data: [card] = [] }) => {
    // Checked a second time, because the screen can close while the card is being fetched.
    if (screen._closeFlag) return;
    const street = card?.serverName ? ` (${streetName(card.serverName)})` : "";
    const who = playerName(card?.name ?? "") + street;
    // The losses wait until this notice is closed, so the two never lie on top of each other.
    notice(LangWithParam("HIRE_MAIN_58", [who, sharePercent()]), tellLoss);
  });
}
