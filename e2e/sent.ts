import { existsSync, readFileSync } from "node:fs";
import { gzipSync } from "node:zlib";
import type { Page } from "playwright-core";

/** The files that a page has asked for, and their MB as a site sends them. */
export interface Sent {
  files: string[];
  mb: number;
}

/** Counts from now on; what it gives waits until the page logs a line, and tells what was asked for before that. */
export function countSent(page: Page): (until: string) => Promise<Sent> {
  const paths = new Set<string>();
  page.on("request", (request) => paths.add(new URL(request.url()).pathname.slice(1) || "index.html"));
  return async (until) => {
    let files: string[] = [];
    const predicate = (line: { text(): string }) => {
      files = [...paths];
      return line.text().includes(until);
    };
    await page.waitForEvent("console", { predicate, timeout: 60_000 });
    files = files.filter((file) => existsSync(`dist/web/${file}`));
    return { files, mb: files.reduce((sum, file) => sum + size(`dist/web/${file}`), 0) / 1e6 };
  };
}

function size(file: string): number {
  const content = readFileSync(file);
  return /\.(html|js|json)$/.test(file) ? gzipSync(content).length : content.length;
}
