import type { Socket } from "../platform";
import type { MiniSocket } from "./miniHost";

export function miniSocket(inner: MiniSocket, url: string): Socket {
  const socket: Socket = {
    // The runtime sends whole buffers; ours may be a part of a larger one.
    send: (data) => inner.send({ data: data.slice().buffer as ArrayBuffer }),
    close: () => inner.close({}),
  };
  inner.onOpen(() => socket.onopen?.());
  inner.onClose((e) => socket.onclose?.(e.code));
  inner.onError((e) => socket.onerror?.(`${url}: ${e.errMsg}`));
  inner.onMessage(({ data }) => {
    if (typeof data !== "string") socket.onmessage?.(new Uint8Array(data));
  });
  return socket;
}
