// What lies on the player's phone. Features bring their own apps, as a part of their doors.
import type { Picture } from "#content/pictures.gen";
import type { Models } from "#main/registry";

export interface PhoneApp {
  /** From the upper left. */
  order: number;
  icon: Picture;
  /** What the icon stands on. */
  tile: Picture;
  name(): string;
  hidden?(): boolean;
}
interface Installed extends PhoneApp {
  /** The feature's key in systemOpen. */
  key: string;
}

const apps: Installed[] = [];
/** Their changes may change a red dot on the phone. */
export const watched: (keyof Models)[] = ["TaskModel", "UserModel"];

export function addApp(app: Installed, models: readonly (keyof Models)[] = []): void {
  apps.push(app);
  apps.sort((a, b) => a.order - b.order);
  for (const model of models) if (!watched.includes(model)) watched.push(model);
}
export const phoneApps = (): readonly Installed[] => apps.filter((app) => !app.hidden?.());
