// Who exists, by name. Features export their classes from their index.ts; nobody else imports them.
import { prefabPath } from "#engine/data";
import { error } from "#engine/log";
import { isToCome } from "./laterScreens";

/** What each feature's index.ts exports, by feature. The list of all features fills it. */
export interface Features {}
type Both<U> = (U extends unknown ? (u: U) => void : never) extends (u: infer I) => void ? I : never;
/** Classes are given at once, or by a function that fetches their code when the first of them is wanted. */
type Given<C> = C extends () => Promise<infer M> ? M : C;
type All<Part extends string> = Both<
  { [F in keyof Features]: Features[F] extends Record<Part, infer C> ? Given<C> : never }[keyof Features]
>;
export type Models = All<"models">;
export type Views = All<"views">;
export type Servers = All<"servers">;

type Maker<T = object> = new () => T;
const classes = new Map<string, Maker>();
const ahead = new Map<string, Chosen>();

/** The class registry: models, facades and views are created by the name they registered. */
export const Class = {
  /** Changes a fresh instance as the patches for its class say; the start-up sets it. */
  patch: undefined as ((name: string, made: object) => void) | undefined,
  /** Hears when another class takes a name; development builds listen. */
  renewed: undefined as ((name: string) => void) | undefined,
  set(name: string, made: Maker): void {
    const before = classes.get(name);
    classes.set(name, made);
    if (before && before !== made) Class.renewed?.(name);
  },
  /** Also of a screen whose code is still to come. */
  has: (name: string): boolean => classes.has(name) || isToCome(name),
  isA: (name: string, base: abstract new (...args: any[]) => unknown): boolean =>
    classes.get(name)?.prototype instanceof base,
  New(name: string): any {
    try {
      const made = new (classes.get(name) as Maker)() as { className?: string };
      made.className = name;
      Class.patch?.(name, made);
      return made;
    } catch (e) {
      error("Class.New error", name, classes.has(name) ? e : "is not registered");
      return undefined;
    }
  },
  /** The names of all registered classes derived from `base`. */
  names: (base: abstract new (...args: any[]) => unknown): string[] =>
    [...classes].filter(([, c]) => c.prototype instanceof base).map(([name]) => name),
  /** For tests that put other classes in their place: gives what brings back those of now. */
  keep(): () => void {
    const now = [...classes];
    return () => {
      for (const [name, made] of now) classes.set(name, made);
    };
  },
};

/** Registers a class under its name; a later one of the same name takes its place. */
export const mvcclass =
  (name: string) =>
  <C extends Maker>(made: C): C => {
    Class.set(name, made);
    return made;
  };
/** The pictures that a screen's code will put there. */
type Chosen = () => readonly string[];
/** Marks a screen that players open soon: its pictures are fetched in the background after the start. */
export function ui_pre_download(group: string, name: string, chosen: Chosen = () => []): void {
  ahead.set(prefabPath(group, name), chosen);
}
export const predownloads = (): [path: string, chosen: Chosen][] => [...ahead];

/** Makes classes known by the names under which a feature lists them. */
export function register(...lists: (Record<string, Maker> | undefined)[]): void {
  for (const list of lists) for (const name in list) Class.set(name, list[name]!);
}

// "prototype" gives the instance type without comparing any members: no circles, no cost.
type Made<C> = C extends { prototype: infer P } ? P : never;
export type Model<K extends keyof Models> = Made<Models[K]>;
export type View<K extends keyof Views> = Made<Views[K]>;
