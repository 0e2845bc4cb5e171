import type { Socket } from "#engine/platform";
import type { BaseServer } from "#main/BaseServer";
import type { C2G_Login, G2C_Login } from "#proto/gen/messages";
import type { Reply } from "./ProtocolParser";

/** A finger that asks: which touch it is, and on which screen. */
export interface Asker {
  touch: number;
  screen: string;
}

/** All that the session needs from the game around it; tests give their own. */
export interface NetHost {
  openSocket(url: string): Socket;
  /** Address of the game's HTTP server, with a slash at its end. */
  serverUrl(): string;
  /** Device clock in milliseconds. */
  now(): number;
  /** The server's clock in milliseconds, as just heard. */
  syncTime(serverTime: number): void;
  lock(key: string): void;
  unlock(key: string): void;
  showTip(text: string): void;
  /** The session is over; all the player can do is start the game again. */
  showNetworkDialog(text: string): void;
  guideStep(): number;
  /** Nobody, while the game asks by itself. */
  asker(): Asker | undefined;
  /** The facade registered under a name, if there is one. */
  createFacade(name: string): BaseServer | undefined;
  /** Gives the player's data in an answer or push to the models. */
  keep(reply: Reply): void;
  /** Shows result codes before their texts. */
  readonly showCodes: boolean;
}

/** Makes a fresh login request, for each connection one. */
export type LoginMaker = () => C2G_Login;
/** Hears every answer to it. */
export type LoginHeard = (reply: G2C_Login, code: number) => void;
