// Who a player is, and what the client saves of itself.
import { Setting, tab } from "#content/tab";
import { RET } from "#proto/RET";
import { renameCost } from "../../GamePlay/player/renameCost";
import { MAX_NAME, textWidth } from "../../GamePlay/shell/nameRules";
import { isName } from "../../GamePlay/uikit/names";
import { type Call, type Feature, type Keeps, Refusal, type Start } from "../Feature";
import { pay } from "./items";

/** What this server offers, by the numbers of its switches. */
const [CITY_CUP, POWER_SAVE, VEHICLE_DRAWS] = [2, 5, 6];
const switches = () => ({ ids: [CITY_CUP, POWER_SAVE, VEHICLE_DRAWS] });

type Keys = "user" | "serverInfo" | "rename" | "switch" | "clDBSave" | "vip" | "adRI" | "guide" | "reward";
export const data = ({ id, serverId, now, openTime, timeZone }: Start): Keeps<Keys> => ({
  user: {
    id,
    shortId: id,
    name: `店长${id}`,
    serverId,
    serverName: `${serverId}号街`,
    power: 0,
    createTime: now,
    loginDays: 0,
    loginTime: now,
    onlineTime: 0,
  },
  serverInfo: { openTime, timeZone, crossServerId: 1 },
  rename: { hasRenameTime: 0, changeTimeDaily: 0 },
  switch: switches(),
  clDBSave: { systemOpen: {}, firstBattleFail: false },
  vip: { level: 0, buy: {} },
  adRI: { adInfos: {}, timesReward: {}, times: { todayTimes: 0, totalTiems: 0 } },
  guide: 1,
  reward: { books: {}, diamondShop: false, roleTry: [] },
});

export const own = () => ({
  account: "",
  /** How many changes of the records, of those in upToDate.ts, this one has seen. */
  upToDate: 0,
  /** The last day whose counters were started anew, and the last one on which the player was here. */
  day: 0,
  dayHere: 0,
  /** Server time in seconds. */
  logoutTime: 0,
  /** Number of the last request that was carried out, and of those whose answers are kept. */
  asked: { last: 0, kept: [] as number[] },
});

function isHere({ player: { user }, own, clock }: Call): void {
  if (own.dayHere === clock.day()) return;
  own.dayHere = clock.day();
  user.loginDays++;
}

export default {
  newDay({ player }) {
    player.user.onlineTime = 0;
    player.rename.changeTimeDaily = 0;
    player.adRI.adInfos = {};
    player.adRI.times.todayTimes = 0;
  },
  login(call) {
    isHere(call);
    call.player.user.loginTime = call.now;
    call.player.serverInfo.openTime = call.openTime;
    call.player.switch = switches();
  },
  logout({ player: { user }, own, now, clock }) {
    user.onlineTime += now - Math.max(user.loginTime, clock.dayStart(clock.day()));
    own.logoutTime = now;
  },

  services: {
    Player: {
      GetUserData(call) {
        isHere(call);
        call.tellAll = true;
      },

      SaveGuide({ player }, { head }) {
        player.guide = head?.guide ?? player.guide;
      },

      SaveSystemOpen({ player }, { ids = [] }) {
        for (const id of ids) if (tab.systemOpen[id]) player.clDBSave.systemOpen[id] = true;
      },

      Rename(call, { newName }) {
        const { rename, user } = call.player;
        const name = newName.trim();
        if (!name || textWidth(name) > MAX_NAME || !isName(name)) throw new Refusal(RET.Refused);
        if (rename.changeTimeDaily >= Setting[4601]) throw new Refusal(RET.Refused);
        const cost = renameCost(rename.hasRenameTime);
        if (cost) pay(call, ...cost);
        rename.hasRenameTime++;
        rename.changeTimeDaily++;
        user.name = name;
      },

      // Whom somebody invited, and what a platform may tell them, matters to the real server only.
      SyncInvite() {},
      WechatSub() {},
      PlatformSub() {},
    },
  },
} satisfies Feature;
