import { readdirSync } from "node:fs";
import { pathToFileURL } from "node:url";
import { SystemUtils } from "#shared/SystemUtils";
import { redDotOf } from "../../../GamePlay/shell/redDots/notices";

/** What players do with a feature between two battles: a file of its own beside this folder, found by itself. */
export interface Habit {
  /** Its key in systemOpen: nobody comes before it is open. */
  door: string;
  /** What calls players who tap what glows; the red dot of the door when absent. */
  glows?(): boolean;
  /** Nobody gets around it, not even who never spends. */
  forced?: true;
  /** Takes and spends all that can be taken and spent there. Who plays well may do it in another way. */
  visit(well: boolean): void;
  /** How far the player has come there, in words that come once: a league, a street, a boss. */
  news?(): string[];
}

const folder = new URL("../", import.meta.url);
/** In the order of their files' names. */
export const habits: readonly Habit[] = await Promise.all(
  readdirSync(folder)
    .filter((file) => file.endsWith(".ts") && !file.endsWith(".test.ts"))
    .map(async (file) => (await import(pathToFileURL(new URL(file, folder).pathname).href)).default),
);

export const isOpen = ({ door }: Habit): boolean => SystemUtils.isOpen(door);
export const glows = (habit: Habit): boolean => habit.glows?.() ?? !!redDotOf(habit.door);
