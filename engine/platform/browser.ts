// A page in a browser.
import { bitmapWidth } from "../bitmapFonts";
import { Missing } from "../pages";
import type { ImageLike, Platform, PointerEvents } from "../platform";
import { edit } from "./browserEdit";
import { framePage } from "./browserPage";
import { openSocket } from "./browserSocket";
import { holdSounds, playSound } from "./browserSound";
import { MemoryStorage, safeStorage } from "./storage";
import { measureWith } from "./textWidth";

/** For an answer, and for a whole file over a slow line; in ms. */
const TIMEOUT = 15_000;
const FILE_TIMEOUT = 120_000;

/** A released page tells by which names some files go today: browsers keep what they once had under a name. */
const names: Record<string, string> = JSON.parse(document.querySelector("#lists")?.textContent ?? "{}");

async function get(url: string): Promise<Response> {
  const line = new AbortController();
  const answer = endAfter(TIMEOUT, line);
  const reply = await fetch(url, { signal: line.signal });
  clearTimeout(answer);
  if (reply.status === 404 || reply.status === 410) throw new Missing(url);
  if (!reply.ok) throw new Error(`${url} answered ${reply.status}`);
  endAfter(FILE_TIMEOUT, line);
  return reply;
}
const endAfter = (ms: number, line: AbortController) =>
  setTimeout(() => line.abort(new Error(`no answer within ${ms / 1000} s`)), ms);

/** Unpacked aside; an image element is unpacked when it is first drawn, which takes longer than a frame. */
async function loadImage(url: string): Promise<ImageLike> {
  const packed = await (await get(url)).blob();
  return createImageBitmap(packed, { premultiplyAlpha: "premultiply" });
}

function listen(canvas: HTMLCanvasElement, to: PointerEvents): void {
  const at = (f: (x: number, y: number) => void, e: MouseEvent) => {
    const box = canvas.getBoundingClientRect();
    f(e.clientX - box.left, e.clientY - box.top);
  };
  // The street beside the game doesn't zoom either.
  document.documentElement.style.touchAction = "none";
  canvas.addEventListener("pointerdown", (e) => {
    if (e.button) return;
    canvas.setPointerCapture(e.pointerId); // so that the end arrives, wherever the finger goes
    at((x, y) => to.start(e.pointerId, x, y), e);
  });
  canvas.addEventListener("pointermove", (e) => at((x, y) => to.move(e.pointerId, x, y), e));
  canvas.addEventListener("pointerup", (e) => at((x, y) => to.end(e.pointerId, x, y), e));
  canvas.addEventListener("pointercancel", (e) => to.cancel(e.pointerId));
  canvas.addEventListener("contextmenu", (e) => e.preventDefault());
  canvas.addEventListener(
    "wheel",
    (e) => {
      e.preventDefault();
      at((x, y) => to.wheel(x, y, e.deltaY), e);
    },
    { passive: false },
  );
  canvas.addEventListener("dragover", (e) => e.preventDefault());
  canvas.addEventListener("drop", async (e) => {
    e.preventDefault();
    const files = [...(e.dataTransfer?.files ?? [])];
    to.drop(await Promise.all(files.map(async (f) => ({ name: f.name, data: new Uint8Array(await f.arrayBuffer()) }))));
  });
}

async function copy(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return false;
  }
}

export function browserPlatform(canvas: HTMLCanvasElement): Platform {
  const context = document.createElement("canvas").getContext("2d")!;
  const { userAgent } = navigator;
  const mobile = /Android|iPhone|iPad|Mobile/i.test(userAgent);
  const os = /Android/i.test(userAgent) ? "android" : /iPhone|iPad/i.test(userAgent) ? "ios" : "pc";
  const measure = measureWith(context);
  const visible = (want: DocumentVisibilityState, f: () => void) =>
    document.addEventListener("visibilitychange", () => document.visibilityState === want && f());
  return {
    // An app is this page in a shell of its own, which puts its door into it.
    kind: !("nativeBridge" in window) ? "browser" : os === "android" ? "android" : "ios",
    system: {
      os,
      mobile,
      language: navigator.language,
      // Firefox converts all of it for each part.
      wholePictures: userAgent.includes("Firefox/"),
      // Changes when the window moves to another display.
      get pixelRatio() {
        return window.devicePixelRatio || 1;
      },
    },
    window: () => ({ w: window.innerWidth, h: window.innerHeight, notchTop: notch() }),
    fit: (w, h) => {
      Object.assign(canvas.style, { width: `${w}px`, height: `${h}px` });
      return { w, h };
    },
    storage: safeStorage(() => window.localStorage, new MemoryStorage()),
    measure: (text, style) => bitmapWidth(text, style) ?? measure(text, style),
    now: () => performance.now(),
    nextFrame: (f) => void requestAnimationFrame(f),
    listen: (events) => listen(canvas, events),
    onResize: (f) => window.addEventListener("resize", f),
    onShow: (f) => visible("visible", f),
    onHide: (f) => visible("hidden", f),
    loadPackage: async () => {}, // a page loads each file by itself
    loadText: async (url) => (await get(names[url] ?? url)).text(),
    loadBinary: async (url) => new Uint8Array(await (await get(url)).arrayBuffer()),
    loadImage,
    loadFont: async (family, url) => {
      document.fonts.add(await new FontFace(family, `url(${JSON.stringify(new URL(url, location.href).href)})`).load());
    },
    request: async ({ url, method = "GET", body, headers, timeout = TIMEOUT }) => {
      const line = new AbortController();
      endAfter(timeout, line);
      const reply = await fetch(url, { method, body, headers, signal: line.signal });
      return { status: reply.status, text: await reply.text() };
    },
    openSocket,
    playSound,
    holdSounds,
    edit: (field) => edit(canvas, field),
    openUrl: (url) => void window.open(url, "_blank", "noopener"),
    framePage: (url) => framePage(canvas, url),
    copy,
  };
}

/** The notch's height, which only style sheets know. */
function notch(): number {
  const probe = document.createElement("div");
  probe.style.cssText = "position:fixed;top:0;height:env(safe-area-inset-top,0px);visibility:hidden";
  document.body.append(probe);
  const { height } = probe.getBoundingClientRect();
  probe.remove();
  return height;
}
