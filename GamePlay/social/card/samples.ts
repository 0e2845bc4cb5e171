/*
 * Maps dialog names to functions that fetch the data for a sample of each; a colon and a word mark
 * a variant of the same dialog. Most entries go through `cardOf`, which asks `PlayerServer` for
 * one user and pairs the answer with the formation type that was asked for.
 */
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { OtherUserInfo, ServerFighterInfo } from "#proto/gen/messages";
import { FormationType } from "#shared/FormationType";

/** Two of the company, one with everything. */
const [SOMEBODY, STRONG] = [1120, 1290];
const cardOf = (
  uid: number,
  fType = FormationType.ArenaDefense,
): Promise<{ data: OtherUserInfo; fType: FormationType }> =>
  new Promise((done) =>
    ask("PlayerServer", "GetOtherUserInfo", { uid, fType }, ({ userInfo }) => done({ data: userInfo!, fType })),
  );
/** The player's own, whom they never meet: with the street and the name of a real player. */
const own = () => cardOf(getModel("UserModel").getUserId()!);

/**
 * Entries are functions, so nothing is asked and no user id is read until a sample is called for.
 */
export default {
  OtherPlayerDialog: own,
  "OtherPlayerDialog:strong": () => cardOf(STRONG),
  "OtherPlayerDialog:hire": async () => ({ ...(await cardOf(SOMEBODY)), sType: 1, challengeCallBack: () => {} }),
  // Takes the user info alone, without the `fType` beside it.
  OtherPlayerPKPowerDialog: async () => (await cardOf(SOMEBODY)).data,
  OtherPlayerSp1Dialog: () =>
    new Promise<ServerFighterInfo[]>((done) =>
      ask(
        "PlayerServer",
        "GetOtherBattleInfo",
        { uid: STRONG, fType: FormationType.DuelAttack, ftNums: [0, 1] },
        (reply) => done(reply.infos),
      ),
    ),
} satisfies Samples;
