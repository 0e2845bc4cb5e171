// Which pictures share pages: what is seen together lies together.
import { items } from "./items";
import { type Pictures, ui } from "./pictures";

export interface Sheet {
  bundle: "res" | "lc";
  name: string;
  /** Path -> drawing. */
  pictures: Pictures;
  /** Pixels a unit. */
  scale?: number;
}

const below = (folder: string, pictures: Pictures): Pictures =>
  Object.fromEntries(Object.entries(pictures).map(([name, draw]) => [folder + name, draw]));

export const sheets: Sheet[] = [
  { bundle: "res", name: "ui", pictures: below("tex/ui/", ui) },
  { bundle: "res", name: "items", pictures: below("tex/ui/item/", items) },
];
