// A player in the day's war.
import { RET } from "#proto/RET";
import { UnionGvgPeriod } from "../../../../GamePlay/unionwars/war/phases";
import { type Call, type Keeps, Refusal } from "../../../Feature";
import { mustBeOpen } from "../../../unlocks";
import { unionOf } from "../unions";
import { type Meeting, type Part, partOf, phaseNow, tasksOf, today } from "./state";

type Clash = Keeps<"clash">["clash"];

const fresh = (openTime = 0) => ({
  openTime,
  battleTimes: 0,
  dispatchTimes: 0,
  ids: [] as number[],
  hasTaken: false,
  signUpId: 0,
  enemyId: 0,
});
const noTasks = () => ({ guildTask: { jobs: {} }, playerTask: { jobs: {} } });
export const data = (): Keeps<"clash" | "gameClash"> => ({ clash: fresh(), gameClash: noTasks() });

/** The player's record, of the war that runs. */
export function clashOf(call: Call): Clash {
  const { clash } = call.player;
  const { openTime } = today(call);
  if (clash.openTime === openTime) return clash;
  const guild = unionOf(call)?.guildId ?? 0;
  const { own, enemy } = partOf(call, guild) ?? {};
  const signedUp = own?.people[call.id] ? { signUpId: guild, enemyId: enemy?.guild.guildId ?? 0 } : {};
  return Object.assign(clash, fresh(openTime), signedUp);
}

/** For whoever comes or stays over midnight: how far the day's tasks are, so that what is ready shows at once. */
export function tellTasks(call: Call): void {
  const { own } = partOf(call, clashOf(call).signUpId) ?? {};
  call.player.gameClash = own?.people[call.id] ? tasksOf(own, call.id) : noTasks();
}

/** That of the player's guild; the player may have come to it too late. */
export function ownPart(call: Call): Part {
  const part = partOf(call, unionOf(call)?.guildId ?? 0);
  if (!part) throw new Refusal(RET.ClashGuildNotExist);
  return part;
}
/** What somebody hears who comes before a phase, and after it. */
const refusals: { [phase: number]: [before: number, after: number] } = {
  [UnionGvgPeriod.Prepare]: [RET.ClashStageGroupNotStart, RET.ClashStageGroupEnd],
  [UnionGvgPeriod.Battle]: [RET.ClashStageBattleNotStart, RET.ClashStageBattleNotStart],
  [UnionGvgPeriod.Settlement]: [RET.ClashStageSettleNotStart, RET.ClashStageSendRewardEnd],
};
/** Refuses whoever has no part in the war, and what is not done at this hour. */
export function mustBeIn(call: Call, phase: UnionGvgPeriod): Meeting {
  mustBeOpen(call, "unionWar");
  const { own, enemy, war } = ownPart(call);
  if (!own.people[call.id]) throw new Refusal(RET.ClashPlayerNotSignUpInCurGuild);
  if (!enemy) throw new Refusal(RET.ClashEnemyNotExist);
  const now = phaseNow(call);
  if (now !== phase) throw new Refusal(refusals[phase]![now < phase ? 0 : 1]);
  return { own, enemy, war };
}
