import { existsSync, readFileSync, writeFileSync } from "node:fs";

/** Leaves a file alone that has this text already: whoever watches it would build again. */
export function writeChanged(file: string, text: string): void {
  if (!existsSync(file) || readFileSync(file, "utf8") !== text) writeFileSync(file, text);
}
