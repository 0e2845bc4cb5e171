// A mini-game inside a messaging app: no page, no eval, everything goes through the runtime's own object.
import { bitmapWidth } from "../bitmapFonts";
import { warning } from "../log";
import { Missing } from "../pages";
import type { EditField, ImageLike, Platform, PointerEvents, SoundSource } from "../platform";
import type { MiniHost, MiniSound } from "./miniHost";
import { miniSocket } from "./miniSocket";
import { MemoryStorage, safeStorage } from "./storage";
import { aliases, measureWith } from "./textWidth";

/** For an answer, and for a whole file over a slow line; in ms. */
const TIMEOUT = 15_000;
const FILE_TIMEOUT = 120_000;
const isRemote = (url: string) => /^https?:/.test(url);

export function miniPlatform(host: MiniHost): Platform {
  const info = host.getSystemInfoSync();
  // The host's first canvas is the screen, so that one must be made before this call; this one is
  // only measured with.
  const measure = measureWith(host.createCanvas().getContext("2d")!);
  const now = steadyClock();
  /** The canvas always fills the window; what of it the game leaves empty lies around it. */
  const empty = { x: 0, y: 0 };

  // Keeps the promise, not the result: whoever asks while a package is still coming waits for the
  // same load. A failed one is taken out, so the next call tries again.
  const packages = new Map<string, Promise<void>>();
  const loadPackage = (name: string): Promise<void> => {
    let loading = packages.get(name);
    if (!loading) {
      loading = new Promise((success, failed) =>
        host.loadSubpackage({ name, success, fail: (e) => failed(new Error(`package ${name}: ${e.errMsg}`)) }),
      );
      packages.set(name, loading);
      // Handles only this branch of the promise; callers get `loading` itself and still see the
      // failure.
      loading.catch(() => packages.delete(name));
    }
    return loading;
  };
  /** A file below "packages/<name>/" is there when its package is. */
  const arrived = async (url: string): Promise<void> => {
    // "packages/shop/a.png" gives "shop"; an address without that beginning gives no name and
    // waits for nothing.
    const [, name] = /^packages\/(\w+)\//.exec(url) ?? [];
    if (name) await loadPackage(name);
  };

  // A missing file ends as Missing from either source, "no such file" on the device or a 404 from
  // a server, so callers can tell it from a failed line.
  const fetch = async (url: string, responseType: "text" | "arraybuffer") => {
    await arrived(url);
    return new Promise<string | ArrayBuffer>((done, failed) => {
      const fail = (e: { errMsg: string }) => failed(new Error(`${url}: ${e.errMsg}`));
      if (!isRemote(url)) {
        // Without an encoding readFile gives the raw bytes, which loadBinary counts on.
        const encoding = responseType === "text" ? "utf8" : undefined;
        host.getFileSystemManager().readFile({
          filePath: url,
          encoding,
          success: (r) => done(r.data),
          fail: (e) => (/no such file/i.test(e.errMsg) ? failed(new Missing(url)) : fail(e)),
        });
        return;
      }
      host.request({
        url,
        responseType,
        dataType: "text",
        timeout: FILE_TIMEOUT,
        // An answer with an error status is a success to the host, so the status is judged here.
        success: ({ statusCode, data }) => {
          if (statusCode === 200) done(data);
          else failed(statusCode === 404 ? new Missing(url) : new Error(`${url} answered ${statusCode}`));
        },
        fail,
      });
    });
  };

  return {
    kind: "wechat",
    system: {
      os: info.platform,
      mobile: info.platform === "ios" || info.platform === "android",
      language: info.language,
      pixelRatio: info.pixelRatio,
    },
    window: () => {
      const { windowWidth: w, windowHeight: h, safeArea } = host.getSystemInfoSync();
      return { w, h, notchTop: safeArea?.top ?? 0 };
    },
    // Centres the game but returns the whole window as the canvas size. With a window of 400 x 800
    // and a game of 400 x 700, `empty.y` is 50, and a touch at 60 reaches the game at 10. `empty`
    // is changed in place because `listen` holds the same object.
    fit: (w, h) => {
      const { windowWidth, windowHeight } = host.getSystemInfoSync();
      empty.x = (windowWidth - w) / 2;
      empty.y = (windowHeight - h) / 2;
      return { w: windowWidth, h: windowHeight };
    },
    storage: safeStorage(
      () => ({
        // Any falsy answer counts as nothing stored, so an empty text also reads back as null.
        getItem: (key) => (host.getStorageSync(key) as string) || null,
        setItem: host.setStorageSync,
        removeItem: host.removeStorageSync,
      }),
      new MemoryStorage(),
    ),
    measure: (text, style) => bitmapWidth(text, style) ?? measure(text, style),
    now,
    // The frame's own timestamp is dropped: frames and `now` must share one clock to be compared.
    nextFrame: (f) => void requestAnimationFrame(() => f(now())),
    listen: (events) => listen(host, events, empty),
    onResize: (f) => host.onWindowResize?.(f),
    onShow: host.onShow,
    onHide: host.onHide,
    loadPackage,
    loadText: (url) => fetch(url, "text") as Promise<string>,
    loadBinary: async (url) => new Uint8Array((await fetch(url, "arraybuffer")) as ArrayBuffer),
    loadImage: async (url) => {
      await arrived(url);
      return new Promise<ImageLike>((done, failed) => {
        // The handlers are in place before `src` starts the loading, so neither outcome can be
        // missed.
        const image = host.createImage();
        image.onload = () => done(image);
        image.onerror = () => failed(new Error(`no image ${url}`));
        image.src = url;
      });
    },
    // The runtime picks the family's name itself, so it is noted under ours in `aliases`, where
    // fontOf looks it up. Each further file of a family adds a name in place of replacing the
    // earlier ones. A font that can't be used only warns; a failed download rejects.
    loadFont: async (family, url) => {
      await arrived(url);
      const path = isRemote(url) ? await download(host, url) : url;
      const own = host.loadFont(path);
      if (own) aliases.set(family, [...(aliases.get(family) ?? []), own]);
      else warning("this device can't use the font", family);
    },
    // Unlike `fetch` above, resolves with whatever status the server answered; only a request that
    // got no answer rejects.
    request: ({ url, method = "GET", body, headers, timeout = TIMEOUT }) =>
      new Promise((done, failed) =>
        host.request({
          url,
          method,
          data: body,
          header: headers,
          timeout,
          dataType: "text",
          success: ({ statusCode, data }) => done({ status: statusCode, text: data as string }),
          fail: (e) => failed(new Error(`${url}: ${e.errMsg}`)),
        }),
      ),
    openSocket: (url) => miniSocket(host.connectSocket({ url }), url),
    ...sounds(host, arrived),
    edit: (field) => edit(host, field),
    openUrl: (url) => warning("this platform opens no pages:", url),
    copy: (text) =>
      new Promise((done) => host.setClipboardData({ data: text, success: () => done(true), fail: () => done(false) })),
  };
}

/** Goes on evenly when the phone's clock is set back. */
function steadyClock(): () => number {
  // `last` is the time given out last, `ahead` what is added to the phone's clock. After 5016 the
  // clock says 1000: `ahead` becomes 4016 and 5016 is given again; at 1016 it is 5032. `ahead`
  // never shrinks, so time never runs backwards.
  let last = 0;
  let ahead = 0;
  return () => {
    const time = Date.now();
    ahead = Math.max(ahead, last - time);
    last = time + ahead;
    return last;
  };
}

const download = (host: MiniHost, url: string) =>
  new Promise<string>((done, failed) =>
    host.downloadFile({
      url,
      success: (r) =>
        r.statusCode === 200 ? done(r.tempFilePath) : failed(new Error(`${url} answered ${r.statusCode}`)),
      fail: (e) => failed(new Error(`${url}: ${e.errMsg}`)),
    }),
  );

function listen(host: MiniHost, to: PointerEvents, empty: { x: number; y: number }): void {
  // Turns a handler for one finger into one for the host's event, which may carry several. `empty`
  // is read at each touch, so a later `fit` counts at once.
  const each =
    (f: (id: number, x: number, y: number) => void): Parameters<MiniHost["onTouchStart"]>[0] =>
    ({ changedTouches }) => {
      for (const t of changedTouches) f(t.identifier, t.clientX - empty.x, t.clientY - empty.y);
    };
  host.onTouchStart(each(to.start));
  host.onTouchMove(each(to.move));
  host.onTouchEnd(each(to.end));
  host.onTouchCancel(each(to.cancel));
}

/**
 * A sound is in `playing` from its start until it ends, fails or is stopped, and is destroyed on
 * leaving. It is heard only while neither `held` (all sounds) nor in `waiting` (this one alone).
 */
function sounds(host: MiniHost, arrived: (url: string) => Promise<void>): Pick<Platform, "playSound" | "holdSounds"> {
  const playing = new Set<MiniSound>();
  /** Held on their own, whatever becomes of the others. */
  const waiting = new Set<MiniSound>();
  let held = false;
  return {
    playSound: (url, { loop, volume, rate = 1, onEnd }): SoundSource => {
      const sound = host.createInnerAudioContext();
      // End, error and a package that didn't come all lead here. Only the first finds the sound in
      // `playing`, so `onEnd` is called at most once, and not at all after `stop`.
      const over = () => {
        if (!playing.delete(sound)) return;
        sound.destroy();
        onEnd?.();
      };
      Object.assign(sound, { loop, volume, playbackRate: rate });
      sound.onEnded(over);
      sound.onError(over);
      playing.add(sound);
      // The package may take a while: the sound may have been stopped or held by now. A held one
      // gets its address but stays silent until it is let go.
      const begin = () => {
        if (!playing.has(sound)) return;
        sound.src = url;
        if (!held && !waiting.has(sound)) sound.play();
      };
      arrived(url).then(begin, over);
      return {
        stop: () => {
          waiting.delete(sound);
          if (playing.delete(sound)) sound.destroy();
        },
        setVolume: (v) => {
          sound.volume = v;
        },
        hold: (on) => {
          // Letting go of a sound that wasn't held does nothing. While all are held it only leaves
          // `waiting`, and `holdSounds(false)` starts it.
          if (on) {
            waiting.add(sound);
            sound.pause();
          } else if (waiting.delete(sound) && !held) sound.play();
        },
      };
    },
    holdSounds: (on) => {
      held = on;
      for (const sound of playing)
        if (on) sound.pause();
        else if (!waiting.has(sound)) sound.play();
    },
  };
}

/**
 * Ends once, whether the player confirms or the game calls `end`, and hands `onDone` the text of
 * the last input.
 */
function edit(host: MiniHost, field: EditField): { end(): void } {
  let text = field.text;
  const input = (e: { value: string }) => {
    text = e.value;
    field.onInput(text);
  };
  let ended = false;
  const end = () => {
    if (ended) return;
    ended = true;
    // The host takes handlers off by identity, so these must be the very functions that were put
    // on.
    host.offKeyboardInput(input);
    host.offKeyboardComplete(end);
    host.hideKeyboard({});
    field.onDone(text);
  };
  host.onKeyboardInput(input);
  host.onKeyboardComplete(end);
  host.showKeyboard({
    defaultValue: text,
    maxLength: field.maxLength || 1000,
    multiple: field.multiline,
    confirmType: "done",
  });
  return { end };
}
