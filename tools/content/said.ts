// Which Chinese characters the game says: the fonts hold these.
import { readdirSync, readFileSync } from "node:fs";

function charactersOf(...folders: string[]): string[] {
  const found = new Set<string>();
  for (const folder of folders)
    for (const f of readdirSync(folder, { recursive: true, encoding: "utf8" }))
      if (/(?<!\.gen|\.test)\.(ts|json|txt|csv)$/.test(f))
        for (const char of readFileSync(`${folder}/${f}`, "utf8"))
          if (char > "\u2e7f" && char < "\ufffd") found.add(char);
  return [...found].sort();
}

export const said = () => charactersOf("content", "main", "GamePlay", "server");
/** What shows before the whole face is there. */
export const saidFirst = () => charactersOf("GamePlay/startup");
