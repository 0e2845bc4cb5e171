/*
 * Writes statistics to the log and sends nothing: events as the whole JSON record, numbered steps
 * and video steps as their bare arguments.
 */
import { SystemInfo, UserInfo } from "../records";
import { GaBase, marked } from "./GaBase";

/** In browsers the console shows what other platforms send. */
export class WebbrowserGa extends GaBase {
  trackWithType(type: string, event: string, properties: object): void {
    // Marked names can't overwrite the four above: a property `game_id` arrives as `proj_game_id`
    // beside them.
    const told = this.record(type, event, {
      game_id: SystemInfo.gameId,
      ip_address: UserInfo.ip || "0",
      phone_maker: UserInfo.brand || "0",
      phone_model: UserInfo.model || "0",
      ...marked(properties),
    });
    this.logger.log(this.tag, SystemInfo.gaServer, JSON.stringify(told));
  }
  clickStat(event: number, values: readonly unknown[] = []): void {
    this.logger.log(this.tag, "clickStat", event, values);
  }
  trackAdEvent(...step: Parameters<GaBase["trackAdEvent"]>): void {
    this.logger.log(this.tag, "trackAdEvent", ...step);
  }
}
