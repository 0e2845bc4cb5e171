/*
 * Replaces the base server's `keeps` with the shared keepGranted handler.
 */
import { BaseServer } from "#main/BaseServer";
import { keepGranted } from "#net/keepGranted";

export class RefreshServer extends BaseServer {
  override keeps = keepGranted;
}
