// A mini-game runtime that has nothing but what it must: no page, no eval, a screen that only counts.
import { readFileSync } from "node:fs";
import { dirname, join } from "node:path/posix";
import vm from "node:vm";
import { offline } from "./bareNetwork";

/** A graphics context that agrees to everything. */
function graphics(counts: { drawn: number }): object {
  const answers: Record<string, unknown> = {
    getExtension: () => null,
    getParameter: () => 16,
    getShaderPrecisionFormat: () => ({ precision: 23 }),
    getShaderParameter: () => true,
    getProgramParameter: (_: unknown, what: string) => (what === "LINK_STATUS" ? true : 0),
    getContextAttributes: () => ({ stencil: true }),
    isContextLost: () => false,
    drawElements: () => void counts.drawn++,
  };
  // Names without an answer go by their spelling: a constant is its own name, which is why
  // LINK_STATUS can be compared as a string above; create… gives a fresh object, and the rest are
  // functions that return null.
  return new Proxy(answers, {
    get: (_, name: string) =>
      answers[name] ?? (/^[A-Z]/.test(name) ? name : name.startsWith("create") ? () => ({}) : () => null),
    // What is assigned joins the answers, so it is read back before the rules for spelling apply.
    set: (_, name: string, value) => {
      answers[name] = value;
      return true;
    },
  });
}

const letters = () => ({
  measureText: (text: string) => ({ width: text.length * 20 }),
  fillText() {},
  clearRect() {},
  strokeText() {},
  // Four bytes a pixel, all zero: 2 by 3 pixels give 24 bytes.
  getImageData: (_x: number, _y: number, w: number, h: number) => ({ data: new Uint8ClampedArray(w * h * 4) }),
});

export interface Running {
  /** `drawn` grows with every draw call. */
  counts: { drawn: number };
  /** What it writes. */
  log: string[];
  tap(x: number, y: number): void;
  /** Fetches a package and gives what its script exports. */
  loadPackage(name: string): object;
  /** Nothing goes on. */
  end(): void;
}

/** Runs what was built for the mini-game. */
export function runBare(folder: string, network = offline): Running {
  const counts = { drawn: 0 };
  const log: string[] = [];
  const gl = graphics(counts);
  const touch: Record<string, (e: object) => void> = {};
  const nothing = () => {};
  const packages = new Set<string>();
  const storage = new Map<string, string>();
  // Throws for a path such as packages/a/x.js until "a" has been loaded; files outside of packages
  // pass.
  const there = (file: string) => {
    const [, name] = /^packages\/(\w+)\//.exec(file) ?? [];
    if (name && !packages.has(name)) throw new Error(`${file} was asked for before its package`);
  };
  const wx = {
    createCanvas: () => ({
      width: 390,
      height: 844,
      // All canvases share one graphics context, so their draw calls add up in the same count.
      getContext: (kind: string) => (kind === "2d" ? letters() : gl),
      addEventListener: nothing,
      removeEventListener: nothing,
    }),
    createImage: () => {
      const image = {
        width: 1024,
        height: 1024,
        onload: nothing,
        // Loading ends in a later turn and looks up onload only then, so a handler set after src
        // is still called.
        set src(_: string) {
          setTimeout(() => image.onload(), 0);
        },
      };
      return image;
    },
    getSystemInfoSync: () => ({
      windowWidth: 390,
      windowHeight: 844,
      pixelRatio: 2,
      language: "zh_CN",
      platform: "ios",
    }),
    // Only the latest handler is kept, and tap calls that one.
    onTouchStart: (f: () => void) => (touch.start = f),
    onTouchMove: nothing,
    onTouchEnd: (f: () => void) => (touch.end = f),
    onTouchCancel: nothing,
    onShow: nothing,
    onHide: nothing,
    onError: nothing,
    onNetworkStatusChange: nothing,
    onShareAppMessage: nothing,
    getSystemInfo: nothing,
    getLaunchOptionsSync: () => ({ scene: 1001, query: {} }),
    getStorageSync: (key: string) => storage.get(key) ?? "",
    setStorageSync: (key: string, value: string) => void storage.set(key, value),
    removeStorageSync: (key: string) => void storage.delete(key),
    getFileSystemManager: () => ({
      readFile: (o: { filePath: string; encoding?: "utf8"; success(r: object): void; fail(e: object): void }) => {
        // A file whose package has not been loaded fails here just as a missing one does.
        try {
          there(o.filePath);
          o.success({ data: readFileSync(`${folder}/${o.filePath}`, o.encoding) });
        } catch {
          o.fail({ errMsg: "no such file" });
        }
      },
    }),
    loadFont: () => "own",
    loadSubpackage: ({ name, success }: { name: string; success(): void }) =>
      void setTimeout(() => {
        // The package's script has run to its end before success is called.
        loadPackage(name);
        success();
      }, 0),
    createInnerAudioContext: () => ({
      play: nothing,
      pause: nothing,
      stop: nothing,
      destroy: nothing,
      onEnded: nothing,
      onError: nothing,
    }),
    ...network,
  };
  const write = (...parts: unknown[]) => void log.push(parts.join(" "));
  let ended = false;
  // Timers still fire after the end, but what they were to call is skipped.
  const later = (f: () => void, ms: number) => setTimeout(() => ended || f(), ms);
  // With code from strings turned off, eval and new Function throw inside. Scripts get the
  // language's own globals and what is listed here, so there is no window or document.
  const context = vm.createContext(
    { wx, console: { log: write, warn: write, error: write }, setTimeout: later, clearTimeout, Intl: {} },
    { codeGeneration: { strings: false, wasm: false } },
  );
  const scripts = new Map<string, { exports: object }>();
  const run = (file: string): object => {
    there(file);
    const known = scripts.get(file);
    if (known) return known.exports;
    const script = { exports: {} };
    // Registered before it runs: scripts that require each other in a circle get the exports
    // filled so far instead of running forever.
    scripts.set(file, script);
    // The line break before the closing brace keeps a comment on the script's last line from
    // swallowing it.
    const code = `(function (require, module, exports) {${readFileSync(`${folder}/${file}`, "utf8")}\n})`;
    const require = (path: string) => run(join(dirname(file), path));
    vm.runInContext(code, context, { filename: file })(require, script, script.exports);
    // Read again after the run, since a script may have put a new object in module.exports.
    return script.exports;
  };
  const loadPackage = (name: string): object => {
    // Has to come before the run, which refuses files of packages that are not in the set.
    packages.add(name);
    return run(`packages/${name}/game.js`);
  };
  run("game.js");
  const at = (x: number, y: number) => ({ changedTouches: [{ identifier: 1, clientX: x, clientY: y }] });
  return {
    counts,
    log,
    loadPackage,
    tap: (x, y) => {
      // Both handlers must have been registered by now. They run at once, one after the other,
      // with the same finger at the same place.
      touch.start!(at(x, y));
      touch.end!(at(x, y));
    },
    end: () => {
      ended = true;
    },
  };
}
