import { guarded } from "#engine/log";
import type { BaseModel } from "./BaseModel";
import { Class, type Model, type Models } from "./registry";

type Listener = (tag?: any, data?: any) => void;
/** A screen that gets its changes later, when it is on top. */
interface Queue {
  queueChange(model: string, tag: unknown, data: unknown): void;
}

const models = new Map<string, BaseModel>();
const plain = new Map<string, Map<object, Listener>>();
const views = new Map<string, Set<Queue>>();

const of = <V>(map: Map<string, V>, key: string, make: () => V): V => {
  let v = map.get(key);
  if (!v) map.set(key, (v = make()));
  return v;
};

/** The one model of each name, and who hears of its changes. */
export const ModelManager = {
  getModel<K extends keyof Models>(name: K): Model<K> {
    let m = models.get(name);
    if (!m) {
      m = Class.New(name) as BaseModel;
      if (m) models.set(name, m);
    }
    return m as Model<K>;
  },
  hasModel: (name: string): boolean => models.has(name),

  /** Called at once with each change; one listener an owner and model. It stays until it is unregistered. */
  registerListener(model: keyof Models | (string & {}), owner: object, f: Listener): void {
    of(plain, model, () => new Map()).set(owner, f);
  },
  unregisterListener(model: string, owner: object): void {
    plain.get(model)?.delete(owner);
  },
  registerView(model: string, view: Queue): void {
    of(views, model, () => new Set()).add(view);
  },
  unregisterView(model: string, view: Queue): void {
    views.get(model)?.delete(view);
  },
  callListenerFunc(model: string, tag?: unknown, data?: unknown): void {
    for (const f of [...(plain.get(model)?.values() ?? [])]) guarded(`listener of ${model}`, f, tag, data);
    for (const v of views.get(model) ?? []) v.queueChange(model, tag, data);
  },
  /** The model of each listener, for tests that look for what was left behind. */
  listening: (): string[] => [...plain, ...views].flatMap(([model, of]) => Array<string>(of.size).fill(model)),

  /** Drops every model and listener: another server, another language. */
  reset(): void {
    for (const model of models.values()) guarded("end of a model", () => model.end?.());
    models.clear();
    plain.clear();
    views.clear();
  },
};

export const getModel = ModelManager.getModel;
