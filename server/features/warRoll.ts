// The championship. Until it has matches of its own, it shows the player's last duel.
import { RET } from "#proto/RET";
import { type Feature, Refusal } from "../Feature";

export default {
  services: {
    WarRoll: {
      GetMyBattleInfo({ player, own }) {
        const { battleId, opponent, won, win } = own.lastDuel;
        if (!battleId) throw new Refusal(RET.DuelBattleLogEmpty);
        const { id } = player.user;
        const log = {
          battleId,
          attacker: { playerId: id, score: won },
          defender: { playerId: opponent, score: -won },
          winner: win ? id : opponent,
        };
        return { info: { battleId, opposingSideIds: [id, opponent], logs: [log] } };
      },
    },
  },
} satisfies Feature;
