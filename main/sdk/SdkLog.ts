/*
 * Puts the caller's tag in brackets before each message and passes it to the engine's log. One
 * switch, on at first, governs all three levels: switched off, it silences errors as well.
 */
import { error, log, warning } from "#engine/log";
import { SdkSingleton } from "./SdkSingleton";

export class SdkLog extends SdkSingleton {
  private enabled = true;

  Init(): this {
    return this;
  }
  setEnableLog(on: boolean): this {
    this.enabled = on;
    return this;
  }
  log(tag: string, ...parts: unknown[]): void {
    if (this.enabled) log(`[${tag}]`, ...parts);
  }
  warn(tag: string, ...parts: unknown[]): void {
    if (this.enabled) warning(`[${tag}]`, ...parts);
  }
  error(tag: string, ...parts: unknown[]): void {
    if (this.enabled) error(`[${tag}]`, ...parts);
  }
}
