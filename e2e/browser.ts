// Serves what was built and opens it in Chromium, under the strict rules that a public site would set.
import { createReadStream, statSync } from "node:fs";
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { extname, normalize } from "node:path";
import { createGzip } from "node:zlib";
import type { Browser, Page } from "playwright-core";
import sharp from "sharp";
import { openBrowser } from "../tools/browser";

const types: Record<string, string> = {
  ".html": "text/html",
  ".js": "text/javascript",
  ".json": "application/json",
  ".png": "image/png",
  ".webp": "image/webp",
  ".mp3": "audio/mpeg",
  ".woff2": "font/woff2",
};
const headers = {
  // Without these two a page's clock is too coarse to time a frame.
  "Cross-Origin-Opener-Policy": "same-origin",
  "Cross-Origin-Embedder-Policy": "require-corp",
  // No eval and no foreign hosts: whatever creeps in fails the test.
  "Content-Security-Policy":
    "default-src 'self'; script-src 'self'; style-src 'self' 'unsafe-inline'; img-src 'self' blob: data:; worker-src 'self' blob:; connect-src 'self' blob: data: ws:",
};

/** Gives the address and what ends it. */
async function serve(): Promise<[url: string, end: () => void]> {
  const server = createServer((request, reply) => {
    const path = normalize(decodeURIComponent(request.url!.split("?")[0]!)).replace(/\/$/, "/index.html");
    const file = /^\/(pages|trial-web)\//.test(path) ? `dist${path}` : `dist/web${path}`;
    const there = statSync(file, { throwIfNoEntry: false })?.isFile();
    const text = /\.(html|js|json)$/.test(file);
    reply.writeHead(there ? 200 : 404, {
      ...headers,
      "Content-Type": types[extname(file)] ?? "text/plain",
      ...(text && { "Content-Encoding": "gzip" }),
    });
    if (!there) reply.end();
    else if (text) createReadStream(file).pipe(createGzip()).pipe(reply);
    else createReadStream(file).pipe(reply);
  });
  await new Promise<void>((done) => server.listen(0, "127.0.0.1", done));
  return [`http://127.0.0.1:${(server.address() as AddressInfo).port}`, () => server.close()];
}

export interface Opened {
  page: Page;
  /** What the page complained about. */
  errors: string[];
  /** The colour of the picture at a place, as "#rrggbb". */
  colors(...at: [x: number, y: number][]): Promise<string[]>;
}

/** One browser a test file. */
export async function startBrowser(): Promise<{
  url: string;
  open(path: string, size?: [w: number, h: number]): Promise<Opened>;
  /** Another device. */
  context: Browser["newContext"];
  end(): Promise<void>;
}> {
  const [url, endServer] = await serve();
  const browser = await openBrowser();
  return {
    url,
    async open(path, [width, height] = [720, 1560]) {
      const page = await browser.newPage({ viewport: { width, height } });
      const errors: string[] = [];
      page.on("pageerror", (e) => errors.push(String(e.stack)));
      page.on("console", (m) => m.type() === "error" && errors.push(m.text()));
      await page.goto(new URL(path, url).href);
      return {
        page,
        errors,
        colors: async (...at) => {
          const { data, info } = await sharp(await page.screenshot())
            .removeAlpha()
            .raw()
            .toBuffer({ resolveWithObject: true });
          return at.map(([x, y]) => {
            const i = (y * info.width + x) * 3;
            return `#${data.subarray(i, i + 3).toString("hex")}`;
          });
        },
      };
    },
    context: (options) => browser.newContext(options),
    async end() {
      await browser.close();
      endServer();
    },
  };
}
