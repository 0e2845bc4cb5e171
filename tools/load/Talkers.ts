// Some of the crowd talk: so many lines a second in one channel, which all of them hear.
import type { TestClient } from "../../server/testing/client";
import { nodeSocket } from "../../server/testing/socket";
import { TestTalker } from "../../server/testing/talker";

/** ms between two lines of the same player. */
const PAUSE = 6000;

export class Talkers {
  /** When each line was said, by its words. */
  private readonly said = new Map<string, number>();
  private longest = 0;
  private heard = 0;
  private readonly timers: NodeJS.Timeout[] = [];
  private readonly all: TestTalker[];

  constructor(url: string, clients: readonly TestClient[]) {
    const now = () => performance.now();
    this.all = clients.map(({ data, session }) => {
      const address = () => `${url}/chat/?token=${session.chatToken}`;
      return new TestTalker(data.user!.id, nodeSocket, now, address, 0, (words) => this.hear(words));
    });
    for (const { sdk } of this.all) sdk.reconnect();
    const update = () => {
      for (const { sdk } of this.all) sdk.update();
    };
    this.timers.push(setInterval(update, 50));
  }
  private hear(words: string): void {
    const begun = this.said.get(words);
    if (begun === undefined) return;
    this.heard++;
    this.longest = Math.max(this.longest, performance.now() - begun);
  }

  /** As many a second as wanted, as far as the players' pauses allow. */
  begin(perSecond: number): void {
    let turn = 0;
    const count = Math.min(this.all.length, Math.floor((perSecond * PAUSE) / 1000));
    const say = () => {
      const words = `line ${turn}`;
      this.said.set(words, performance.now());
      this.all[turn++ % count]!.say(words);
    };
    this.timers.push(setInterval(say, Math.max(1000 / perSecond, PAUSE / count)));
  }
  /** ms until the last one had heard a line, at worst; and how many were heard by everybody together. */
  end(): { longest: number; heard: number; said: number } {
    for (const timer of this.timers) clearInterval(timer);
    for (const { sdk } of this.all) sdk.close();
    return { longest: this.longest, heard: this.heard, said: this.said.size };
  }
}
