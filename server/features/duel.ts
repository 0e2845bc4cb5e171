// The ladder of duels: two teams against two, and points for whoever wins.
import { RET } from "#proto/RET";
import { BattleMode } from "../../GamePlay/battle/sim/enums";
import { FormationType } from "../../GamePlay/formations/FormationType";
import { FIRST_POINTS, leagueOf } from "../../GamePlay/pvp/duel/leagues";
import { companion, nearPower } from "../company/company";
import { pointsOf, pointsWon, rankAt } from "../company/ladder";
import { shuffled } from "../company/steady";
import { type Call, type Feature, type Keeps, Refusal } from "../Feature";
import type { Player } from "../player";
import { beginBattle, endBattle } from "./battles";
import { fighterOf } from "./battles/fighter";
import { forgetReplay, keepReplay } from "./battles/replays";

/**
 * The record of a player who has not duelled yet. The sum of winTimes and failTimes also decides
 * who comes next in Begin, so changing either one changes the opponent.
 */
export const data = (): Keeps<"duel"> => ({
  duel: {
    seasonId: 1,
    score: FIRST_POINTS,
    maxStage: 1,
    takenStageIds: [],
    takenDayIds: [],
    winTimes: 0,
    failTimes: 0,
  },
});
/** The last duel as it was kept; 0 before the first one. */
export const own = () => ({ lastDuel: { battleId: 0, opponent: 0, won: 0, win: false } });

/**
 * Numbers of the teams within a formation; the length also divides when their power is averaged.
 */
const TEAMS = [0, 1];
/** Whoever is about as strong may be the next opponent. */
const RIVALS = 5;

/**
 * Takes the rank from the score as it stands at the call, so End has to change the score first.
 */
function ranking({ player }: Call) {
  const { score } = player.duel;
  return { me: { id: player.user.id, rank: rankAt(score), common: { score } } };
}

const teamsOf = (player: Player, now: number) =>
  TEAMS.map((team) => fighterOf(player, now, FormationType.DuelAttack, team));

export default {
  whole: ["duel"],
  services: {
    Duel: {
      Begin(call) {
        const { player, now } = call;
        const { winTimes, failTimes } = player.duel;
        const owner = teamsOf(player, now);
        // One empty team is allowed, two are not.
        if (!owner.some(({ hero }) => Object.keys(hero!).length)) throw new Refusal(RET.Refused);
        // The same opponent until that duel is over.
        const power = owner.reduce((sum, { ftPower }) => sum + ftPower!, 0) / TEAMS.length;
        // The count of finished duels goes into the shuffle and grows only in End: after 2 wins
        // and 1 defeat it is 3 for each Begin until the next End makes it 4.
        const rival = shuffled(nearPower(power, RIVALS), player.user.id, winTimes + failTimes)[0]!;
        const { user, avatarInfo: avatar } = rival;
        const target = teamsOf(rival, now);
        // The power shown is the sum of both teams, while the search above takes an average: teams
        // of 300 and 500 search with 400, but would be shown as 800.
        return {
          info: beginBattle(call, BattleMode.JWDuel, { owner, target }),
          target: {
            score: pointsOf(rival),
            power: target.reduce((sum, { ftPower }) => sum + ftPower!, 0),
            name: user.name,
            avatar,
          },
          rank: ranking(call),
        };
      },

      End(call, report) {
        const battle = endBattle(call, BattleMode.JWDuel, report);
        const { duel } = call.player;
        // A result that doesn't say who won counts as a defeat.
        const { win = false } = battle.result;
        const rival = companion(battle.info.target![0]!.id!)!;
        // Worked out before the score changes, from what both had when the duel ended.
        const moved = pointsWon(win, duel.score, pointsOf(rival));
        duel.score += moved;
        // The best league stays, even if points are lost later.
        duel.maxStage = Math.max(duel.maxStage, leagueOf(duel.score).stage);
        if (win) duel.winTimes++;
        else duel.failTimes++;
        const { lastDuel } = call.own;
        // Has to come before the assignment below, which overwrites the id of the old replay.
        forgetReplay(call, lastDuel.battleId);
        Object.assign(lastDuel, { battleId: keepReplay(call, battle), opponent: rival.user.id, won: moved, win });
        return { ownerScore: moved, targetScore: -moved, rank: ranking(call) };
      },
    },
  },
} satisfies Feature;
