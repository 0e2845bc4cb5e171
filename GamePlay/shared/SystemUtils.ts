// Which features are open to the player, why others are not, and the ways there.
import { tab } from "#content/tab";
import type { SystemOpen } from "#content/tables/shell/systemOpen";
import { log } from "#engine/log";
import { AudioManager } from "#main/AudioManager";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { conditions, type HeroAsked } from "./conditions";
import { DateTool } from "./DateTool";
import { jumpTo } from "./jumps";
import { opensWith } from "./opensWith";

/** `row` and texts are missing when no table knows the feature; the texts also while nothing fails. */
export type SystemCheck = readonly [
  open: boolean,
  flags: { readonly [flag: string]: boolean },
  row?: SystemOpen,
  lockText?: string,
  clickText?: string,
];
type IconEntry = readonly [mainIcon: number, activity?: number];
type ByNumber = { [n: number]: number[] | undefined };

export enum SubBaseId {
  SUBBASEID_UNIONGVG = 1,
}
const OPEN = 1;
const LOCKED = 8;
/** The step of the guide at which nothing may lead away. */
const STAY = 8;

interface Index {
  readonly of: object;
  readonly byKey: Map<string, SystemOpen>;
  readonly byStage: ByNumber;
  readonly byDay: ByNumber;
}
let built: Index | undefined;
/** Rows by their keys; those with a button also by what opens them. */
function index(): Index {
  if (built?.of === tab.systemOpen) return built;
  const rows = Object.values(tab.systemOpen) as SystemOpen[];
  const by = (field: "OB" | "sd"): ByNumber => {
    const ids: ByNumber = {};
    for (const row of rows) if (row.btn && row[field]) (ids[row[field]] ??= []).push(row.id);
    return ids;
  };
  built = { of: tab.systemOpen, byKey: new Map(rows.map((row) => [row.si, row])), byStage: by("OB"), byDay: by("sd") };
  return built;
}

const getSystemCfg = (key: string | number): SystemOpen | undefined =>
  typeof key === "number" ? tab.systemOpen[key] : index().byKey.get(key);

/** With a hero, by id or record, the hero conditions are about that one. */
function checkSystemOpen(key: string | number, heroId?: number, hero?: HeroAsked): SystemCheck {
  const row = getSystemCfg(key);
  if (!row) {
    log("功能id在map表中未找到！！！", key);
    return [false, {}];
  }
  const asked = hero ?? (heroId === undefined ? undefined : (getModel("HeroesModel").getDataById(heroId) ?? {}));
  const flags: { [flag: string]: boolean } = {};
  const held: boolean[] = [];
  let why: string[] | undefined;
  for (const { field, holds, says, flag } of conditions) {
    const value = row[field];
    // The lord begins at stage 0: that counts as a condition, too.
    if (value === undefined || (value === 0 && field !== "bStage")) continue;
    const holding = holds(value, asked);
    if (flag) flags[flag] = holding;
    else held.push(holding);
    if (!holding) why ??= [row.tip ?? "", row[says] ?? ""];
  }
  const [lockText, clickText] = (why ?? []).map((text) => withDay(Lang(text), row));
  return [opensWith(row, held), flags, row, lockText, clickText];
}
/** Some closed features are not even seen before their stage and day. */
function isSeen({ dp }: SystemOpen): boolean {
  if (!dp) return true;
  const [stage, day] = dp;
  return getModel("BattleModel").getStageId() >= stage && getModel("UserModel").serverOpenDay >= day;
}
const withDay = (text: string, { sd }: SystemOpen): string =>
  sd ? text.replace("{0}", String(getModel("UserModel").serverOpenDay)) : text;

function systemSwitch(id: number): boolean {
  return !!getModel("UserModel").getDataByKey("switch")?.ids?.includes(id);
}

/** Whether a part of a feature has opened at a time of the day; it counts as open on days that are not its own. */
function subBaseOpen(id: SubBaseId, at = getModel("UserModel").getServerTime()): boolean {
  const { week, openTime } = tab.subBase[id]!;
  return !week.includes(DateTool.getWhichDay(at)) || at - DateTool.DayZeroTime(at) >= DateTool.getTimeOffset(openTime);
}

/** Goes to a feature, by its row's id; a locked one says why when asked to. */
function systemJump(id: number, data?: unknown, showTip = false): void {
  const row = tab.systemOpen[id];
  if (!row) return log("功能不存在：", id);
  const why = SystemUtils.whyClosed(row.si);
  if (why !== undefined) {
    if (showTip) {
      AudioManager.playSound("sound/refuse");
      ShowTips(why);
    }
  } else if (getModel("GuideModel").getCurGuideIndex() !== STAY) jumpTo(row.si, row, data);
}

const featureOf = ([icon, activity]: IconEntry): number | undefined => {
  const row = tab.mainIcon[icon];
  return row?.belong && activity === undefined ? row.systemId : undefined;
};
function statusOf(entry: IconEntry): number {
  const feature = featureOf(entry);
  if (feature === undefined) return getModel("ActivityModel").getActivtyOpenWithMainIcon(...entry);
  return SystemUtils.isOpen(feature) ? OPEN : LOCKED;
}
const known = (entries: readonly IconEntry[] = []) => entries.filter(([icon]) => tab.mainIcon[icon]);
const checkActivityOpen = (entries?: readonly IconEntry[]): boolean =>
  known(entries).some((entry) => statusOf(entry) === OPEN);

/** Opens the first open entry; false when there is none. */
function jumpActivity(entries: readonly IconEntry[], quiet = false): boolean {
  let status = 0;
  for (const entry of known(entries)) {
    status = statusOf(entry);
    if (status !== OPEN) continue;
    const feature = featureOf(entry);
    if (feature === undefined) jumpTo(tab.mainIcon[entry[0]]!.btnName ?? "", undefined, { actId: entry[1] });
    else systemJump(feature);
    return true;
  }
  if (status && !quiet) ShowTips(Lang(`CHAT_TIPS_ACTSTATUS_${status}`));
  return false;
}

/** What players call a feature, by its id, or what an entry or the activity behind it leads to. */
function nameOf(way: number | IconEntry): string {
  if (typeof way === "number") return Lang(tab.systemOpen[way]?.name ?? "");
  const [icon, activity = 0] = way;
  return Lang(tab.activity[activity]?.title ?? tab.mainIcon[icon]?.name ?? "");
}

export const SystemUtils = {
  getSystemCfg,
  checkSystemOpen,
  isOpen: (...asked: Parameters<typeof checkSystemOpen>): boolean => SystemUtils.checkSystemOpen(...asked)[0],
  /** What a tap on it says; nothing once it is open. */
  whyClosed(...asked: Parameters<typeof checkSystemOpen>): string | undefined {
    const [open, , , , clickText = ""] = SystemUtils.checkSystemOpen(...asked);
    return open ? undefined : clickText;
  },
  /** Whether it is open; of what is closed the player reads why. */
  mayOpen(...asked: Parameters<typeof checkSystemOpen>): boolean {
    const why = SystemUtils.whyClosed(...asked);
    if (why !== undefined) ShowTips(why);
    return why === undefined;
  },
  isSeen,
  /** Rows with a button that open at a stage, and on a day of the server. */
  getActionTab: (stageId: number): readonly number[] => index().byStage[stageId] ?? [],
  getActionDayTab: (serverDay: number): readonly number[] => index().byDay[serverDay] ?? [],
  systemSwitch,
  subBaseOpen,
  systemJump,
  checkCurView: (name: string): boolean => ViewManager.Instance().getCurViewName() === name,
  jumpActivity,
  checkActivityOpen,
  nameOf,
};
