// What runs in a visitor's page: a clock that can hurry, and eyes for what can be touched.

export interface Target {
  /** The names on the way to it; `[2]` for the third of several alike. */
  key: string;
  /** In pixels of the page. */
  x: number;
  y: number;
  red: boolean;
  /** The words and pictures on it. */
  shows: string[];
}
export interface Seen {
  view: string;
  dialog: string;
  /** What of the view is open now: its pages and tabs. */
  parts: string[];
  /** What the game tells in passing. */
  tips: string[];
  targets: Target[];
}

/** Runs before the game, which knows no other clock. */
export function ownTime(): void {
  /** ms between two frames while nobody looks or touches. */
  const IDLE = 200;
  const clock = performance.now.bind(performance);
  const nextFrame = globalThis.requestAnimationFrame;
  let [then, shown, speed] = [clock(), clock(), 1];
  /** Frames that are put off, by their timers. */
  const idle = new Map<number, () => void>();
  let isIdle = false;
  performance.now = () => shown + (clock() - then) * speed;
  globalThis.requestAnimationFrame = (run) => {
    const frame = () => nextFrame(() => run(performance.now()));
    if (!isIdle) return frame();
    const timer = Number(setTimeout(() => idle.delete(timer) && frame(), IDLE));
    idle.set(timer, frame);
    return timer;
  };
  /** 0: nobody is in a hurry. */
  const hurry = (now: number) => {
    [then, shown, speed] = [clock(), performance.now(), now || 1];
    isIdle = !now;
    if (isIdle) return;
    for (const [timer, frame] of idle) {
      clearTimeout(timer);
      frame();
    }
    idle.clear();
  };
  // Everything is computed and nothing painted: without a graphics processor that would take most of the time.
  for (const work of [
    "drawElements",
    "clear",
    "texImage2D",
    "texSubImage2D",
    "generateMipmap",
    "bufferData",
    "bufferSubData",
  ] as const)
    WebGL2RenderingContext.prototype[work] = () => {};
  Object.assign(globalThis, { hurry, clock });
}

/** Finds the screens among what the game's files offer each other, and leaves `eyes` in the page once they are there. */
export function openEyes(files: object[]): void {
  /** Frames without anything to wait for. */
  const CALM = 3;
  /** A frame passes as much time as the game takes at once. */
  const FAST = 15;
  const offered = files.flatMap((file) => Object.values(file)) as any[];
  const managers = offered.find((one) => one?.prototype && "getCurDialogName" in one.prototype);
  if (!managers?.Instance()) return;
  const views = managers.Instance();
  const screen = offered.find((one) => typeof one?.safeTop === "number");
  const { hurry, clock } = globalThis as any;

  const isRed = (node: any): boolean =>
    node.shown && ((node.comp?.ui?.dot && node.comp.ui.many && node.comp.ui.count) || node.kids.some(isRed));
  const shownOn = (node: any): string[] =>
    node.shown ? [node.comp?.text, node.comp?.pic, ...node.kids.flatMap(shownOn)].filter((one) => one) : [];
  /** A tab listens behind its words and its red dot. */
  const whole = (node: any) => (node.name === "tile" ? node.parent : node);
  const isSeen = (node: any): boolean => !node || (node.shown && isSeen(node.parent));
  const partsOf = (one: any): string[] =>
    one.layers.flatMap((part: any) => (part.node && isSeen(part.node) ? [part.className, ...partsOf(part)] : []));
  const nameOf = (node: any, root: any): string => {
    const names: string[] = [];
    for (let n = node; n && n !== root; n = n.parent) {
      const alike = n.parent?.kids.filter((kid: any) => kid.shown && kid.name === n.name) ?? [];
      if (n.name || alike.length > 1) names.push(alike.length > 1 ? `${n.name}[${alike.indexOf(n)}]` : n.name);
    }
    return names.reverse().join("/");
  };
  /** The topmost that listens there, as fingers find it. */
  const topAt = (node: any, x: number, y: number): any => {
    if (!node.shown || (node.comp?.clips && !node.hits(x, y))) return undefined;
    for (const kid of [...node.drawOrder].reverse()) {
      const found = topAt(kid, x, y);
      if (found) return found;
    }
    return (node.tap || node.touch) && !node.touch?.passes && node.hits(x, y) ? node : undefined;
  };
  const look = (): Seen => {
    const { canvas, top } = views;
    const box = document.querySelector("canvas")!.getBoundingClientRect();
    const onPage = ({ x, y }: { x: number; y: number }) => ({
      x: box.left + (x + screen.w / 2) * screen.scale,
      y: box.top + (screen.h / 2 - y) * screen.scale,
    });
    const targets: Target[] = [];
    const walk = (node: any): void => {
      if (!node.shown) return;
      if (node.tap) {
        const { x, y } = node.toWorld((0.5 - node.anchorX) * node.w, (0.5 - node.anchorY) * node.h);
        if (topAt(canvas, x, y) === node)
          targets.push({
            key: nameOf(node, top?.rootNode),
            ...onPage({ x, y }),
            red: !!isRed(whole(node)),
            shows: shownOn(whole(node)),
          });
      }
      for (const kid of node.kids) walk(kid);
    };
    walk(canvas);
    // Where the player is shown what to touch.
    for (const layer of [views.layers.AdFingerLayer, views.layers.GuideLayer]) {
      const finger = layer.shown && layer.kids.find((kid: any) => kid.shown);
      if (finger) targets.push({ key: "finger", ...onPage(finger.toWorld()), red: false, shows: [] });
    }
    const view = views.getCurView();
    return {
      view: view?.stands ? view.className : "",
      dialog: views.getCurDialogName(),
      parts: top ? partsOf(top) : [],
      tips: shownOn(views.layers.TipLayer),
      targets,
    };
  };
  /** Time hurries until the game is at rest, but never while the server is asked. */
  const rest = async (patience: number): Promise<Seen> => {
    const begun = clock();
    hurry(1);
    for (let calm = 0; calm < CALM; ) {
      await new Promise((next) => requestAnimationFrame(next));
      const { lockedBy, top } = views;
      hurry(lockedBy.includes("ServerManager send message") ? 1 : FAST);
      calm = lockedBy.length || !top?.stands ? 0 : calm + 1;
      if (clock() - begun > patience) throw new Error(`${top?.className} never rests: ${lockedBy}`);
    }
    hurry(0);
    return look();
  };
  Object.assign(globalThis, { eyes: { look, rest } });
}
