// Plays the way a curious child does: touches whatever it has touched least, red dots first, and shoots in between.
import type { Page } from "playwright-core";
import type { Cost, Seen, Spot, Target } from "./eyes";

const EYES = "/tools/soak/eyes.ts";
/** After so many touches in a row away from the street it goes home. */
const PATIENCE = 12;

export class Player {
  /** Screens and dialogs that were open. */
  readonly visited = new Set<string>();
  private readonly touched = new Map<string, number>();
  private away = 0;

  constructor(
    private readonly page: Page,
    private readonly name: string,
  ) {}

  private ask<T>(what: string): Promise<T> {
    return this.page.evaluate(`import("${EYES}").then((eyes) => eyes.${what})`) as Promise<T>;
  }
  look = (): Promise<Seen> => this.ask("look()");
  cost = (): Promise<Cost> => this.ask("cost()");

  /** Opens the page and walks in; gives the stage that runs then. */
  async enter(address: string): Promise<number> {
    await this.page.goto(address);
    for (let tries = 0; tries < 200; tries++) {
      await this.page.waitForTimeout(300);
      const { view, stage, targets } = await this.look();
      if (view === "MainView" && stage) return stage;
      const find = (name: string) => targets.find(({ key }) => key.endsWith(`/${name}`));
      const [name, start] = [find("name"), find("start")];
      if (!start) continue;
      if (name) await this.write(name);
      await this.touch(start);
    }
    throw new Error("nobody let the player in");
  }
  private async write(field: Target): Promise<void> {
    await this.touch(field);
    await this.page.keyboard.press("Control+A");
    await this.page.keyboard.type(this.name);
    await this.page.keyboard.press("Enter");
    await this.page.waitForTimeout(200);
  }
  private async touch({ x, y }: Spot): Promise<void> {
    await this.page.mouse.move(x, y);
    await this.page.mouse.down();
    await this.page.waitForTimeout(60);
    await this.page.mouse.up();
  }

  /** One thing to do. */
  async act(): Promise<void> {
    const { view, dialog, targets, finger } = await this.look();
    this.visited.add(dialog || view);
    // New players are shown what to do, and the game waits for it.
    if (finger && Math.random() < 0.8) return this.touch(finger);
    this.away = dialog || view !== "MainView" ? this.away + 1 : 0;
    if (this.away > PATIENCE) return this.leave(targets);
    const times = ({ key }: Target) => this.touched.get(`${view}/${dialog}:${key}`) ?? 0;
    const worth = (t: Target) => times(t) - (t.red ? 3 : 0) + Math.random();
    const [best] = targets.sort((a, b) => worth(a) - worth(b));
    if (!best || (!dialog && Math.random() < 0.3)) return this.aim();
    this.touched.set(`${view}/${dialog}:${best.key}`, times(best) + 1);
    await this.touch(best);
  }
  /** What has no way out closes at a touch beside it. */
  private async leave(targets: Target[]): Promise<void> {
    const beside = { x: this.page.viewportSize()!.width / 2, y: 5 };
    await this.touch(targets.find(({ key }) => /\/(close|back|outside|tab1)$/.test(key)) ?? beside);
    this.away = 0;
  }
  /** Closes what lies over the street: only there can nodes and memory be compared. */
  async goHome(): Promise<void> {
    for (let tries = 0; tries < 30; tries++) {
      const { view, dialog, targets } = await this.look();
      if (view === "MainView" && !dialog) return;
      await this.leave(targets);
      await this.page.waitForTimeout(300);
    }
  }
  /** A finger that sweeps over the street. */
  private async aim(): Promise<void> {
    const { width, height } = this.page.viewportSize()!;
    const place = () => [width * (0.2 + 0.6 * Math.random()), height * (0.2 + 0.45 * Math.random())] as const;
    await this.page.mouse.move(...place());
    await this.page.mouse.down();
    await this.page.mouse.move(...place(), { steps: 8 });
    await this.page.mouse.up();
  }
}
