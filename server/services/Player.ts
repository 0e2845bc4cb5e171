/*
 * Looks after what a player is called and shown as, and keeps the progress of guide and opened
 * systems that the client reports. GetUserData changes nothing of the player: it only sets
 * call.tellAll.
 */
import { Setting, tab } from "#content/tab";
import type { Show } from "#content/tables/shell/show";
import { RET } from "#proto/RET";
import { MAX_NAME, textWidth } from "../../GamePlay/shell/nameRules";
import type { Price } from "../../GamePlay/uikit/itemRules";
import { checkInputValid } from "../../GamePlay/uikit/names";
import { type Call, Refusal, type Service } from "../Call";
import { pay } from "../items";

/** Faces come with heroes and skins; some are everybody's. */
function hasFace({ player }: Call, { own, type, showID = [] }: Show): boolean {
  const [id = 0] = showID;
  // Type 1 is looked up among heroes and type 3 among skins, by the first showID; without own, any
  // other type is refused.
  return !!own || (type === 1 ? !!player.heroes.hero[id] : type === 3 && id in player.skin.items);
}

export const Player: Service<"PlayerServer"> = {
  GetUserData(call) {
    call.tellAll = true;
  },

  SaveGuide({ player }, { head }) {
    player.guide = head?.guide ?? player.guide;
  },

  SaveSystemOpen({ player }, { ids = [] }) {
    for (const id of ids) player.clDBSave.systemOpen[id] = true;
  },

  Rename(call, { newName }) {
    const { rename, user } = call.player;
    const name = newName.trim();
    if (!name || textWidth(name) > MAX_NAME || !checkInputValid(name)) throw new Refusal(RET.Refused);
    if (rename.changeTimeDaily >= Setting[4601]) throw new Refusal(RET.Refused);
    const costs: Price[] = Setting[4600];
    const free = !rename.hasRenameTime && Setting[4602] > 0;
    // With three prices, the renames after the third go on at the last one. A free first rename
    // still counts, so the second asks costs[1] and costs[0] is passed over.
    if (!free) pay(call, ...costs[Math.min(rename.hasRenameTime, costs.length - 1)]!);
    rename.hasRenameTime++;
    rename.changeTimeDaily++;
    user.name = name;
  },

  ChangeAvatar(call, { id, url }) {
    const { avatarInfo } = call.player;
    if (url) {
      avatarInfo.avatarUrl = url;
      return;
    }
    const face = tab.show[id ?? 0];
    if (!id || !face || !hasFace(call, face)) throw new Refusal(RET.Refused);
    // The address is emptied, or one set earlier would stay beside the chosen face.
    Object.assign(avatarInfo, { avatar: id, avatarUrl: "" });
  },

  // Whom somebody invited, and what a platform may tell them, matters to the real server only.
  SyncInvite() {},
  WechatSub() {},
  PlatformSub() {},
};
