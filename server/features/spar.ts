// Sparring: a battle against anybody's team, for the fun of it.
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { BattleMode } from "../../GamePlay/battle/sim/enums";
import { somebody } from "../company/company";
import { type Feature, Refusal } from "../Feature";
import { beginBattle, endBattle } from "./battles";
import { fighterOf, lineUp } from "./battles/fighter";

/**
 * Lets a player fight the team of another user. BeginBattle looks the rival up by uid, refuses an
 * unknown one or the player's own id, and opens a PkPreview battle of both line-ups; EndBattle
 * closes it and grants nothing here.
 */
export default {
  services: {
    Spar: {
      BeginBattle(call, { uid, fType }) {
        const rival = somebody(call, uid);
        if (!rival || uid === call.player.user.id) throw new Refusal(RET.Refused);
        // The player's own PVE team goes first and the rival's second; fType picks the team of the
        // rival.
        const fighters = [lineUp(call, FormationType.PVE), fighterOf(rival, call.now, fType)];
        return { info: beginBattle(call, BattleMode.PkPreview, { fighters }) };
      },
      EndBattle(call, report) {
        endBattle(call, BattleMode.PkPreview, report);
        return undefined;
      },
    },
  },
} satisfies Feature;
