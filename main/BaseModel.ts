import { ModelManager } from "./ModelManager";

type Dict = Record<string, any>;
const isRecord = (v: unknown): v is Dict => typeof v === "object" && v !== null && !Array.isArray(v);

/** Keeps the server's data of one feature and answers questions about it. `Tag`: what its announcements can say. */
export class BaseModel<Tag = any, Data extends object = any> {
  declare readonly tag: Tag;
  className = "";
  /** The server's record; merged, never replaced piecemeal by screens. */
  _baseData = {} as Data;

  setBaseData(record: Data): void {
    this._baseData = record;
    this.initBaseData();
  }

  /** Merges what came: values and lists replace, records are merged one level deep. */
  baseUpdate(delta: Partial<Data>): void {
    const own = this._baseData as Dict;
    for (const [key, value] of Object.entries(delta)) {
      if (isRecord(value) && isRecord(own[key])) Object.assign(own[key], value);
      else own[key] = value;
    }
    this.laterUpdate();
  }

  protected initBaseData(): void {}
  protected laterUpdate(): void {}

  /** Tells everybody who listens that something changed. */
  reflashData(tag?: Tag, data?: unknown): void {
    ModelManager.callListenerFunc(this.className, tag, data);
  }
}
