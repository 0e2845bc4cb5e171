// Which folder may use what. Imports run downwards only; the battle's rules must give the same result everywhere.
import { readdirSync, readFileSync } from "node:fs";
import { relative, sep } from "node:path";
import { fileURLToPath, pathToFileURL } from "node:url";
import { upwards } from "./folders";
import { importsOf, strip } from "./imports";

/**
 * `imports` and `code` are tested separately, and a rule may leave either out.
 */
interface Rule {
  /** Files the rule holds for. */
  in: RegExp;
  /** Targets of imports that are refused; a type-only import passes where `types` is true. */
  imports?: RegExp;
  types?: boolean;
  /** Code that is refused, whatever is imported. */
  code?: RegExp;
  /**
   * Ends the message, after the file, the line and what was found there.
   */
  why: string;
}

const test = /\.test\.ts$/;
/**
 * The rule on imports below repeats these four folders in its lookahead; a folder added here must
 * be added there, or its files could not import each other.
 */
const pure = /^GamePlay\/battle\/(sim|layouts|fighters|replay)\//;
/**
 * Every rule that fits a file is applied, not just the first. The patterns carry no "g" flag: with
 * it, test and exec would remember their last position and skip matches in the next file.
 */
export const rules: Rule[] = [
  { in: /^engine\//, imports: /^(main|GamePlay|server|proto)\//, why: "the engine layer knows no game" },
  { in: /^main\//, imports: /^(GamePlay|server)\//, why: "the framework knows no feature" },
  {
    in: /^server\//,
    imports: /^GamePlay\/uikit\//,
    why: "screens are no part of it; what both need lies in GamePlay/shared",
  },
  { in: /^content\/(tab\.ts|tables\/)/, imports: /^(engine|main|GamePlay|server|tools)\//, why: "tables are data" },
  {
    in: pure,
    imports:
      /^(engine|main|server|proto|tools|e2e)\/|^GamePlay\/(?!battle\/(sim|layouts|fighters|replay)\/)|^[^/]+$|^@/,
    types: true,
    why: "a battle runs without engine, network and screens",
  },
  {
    in: pure,
    code: /\bMath\.(?!(abs|floor|ceil|round|trunc|min|max|sign|sqrt)\b)\w+|\*\*|\bnew Date\b|\bDate\.|\bperformance\./,
    why: "only these give the same bits in every JavaScript engine",
  },
  {
    in: /^(engine|main|GamePlay)\//,
    code: /\bthis\.#\w+/,
    why: "for older phones #names are built into slow WeakMaps; write private _names",
  },
  {
    in: /^GamePlay\/(\w+\/strength|heroes\/power\/\w+)\.ts$/,
    imports: /^(engine|main)\//,
    types: true,
    why: "the server works out the same power from its own data",
  },
  { in: /^(engine|main|GamePlay|server)\//, imports: /^(tools|e2e)\//, why: "the game does not need its tools to run" },
  {
    in: /^server\/features\//,
    code: /\b(for|somebody|battleOf)\(([^()]|\([^()]*\))*\)!/,
    why: "an id may be that of somebody who has gone; say what happens then",
  },
  { in: /\.ts$/, code: /\.\.\.\(?\{\s/, why: "it hides unknown fields from the compiler; write them into the literal" },
];
/** A feature reaches another one by registered name; only its types, pure rules and the shared kits are imported. */
const shared = /^GamePlay\/(uikit|net|shared|later|battle)\//;
/**
 * "GamePlay/heroes/HeroesModel.ts" gives the feature "heroes"; "GamePlay/heroes/heroPower.ts" does
 * not match, so other features may import it.
 */
const isClass = /^GamePlay\/(\w+)\/.*(Model|Server|View|Dialog|Layer|Hint)(\.prefab)?\.ts$/;

/** What a file does against the rules, a line each. */
export function faults(file: string, source: string): string[] {
  if (test.test(file)) return [];
  // Patterns run on the stripped text, so a word in a comment is no fault. Positions refer to this
  // text as well: line numbers fit the source only as long as strip keeps the line breaks.
  const code = strip(source);
  const found: string[] = [];
  const line = (at: number) => code.slice(0, at).split("\n").length;
  // Undefined outside the features' folders, where the check between features is skipped.
  const own = /^GamePlay\/(\w+)\//.exec(file)?.[1];
  for (const { to, type, at } of importsOf(file, code)) {
    // One import may break several rules and then gives a line for each.
    for (const r of rules)
      if (r.in.test(file) && r.imports?.test(to) && !(r.types && type))
        found.push(`${file}:${line(at)} imports ${to}: ${r.why}`);
    const feature = isClass.exec(to)?.[1];
    if (own && feature && feature !== own && !type && !shared.test(to))
      found.push(
        `${file}:${line(at)} imports ${to}: features meet by registered name (getModel, ShowView); import its type only`,
      );
  }
  for (const r of rules)
    if (r.code && r.in.test(file)) {
      // Finds the first place only: a second Math.sin in the same file is reported once the first
      // is gone.
      const m = r.code.exec(code);
      if (m) found.push(`${file}:${line(m.index)} uses ${m[0]}: ${r.why}`);
    }
  return found;
}

export function checkAll(root: string): string[] {
  // Everything is read before anything is judged, as upwards needs all files together, while
  // faults takes them singly.
  const sources = new Map<string, string>();
  for (const dir of ["engine", "main", "proto", "GamePlay", "content", "server"])
    for (const f of readdirSync(`${root}/${dir}`, { recursive: true, encoding: "utf8" })) {
      // The rules are written with "/", so the separators of Windows are replaced.
      const file = `${dir}/${f.split(sep).join("/")}`;
      // Generated files are left out of both checks.
      if (file.endsWith(".ts") && !/\.gen\.ts$|^proto\/gen\//.test(file))
        sources.set(file, readFileSync(`${root}/${file}`, "utf8"));
    }
  return [...[...sources].flatMap(([file, source]) => faults(file, source)), ...upwards(sources)];
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? "").href) {
  // Started in the root itself, relative gives an empty text, and "/engine" would then be sought
  // at the top of the disk; hence the ".".
  const root = relative(process.cwd(), fileURLToPath(new URL("..", import.meta.url))) || ".";
  const found = checkAll(root);
  for (const f of found) console.error(f);
  // A code other than 0 makes a script or build step that calls this fail.
  process.exit(found.length ? 1 : 0);
}
