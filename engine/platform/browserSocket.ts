/*
 * Wraps a WebSocket for binary messages; handlers are looked up at each event, so the caller can
 * set them on the returned socket afterwards.
 */
import type { Socket } from "../platform";

export function openSocket(url: string): Socket {
  const inner = new WebSocket(url);
  inner.binaryType = "arraybuffer";
  const socket: Socket = {
    send: (data) => {
      // Data sent before opening or after closing is dropped without an error.
      if (inner.readyState === WebSocket.OPEN) inner.send(data as Uint8Array<ArrayBuffer>);
    },
    close: () => inner.close(),
  };
  inner.onopen = () => socket.onopen?.();
  inner.onclose = (e) => socket.onclose?.(e.code);
  inner.onerror = () => socket.onerror?.(`no connection to ${url}`);
  inner.onmessage = (e) => {
    if (e.data instanceof ArrayBuffer) socket.onmessage?.(new Uint8Array(e.data));
  };
  return socket;
}
