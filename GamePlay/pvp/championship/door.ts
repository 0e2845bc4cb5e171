// What the championship says of itself from outside.
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import type { Door } from "../../feature";
import { countdown } from "./countdown";
import { Roll_Wall_Status } from "./phases";
import { enterChampionship } from "./ways";

/** Kept on this device: the server's day on which the player was told. */
const ANNOUNCED = "rollWarAnnounced";
const model = () => getModel("RollWarModel");
const { ScorePre, Score, FinalPre, Final } = Roll_Wall_Status;
/**
 * An open championship is asked for first; the phase alone is not enough.
 */
const isIn = (...phases: Roll_Wall_Status[]): boolean =>
  model().checkIsOpen() && phases.includes(model().getRollWarStatus());
/** People play, and others bet on them. */
export const isOn = (): boolean => isIn(Score, Final);

/**
 * Undefined outside the matches, so the room has nothing to say then.
 */
const live = () => (isOn() ? I18N("正在比") : undefined);
function place(): string {
  // Without a rank, or with rank 0, the general text stands in.
  const { myRank } = model().getHallData();
  return myRank ? format(I18N("第{0}名"), myRank) : Lang("ROLL_WAR_OPEN_3");
}
export const door: Door = {
  open: enterChampionship,
  entry: {
    side: "right",
    icon: () => "tex/ui/icon/crown",
    disc: "purple",
    // A function, so the label follows the phase: the word for betting during matches, otherwise
    // the time left.
    name: () => (isOn() ? I18N("竞猜") : countdown(model().getOpenTimeStr())),
    hidden: () => !model().checkMainRollWarBtnShow(),
  },
  room: {
    tab: "game",
    scene: "tex/hub/cup",
    frame: "purple",
    half: true,
    lines: () => [{ icon: "tex/ui/icon/crown", text: place() }],
    now: live,
    says: live,
  },
  board: {
    order: 40,
    when: ["login"],
    // Once a day; then the entry counts down.
    show(next) {
      // `next` has to be called on every path, or whatever waits behind this notice never comes:
      // at once if there is nothing to tell, otherwise handed to the dialog as `cb`.
      const today = getModel("UserModel").serverOpenDay;
      if (!isIn(ScorePre, FinalPre) || getLoaclDataWithUId(ANNOUNCED) === today) return next();
      // Stored under the player's id before the dialog opens, so another account on this device is
      // still told.
      setLoaclDataWithUId(ANNOUNCED, today);
      ShowDialog("rollWar", "RollWarYugaoDialog", { cb: next });
    },
  },
  redDot: { changeModels: ["RollWarModel", "BattleModel"], detectFuc: () => model().rollWarRed },
};
