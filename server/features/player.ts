// Who a player is, and what the client saves of itself.
import { RENAMES_A_DAY } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { RET } from "#proto/RET";
import { renameCost } from "../../GamePlay/player/renameCost";
import { isName } from "../../GamePlay/shared/names";
import { MAX_NAME, textWidth } from "../../GamePlay/shell/nameRules";
import { type Call, type Feature, type Keeps, Refusal, type Start } from "../Feature";
import { features } from "../player";
import { pay } from "./items";

/** What this server offers, by the numbers of its switches. */
const [CITY_CUP, POWER_SAVE, VEHICLE_DRAWS] = [2, 5, 6];
/** Where there are videos to see, all that belongs to them is open, too. */
const WITH_VIDEOS = new Set(["wechat", "android"]);
const VIDEOS = [1, 3, 4, 7, 9, 10, 11, 12, 16];
function switches(platform = "") {
  const ids = [CITY_CUP, POWER_SAVE, VEHICLE_DRAWS];
  if (WITH_VIDEOS.has(platform)) ids.push(...VIDEOS, ...Object.values(tab.advertiseAdd).map((ad) => ad!.systemSwitch));
  return { ids: [...new Set(ids)] };
}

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
  /** What the game ran on at the last login. */
  platform: "",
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

function isHere(call: Call): void {
  const { player, own, clock } = call;
  const today = clock.day();
  // A clock that was a little ahead has already begun the next day; one that was far ahead would never begin any.
  if (own.dayHere === today || own.dayHere === today + 1) return;
  if (own.day > today + 1) own.day = today;
  own.dayHere = today;
  player.user.loginDays++;
  for (const [, feature] of features()) feature.firstVisit?.(call);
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
    call.player.switch = switches(call.own.platform);
  },
  logout({ player: { user }, own, now, clock }) {
    user.onlineTime += Math.max(now - Math.max(user.loginTime, clock.dayStart(clock.day())), 0);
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
        if (rename.changeTimeDaily >= Setting[RENAMES_A_DAY]) throw new Refusal(RET.Refused);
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
