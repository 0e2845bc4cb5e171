import type { Samples } from "#main/BaseView";
import { sampleFight, sampleMatch } from "../../battle/screens/sampleFight";
import { cityFight, findRival, streetFight } from "./fightArena";

const street = async () => {
  const id = await new Promise<number>(findRival);
  return streetFight(await sampleFight("ArenaServer", "Begin", { id, jump: true }));
};
const city = async () => cityFight(await sampleFight("ArenaServer", "PeakBegin", { rank: 200 }));

const fought = (win: boolean, points: number, rank: { before: number; now: number }) => {
  const { sides, ...data } = sampleMatch(win, { points }, { points: -points });
  return { ...data, about: "街区擂台", match: { sides, rank }, rewards: [{ id: 1, count: win ? 2000 : 500 }] };
};

export default {
  PVPBattleView: street,
  "PVPBattleView:city": city,
  "BattleWinDialog:arena": fought(true, 24, { before: 212, now: 198 }),
  "BattleFailDialog:arena": fought(false, -16, { before: 198, now: 203 }),
} satisfies Samples;
