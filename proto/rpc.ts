import { type Messages, services } from "./gen/messages";

export interface Rpc {
  service: string;
  method: string;
  /** Absent for what only the server sends. */
  request?: keyof Messages;
  reply: keyof Messages;
}

/** Message id to service, method and message types. */
export const rpc: { [id: number]: Rpc } = {};
/** Service and method, joined by a dot, to message id. */
export const rpcMap: { [name: string]: number } = {};

for (const line of services.trim().split("\n")) {
  const [service, ...methods] = line.split(" ") as [string, ...string[]];
  for (const words of methods) {
    const [id, method, request, reply] = words.split(":") as [number, string, keyof Messages, keyof Messages];
    rpc[id] = { service, method, request: request || undefined, reply };
    rpcMap[`${service}.${method}`] = Number(id);
  }
}
