// The arena: points in the player's own street, and places among the best of the city.
import { RET } from "#proto/RET";
import { BattleMode } from "../../GamePlay/battle/sim/enums";
import { FormationType } from "../../GamePlay/formations/FormationType";
import { FIRST_POINTS } from "../../GamePlay/pvp/duel/leagues";
import { companion, company, nearPower, strongest } from "../company/company";
import { pointsOf, pointsWon, rankAt } from "../company/ladder";
import { shuffled } from "../company/steady";
import { type Call, type Feature, type Keeps, Refusal } from "../Feature";
import type { Player } from "../player";
import { beginBattle, endBattle } from "./battles";
import { fighterOf, lineUp } from "./battles/fighter";
import { GOLD, grant } from "./items";

/**
 * A newcomer starts with FIRST_POINTS in the street; everything else starts empty.
 */
export const data = (): Keeps<"arena"> => ({
  arena: {
    ...{ seasonId: 0, score: FIRST_POINTS, stage: 0, maxStage: 0, rfTimes: 0, battleTimes: 0, chapTimes: 0 },
    ...{ peakScore: 0, peakRfTimes: 0, peakBuyTimes: 0, peakMaxTimes: 0, peakChapTimes: 0, totalBTimes: 0 },
    ...{ hasSignUp: false, hasSend: false, top3: [], dayIds: [], stageIds: [] },
  },
});
/** The place in the city, 0 until the player has fought for one. */
export const own = () => ({ peakRank: 0 });

const [WON, LOST] = [2000, 500];
/**
 * The loser is paid as well, and a result without a win counts as a loss: 500 instead of 2000.
 */
const reward = (call: Call, win = false) => grant(call, [[GOLD, win ? WON : LOST]]);

// ---- the street
const [NEAR, LISTED] = [12, 3];
/** Some who are about as strong: others after each battle. */
const rivals = ({ player }: Call) =>
  shuffled(nearPower(player.user.power, NEAR), player.user.id, player.arena.totalBTimes)
    .slice(0, LISTED)
    .map((rival) => {
      // The score isn't stored for a rival but worked out by pointsOf; End uses the same function,
      // so the points shown are the ones that count.
      const { user, avatarInfo } = rival;
      return { uid: user.id, name: user.name, score: pointsOf(rival), power: user.power, avatarInfo };
    });

// ---- the city
const AHEAD = 5;
/** Whoever is stronger stands above a newcomer. */
const placeOf = ({ player, own }: Call): number =>
  own.peakRank || 1 + company().filter(({ user }) => user.power > player.user.power).length;
/** The company keeps its order around the player's own place. */
const holderOf = (rank: number, own: number): Player | undefined => strongest(rank < own ? rank : rank - 1);
/**
 * The other way round from holderOf. The company's last entry has place 1, and everybody from the
 * player's place on moves down by one. Of 100, index 97 is place 3: rank 3 if the player is 5th,
 * rank 4 if the player is 3rd.
 */
function rankOf(rival: Player, own: number): number {
  const place = company().length - company().indexOf(rival);
  return place < own ? place : place + 1;
}
/** The next ones above the player; at the top also those behind. */
function city(call: Call) {
  const own = placeOf(call);
  const from = Math.max(own - AHEAD, 1);
  // Six ranks in a row always include the player's own, so five remain: 15 to 19 for place 20, and
  // 1, 2, 4, 5, 6 for place 3.
  const ranks = Array.from({ length: AHEAD + 1 }, (_, i) => from + i).filter((rank) => rank !== own);
  return {
    ranks: { me: { id: call.player.user.id, rank: own } },
    chaps: ranks.map((rank) => ({ uid: holderOf(rank, own)!.user.id, rank })),
  };
}

export default {
  whole: ["arena"],
  services: {
    Arena: {
      Enter({ player }) {
        const { user, avatarInfo, arena } = player;
        const me = { id: user.id, name: user.name, avatarInfo, rank: rankAt(arena.score) };
        return { ranks: { me: { ...me, common: { score: arena.score, power: user.power } } } };
      },
      Chap: (call) => ({ chaps: rivals(call) }),

      Begin(call, { id }) {
        const rival = companion(id);
        if (!rival) throw new Refusal(RET.Refused);
        // The player comes first and the rival second; End finds the rival again at index 1.
        const fighters = [
          lineUp(call, FormationType.ArenaAttack),
          fighterOf(rival, call.now, FormationType.ArenaDefense),
        ];
        return { info: beginBattle(call, BattleMode.Arena, { fighters }) };
      },
      End(call, report) {
        const { info, result } = endBattle(call, BattleMode.Arena, report);
        const { arena } = call.player;
        // Worked out from both scores as they were before the fight, so it has to precede the
        // addition below.
        const points = pointsWon(!!result.win, arena.score, pointsOf(companion(info.fighters![1]!.id!)!));
        arena.score += points;
        // Raised before the reply is put together: rivals shuffles by this number, so the reply
        // already offers the next three.
        arena.totalBTimes++;
        reward(call, result.win);
        // The scores here are differences, not totals: 12 points won show as 12 and -12. The
        // rival's loss is only told, not stored.
        return { changes: [{ rank: rankAt(arena.score), score: points }, { score: -points }], chaps: rivals(call) };
      },

      EnterPeak: city,
      PeakBegin(call, { rank }) {
        const own = placeOf(call);
        // The own rank has to be ruled out first: for place 5, holderOf would turn rank 5 into the
        // fourth strongest, who stands at rank 4.
        const rival = rank === own ? undefined : holderOf(rank, own);
        if (!rival) throw new Refusal(RET.Refused);
        const fighters = [
          lineUp(call, FormationType.ArenaPeakAttack),
          fighterOf(rival, call.now, FormationType.ArenaPeakDefense),
        ];
        return { info: beginBattle(call, BattleMode.ArenaPeak, { fighters }) };
      },
      /** Whoever beats somebody above takes that place, and the other makes room. */
      PeakEnd(call, report) {
        const { info, result } = endBattle(call, BattleMode.ArenaPeak, report);
        // Read before peakRank changes, as both the rival's rank and the climb are measured from
        // it.
        const before = placeOf(call);
        const fought = rankOf(companion(info.fighters![1]!.id!)!, before);
        // Beating somebody below changes nothing. Even a defeat stores the place, so a newcomer's
        // no longer follows from power afterwards.
        call.own.peakRank = result.win ? Math.min(before, fought) : before;
        // Negative on the way up: from 20 to 17 is -3, and the rival is then shown one place
        // lower.
        const climbed = call.own.peakRank - before;
        reward(call, result.win);
        // Called after the new place is stored, so the list is already the one around it.
        return { ...city(call), changes: [{ rank: climbed }, { rank: climbed ? 1 : 0 }] };
      },
    },
  },
} satisfies Feature;
