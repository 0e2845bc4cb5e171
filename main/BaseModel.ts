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

  /** Merges what came: values and lists replace, records are merged one level deep. What a message left out is shared and stays as it is. */
  baseUpdate(delta: Partial<Data>): void {
    const own = this._baseData as Dict;
    for (const [key, value] of Object.entries(delta)) {
      own[key] = isRecord(value) && isRecord(own[key]) ? { ...own[key], ...value } : value;
    }
    this.laterUpdate();
  }

  /** What it keeps of a key of the player's data; models with several keys tell them apart. */
  getDataByKey(_key: string): unknown {
    return this._baseData;
  }

  /** After a whole record and after a change: what follows from it. Screens and red dots draw anew when they are told. */
  protected initBaseData(): void {
    this.reflashData();
  }
  protected laterUpdate(): void {
    this.reflashData();
  }

  /** The player leaves: what it has open closes. */
  end?(): void;

  /** Tells everybody who listens that something changed. */
  reflashData(tag?: Tag, data?: unknown): void {
    ModelManager.callListenerFunc(this.className, tag, data);
  }
}
