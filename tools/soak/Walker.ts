// Touches everything once: goes the shortest known way to whatever it has not touched, and back when nothing is left there.

import { runFrame } from "#engine/frames";
import { touchEnd, touchStart, wheel } from "#engine/input";
import type { Node } from "#engine/Node";
import { platform } from "#engine/platform";
import { testPlatform } from "#engine/platform/none";
import type { AnyView } from "#main/BaseView";
import { ViewManager } from "#main/ViewManager";
import { nameOf, type Reachable, reachable } from "./targets";

/** So many rows of a list are touched; the others do the same. */
const ROWS = 8;
/** ms that a tap and a long press last, and those between two touches. */
const [TAP, HOLD, PAUSE] = [60, 700, 400];
const STEP = 50;
/** ms for which a screen may let nobody do anything. */
const PATIENCE = 30_000;
/** How often the way out is tried before anything else is. */
const DOUBTS = 2;
/** Touches after which it must have let the player out, and ms between them. */
const [TRIES, LOOKING_ON] = [40, 3000];
/** How far a list is pushed on, in units. */
const PUSH = 500;
const isWayOut = (key: string): boolean => /\/(close|back|outside|cancel|swallowLayer)$/.test(key);

/** A way that leads nowhere so often is forgotten. */
const MISSES = 4;
/** After so many rows of a list that led to the same place, the others do, too. */
const ALIKE = 3;
const alike = (place: string, key: string): string => `${place}:${key.replace(/\[.*?\]/g, "[]")}`;
/** How often the player looks on when there is nothing to touch. */
const LOOKS = 40;
interface Way {
  key: string;
  to: string;
}
interface Target extends Reachable {
  key: string;
  how: "tap" | "hold" | "push";
}

/** They come and go anywhere. */
const passing = new Set(["TopUserInfo", "CommonPowerChange", "BattleStart"]);

const views = () => ViewManager.Instance();
const partsOf = (view: AnyView): AnyView[] => view.layers.flatMap((one) => [one, ...partsOf(one)]);
const isIn = (node: Node | undefined, root: Node | undefined): boolean =>
  !!node && (node === root || isIn(node.parent, root));
const isSeen = (node: Node | undefined): boolean => !node || (node.shown && isSeen(node.parent));

export class Walker {
  /** By place: what can be touched there, and where that led, with how often it did not lead there again. */
  private readonly known = new Map<string, Map<string, Map<string, number>>>();
  private readonly tried = new Set<string>();
  private readonly rows = new Map<string, string[]>();
  private readonly times = new Map<string, number>();
  touches = 0;
  private looks = 0;
  readonly faults: string[] = [];

  /** `enter` brings the player back to the street when they have left the game. */
  constructor(
    private readonly enter: () => Promise<unknown>,
    private readonly trace?: (line: string) => void,
  ) {}

  /** Until nothing is left that it has not touched, or the time is over. */
  async walk(minutes: number): Promise<void> {
    await this.settle();
    const until = performance.now() + 60_000 * minutes;
    while (performance.now() < until && (await this.step()));
  }

  /** The screen on top with the parts that it shows. */
  private place(): string {
    const { top } = views();
    if (!top) return "";
    const parts = partsOf(top).filter(({ node, className }) => node && isSeen(node) && !passing.has(className));
    return [top.className, ...new Set(parts.map(({ className }) => className).sort())].join(" ");
  }
  private targets(): Target[] {
    const { layers, top } = views();
    // A list below another screen would still move.
    const isOnTop = ({ node }: Reachable) => !isIn(node, layers.ViewLayer) || isIn(node, top?.rootNode);
    const row = (at: number) => `[${at < ROWS ? at : "…"}]`;
    const all = (how: Target["how"], found: Reachable[]) =>
      found.filter(isOnTop).map((one): Target => {
        const name = nameOf(one.node, views().top?.rootNode, row);
        return { ...one, how, key: `${how} ${name}${one.part ? ` ${one.part}` : ""}` };
      });
    return [
      ...this.pointedAt(),
      ...all(
        "tap",
        reachable(({ tap }) => tap),
      ),
      ...all(
        "tap",
        reachable(({ tap, touch }) => !tap && !touch?.wheel && (touch?.end || touch?.start)),
      ),
      ...all(
        "hold",
        reachable(({ touch }) => touch?.longPress),
      ),
      ...all(
        "push",
        reachable(
          ({ touch }) => touch?.wheel,
          ({ touch }) => !!touch?.wheel,
        ),
      ),
    ];
  }

  /** Rows of a list that have all led to the same place so far. */
  private isLikeOthers(place: string, key: string): boolean {
    const led = this.rows.get(alike(place, key));
    return !!led && led.length >= ALIKE && led.every((to) => to === led[0]);
  }

  /** Whoever is shown a finger touches there, each time. */
  private pointedAt(): Target[] {
    const { AdFingerLayer, GuideLayer } = views().layers;
    return [AdFingerLayer, GuideLayer].flatMap((layer) => {
      const finger = layer.shown && layer.kids.find(({ shown }) => shown);
      if (!finger) return [];
      const { x, y } = finger;
      return [{ key: `finger ${Math.round(x)} ${Math.round(y)}`, how: "tap" as const, node: finger, x, y, part: 0 }];
    });
  }

  /** One touch; false when there is nothing more to do. */
  private async step(): Promise<boolean> {
    const place = this.place();
    if (!place) {
      await this.enter();
      return true;
    }
    const targets = this.targets();
    let here = this.known.get(place);
    if (!here) this.known.set(place, (here = new Map()));
    for (const { key } of targets) if (!here.has(key)) here.set(key, new Map());
    const fresh = targets.filter(({ key }) => !this.tried.has(`${place}:${key}`) && !this.isLikeOthers(place, key));
    const next = fresh.find(({ key, how }) => how !== "push" && !isWayOut(key)) ?? fresh[0];
    if (next) {
      await this.touch(next, place);
      return true;
    }
    // What is not there any more is not waited for.
    for (const key of here.keys()) this.tried.add(`${place}:${key}`);
    const way = this.wayFrom(place);
    const hop = targets.find(({ key }) => key === way?.key);
    if (way && !hop) this.missed(here, way);
    else if (way && hop) {
      await this.touch(hop, place);
      if (this.place() === way.to) here.get(way.key)!.set(way.to, 0);
      else this.missed(here, way);
    } else if (place.startsWith("MainView")) return this.lookOn();
    else await this.leave(place);
    return true;
  }
  /** The battle may bring something, or the guide: false when the street has had its time. */
  private lookOn(): boolean {
    pass(LOOKING_ON);
    return ++this.looks < LOOKS;
  }
  /** The first touch on the shortest way to something untouched. */
  private wayFrom(start: string): Way | undefined {
    const seen = new Set([start]);
    let ends: { place: string; first?: Way }[] = [{ place: start }];
    while (ends.length) {
      const further: typeof ends = [];
      for (const { place, first } of ends)
        for (const [key, led] of this.known.get(place) ?? []) {
          if (!this.tried.has(`${place}:${key}`)) return first;
          for (const [to, missed] of led) {
            if (seen.has(to) || missed >= MISSES) continue;
            seen.add(to);
            further.push({ place: to, first: first ?? { key, to } });
          }
        }
      ends = further;
    }
    return undefined;
  }
  private missed(here: Map<string, Map<string, number>>, { key, to }: Way): void {
    const led = here.get(key)!;
    led.set(to, (led.get(to) ?? 0) + 1);
  }

  private async touch({ key, how, x, y }: Target, place: string): Promise<void> {
    const { canvas } = views();
    this.touches++;
    this.times.set(`${place}:${key}`, (this.times.get(`${place}:${key}`) ?? 0) + 1);
    this.trace?.(`${place} : ${key}`);
    if (how === "push") wheel(canvas, x, y, PUSH);
    else {
      touchStart(canvas, 1, x, y, platform.now());
      pass(how === "tap" ? TAP : HOLD);
      touchEnd(1, x, y);
    }
    await this.settle();
    const to = this.place();
    const rows = this.rows.get(alike(place, key)) ?? [];
    if (!this.tried.has(`${place}:${key}`)) this.rows.set(alike(place, key), [...rows, to]);
    this.tried.add(`${place}:${key}`);
    const led = this.known.get(place)?.get(key);
    if (led && !led.has(to)) led.set(to, 0);
    if (to !== place) this.trace?.(`    -> ${to || "nowhere"}`);
  }
  /** What was asked for has come, and what moves has arrived. */
  private async settle(): Promise<void> {
    for (let ms = 0; ms < PATIENCE; ms += PAUSE) {
      await new Promise((done) => setTimeout(done));
      pass(PAUSE);
      if (!views().lockedBy.length) return;
    }
    this.faults.push(`${this.place()} lets nobody do anything: ${views().lockedBy}`);
    await this.enter();
  }
  /** By the way out, or by whatever else gets on there: some end only with a battle or a choice. */
  private async leave(place: string): Promise<void> {
    const { times } = this;
    for (let tries = 0; tries < TRIES; tries++) {
      const beside: Target = { key: "beside", how: "tap", x: 0, y: 700, node: views().canvas, part: 0 };
      const worth = ({ key }: Target) => (tries < DOUBTS && isWayOut(key) ? -1 : (times.get(`${place}:${key}`) ?? 0));
      const [next] = [beside, ...this.targets()].sort((a, b) => worth(a) - worth(b));
      await this.touch(next!, place);
      if (this.place() !== place) return;
      pass(LOOKING_ON);
    }
    this.faults.push(`no way out of ${place}`);
    await this.enter();
  }
}

/** Time passes in larger steps than on a screen: nobody looks. */
function pass(ms: number): void {
  for (let t = 0; t < ms; t += STEP) {
    testPlatform().pass(STEP);
    runFrame(views().canvas, STEP / 1000);
  }
}
