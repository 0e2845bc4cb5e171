// The best victories over each stage of the modes that keep them: the first one, the one with the least power, the fastest.
// Players and the company count alike, and each can be looked at again.
import type { Init, ServerFighterInfo } from "#proto/gen/messages";
import type { FormationType } from "#shared/FormationType";
import type { BattleMode } from "../../../GamePlay/battle/sim/enums";
import { nearPower } from "../../company/company";
import { type Call, sharedMap } from "../../Feature";
import { endOf } from "./ends";
import { type Fought, newBattle } from "./fight";
import { fighterOf } from "./fighter";
import { battleOf, forgetReplay, keepReplay } from "./replays";

interface Best {
  /** Of a replay. */
  id: number;
  value: number;
}
export interface Records {
  first?: Best;
  power?: Best;
  time?: Best;
}
const records = sharedMap<Records, string>("passed");
const keyOf = (mode: BattleMode, stageId: number) => `${mode}/${stageId}`;

/** Those that a victory breaks. */
function broken(had: Records, { info, result }: Fought, id: number): Records {
  const { ftPower = 0 } = info.fighters![0] as Init<ServerFighterInfo>;
  const values = { first: 0, power: ftPower, time: result.tick ?? result.battleTime ?? 0 };
  const beaten = (Object.keys(values) as (keyof Records)[]).filter((of) => !had[of] || values[of] < had[of].value);
  return Object.fromEntries(beaten.map((of) => [of, { id, value: values[of] }]));
}
const battlesOf = (records: Records): number[] => [...new Set(Object.values(records).map(({ id }) => id))];

/** After a victory. */
export function keepRecord(call: Call, mode: BattleMode, battle: Fought): void {
  const key = keyOf(mode, battle.info.stageId!);
  const had = records(call).get(key) ?? {};
  if (!Object.keys(broken(had, battle, 0)).length) return;
  const now = { ...had, ...broken(had, battle, keepReplay(call, battle)) };
  records(call).set(key, now);
  const named = battlesOf(now);
  for (const old of battlesOf(had)) if (!named.includes(old)) forgetReplay(call, old);
}
/** After these replays have gone the records are held by the best of the others; where none is left the company comes again. */
export function forgetRecords(call: Call, replays: readonly number[]): void {
  const all = records(call);
  for (const key of all.keys()) {
    const battles = battlesOf(all.get(key)!);
    if (!battles.some((id) => replays.includes(id))) continue;
    let left: Records = {};
    for (const id of battles.sort((a, b) => a - b)) {
      const battle = battleOf(call, id) as Fought | undefined;
      if (battle) left = { ...left, ...broken(left, battle, id) };
    }
    if (left.first) all.set(key, left);
    else all.delete(key);
  }
}

/** How much stronger than needed those of the company are who try a stage, one after the other, until so many have won. */
const [strengths, WINNERS] = [[1, 1.2, 1.5, 2, 3], 2] as const;

/** Those of a stage. The company comes by when somebody first asks; `power` is enough for it. */
export function recordsOf(call: Call, mode: BattleMode, stageId: number, power: number, team: FormationType): Records {
  const key = keyOf(mode, stageId);
  const known = records(call).get(key);
  if (known) return known;
  records(call).set(key, {});
  let winners = 0;
  for (const [i, strength] of strengths.entries()) {
    if (winners === WINNERS) break;
    const [member] = nearPower(strength * power, 1);
    // The same battle each time, for its end may come later.
    const seed = strengths.length * stageId + i;
    const info = newBattle(0, mode, { stageId, fighters: [fighterOf(member!, call.now, team)] }, call.now, seed);
    const result = endOf(call, { info });
    if (!result?.win) continue;
    winners++;
    keepRecord(call, mode, { info, result });
  }
  return records(call).get(key)!;
}
