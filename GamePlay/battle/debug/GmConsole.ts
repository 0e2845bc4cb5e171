import { log } from "#engine/log";
import { platform } from "#engine/platform";
import { ask } from "#net/ask";
import { printFtPowerByFm } from "./power";

/** A line reads "[what it does]:name=values"; without the bracket its name stands behind the first "=". */
const nameOf = (line: string): string => (line.split("]:")[1] ?? line.split("=")[1] ?? line).split("=")[0]!;

/** What becomes of an answer, by the command's name. */
const results: { [name: string]: ((answer: { str: string }, value: string) => void) | undefined } = {
  getFtPower: (answer, value) => printFtPowerByFm(Number(value), answer),
};

/** The server's commands for developers. The list of them comes with the first one; those used most stand on top. */
export class GmConsole {
  private GmInfoStr = "";

  setGmInfo(): void {
    ask("DebugServer", "ReqCommand", { str: "help" }, ({ str }) => {
      this.GmInfoStr = str;
      this.sortGmInfo();
    });
  }
  getGmInfo(): string {
    return this.GmInfoStr;
  }
  /** Those that contain `filter` come first. */
  sortGmInfo(filter?: string): void {
    const used = (line: string) => Number(platform.storage.get(nameOf(line)) ?? 1);
    const found = (line: string) => (filter && line.includes(filter) ? 1 : 0);
    const lines = this.GmInfoStr.replace(/\n$/, "").split("\n");
    lines.sort((a, b) => (found(a) || found(b) ? found(b) - found(a) : used(b) - used(a)));
    this.GmInfoStr = lines.map((line) => `${line}\n`).join("");
  }

  /** `line`: of the list. */
  sendGM(line: string, value: string | number = ""): void {
    if (!this.GmInfoStr) return this.setGmInfo();
    const name = nameOf(line);
    platform.storage.set(name, `${Number(platform.storage.get(name) ?? 0) + 1}`);
    const given = `${value}`;
    ask("DebugServer", "ReqCommand", { str: given ? `${name}=${given}` : name }, (answer) => {
      if (!answer.str) return;
      log(`\n\u001b[32m${answer.str}`);
      results[name]?.(answer, given);
    });
  }
}
