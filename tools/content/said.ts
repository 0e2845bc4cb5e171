// What the sources say in Chinese: the fonts hold these characters, and each text needs its translations.
import { readdirSync, readFileSync } from "node:fs";

/** Files that ship below these folders, and what they hold. */
function* read(folders: string[], kinds: RegExp): Generator<[file: string, content: string]> {
  for (const folder of folders)
    for (const f of readdirSync(folder, { recursive: true, encoding: "utf8" }).sort())
      if (kinds.test(f) && !/\.(gen|test)\.ts$/.test(f))
        yield [`${folder}/${f}`, readFileSync(`${folder}/${f}`, "utf8")];
}

function charactersOf(...folders: string[]): string[] {
  const found = new Set<string>();
  for (const [, content] of read(folders, /\.(ts|json|txt|csv)$/))
    for (const char of content) if (char > "\u2e7f" && char < "\ufffd") found.add(char);
  return [...found].sort();
}

export const said = () => charactersOf("content", "main", "GamePlay", "server");
/** What shows before the whole face is there. */
export const saidFirst = () => charactersOf("GamePlay/startup");

/** The texts that the game's code says, or that of one folder. */
export const saidInCode = (folder?: string): ReadonlySet<string> =>
  new Set((folder ? textsInCode(folder) : textsInCode("engine", "main", "GamePlay", "server")).map(({ text }) => text));

export interface Saying {
  text: string;
  at: string;
}

/** One thing that matters here at a time; comments are skipped. A log's words are for developers. */
const thing = /\/\*[\s\S]*?\*\/|\/\/[^\n]*|"((?:[^"\\\n]|\\.)*)"|\b(?:log|warning|error)\(|[`(){}]/y;

/** Every text in code; what is filled in stands as {0}, {1} …, as translations have it. */
export function textsInCode(...folders: string[]): Saying[] {
  const found: Saying[] = [];
  for (const [file, code] of read(folders, /\.ts$/)) {
    const add = (text: string, index: number, quiet: boolean) => {
      if (!quiet)
        found.push({ text: text.replaceAll("\\n", "\n"), at: `${file}:${code.slice(0, index).split("\n").length}` });
    };
    /** Reads up to a closing bracket, and answers the place after it. */
    const read = (from: number, end: string, quiet: boolean): number => {
      for (let at = from; at < code.length; ) {
        thing.lastIndex = at;
        const [what, text] = thing.exec(code) ?? [code[at]!];
        if (text !== undefined) add(text, at, quiet);
        at += what.length;
        if (what === end) return at;
        if (what === "`") at = fill(at, quiet);
        else if (what === "{") at = read(at, "}", quiet);
        else if (what.length > 1 ? what.endsWith("(") && text === undefined : what === "(")
          at = read(at, ")", quiet || what !== "(");
      }
      return code.length;
    };
    const fill = (from: number, quiet: boolean): number => {
      let text = "";
      let gap = 0;
      let at = from;
      for (; at < code.length && code[at] !== "`"; at++)
        if (code[at] === "\\") text += code.slice(at, ++at + 1);
        else if (code.startsWith("${", at)) {
          text += `{${gap++}}`;
          at = read(at + 2, "}", quiet) - 1;
        } else text += code[at];
      add(text, from, quiet);
      return at + 1;
    };
    read(0, "", false);
  }
  return found;
}
