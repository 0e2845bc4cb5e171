// For tests of screens: a server that answers at once with what the test says. Everything between is the real thing.
import type { Socket } from "#engine/platform";
import { packFrame, unpackFrame } from "#main/socket/frame";
import { decode, encode } from "#proto/codec";
import type { Messages } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { rpc, rpcMap } from "#proto/rpc";
import type { NetHost } from "./NetHost";
import { ServerManager } from "./ServerManager";

type Fields = Record<string, any>;

export const net = {
  /** What screens have asked for: facade, method, request. */
  sent: [] as [service: string, method: string, request: Fields][],
  /** The reply to a request; plain success unless a test has more to say. */
  answer: (_service: string, _method: string, _request: Fields): Fields => ({}),
  /** Lines beside the session's, by their address: the chat has one. */
  openSocket: (_url: string): Socket => ({ send() {}, close() {} }),
  /** Sends what nobody asked for: "Service.Method". */
  push: (_name: string, _push: Fields): void => {},
  /** Cuts the session's line, or lets it come back by itself a moment later. */
  cut: (_isCut: boolean): void => {},
};

/** A session that is logged in. */
export function fakeServer(host: Omit<NetHost, "openSocket">): ServerManager {
  const session = ServerManager.Create();
  let socket: Socket;
  let isCut = false;
  const openSocket = (url: string) => {
    if (url) return net.openSocket(url);
    if (isCut) throw new Error("the line is cut");
    const made: Socket = { send: answer, close: () => {} };
    void Promise.resolve().then(() => made.onopen?.());
    socket = made;
    return made;
  };
  session.use({ ...host, openSocket });
  const say = (id: number, reply: Fields) =>
    socket.onmessage?.(packFrame({ id, body: encode(rpc[id]!.reply, reply as Messages["SC_Common"]) }));

  function answer(bytes: Uint8Array): void {
    const { id, body } = unpackFrame(bytes);
    if (!id) return socket.onmessage?.(bytes);
    const { service, method, request } = rpc[id]!;
    const { head, ...fields } = decode(request!, body) as Fields;
    if (service === "Gateway") return say(id, { result: { code: RET.Success } });
    const call = [`${service}Server`, method, JSON.parse(JSON.stringify(fields))] as const;
    net.sent.push([...call]);
    const { result, ...own } = net.answer(...call);
    say(id, { ...own, result: { code: RET.Success, ...result, sn: head.sn } });
  }

  net.push = (name, { result, ...own }) => say(rpcMap[name]!, { ...own, result: { code: RET.Success, ...result } });

  const login = { token: "", account: "", serverId: 1, deviceId: "", time: 0, sign: "" };
  session.connect(
    "",
    () => login,
    () => {},
  );
  socket!.onopen?.();
  net.cut = (on) => {
    isCut = on;
    if (on) socket.onclose?.(1006);
  };
  return session;
}
