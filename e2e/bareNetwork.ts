// The way out of the bare mini-game runtime: to a game server, which its built-in addresses call "/server/".
import { WebSocket } from "ws";
import type { MiniHost, MiniSocket } from "#engine/platform/miniHost";

type Network = Pick<MiniHost, "request" | "connectSocket">;

export const offline: Network = {
  request: ({ fail }) => void setTimeout(() => fail?.({ errMsg: "no network" }), 0),
  connectSocket: () => {
    throw new Error("no network");
  },
};

/** `http`: the server's address, with a slash at its end. */
export const online = (http: string): Network => ({
  request({ url, method, data, header, success, fail }) {
    if (!url.startsWith("/server/")) return offline.request({ url, success, fail });
    fetch(url.replace("/server/", http), { method, body: data, headers: header })
      .then(async (reply) => success({ statusCode: reply.status, data: await reply.text() }))
      .catch((e) => fail?.({ errMsg: String(e) }));
  },
  connectSocket({ url }): MiniSocket {
    const line = new WebSocket(url);
    line.binaryType = "arraybuffer";
    return {
      send: ({ data }) => line.send(data),
      close: () => line.close(),
      onOpen: (f) => line.on("open", f),
      onMessage: (f) => line.on("message", (data: ArrayBuffer) => f({ data })),
      onClose: (f) => line.on("close", (code) => f({ code })),
      onError: (f) => line.on("error", (e) => f({ errMsg: e.message })),
    };
  },
});
