/*
 * Posts statistics as plain text to two servers: events as JSON records to `gaServer`, numbered
 * steps as lines between tabs to `biLogServer`. Both pass through `send`, which logs the outcome
 * and gives the caller nothing to wait for.
 */
import { emContentType } from "../http/HttpBase";
import { GAEvent, SystemInfo, UserInfo } from "../records";
import { GaBase, marked } from "./GaBase";

/** What went wrong, in one word or number. */
function short(error: unknown): unknown {
  if (typeof error === "number") return String(error);
  // An `errMsg` with `errData` 1004 gives "1004", with an object as `errData` the `errMsg` itself.
  // Whatever has no `errMsg` is returned unchanged, null included.
  const { errMsg, errData } = (error ?? {}) as { errMsg?: unknown; errData?: unknown };
  if (!errMsg) return error;
  return typeof errData === "number" ? String(errData) : errMsg;
}

export class WechatGa extends GaBase {
  trackWithType(type: string, event: string, properties: object): void {
    // The game's properties come last and win: its own `gameversion` would replace
    // `proj_gameversion`.
    const told = this.record(type, event, {
      game_id: SystemInfo.gameId,
      proj_ip_address: UserInfo.ip || "0",
      phone_maker: UserInfo.brand || "0",
      phone_model: UserInfo.model || "0",
      proj_gameversion: SystemInfo.gameVersion,
      proj_gameenvversion: SystemInfo.gameEnvVersion,
      ...marked(properties),
    });
    this.send(SystemInfo.gaServer, JSON.stringify(told), event);
  }
  clickStat(event: number, values: readonly unknown[] = []): void {
    if (!this.checkIsNetWork()) return this.logger.error("BiLog", "net error!");
    this.send(SystemInfo.biLogServer, `${this.assemblelog(event, values)}\n`, event);
  }
  trackAdEvent(
    scene: string,
    adUnitId: string,
    state: number,
    errInfo?: unknown,
    errCode: unknown = 0,
    errPfInfo: unknown = "",
  ): void {
    this.track(GAEvent.ad_reward, {
      adscene: scene,
      adunitid: adUnitId,
      adstate: state,
      aderrcode: short(errInfo),
      adcode: errCode,
      errpfinfo: errPfInfo,
    });
  }

  private send(server: string, text: string, event: string | number): void {
    // Without a server configured the text is dropped silently.
    if (!server) return;
    this.http?.post(server, text, emContentType.TEXT_PLAIN).then(
      () => this.logger.log(this.tag, "told", event),
      (e) => this.logger.log(this.tag, "not told", event, e),
    );
  }
}
