/*
 * Wraps a `ws` connection as the game's socket, looking up each handler when its event comes, so
 * callers can set them after getting the socket.
 */
import { WebSocket } from "ws";
import type { Socket } from "#engine/platform";

/** A real socket for clients in Node. */
export function nodeSocket(url: string): Socket {
  const ws = new WebSocket(url);
  const socket: Socket = { send: (data) => ws.send(data), close: () => ws.terminate() };
  ws.on("open", () => socket.onopen?.());
  ws.on("message", (data: Buffer) => socket.onmessage?.(new Uint8Array(data)));
  ws.on("close", (code) => socket.onclose?.(code));
  ws.on("error", (e) => socket.onerror?.(e.message));
  return socket;
}
