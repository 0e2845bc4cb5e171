import type { Samples } from "#main/BaseView";
import { sampleFight } from "../../battle/screens/sampleFight";
import type { StoredMatch } from "./JWKOFBattleView";

/** A match that the left side won in two rounds, and a bet on the right one. */
async function match(): Promise<StoredMatch> {
  const battleData = await sampleFight("DuelServer", "Begin", {});
  const sides = [battleData.owner![0]!, battleData.target![0]!];
  const stat = sides.map(({ id, name, avatarInfo }) => ({ playerId: id, playerName: name, avatarInfo }));
  const round = { win: true, battleTime: 20, stat: stat.map((side) => ({ ...side, hero: [], gun: [], skill: [] })) };
  const battleEndInfo = { ...round, rounds: [round, round], ownerScore: 12, targetScore: -12 };
  return { battleData, battleEndInfo, myBetId: sides[1]!.id };
}

export default { JWKOFBattleView: match } satisfies Samples;
