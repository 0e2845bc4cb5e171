// Starts the game with "npm start", looks whether the page and the server answer, and stops it. Fails, and never waits for ever.
import { spawn } from "node:child_process";

/** In ms: with all packages to install and the content to build; and from the signal to the end. */
const START = 600_000;
const END = 30_000;

// A group of its own, so that nothing of it stays behind.
const game = spawn("npm", ["start"], { detached: true, stdio: ["ignore", "pipe", "inherit"] });
const stop = (signal) => {
  try {
    process.kill(-game.pid, signal);
  } catch {} // it has ended
};
const ended = new Promise((done) => game.on("exit", (code, signal) => done(code ?? signal)));
const late = (what, ms) =>
  new Promise((_, fail) => setTimeout(() => fail(new Error(`${what} took more than ${ms / 1000} s`)), ms).unref());

/** The address that it prints: the usual port may be somebody else's. */
const address = new Promise((found) => {
  let text = "";
  game.stdout.on("data", (data) => {
    process.stdout.write(data);
    text += data;
    const [, url] = /Open (http\S+)/.exec(text) ?? [];
    if (url) found(url);
  });
});

async function answers(url, expected) {
  const reply = await fetch(url, { signal: AbortSignal.timeout(END) });
  const text = await reply.text();
  if (!reply.ok || !text.includes(expected)) throw new Error(`${url} answered ${reply.status}: ${text.slice(0, 300)}`);
  console.log(`✓ ${url}`);
}

try {
  const early = ended.then((code) => Promise.reject(new Error(`npm start ended with ${code}`)));
  const url = await Promise.race([address, early, late("npm start", START)]);
  await answers(url, 'id="game"');
  await answers(new URL("GamePlay/startup/web.ts", url), "import");
  await answers(new URL("server/servermanager.json", url), "status");
  stop("SIGTERM");
  await Promise.race([ended, late("ending it", END)]);
} catch (e) {
  console.error(`✗ ${e.message}`);
  process.exitCode = 1;
} finally {
  stop("SIGKILL");
}
