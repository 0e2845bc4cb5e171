import { log } from "#engine/log";
import { decode, encode } from "#proto/codec";
import type { Messages, Result } from "#proto/gen/messages";
import { rpc } from "#proto/rpc";

export type Reply = { result?: Result };

/** The body of a request, or nothing when the id names none or a field can't be sent. */
export function encodeRequest(id: number, request: object): Uint8Array | undefined {
  const type = rpc[id]?.request;
  if (!type) return void log("Invalid messageType or msgId:", "request", id);
  return guardedParse(type, () => encode(type, request));
}

/** A reply or push, or nothing when the id or the body makes no sense. */
export function decodeReply(id: number, body: Uint8Array): Reply | undefined {
  const type = rpc[id]?.reply;
  if (!type) return void log("Invalid messageType or msgId:", "reply", id);
  return guardedParse(type, () => decode(type, body) as Reply);
}

function guardedParse<T>(type: keyof Messages, parse: () => T): T | undefined {
  try {
    return parse();
  } catch (e) {
    return void log(`${type} dropped:`, (e as Error).message);
  }
}
