import { BaseServer } from "#main/BaseServer";
import { keepGranted } from "#net/keepReply";
import type { SC_Common } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { showPowerChange } from "#uikit/rewards";

const keepAndCelebrate = (facade: unknown, reply: SC_Common, code: number): void => {
  keepGranted(facade, reply, code);
  if (code === RET.Success) showPowerChange();
};

export class FormationServer extends BaseServer {
  Save = keepAndCelebrate;
  SaveTreasureGrid = keepAndCelebrate;
  ChangeGun = keepAndCelebrate;
  Get = keepGranted;
  TakeRecommendReward = keepGranted;
  /** Whoever asked takes the record out of the model. */
  Delete = (): void => {};
}
