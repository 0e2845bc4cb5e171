import { beforeAll, expect, test } from "vitest";
import { cast } from "../art/characters/cast";
import { frameCounts } from "../art/sheets";
import { otherNames, sounds } from "../sounds/sounds";
import { fillTab, tab } from "../tab";
import { tables } from "../tables";

beforeAll(() => fillTab(tables));

test("every effect, bullet, figure and sound that a table names exists", () => {
  const effects = new Set(Object.keys(frameCounts.sf_fc));
  const bullets = new Set(Object.keys(frameCounts.bullet_fc));
  const figures = new Set(Object.keys(cast));
  const heard = new Set([...Object.keys(sounds), ...Object.keys(otherNames)].map((name) => `sound/${name}`));
  const fields: [known: Set<string>, tables: string[], names: string[]][] = [
    [effects, ["skillHero", "skillPlayer"], ["ef", "ebu", "ebm", "ebd", "efu", "efm", "efd", "hitE1"]],
    [effects, ["skillBuff", "skillObject"], ["efu", "efd"]],
    [effects, ["scD"], ["art"]],
    [effects, ["heroArt", "bulletEffect"], ["hitE", "cx"]],
    [effects, ["mainGun"], ["effRplc"]],
    [bullets, ["bulletEffect"], ["res"]],
    [figures, ["heroArt"], ["art"]],
    [heard, ["sound"], ["sound"]],
  ];
  const all = tab as unknown as Record<string, Record<string, Record<string, unknown>>>;
  const missing = fields.flatMap(([known, from, names]) =>
    from.flatMap((table) =>
      Object.entries(all[table]!).flatMap(([id, row]) =>
        names
          .flatMap((name) => (row[name] ?? []) as string | string[])
          .filter((name) => !known.has(name))
          .map((name) => `${table} ${id}: ${name}`),
      ),
    ),
  );
  expect(missing).toEqual([]);
});
