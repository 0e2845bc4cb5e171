// One connection: frames in, frames out, and who is on it.
import { randomInt } from "node:crypto";
import { guarded, log } from "#engine/log";
import { EMPTY, packFrame, unpackFrame } from "#main/socket/frame";
import { loginSign } from "#net/gatewayLogin";
import { decode, encode } from "#proto/codec";
import type { C2G_Login } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { rpc, rpcMap } from "#proto/rpc";
import type { Line, Listener } from "../Feature";
import { type Ends, Unfought } from "../features/battles/ends";
import { chatTokenOf } from "../features/chat/token";
import type { AnyReply, AnyRequest, Game } from "../Game";
import { tokenOf } from "./accounts";

/** Anything that can be typed. */
const isAccount = /^[^\p{Cc}\p{Cs}]{1,100}$/u;
const isPlatform = /^\w{1,20}$/;

export class Session implements Listener {
  player = 0;
  private key = 0;
  private pushes = 0;
  private run = 0;
  /** Those that the request in hand needs. */
  private readonly ends: Ends | undefined;

  constructor(
    private readonly game: Game,
    private readonly line: Line,
  ) {
    this.ends = game.workers && new Map();
  }

  receive(bytes: Uint8Array): Promise<void> | undefined {
    try {
      const { id, body } = unpackFrame(bytes, this.key);
      const type = rpc[id]?.request;
      if (!id) this.line.send(packFrame(EMPTY));
      else if (!type) log(`message ${id} dropped: no such request`);
      else if (this.player) return this.answer(id, decode(type, body) as AnyRequest);
      else if (id === rpcMap["Gateway.Login"]) this.login(decode(type, body) as C2G_Login);
    } catch (e) {
      // What was asked is unknown, so it can't be answered: the client asks again on a new line.
      log("connection closed:", (e as Error).message);
      this.close();
    }
    return undefined;
  }
  private answer(id: number, request: AnyRequest): Promise<void> | undefined {
    const { game, player, ends } = this;
    // One at a time, also when the line is a new one.
    if (game.fights.has(player)) return game.fights.get(player);
    try {
      this.send(id, game.answer(player, id, request, ends, this.run));
      ends?.clear();
      return undefined;
    } catch (e) {
      if (!(e instanceof Unfought)) throw e;
      const fight = e.findOut(game.workers!, ends!).finally(() => game.fights.delete(player));
      game.fights.set(player, fight);
      return fight;
    }
  }

  push(id: number, push: { result?: AnyReply["result"] }): void {
    this.send(id, { ...push, result: { ...push.result, code: RET.Success, sn: ++this.pushes, isN: 1 } });
  }
  syncTime(): void {
    this.send(rpcMap["Gateway.SyncTime"]!, { result: { isN: 1 }, time: this.game.clock.ms });
  }
  /** Tells the client why it may not stay. */
  end(code: number): void {
    this.send(rpcMap["Gateway.Error"]!, { result: { isN: 1, code } });
    this.close();
  }
  private close(): void {
    this.left();
    this.player = 0;
    this.line.close();
  }
  left(): void {
    if (this.game.sessions.get(this.player) !== this) return;
    this.game.sessions.delete(this.player);
    guarded("leaving", () => this.game.leave(this.player));
  }

  private login(request: C2G_Login): void {
    const id = rpcMap["Gateway.Login"]!;
    const { secret, loginKey = secret, serverId } = this.game.site;
    const { account, sign, token } = request;
    const known =
      isAccount.test(account) && sign === loginSign(request, secret) && token === tokenOf(account, loginKey);
    if (!known || request.serverId !== serverId) return this.send(id, { result: { code: RET.Refused } });
    const platform = isPlatform.exec(request.extension?.platform ?? "")?.[0];
    const { id: player, data, own } = this.game.login(account, platform);
    this.player = player;
    this.run = request.run ?? 0;
    const before = this.game.sessions.get(player);
    // From now on there are pushes, which count from the answer to this login on.
    this.game.sessions.set(player, this);
    // The same game on its next line; which of the two is the later one shows by itself, for only that one is used.
    if (before?.run === this.run) before.close();
    else before?.end(RET.KickedOut);
    this.game.workers?.getReady();
    const key = randomInt(1, 0x10000);
    const chatToken = this.game.transact((world) => chatTokenOf(world.for(player)!, this.run));
    this.send(id, {
      result: { code: RET.Success, sn: own.asked.last, data },
      key,
      time: this.game.clock.ms,
      chatToken,
    });
    this.key = key;
  }

  private send(id: number, reply: AnyReply): void {
    this.line.send(packFrame({ id, body: encode(rpc[id]!.reply, reply as object) }));
  }
}
