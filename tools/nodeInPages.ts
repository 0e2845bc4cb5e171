// Pages of the development server that show a single screen run the local server, too. It asks Node for little.
import type { Plugin } from "vite";

/**
 * A leading null character is the bundler's custom for modules without a file; other plugins leave
 * such ids alone. The whole id follows it, so `load` gets the key of `instead` back by cutting off
 * the prefix.
 */
const PREFIX = "\0node:";
/**
 * Module texts by the id that is imported. Each exports just the names listed in it, so a further
 * import from Node needs a line here. As in Node, `randomInt(1, 4)` gives 1 to 3.
 */
const instead: Record<string, string> = {
  "node:crypto": `
    export const randomInt = (from, to) => from + Math.floor(Math.random() * (to - from));
    export const randomUUID = () => crypto.randomUUID();
    export const createHmac = () => { throw new Error("nothing is signed in a page"); };`,
  "node:timers/promises": `
    export const setTimeout = (ms) => new Promise((done) => globalThis.setTimeout(done, ms));
    export const setImmediate = () => setTimeout(0);`,
  "node:util": `
    const isRecord = (v) => typeof v === "object" && v !== null;
    export const isDeepStrictEqual = (a, b) => Object.is(a, b) || (isRecord(a) && isRecord(b) &&
      Array.isArray(a) === Array.isArray(b) && Object.keys(a).length === Object.keys(b).length &&
      Object.keys(a).every((key) => Object.hasOwn(b, key) && isDeepStrictEqual(a[key], b[key])));`,
};

export const nodeInPages = (): Plugin => ({
  name: "node in pages",
  enforce: "pre",
  apply: "serve",
  // Code that runs outside the page keeps the real Node modules.
  applyToEnvironment: ({ name }) => name === "client",
  resolveId: (id) => (id in instead ? PREFIX + id : null),
  load: (id) => (id.startsWith(PREFIX) ? instead[id.slice(PREFIX.length)] : null),
});
