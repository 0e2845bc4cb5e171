// The config tables, read everywhere as tab.<name>[id]. Filled once by whoever runs the game's code: client, server, runner or test.

/** Every table file adds its own line: declare module "#content/tab" { interface Tables { camp: Table<Camp> } } */
export interface Tables {}
export type Table<Row> = { readonly [id: string | number]: Row | undefined };

export interface TableData {
  rows: Record<string, any>;
  /** Values of fields that a row leaves out. */
  defaults?: Record<string, unknown>;
}

export const tab = {} as Tables;
/** Constants by id; a value is a number or a list. */
export let Setting: any = {};
export let BattleSetting: any = {};

export function fillTab(tables: Record<string, TableData>): void {
  const all = tab as unknown as Record<string, unknown>;
  for (const name in tables) {
    const { rows, defaults } = tables[name]!;
    if (defaults) for (const id in rows) for (const key in defaults) rows[id][key] ??= defaults[key];
    all[name] = rows;
  }
  Setting = all.setting ?? {};
  BattleSetting = all.bSetting ?? {};
}
