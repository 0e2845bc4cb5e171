// What players may see of each other.
import { RET } from "#proto/RET";
import { somebody } from "../company/company";
import { type Feature, Refusal } from "../Feature";

export default {
  services: {
    Player: {
      /** Somebody's card, with the team of a formation or else that of the main line. */
      GetOtherUserInfo(call, { uid, fType }) {
        const player = somebody(call, uid);
        if (!player) throw new Refusal(RET.Refused);
        const { user, battle, heroes, forms, avatarInfo } = player;
        const { laird, grids, hero } = heroes;
        const { book, guidBook, skin, decorations } = player;
        const { id, name, serverName, serverId: serverID, power } = user;
        const formation = forms.forms.find(({ type }) => type === fType) ?? forms.forms[0];
        return {
          userInfo: {
            ...{ id, name, serverName, serverID, power, stageId: battle.stageId },
            ...{ avatarInfo, formation, grids, hero, laird, book, guidBook, skin, decorations },
          },
        };
      },
    },
  },
} satisfies Feature;
