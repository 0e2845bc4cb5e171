// Whatever players collect and pay with has its name and picture from its row alone.
import { readdirSync, readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { items as pictures } from "./art/items";
import type { Item } from "./tables/items/item";
import item from "./tables/items/item";

/** Fragments show whom or what they make. */
const rows = (Object.values(item.rows) as Item[]).filter(
  ({ hero, mainGun, streamer, subscript }) => !hero && !mainGun && !streamer && !subscript,
);
/** Vehicles and the shop's diamonds are also places that are called so. */
const places = ["座驾", "钻石"];

test("no two items look the same", () => {
  const seen = new Map<string, string>();
  const alike = rows.flatMap(({ name, icon }) => {
    const svg = pictures[icon]?.().svg ?? icon; // that one is missing is said elsewhere
    const other = seen.get(svg);
    seen.set(svg, name);
    return other ? [`${other} and ${name}`] : [];
  });
  expect(alike).toEqual([]);
});

test("nobody but its row names an item or its picture", () => {
  const goods = rows.filter(({ treasure }) => !treasure);
  const icons = new Set(goods.map(({ icon }) => `tex/ui/item/${icon}`));
  const names = new Set(goods.map(({ name }) => name).filter((name) => !places.includes(name)));
  const files = ["GamePlay", "content/tables"].flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: "utf8" })
      .filter((file) => /\.ts$/.test(file) && !/\.test\.ts$|samples?\b|^showcase|items[\\/]item\.ts$/.test(file))
      .map((file) => `${folder}/${file}`),
  );
  const named = files.flatMap((file) =>
    [...readFileSync(file, "utf8").matchAll(/"([^"\n]+)"/g)].flatMap(([, text = ""]) =>
      icons.has(text) || names.has(text) ? [`${file}: ${text}`] : [],
    ),
  );
  expect(named, "itemPicture and itemName have them, for node trees and tables pictureOf").toEqual([]);
});
