// Who exists, by name. Features fill the three interfaces from their index.ts; nobody imports a feature's class.
import { prefabPath } from "#engine/data";
import { error } from "#engine/log";
import type { BaseModel } from "./BaseModel";
import type { BaseServer } from "./BaseServer";
import type { BaseCommonView } from "./BaseView";

export interface Models {}
export interface Views {}
export interface Servers {}

type Maker<T = object> = new () => T;
const classes = new Map<string, Maker>();
const ahead = new Set<string>();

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
  has: (name: string): boolean => classes.has(name),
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
};

/** Registers a class under its name; a later one of the same name takes its place. */
export const mvcclass =
  (name: string) =>
  <C extends Maker>(made: C): C => {
    Class.set(name, made);
    return made;
  };
/** Marks a screen that players open soon: its pictures are fetched in the background after the start. */
export const ui_pre_download = (group: string, name: string): void => void ahead.add(prefabPath(group, name));
export const predownloads = (): readonly string[] => [...ahead];

/** What a feature's index.ts calls, once. */
export function register<
  M extends Record<string, Maker<BaseModel>>,
  V extends Record<string, Maker<BaseCommonView<any, any>>>,
  S extends Record<string, Maker<BaseServer>>,
>(feature: { models?: M; views?: V; servers?: S }): { models: M; views: V; servers: S } {
  for (const part of [feature.models, feature.views, feature.servers])
    for (const name in part) Class.set(name, (part as Record<string, Maker>)[name]!);
  return feature as { models: M; views: V; servers: S };
}

// "prototype" gives the instance type without comparing any members: no circles, no cost.
type Made<C> = C extends { prototype: infer P } ? P : never;
export type Model<K extends keyof Models> = Made<Models[K]>;
export type View<K extends keyof Views> = Made<Views[K]>;
