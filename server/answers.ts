// Each request counts once: whoever asks again gets the first answer, with the player's data as they are now.
import type { Init, UserData } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import type { Call } from "./Call";
import { asOfNow, joined } from "./changes";
import type { AnyReply } from "./Game";
import { features } from "./player";

/** As many as a client may have open. */
const KEPT = 64;
/** Whoever skipped more numbers than that would soon have none left. */
const FARTHEST = 1_000_000;

/** A request's number, and the run of the game that gave it. */
interface Asked {
  sn: number;
  run: number;
}
interface Answer {
  /** Answers of earlier versions have none. */
  run?: number;
  /** Message id of the request. */
  message: number;
  /** Without the player's data. */
  reply: AnyReply;
  /** The parts of the player's data that went with it. */
  parts: Init<UserData> | "all";
  once: Init<UserData>;
}

export const isNew = ({ own }: Call, sn: number): boolean => sn > own.asked.last;
export const isTooFar = ({ own }: Call, sn: number): boolean => sn > own.asked.last + FARTHEST;

/** The answer, which is kept with all that the request changed. */
export function answered(call: Call, { sn, run }: Asked, message: number, reply: AnyReply): AnyReply {
  const { parts, once } = call;
  const answer: Answer = { run, message, reply, parts: call.tellAll ? "all" : parts, once };
  const { asked } = call.own;
  asked.last = sn;
  asked.kept.push(sn);
  call.draft.set(`answer/${sn}`, answer);
  if (asked.kept.length > KEPT) call.draft.set(`answer/${asked.kept.shift()}`, undefined);
  return withData(reply, joined(parts, once));
}

export function answeredAgain(call: Call, { sn, run }: Asked, message: number): AnyReply {
  const first = call.draft.get(`answer/${sn}`) as Answer | undefined;
  if (first?.message !== message || (first.run ?? run) !== run) return { result: { sn, code: RET.Refused } };
  const { reply, parts, once } = first;
  for (const [, feature] of features()) feature.toldAgain?.(call, once);
  const now = parts === "all" ? call.read().data : asOfNow(parts, call.player);
  return withData(reply, joined(now, once));
}

/** Forgets a player's answers that name somebody. Who asks again is refused, but nothing is carried out twice. */
export function forgetAnswers({ id, own, draft, world }: Call, name: string): void {
  for (const sn of own.asked.kept)
    if (isNamed(name, world.store.get(`player/${id}/answer/${sn}`))) draft.set(`answer/${sn}`, undefined);
}
/** Whether the name is a value in a record, given as its text. */
export const isNamed = (name: string, record = ""): boolean =>
  record
    .split(JSON.stringify(name))
    .slice(1)
    .some((rest) => !rest.startsWith(":"));

const withData = (reply: AnyReply, data: Init<UserData>): AnyReply =>
  Object.keys(data).length ? { ...reply, result: { ...reply.result, data } } : reply;
