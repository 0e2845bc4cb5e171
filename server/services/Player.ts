import { RET } from "#proto/RET";
import { Refusal, type Service } from "../Call";

export const Player: Service<"PlayerServer"> = {
  SaveGuide({ player }, { head }) {
    player.guide = head?.guide ?? player.guide;
  },
  SaveSystemOpen({ player }, { ids = [] }) {
    for (const id of ids) player.clDBSave.systemOpen[id] = true;
  },
  Rename({ player }, { newName }) {
    const name = newName.trim();
    if (name.length < 2 || name.length > 12) throw new Refusal(RET.Refused);
    player.user.name = name;
  },
};
