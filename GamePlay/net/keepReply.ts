// What most facades do with an answer: the player's data in it go to the models that keep them.
import { getModel } from "#main/ModelManager";
import type { Result } from "#proto/gen/messages";
import { RET } from "#proto/RET";

type Reply = { result?: Result };

export const keepReply = (_facade: unknown, reply: Reply): void => getModel("GlobalModel").handGeneralServerData(reply);
/** Of a refused request nothing is kept. */
export const keepGranted = (facade: unknown, reply: Reply, code: number): void => {
  if (code === RET.Success) keepReply(facade, reply);
};
