import { ShowDialog } from "#main/BaseView";
import { enter } from "#net/ask";
import { FormationType } from "#shared/FormationType";
import { gotoFormation } from "#uikit/entries";
import { fightToHire } from "./fightToHire";
import type { HireBattle } from "./HireBattle";

/** Shows whom the player has to beat; from there it goes by way of the line-up to the fight about `worker`. */
export function challenge(rival: number, worker: number, about: HireBattle, ended?: () => void): void {
  const fType = FormationType.Employ;
  enter("PlayerServer", "GetOtherUserInfo", { uid: rival, fType }, ({ userInfo }) =>
    ShowDialog("player", "OtherPlayerDialog", {
      data: userInfo!,
      fType,
      sType: 1,
      challengeCallBack: () => gotoFormation(fType, {}, () => fightToHire(worker, about, ended)),
    }),
  );
}
