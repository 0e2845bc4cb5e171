// The towers as doors: the one for everybody, today's, and the others with the day on which they open.

import { tab } from "#content/tab";
import { ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ConstUtils } from "#shared/ConstUtils";
import { itemPicture } from "#uikit/icons/itemLook";
import type { Line, Rooms, ShownRoom } from "../../shell/hub/rooms";
import { floorName } from "./fightTower";
import { rankIn } from "./towerRanks";
import { CAMP_TOWERS, nextFloor, TOWER_MAIN, triesLeft } from "./towerRules";

const frames = { 1: "gold", 2: "red", 3: "purple", 4: "blue" } as const;
const { towerTicket } = ConstUtils.itemTimeID;
export const enterTower = (towerId: number): void => ShowView("tower", "TowerView", { towerId });

const rankLine = (towerId: number): Line => {
  const rank = rankIn(towerId);
  return { text: rank ? `#${rank}` : I18N("暂无排名") };
};
/** The next floor, and the player's place. */
export function progressLines(): Line[] {
  const next = nextFloor(TOWER_MAIN, getModel("TowerModel").getCurPassTowerId() ?? undefined);
  return [{ text: next ? floorName(TOWER_MAIN, next.id) : I18N("到顶了！") }, rankLine(TOWER_MAIN)];
}

function mainDoor(): ShownRoom {
  const { bt, showA } = tab.towerZ[TOWER_MAIN]!;
  const tickets = () => getModel("ItemModel").getRecoverCountByItemId(towerTicket);
  return {
    tab: "game",
    key: "mainTower",
    scene: "tex/hub/tower",
    frame: "teal",
    name: Lang(bt),
    rewards: showA,
    lines: () => [...progressLines(), { icon: itemPicture(towerTicket), text: String(tickets()) }],
    red: () => getModel("TowerModel").getTowerRed(),
    enter: () => enterTower(TOWER_MAIN),
  };
}

function campDoor(towerId: (typeof CAMP_TOWERS)[number], half: boolean): ShownRoom {
  const model = getModel("TowerCampModel");
  const { bt, showA } = tab.towerZ[towerId]!;
  const open = model.checkCampTowerOpenById(towerId);
  const days = model.getCampTowerOpenDayById(towerId);
  const floors = model.getSingleCampTowerNum(towerId);
  const climbed: Line[] = floors ? [{ text: format(Lang("TOWER_CAMP_PROGRESS"), floors) }] : [];
  const reached = () => [...climbed, rankLine(towerId)];
  return {
    tab: "game",
    key: `campTower${towerId}`,
    scene: `tex/tower/camp/${towerId}`,
    frame: frames[towerId],
    name: Lang(bt),
    rewards: showA,
    half: half || undefined,
    lock: open ? undefined : days === 1 ? I18N("明天") : format(Lang("ZYPT_8"), days),
    lines: () => [...reached(), { icon: "tex/ui/icon/fight", text: `${triesLeft(model.getCampTowerChallengeNum())}` }],
    known: reached,
    now: () => I18N("今天"),
    red: () => model.getCampTowerRed(),
    enter: () => (open ? enterTower(towerId) : ShowTips(format(Lang("ZYPT_9"), days))),
  };
}

/** Today's below the one for everybody, then those of the next days. */
export function towerDoors(): Rooms {
  const model = getModel("TowerCampModel");
  const until = (id: number) => (model.checkCampTowerOpenById(id) ? 0 : model.getCampTowerOpenDayById(id));
  const camps = [...CAMP_TOWERS].sort((a, b) => until(a) - until(b));
  const half = [false, true, true, false];
  return { rooms: [mainDoor(), ...camps.map((id, i) => campDoor(id, half[i]!))], more: false };
}
