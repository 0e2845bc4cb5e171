import { GOLD } from "#content/items";
import type { Samples } from "#main/BaseView";
import { LangWithParam } from "#main/text";
import { FormationType } from "#shared/FormationType";
import { sampleFight, sampleMatch } from "../battle/screens/sampleFight";
import { findRival } from "../pvp/arena/fightArena";
import { hireFight } from "./hire/fightToHire";
import { HireBattle } from "./hire/HireBattle";
import { sparFight } from "./spar/spar";

const rival = () => new Promise<number>(findRival);
const { sides, ...hired } = sampleMatch(true, {}, { stamp: "来帮忙了" });

export default {
  PKBattleView: async () =>
    sparFight(await sampleFight("SparServer", "BeginBattle", { uid: await rival(), fType: FormationType.PVE })),
  EmployBattleView: async () => {
    const request = { uid: await rival(), bType: HireBattle.Hire };
    return hireFight(HireBattle.Hire, await sampleFight("EmployServer", "BeginBattle", request));
  },
  "BattleWinDialog:hire": () => ({
    ...hired,
    about: "谁给谁干活？",
    match: { sides },
    note: LangWithParam("HIRE_MAIN_52", [sides[1].name]),
    rewards: [{ id: GOLD, count: 1000 }],
  }),
} satisfies Samples;
