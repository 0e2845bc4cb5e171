// The first import of the mini-game: what packages read of a browser while they are imported, where the runtime lacks it.
const g = globalThis as Record<string, any>;

g.navigator ??= { userAgent: "none", platform: "", maxTouchPoints: 0 };
g.performance ??= { now: () => Date.now() };
g.requestAnimationFrame ??= (f: (t: number) => void) => setTimeout(() => f(Date.now()), 16);
g.cancelAnimationFrame ??= clearTimeout;
g.Intl ??= {};

/** UTF-8 for runtimes without a codec of their own. */
export class Utf8Encoder {
  readonly encoding = "utf-8";
  encode(text = ""): Uint8Array {
    const out: number[] = [];
    for (const char of text) {
      let c = char.codePointAt(0)!;
      if (c >= 0xd800 && c < 0xe000) c = 0xfffd; // half a pair
      if (c < 0x80) out.push(c);
      else if (c < 0x800) out.push(0xc0 | (c >> 6), 0x80 | (c & 63));
      else if (c < 0x10000) out.push(0xe0 | (c >> 12), 0x80 | ((c >> 6) & 63), 0x80 | (c & 63));
      else out.push(0xf0 | (c >> 18), 0x80 | ((c >> 12) & 63), 0x80 | ((c >> 6) & 63), 0x80 | (c & 63));
    }
    return new Uint8Array(out);
  }
}

/** Smallest character that may take so many bytes; shorter ones must not be written longer. */
const LEAST = [0, 0, 0x80, 0x800, 0x10000];
export class Utf8Decoder {
  readonly encoding = "utf-8";
  constructor(
    _label?: string,
    private readonly options: { fatal?: boolean } = {},
  ) {}
  decode(input?: ArrayBuffer | ArrayBufferView): string {
    if (!input) return "";
    const b = ArrayBuffer.isView(input)
      ? new Uint8Array(input.buffer, input.byteOffset, input.byteLength)
      : new Uint8Array(input);
    let text = "";
    for (let i = b[0] === 0xef && b[1] === 0xbb && b[2] === 0xbf ? 3 : 0; i < b.length; ) {
      const first = b[i++]!;
      if (first < 0x80) {
        text += String.fromCharCode(first);
        continue;
      }
      const size = first >= 0xf0 && first < 0xf5 ? 4 : first >= 0xe0 && first < 0xf0 ? 3 : first >= 0xc2 ? 2 : 0;
      let c = first & (0xff >> (size + 1));
      let n = 1;
      for (; n < size && ((b[i] ?? 0) & 0xc0) === 0x80; n++) c = (c << 6) | (b[i++]! & 63);
      const whole = size > 0 && first < 0xf5 && n === size;
      if (whole && c >= LEAST[size]! && c < 0x110000 && (c < 0xd800 || c >= 0xe000)) text += String.fromCodePoint(c);
      else if (this.options.fatal) throw new TypeError("not UTF-8");
      else text += "\ufffd";
    }
    return text;
  }
}
g.TextEncoder ??= Utf8Encoder;
g.TextDecoder ??= Utf8Decoder;

/** Copies records and lists with all that is in them; the game has nothing else to copy. */
export function copyData(data: unknown): unknown {
  if (Array.isArray(data)) return data.map(copyData);
  if (typeof data !== "object" || !data) return data;
  return Object.fromEntries(Object.entries(data).map(([key, value]) => [key, copyData(value)]));
}
g.structuredClone ??= copyData;
