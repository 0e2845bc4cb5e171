// Players in a file: a line for every request that changed something. A line that a crash cut short was never answered.
import { closeSync, existsSync, mkdirSync, openSync, readFileSync, renameSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import type { Answered, Player, Saved } from "./player";

interface Line {
  id: number;
  /** Whole values of the changed keys. */
  data?: Partial<Player>;
  own?: Partial<Saved["own"]>;
  answered?: Answered;
}

/** The client asks again for answers that a broken line lost; it waits for no more than these. */
const KEPT_ANSWERS = 64;
/** In bytes; then the file is written anew, with one line a player. */
const LONG = 64 << 20;

export class Store {
  readonly players = new Map<number, Saved>();
  private fd = -1;
  private length = 0;

  /** Without a file all is forgotten in the end. */
  constructor(private readonly file = "") {
    if (!file) return;
    mkdirSync(dirname(file), { recursive: true });
    if (existsSync(file))
      for (const line of readFileSync(file, "utf8").split("\n")) {
        const known = parse(line);
        // One unreadable line is no reason to lose all that was written after it.
        if (known) this.apply(known);
      }
    this.rewrite();
  }

  save(line: Line): void {
    this.apply(line);
    if (!this.file) return;
    if (this.fd < 0) throw new Error("the store is closed");
    if (this.length > LONG) return this.rewrite();
    const text = `${JSON.stringify(line)}\n`;
    const before = this.length;
    // Until the line is whole, the next one must not follow it: joined, neither could be read again.
    this.length = Infinity;
    writeFileSync(this.fd, text);
    this.length = before + Buffer.byteLength(text);
  }
  close(): void {
    if (this.fd >= 0) closeSync(this.fd);
    this.fd = -1;
  }

  private apply({ id, data, own, answered }: Line): void {
    const saved = this.players.get(id) ?? ({ data: {}, own: {}, answers: [] } as unknown as Saved);
    this.players.set(id, saved);
    Object.assign(saved.data, data);
    Object.assign(saved.own, own);
    if (!answered) return;
    saved.answers.push(answered);
    if (saved.answers.length > KEPT_ANSWERS) saved.answers.shift();
  }

  private rewrite(): void {
    const lines: string[] = [];
    for (const [id, { data, own, answers }] of this.players) {
      lines.push(JSON.stringify({ id, data, own }));
      for (const answered of answers) lines.push(JSON.stringify({ id, answered }));
    }
    const text = lines.map((line) => `${line}\n`).join("");
    writeFileSync(`${this.file}.new`, text, { flush: true });
    this.close();
    renameSync(`${this.file}.new`, this.file);
    this.length = Buffer.byteLength(text);
    this.fd = openSync(this.file, "a");
  }
}

function parse(line: string): Line | undefined {
  try {
    return JSON.parse(line);
  } catch {
    return undefined;
  }
}
