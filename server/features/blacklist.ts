// Whom a player does not want to hear.
import { RET } from "#proto/RET";
import { somebody } from "../company/company";
import { type Feature, type Keeps, Refusal } from "../Feature";

export const data = (): Keeps<"blacklist"> => ({ blacklist: { blacklist: {} } });

export default {
  forget({ player }, gone) {
    // Whoever is gone leaves the lists of the others, too.
    delete player.blacklist.blacklist[gone.id];
  },
  services: {
    Blacklist: {
      Place(call, { uid }) {
        const { blacklist } = call.player.blacklist;
        // Nobody can place themselves, nor a number behind which somebody() finds no one.
        if (uid === call.id || !somebody(call, uid)) throw new Refusal(RET.Refused);
        if (blacklist[uid]) throw new Refusal(RET.BlacklistHasPlaced);
        blacklist[uid] = true;
        return { uid };
      },
      Remove(call, { uid }) {
        const { blacklist } = call.player.blacklist;
        if (!blacklist[uid]) throw new Refusal(RET.BlacklistNoPlaced);
        // Deleted and not set to false, so that the record holds just those who are blocked now.
        delete blacklist[uid];
        return { uid };
      },
    },
  },
} satisfies Feature;
