import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type { SC_Common } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { showPowerChange } from "#uikit/rewards";

const take = (_: unknown, reply: SC_Common, code: number): void => {
  if (code === RET.Success) getModel("GlobalModel").handGeneralServerData(reply);
};
const takeAndCelebrate = (facade: unknown, reply: SC_Common, code: number): void => {
  take(facade, reply, code);
  if (code === RET.Success) showPowerChange();
};

export class FormationServer extends BaseServer {
  Save = takeAndCelebrate;
  SaveTreasureGrid = takeAndCelebrate;
  ChangeGun = takeAndCelebrate;
  Get = take;
  TakeRecommendReward = take;
  /** Whoever asked takes the record out of the model. */
  Delete = (): void => {};
}
