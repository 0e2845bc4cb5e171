import type { Socket } from "../platform";
import type { MiniSocket } from "./miniHost";

export function miniSocket(inner: MiniSocket, url: string): Socket {
  const fail = ({ errMsg }: { errMsg: string }) => socket.onerror?.(`${url}: ${errMsg}`);
  const socket: Socket = {
    // The runtime sends whole buffers; ours may be a part of a larger one. Some runtimes lose a line and say so only here.
    send: (data) => inner.send({ data: data.slice().buffer as ArrayBuffer, fail }),
    close: () => inner.close({}),
  };
  inner.onOpen(() => socket.onopen?.());
  inner.onClose((e) => socket.onclose?.(e.code));
  inner.onError(fail);
  inner.onMessage(({ data }) => {
    if (typeof data !== "string") socket.onmessage?.(new Uint8Array(data));
  });
  return socket;
}
