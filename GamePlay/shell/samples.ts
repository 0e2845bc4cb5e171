/*
 * Supplies made-up states in which screens can be shown. The default export maps a view's name,
 * with an optional variant after a colon, to its data or to a function that makes it. `days`,
 * `times` and `players` use the same keys to set the day, the clock and the server-side player of
 * a sample. Small helpers build rooms as plain values, look up table rows and put a player at a
 * stage and an age.
 */
import { DIAMONDS, GOLD, MEDALS, PRAISE } from "#content/items";
import type { Picture } from "#content/pictures.gen";
import { tab } from "#content/tab";
import type { AdShow } from "#content/tables/shell/adShow";
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { grow } from "../../server/company/growth";
import type { Call } from "../../server/Feature";
import { offer } from "../../server/features/dynamic";
import { mainLine } from "../battle/render/mainLine";
import type { SampleDays, SamplePlayers, SampleTimes } from "../sampleGame";
import { spoken } from "../sampleTexts";
import { keepSeen } from "../shop/starter/seen";
import type { Rooms, ShownRoom } from "./hub/rooms";

/** As features will show themselves there. */
const room = (shown: Omit<ShownRoom, "tab" | "key" | "red" | "enter"> & { red?: boolean }): ShownRoom => ({
  tab: "game",
  key: shown.scene,
  enter() {},
  ...shown,
  // Must follow the spread: `shown.red` is a plain flag, which would otherwise replace this
  // function. Left out, it counts as false.
  red: () => !!shown.red,
});
const games: Rooms = {
  more: true,
  rooms: [
    room({
      half: true,
      name: "擂台天梯",
      scene: "tex/hub/duel",
      frame: "blue",
      rewards: [],
      lines: () => [{ icon: "tex/ui/icon/clock", text: spoken("休赛中") }, { text: spoken("暂无排行") }],
    }),
    room({
      half: true,
      name: "春卷杯",
      scene: "tex/hub/cup",
      frame: "red",
      rewards: [],
      red: true,
      now: () => spoken("正在打"),
      lines: () => [{ icon: "tex/ui/icon/clock", text: "01:24:09", hot: true }, { text: "#7" }],
    }),
    room({
      name: "通天写字楼",
      scene: "tex/hub/tower",
      frame: "teal",
      rewards: [DIAMONDS, MEDALS, GOLD],
      red: true,
      lines: () => [{ text: "3-7" }, { text: "#64" }],
    }),
    room({
      name: "金库和检查日",
      scene: "tex/hub/vault",
      frame: "gold",
      rewards: [GOLD, PRAISE],
      lines: () => [
        { icon: "tex/ui/icon/gold", text: "2" },
        { icon: "tex/ui/icon/medal", text: "1" },
      ],
    }),
    room({
      name: "小巷奇遇",
      scene: "tex/hub/dig",
      frame: "brown",
      rewards: [GOLD, DIAMONDS],
      lock: "第40关",
      note: () => [spoken("下个赛季"), "1d 08:15:42"],
    }),
    room({ name: "挖宝工地", scene: "tex/hub/dig", frame: "brown", rewards: [2] }),
  ],
};

/**
 * `room` takes the scene as the key, so `key` is set over it, and `more` goes last to win over
 * both. Its `red` has to be a function, as `hall` gives it, not the flag that `room` takes.
 */
const shop = (key: string, scene: Picture, more: Partial<ShownRoom> = {}): ShownRoom => ({
  ...room({ name: "", scene, rewards: [] }),
  key,
  ...more,
});
const school = shop("camp", "tex/improve/school");
const hall = shop("treasure", "tex/improve/hall", { red: () => true });
const studio = shop("vtuber", "tex/improve/studio");

/**
 * The key must be in the table; otherwise this gives undefined in spite of the `!`, which only
 * quiets the type checker.
 */
const opened = (key: string) => Object.values(tab.systemOpen).find((row) => row!.si === key)!;

/** Whatever shows itself at a login has been seen. */
const calm = () => {
  keepSeen();
  getModel("ActivityTiggerGiftModel").getSortTiggerId();
  for (const row of Object.values(tab.adShow) as AdShow[]) getModel("AdShowModel").count(row);
  return {};
};
/** Somebody who came here so many days ago. */
const at = (call: Call, stage: number, days: number): void => {
  const { player, now } = call;
  grow(player, stage, 1);
  // In seconds: with 9 days the player was made 777,600 seconds before `now`.
  player.user.createTime = now - days * 86_400;
  for (const starter of player.act.first) Object.assign(starter, { activeTime: 0, ids: [] });
};

export default {
  // Rows of the table itself; the tasks variant spreads its row into a copy, so its changed fields
  // don't reach the shared one.
  AdShowDialog: () => ({ adShowData: Object.values(tab.adShow) as AdShow[] }),
  "AdShowDialog:cashBox": () => ({ adShowData: [tab.adShow[2]!] }),
  "AdShowDialog:tasks": () => ({ adShowData: [{ ...tab.adShow[3]!, openType: 2, stopTime: 12, countDown: 1 }] }),
  EntranceView: games,
  ImproveMainView: { rooms: [school, hall, studio], more: false },
  "ImproveMainView:closed": { rooms: [hall, { ...studio, lock: "第40关" }], more: false },
  LanguageConfirm: "English",
  /** Its boss comes after half a minute: `--after 40000`. */
  "MainView:boss": () => ({ stage: mainLine(70120) }),
  "MainView:market": calm,
  "MainView:station": calm,
  "MainView:mall": calm,
  SystemOpenView: () => ({ systemOpen: opened("rogue") }),
  "SystemOpenView:mail": () => ({ systemOpen: opened("mail") }),
  "SystemOpenView:auto": () => ({ systemOpen: opened("auto") }),
  "SystemOpenView:resources": () => ({ systemOpen: opened("resources") }),
} satisfies Samples;

/**
 * One more than the days given to `at` below, since the first day counts as 1: 0 gives 1, 1 gives
 * 2 and 9 gives 10.
 */
export const days: SampleDays = { "MainView:market": 1, "MainView:station": 2, "MainView:mall": 10 };
/** On a Friday every league plays. */
export const times: SampleTimes = { "MainView:friday": "2027-03-12 12:00", "MainView:mall": "2027-03-10 12:00" };

/**
 * Each function changes the call's player in place; an empty one leaves it as it comes.
 */
export const players: SamplePlayers = {
  MainView() {},
  "MainView:friday"() {},
  /** The first minutes, the second day, the second week. */
  "MainView:market": (call) => at(call, 6, 0),
  "MainView:station": (call) => at(call, 28, 1),
  "MainView:mall"(call) {
    at(call, 60, 9);
    // After `at`, so that the offer meets a player already grown to stage 60.
    offer(call, 1);
  },
  "MainView:boss"() {},
  /** The first day: nobody but the boss, and nearly everything is locked. */
  "MainView:first"({ player }) {
    const { heroes, battle, forms, clDBSave } = player;
    battle.stageId = 70101;
    heroes.hero = {};
    // Cleared together with the heroes, so that this team doesn't name any who are gone.
    forms.forms[0]!.team[0]!.grid = {};
    Object.assign(heroes.laird, { level: 1, stage: 0 });
    clDBSave.systemOpen = {};
  },
};
