// What the player is told when they come to the arena, each thing once a season.
import { Setting } from "#content/tab";
import type { Node } from "#engine/Node";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, LangWithParam } from "#main/text";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { dialogWd1_4 } from "#uikit/openPopups";
import { showFingerLayer } from "#uikit/overlays/finger";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { cityStage } from "./arenaRules";

/** The player's place in the city before others moved it, and now. */
export interface Places {
  peakOldRank?: number;
  peakNewRank?: number;
}

/** Setting: minutes after a season until its champions are named. */
const CROWNED = 4221;
/** Kept on this device. */
const [SEASON, SIGNED_UP, CHAMPIONS, STAGE] = ["ArenaSeason", "ArenaSignUpPeak", "ArenaPeakTop3Dialog", "ArenaUpStage"];
const marked = (mark: string): number => getLoaclDataWithUId(mark) ?? 0;
const arena = () => getModel("ArenaModel");
const now = () => getModel("UserModel").getServerTime();

/** Each step runs the next one once its dialog has gone. */
type Step = (next: () => void) => void;

const newSeason: Step = (next) => {
  const { seasonId = 0, stage } = arena().getData();
  const known = marked(SEASON);
  if (!known || (stage && known < seasonId)) setLoaclDataWithUId(SEASON, seasonId);
  if (known && stage && known < seasonId) ShowDialog("arena", "ArenaNewSeasonDialog", undefined, undefined, next);
  else next();
};
const signedUp: Step = (next) => {
  const { seasonId = 0, stage = 0, hasSignUp } = arena().getData();
  const isNews = now() >= arena().cityOpenTime && hasSignUp && stage >= cityStage() && marked(SIGNED_UP) < seasonId;
  if (!isNews) return next();
  setLoaclDataWithUId(SIGNED_UP, seasonId);
  send("ArenaServer", "EnterPeak", {}, (entered) => {
    if (entered.code !== RET.Success) return next();
    arena().setPeakEnterData(entered);
    ShowDialog("arena", "ArenaSignUpDialog", undefined, undefined, next);
  });
};
const champions: Step = (next) => {
  const { seasonId = 0, top3 = [] } = arena().getData();
  const due = arena().seasonEndTime + 60 * Setting[CROWNED] + 3;
  if (marked(CHAMPIONS) >= seasonId || !top3.length || now() <= due) return next();
  setLoaclDataWithUId(CHAMPIONS, seasonId);
  ShowDialog("arena", "ArenaPeakTop3Dialog", undefined, undefined, next);
};
const overtaken =
  ({ peakOldRank, peakNewRank }: Places): Step =>
  (next) => {
    if (!arena().isPeakArenaOpen() || !peakOldRank || !peakNewRank || peakNewRank <= peakOldRank) return next();
    const rxdesc = LangWithParam("ARENA_TIPS_13", [peakNewRank, peakNewRank - peakOldRank]);
    dialogWd1_4({ rxdesc, lab1: I18N("确认"), closeCallBack: next });
  };

export function tellNews(places: Places): void {
  const { seasonId, stage = 0 } = arena().getData();
  if (!marked(STAGE)) setLoaclDataWithUId(STAGE, 1000 * (seasonId || 1) + stage);
  const steps = [newSeason, signedUp, champions, overtaken(places)];
  const run = (i: number): void => steps[i]?.(() => run(i + 1));
  run(0);
}

const DOWN = -90;
/** The player's new league, whose badge flies to `city`, the tab of the next cup; false when they know of it. */
export function tellNewStage(city: Node): boolean {
  const { seasonId = 0, stage = 0 } = arena().getData();
  const mark = 1000 * seasonId + stage;
  if (mark <= marked(STAGE)) return false;
  setLoaclDataWithUId(STAGE, mark);
  ShowDialog("arena", "ArenaNewStageDialog", { btn2: city }, undefined, () => {
    if (arena().isPeakArenaOpen()) showFingerLayer(city, { angle: DOWN }, () => showFingerLayer());
  });
  return true;
}
