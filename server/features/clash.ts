// The clash of the guilds: attacks on the posts of the other street.
import { GUILD_COINS } from "#content/items";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { BattleMode } from "../../GamePlay/battle/sim/enums";
import { nearPower } from "../company/company";
import { type Feature, Refusal } from "../Feature";
import { beginBattle, endBattle } from "./battles";
import { fighterOf, lineUp } from "./battles/fighter";
import { grant } from "./items";

/** Until there are guilds, whoever is about as strong defends the other street. */
const POSTS = 9;
const [WON, LOST] = [20, 5];

export default {
  services: {
    Clash: {
      Begin(call, { gridId }) {
        const rival = nearPower(call.player.user.power, POSTS)[gridId - 1];
        if (!rival) throw new Refusal(RET.ClashGridNotExist);
        const fighters = [
          lineUp(call, FormationType.ClashAttack),
          fighterOf(rival, call.now, FormationType.ClashDefense),
        ];
        return { info: beginBattle(call, BattleMode.UGvg, { fighters }) };
      },
      End(call, report) {
        const { result } = endBattle(call, BattleMode.UGvg, report);
        grant(call, [[GUILD_COINS, result.win ? WON : LOST]]);
        return undefined;
      },
    },
  },
} satisfies Feature;
