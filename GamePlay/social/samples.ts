import type { Samples } from "#main/BaseView";
import { LangWithParam } from "#main/text";
import { FormationType } from "#shared/FormationType";
import { sampleFight, sampleMatch } from "../battle/screens/sampleFight";
import { findRival } from "../pvp/arena/fightArena";
import { hireFight } from "./hire/fightToHire";
import { findPeople, ListKind } from "./hire/findPeople";
import { HireBattle } from "./hire/HireBattle";
import { sparFight } from "./spar/spar";

const rival = () => new Promise<number>(findRival);
const unemployed = () => new Promise<number>((found) => findPeople(({ arr }) => found(arr[0]!.id), ListKind.Free));
const { sides, ...hired } = sampleMatch(true, {}, { stamp: "来帮忙了" });

export default {
  PKBattleView: async () =>
    sparFight(await sampleFight("SparServer", "BeginBattle", { uid: await rival(), fType: FormationType.PVE })),
  EmployBattleView: async () => {
    const request = { uid: await unemployed(), bType: HireBattle.Hire };
    return hireFight(HireBattle.Hire, await sampleFight("EmployServer", "BeginBattle", request));
  },
  "BattleWinDialog:hire": () => ({
    ...hired,
    about: "谁给谁干活？",
    match: { sides },
    note: LangWithParam("HIRE_MAIN_52", [sides[1].name]),
  }),
} satisfies Samples;
