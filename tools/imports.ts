// What a source file imports, as paths from the root.
import { posix } from "node:path";

export interface Import {
  to: string;
  /** Gone when the game runs. */
  type: boolean;
  /** Where it stands in the code. */
  at: number;
}

const statement =
  /^\s*(import|export)\s+(type\s)?(?:[^"';]*?\sfrom\s+)?["']([^"']+)["']|\bimport\(["']([^"']+)["']\)/gm;
const aliases: Record<string, string> = {
  "#testing": "GamePlay/testing",
  "#engine/": "engine/",
  "#main/": "main/",
  "#proto/": "proto/",
  "#content/": "content/",
  "#net/": "GamePlay/net/",
  "#shared/": "GamePlay/shared/",
  "#uikit/": "GamePlay/uikit/",
};

function target(from: string, to: string): string {
  if (to.startsWith(".")) to = posix.join(posix.dirname(from), to);
  else for (const a in aliases) if (to.startsWith(a)) to = aliases[a] + to.slice(a.length);
  return to.includes("/") && !to.endsWith(".ts") && /^(engine|main|proto|content|GamePlay|server|tools|e2e)\//.test(to)
    ? `${to}.ts`
    : to;
}

/** The code without its comments; everything stays in its place. */
export const strip = (code: string): string =>
  code.replace(/\/\*[\s\S]*?\*\/|\/\/[^\n]*/g, (c) => c.replace(/[^\n]/g, " "));

export const importsOf = (file: string, code: string): Import[] =>
  [...code.matchAll(statement)].map((m) => ({ to: target(file, m[3] ?? m[4]!), type: !!m[2], at: m.index }));
