// The ways into the championship, and from it to what belongs to it.
import { Setting } from "#content/tab";
import type { Component } from "#engine/Component";
import { HintSide, ShowDialog, ShowHintView, ShowTips, ShowView } from "#main/BaseView";
import { lastDoor } from "#main/lastDoor";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { ask, enter } from "#net/ask";
import { MarketType } from "#shared/ConstUtils";
import { FormationType } from "#shared/FormationType";
import { SystemUtils } from "#shared/SystemUtils";
import { enterShop } from "#uikit/enterShop";
import { gotoFormation } from "#uikit/entries";
import type { SideEntry } from "#uikit/pieces/small";
import { introduce, PAGE } from "#uikit/readBoard";
import { Rank_Type } from "../../social/ranks/rankTypes";

const model = () => getModel("RollWarModel");
export enum Tab {
  Hall = 1,
  Bets,
  Own,
  Brackets,
}

/** `tab`: the one to look at first. */
export function openChampionship(tab?: Tab): void {
  if (ViewManager.Instance().getCurViewName() === "RollWarMainView") return;
  model().getPlayerData(lastDoor(() => ShowView("rollWar", "RollWarMainView", { tabIdx: tab && tab - 1 })));
}
export function enterChampionship(): void {
  if (!SystemUtils.mayOpen("rollWar")) return;
  if (!model().checkIsOpen()) return ShowTips(Lang("ROLL_WAR_OPEN_16"));
  openChampionship();
}

/** Setting: seconds before a start from which teams stand. */
const LOCKED = 4518;
/** Whoever has seen a team may count on it until the race or the knock-out is over. */
export function editTeams(): void {
  const times = model().getRollWarTimes();
  const now = getModel("UserModel").getServerTime();
  const stands = (start: number, end: number) => start - now < Setting[LOCKED] && now < end;
  if (times && (stands(times.sot, times.scoreEndT) || stands(times.kot, times.killEndT)))
    return ShowTips(Lang("ROLL_WAR_MAIN_19"));
  gotoFormation(FormationType.WarRoll);
}
export const showBets = (): void =>
  enter("WarRollServer", "GetGuessData", {}, ({ guesses }) =>
    ShowDialog("rollWar", "BettingRecordsDialog", { guesses }),
  );

const BOARD = Rank_Type.rollWar;
/** Its first page. */
export function readRaceBoard(told: () => void): void {
  ask("WarRollServer", "GetScoreRank", { begin: 1, count: PAGE, type: BOARD }, ({ rank }) =>
    introduce(rank, (page) => {
      getModel("RankModel").setRankData(BOARD, page);
      told();
    }),
  );
}

export const explain = (button: Component): void =>
  ShowHintView("globalPrefab", "Wd5_7", button.node, HintSide.Below, { desc: "ROLL_WAR_RULE" });

interface Entries {
  ranks: SideEntry;
  prizes: SideEntry;
  team: SideEntry;
  logs: SideEntry;
  shop: SideEntry;
}
/** What every page without a match offers. */
export function drawEntries({ ranks, prizes, team, logs, shop }: Entries): void {
  ranks.show({ name: I18N("排行"), icon: "tex/ui/icon/rank", disc: "purple" });
  ranks.onTap(() => readRaceBoard(lastDoor(() => ShowView("rollWar", "RollWarRank", { rankId: BOARD }))));
  prizes.show({ name: I18N("奖励"), icon: "tex/ui/icon/gift", disc: "red" });
  prizes.onTap(() => ShowDialog("rollWar", "RollWarRewardDialog", {}));
  team.show({ name: I18N("布阵"), icon: "tex/ui/icon/shield", disc: "blue" });
  team.onTap(editTeams);
  logs.show({ name: I18N("战报"), icon: "tex/ui/icon/book", disc: "gold" });
  logs.onTap(() =>
    enter("WarRollServer", "GetMyBattleInfo", {}, ({ info }) =>
      ShowDialog("rollArena", "RollArenaLogDialog", { logs: info?.logs }),
    ),
  );
  shop.show({ name: I18N("商店"), icon: "tex/ui/icon/shop", disc: "gold" });
  shop.onTap(() => enterShop(MarketType.RollWar));
}
