import { guarded, log } from "#engine/log";
import type { Socket } from "#engine/platform";
import { EMPTY, type Frame, packFrame, unpackFrame } from "./frame";

/** All in milliseconds. */
export const HEARTBEAT = 10_000;
export const SILENCE = 20_000;
/** Waits before the first, the next five and all further attempts to connect again. */
const PAUSES = [0, 1000, 5000] as const;

export interface SocketUser {
  /** The other side answered the first frame: messages may go out. */
  onReady(): void;
  onFrame(frame: Frame): void;
  /** The line is gone; the next connection comes by itself. `attempt` counts since the last `settled`. */
  onLost(attempt: number): void;
}

/** One line to the game server that comes back by itself, until it is closed. Time passes by `update`. */
export class WebSocketClient {
  /** Scrambles what is sent; the server gives one for each connection. */
  key = 0;
  private url = "";
  private socket: Socket | undefined;
  private ready = false;
  private attempts = 0;
  private nextTry = Infinity;
  /** Silence counts from then on. */
  heardAt = 0;
  private spokeAt = 0;

  constructor(
    private readonly open: (url: string) => Socket,
    private readonly now: () => number,
    private readonly user: SocketUser,
  ) {}

  connect(url: string): void {
    this.close();
    this.url = url;
    this.attempts = 0;
    this.dial();
  }
  close(): void {
    this.nextTry = Infinity;
    this.hangUp();
  }
  /** All is well again: the next loss starts counting anew. */
  settled(): void {
    this.attempts = 0;
  }

  send(frame: Frame): boolean {
    if (!this.socket || !this.ready) return false;
    this.spokeAt = this.now();
    try {
      this.socket.send(packFrame(frame, this.key));
      return true;
    } catch (e) {
      this.reconnect(`sending failed: ${e}`);
      return false;
    }
  }

  reconnect(why: string): void {
    log("connection lost:", why);
    this.hangUp();
    this.attempts++;
    this.nextTry = this.now() + (this.attempts === 1 ? PAUSES[0] : this.attempts <= 6 ? PAUSES[1] : PAUSES[2]);
    guarded("connection lost", () => this.user.onLost(this.attempts));
  }

  update(): void {
    const now = this.now();
    if (now >= this.nextTry) this.dial();
    else if (this.socket && now - this.heardAt >= SILENCE) this.reconnect("the server has gone silent");
    else if (this.ready && now - this.spokeAt >= HEARTBEAT) this.send(EMPTY);
  }

  private dial(): void {
    this.nextTry = Infinity;
    this.heardAt = this.spokeAt = this.now();
    let socket: Socket;
    try {
      socket = this.open(this.url);
    } catch (e) {
      return this.reconnect(`no socket: ${e}`);
    }
    this.socket = socket;
    // What an abandoned socket still says is nobody's business.
    const mine =
      <A extends unknown[]>(f: (...said: A) => void) =>
      (...said: A): void => {
        if (socket === this.socket) f(...said);
      };
    socket.onopen = mine(() => socket.send(packFrame(EMPTY)));
    socket.onclose = mine((code: number) => this.reconnect(`closed with code ${code}`));
    socket.onerror = mine((reason: string) => this.reconnect(reason));
    socket.onmessage = mine((data: Uint8Array) => this.hear(data));
  }

  private hear(data: Uint8Array): void {
    this.heardAt = this.now();
    let frame: Frame;
    try {
      frame = unpackFrame(data);
    } catch (e) {
      return log("frame dropped:", (e as Error).message);
    }
    if (frame.id) guarded(`message ${frame.id}`, () => this.user.onFrame(frame));
    else if (!this.ready) {
      this.ready = true;
      guarded("connected", () => this.user.onReady());
    }
  }

  private hangUp(): void {
    const { socket } = this;
    this.socket = undefined;
    this.ready = false;
    this.key = 0;
    if (socket) guarded("close", () => socket.close());
  }
}
