import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { send } from "#net/ServerManager";

/** One of the company with gear. */
const SOMEBODY = 1290;
/** The first of this player's team. */
const visit = (uid: number) => () =>
  new Promise<{ id: number }>((done) =>
    send("PlayerServer", "GetOtherUserInfo", { uid, fType: 0 }, () =>
      done({ id: getModel("OtherPlayerModel").getTeam()[1]!.heroId }),
    ),
  );

export default {
  OtherHeroDetailDialog: visit(SOMEBODY),
} satisfies Samples;
