/*
 * Gives screens something to show without a game played up to that point: the default export holds
 * the input of the screens it names, and players prepares the player for others. A key may add a
 * variant after a colon.
 */
import { DIAMONDS, GOLD, MEDALS, PRAISE } from "#content/items";
import type { Samples } from "#main/BaseView";
import { grant } from "../../server/features/items";
import type { SamplePlayers } from "../sampleGame";

export default {
  SavePowerView: {},
  SaveRewardShowDialog: {
    saveStageInfo: { startStageId: 70128, stageIdN: 70136 },
    reward: [
      { id: GOLD, count: 1_234_567 },
      { id: 11001, count: 8 },
      { id: MEDALS, count: 40 },
      { id: 103105, count: 12 },
      { id: DIAMONDS, count: 30 },
      { id: PRAISE, count: 680 },
    ],
    time: 7 * 3600,
    starUp: "1620/每小时",
    endUP: "2160/每小时",
  },
  ShowWebView: { title: "用户协议", address: "terms.html" },
} satisfies Samples;

const dressed: SamplePlayers[keyof SamplePlayers] = (call) => {
  grant(
    call,
    [190001, 190002, 195001, 195002, 195003, 199001].map((id) => [id, 1]),
  );
  const { decorations, avatarInfo } = call.player;
  // Relies on the grant above having made the entry for 190002, so the order matters. This is also
  // the title worn below.
  decorations.decoration[190002]!.active = true;
  Object.assign(avatarInfo, { avatar: 2009, frame: 195001, title: 190002 });
};
export const players: SamplePlayers = {
  "ContainerDialog:new"({ player }) {
    player.battle.stageId = 70101;
  },
  ContainerDialog: dressed,
  "EditNickNameDialog:paid"({ player }) {
    player.rename.hasRenameTime = 1;
  },
  UserChangeHeadDialog: dressed,
};
