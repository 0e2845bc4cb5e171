import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type { SC_Common } from "#proto/gen/messages";

const keep = (_: unknown, reply: SC_Common): void => getModel("GlobalModel").handGeneralServerData(reply);

export class AfkServer extends BaseServer {
  TakeReward = keep;
  Quick = keep;
}

export class TaskServer extends BaseServer {
  TakeDayRwd = keep;
  TakeWeekRwd = keep;
  TakeRwd = keep;
}
