// The battles that features bring, each with its line-up, to be played one after the other.
import { ShowView } from "#main/BaseView";
import { ask } from "#net/ask";
import { HttpUtils } from "#net/HttpUtils";
import { FormationType } from "#shared/FormationType";
import { showRoleUseBattle } from "#uikit/trialBattle";
import { fightTrial } from "../draws/event/trials/fightTrial";
import { enterAdventure } from "../exploration/enterAdventure";
import { fightRival } from "../pve/bosses/fightRival";
import { fightDungeon } from "../pve/dungeon/fightDungeon";
import { fightTower } from "../pve/tower/fightTower";
import { fightInCity, fightInStreet } from "../pvp/arena/fightArena";
import { storedMatch } from "../pvp/championship/watchMatch";
import { fightDuel } from "../pvp/duel/fightDuel";

export interface Mode {
  name: string;
  /** The mode has a line-up of its own. */
  formation?: FormationType;
  extendParam?: object;
  /** Asks the server for a battle and shows it. */
  fight: () => void;
}

/** On the screen of the championship, whose own matches come only at weekends. */
const watchLastDuel = (): void =>
  ask("DuelServer", "GetBattleLog", {}, ({ logs: [duel] }) => {
    if (duel)
      HttpUtils.getBattleReplay(duel.battleId, ({ battleReplay }) =>
        ShowView("battleView", "JWKOFBattleView", storedMatch(battleReplay, duel)),
      );
  });

export const modes: readonly Mode[] = [
  { name: "tower", formation: FormationType.Tower, fight: fightTower },
  { name: "vault", formation: FormationType.StageResCoin, fight: () => fightDungeon("gold") },
  { name: "inspection", formation: FormationType.StageResKpi, fight: () => fightDungeon("performance") },
  { name: "boss street", formation: FormationType.MainBoss, fight: fightRival },
  { name: "arena", formation: FormationType.ArenaAttack, fight: fightInStreet },
  { name: "arena of the city", formation: FormationType.ArenaPeakAttack, fight: fightInCity },
  { name: "duel", formation: FormationType.DuelAttack, extendParam: { isCheckFmData: true }, fight: fightDuel },
  {
    name: "championship",
    formation: FormationType.WarRoll,
    extendParam: { isCheckFmData: true },
    fight: watchLastDuel,
  },
  { name: "adventure", fight: enterAdventure },
  {
    name: "trial of a draw",
    formation: FormationType.Draw,
    extendParam: { openId: 1, themeId: 1, ysgId: 101 },
    fight: () => fightTrial(1, 1, 101),
  },
  { name: "free trial", fight: () => showRoleUseBattle(1) },
];
