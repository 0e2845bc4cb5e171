// Touches everything once: goes the shortest known way to whatever it has not touched, and back when nothing is left there.

import { runFrame } from "#engine/frames";
import { touchEnd, touchStart, wheel } from "#engine/input";
import type { Node } from "#engine/Node";
import { platform } from "#engine/platform";
import { testPlatform } from "#engine/platform/none";
import { Label } from "#engine/text";
import type { AnyView } from "#main/BaseView";
import { ViewManager } from "#main/ViewManager";
import { Memory, type Wanted } from "./Memory";
import { below, fingers, nameOf, type Reachable, reachable } from "./targets";

/** So many rows of a list are touched; the others do the same. */
const ROWS = 8;
/** ms that a tap and a long press last, and those between two touches. */
const [TAP, HOLD, PAUSE] = [60, 700, 400];
const STEP = 50;
const HOME = "MainView";
/** ms for which a screen may let nobody do anything. */
const PATIENCE = 30_000;
/** How often the way out is tried before anything else is. */
const DOUBTS = 2;
/** Touches after which it must have let the player out, and ms between them. */
const [TRIES, LOOKING_ON] = [40, 3000];
/** How far a list is pushed on, in units, and how often each way for something that must be there. */
const [PUSH, FAR] = [500, 4];
const isWayOut = (key: string): boolean => /[ /](close|back|outside|cancel|skip|swallowLayer)$/.test(key);

/** Whatever has no more to touch is a question, and answered at once. */
const ANSWERS = 4;
/** Letters that tell one button from another. */
const WORDS = 6;
/** How often the player looks on when there is nothing to touch. */
const LOOKS = 40;
interface Target extends Reachable {
  key: string;
  how: "tap" | "hold" | "push";
}

/** Screens that come and go anywhere. */
const passing = new Set(["TopUserInfo", "CommonPowerChange", "BattleStart"]);

const views = () => ViewManager.Instance();
const partsOf = (view: AnyView): AnyView[] => view.layers.flatMap((one) => [one, ...partsOf(one)]);
const isIn = (node: Node | undefined, root: Node | undefined): boolean =>
  !!node && (node === root || isIn(node.parent, root));
const isSeen = (node: Node | undefined): boolean => !node || (node.shown && isSeen(node.parent));

/** A button that says something else does something else. */
function wordsOn(node: Node): string {
  for (const { comp } of below(node)) {
    const words = comp instanceof Label && comp.text.replace(/[\d\s.,:/%+×-]|<.*?>/g, "");
    if (words) return ` “${words.slice(0, WORDS)}`;
  }
  return "";
}

export class Walker {
  private memory = new Memory();
  private readonly times = new Map<string, number>();
  touches = 0;
  private looks = 0;
  /** Where a way begins when none leads on. */
  private street = "";
  readonly faults: string[] = [];

  private enter: () => Promise<unknown> = () => Promise.resolve();

  constructor(private readonly trace?: (line: string) => void) {}

  /** Until nothing is left that it has not touched, or the time is over. `enter` brings the player to the street. */
  async walk(minutes: number, enter: () => Promise<unknown>): Promise<void> {
    await this.begin(enter);
    const until = worked() + minutes;
    while (worked() < until && (await this.step()));
  }
  /** Touches what is on the screen that `enter` shows, then what is behind it, until it has found what it came for. */
  async look(minutes: number, enter: () => Promise<unknown>, isFound: () => boolean): Promise<void> {
    const memory = (this.memory = new Memory());
    let start = "";
    const wanted: Wanted = (place, key) => memory.isUntouched(place, key) && !isWayOut(key);
    // From the street all ways go on for ever.
    const has = (place: string) => (place === start || !place.startsWith(HOME)) && !!memory.find(place, wanted);
    await this.begin(enter);
    const until = worked() + minutes;
    while (worked() < until && !isFound()) {
      const [place, targets] = this.lookAround();
      start ||= place;
      const isQuestion = targets.filter(({ key }) => wanted(place, key)).length <= ANSWERS;
      const goal = isQuestion && has(place) ? place : memory.wayTo(start, has)?.goal;
      const way = memory.wayTo(place, (to) => to === goal);
      if (!goal && place === start) {
        if (!this.lookOn()) return;
      } else if (place === goal) await this.step([wanted]);
      else if (way?.first) await this.touchOrFind(way.first, place, targets);
      else if (!place.startsWith(HOME)) await this.leave(place);
      else {
        start = "";
        await enter();
        await this.settle();
      }
    }
  }
  private async begin(enter: () => Promise<unknown>): Promise<void> {
    this.enter = enter;
    await enter();
    this.memory.beginAnew();
    this.times.clear();
    this.touches = this.looks = 0;
    await this.settle();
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
      found.filter(isOnTop).flatMap((one, i, { [i - 1]: last }): Target[] => {
        const key = `${how} ${nameOf(one.node, views().top?.rootNode, row)}`;
        // It does not matter where somebody touches beside a dialog.
        if (isWayOut(key)) return last?.node === one.node ? [] : [{ ...one, how, key }];
        return [
          { ...one, how, key: `${key}${one.part ? ` ${one.part}` : ""}${how === "push" ? "" : wordsOn(one.node)}` },
        ];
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

  /** Whoever is shown a finger touches there, each time. */
  private pointedAt(): Target[] {
    return fingers().map((finger) => {
      const key = `finger ${Math.round(finger.x)} ${Math.round(finger.y)}`;
      return { ...finger, key, how: "tap" };
    });
  }

  private lookAround(): [place: string, targets: Target[]] {
    const place = this.place();
    if (place.startsWith(HOME)) this.street = place;
    const targets = this.targets();
    this.memory.see(
      place,
      targets.map(({ key }) => key),
    );
    return [place, targets];
  }
  /** One touch; false when there is nothing more to do. */
  private async step(wishes = [this.memory.isNew, this.memory.isUntouched]): Promise<boolean> {
    const { memory } = this;
    if (!views().top) {
      await this.enter();
      return true;
    }
    const [place, targets] = this.lookAround();
    const isHome = place.startsWith(HOME);
    for (const wanted of wishes) {
      const fresh = targets.filter(({ key }) => wanted(place, key));
      const next = fresh.find(({ key, how }) => how !== "push" && !isWayOut(key)) ?? fresh[0];
      const has = (where: string) => !!memory.find(where, wanted);
      const way = next ? undefined : memory.wayTo(place, has);
      const key = next?.key ?? (way && (way.first ?? memory.find(place, wanted)!));
      if (key) await this.touchOrFind(key, place, targets);
      else if (!isHome && memory.wayTo(this.street, has)) await this.leave(place);
      else continue;
      return true;
    }
    if (isHome) return this.lookOn();
    await this.leave(place);
    return true;
  }
  /** A row further on in a list is pushed into sight; what hides behind something else shows at a touch on that. */
  private async touchOrFind(key: string, place: string, targets: readonly Target[]): Promise<void> {
    const target = targets.find((one) => one.key === key);
    if (target) return this.touch(target, place);
    const looked = `${place}:${key} looked for`;
    const times = this.times.get(looked) ?? 0;
    this.times.set(looked, times + 1);
    const opener = this.memory.opener(place, key);
    const shows = times ? undefined : targets.find((one) => one.key === opener);
    if (shows) return this.touch(shows, place);
    const list = targets.find((one) => one.how === "push" && key.includes(`${one.key.slice("push ".length)}/`));
    if (!list || times > 2 * FAR) return this.memory.lose(place, key);
    wheel(views().canvas, list.x, list.y, times <= FAR ? PUSH : -PUSH);
    await this.settle();
  }
  /** The battle may bring something, or the guide: false when the street has had its time. */
  private lookOn(): boolean {
    pass(LOOKING_ON);
    return ++this.looks < LOOKS;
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
    this.memory.touched(place, key, to);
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
/** Minutes of processor time: others may need the machine, too. */
function worked(): number {
  const { user, system } = process.cpuUsage();
  return (user + system) / 60e6;
}
