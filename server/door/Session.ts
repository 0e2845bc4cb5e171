// One connection: frames in, frames out, and who is on it.
import { randomInt } from "node:crypto";
import { guarded, log } from "#engine/log";
import { EMPTY, packFrame, unpackFrame } from "#main/socket/frame";
import { loginSign } from "#net/gatewayLogin";
import { decode, encode } from "#proto/codec";
import type { C2G_Login } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { rpc, rpcMap } from "#proto/rpc";
import type { AnyReply, AnyRequest, Game } from "../Game";
import { chatTokenOf, tokenOf } from "./accounts";

export interface Line {
  send(bytes: Uint8Array): void;
  close(): void;
}

/** Anything that can be typed. */
const isAccount = /^[^\p{Cc}\p{Cs}]{1,100}$/u;

export class Session {
  private player = 0;
  private key = 0;
  private pushes = 0;
  private run = 0;

  constructor(
    private readonly game: Game,
    private readonly line: Line,
  ) {}

  receive(bytes: Uint8Array): void {
    try {
      const { id, body } = unpackFrame(bytes, this.key);
      if (!id) return this.line.send(packFrame(EMPTY));
      const type = rpc[id]?.request;
      if (!type) return log(`message ${id} dropped: no such request`);
      const request = decode(type, body);
      if (id === rpcMap["Gateway.Login"] && !this.player) this.login(request as C2G_Login);
      else if (this.player) this.send(id, this.game.answer(this.player, id, request as AnyRequest));
    } catch (e) {
      // What was asked is unknown, so it can't be answered: the client asks again on a new line.
      log("connection closed:", (e as Error).message);
      this.close();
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
    const { secret, serverId } = this.game.site;
    const { account, sign, token } = request;
    const known = isAccount.test(account) && sign === loginSign(request, secret) && token === tokenOf(account, secret);
    if (!known || request.serverId !== serverId) return this.send(id, { result: { code: RET.Refused } });
    this.player = this.game.enter(account);
    this.run = request.run ?? 0;
    const before = this.game.sessions.get(this.player);
    // The same game on its next line; which of the two is the later one shows by itself, for only that one is used.
    if (before?.run === this.run) before.close();
    else before?.end(RET.KickedOut);
    this.game.arrive(this.player);
    const { data, own } = this.game.read(this.player);
    // From now on there are pushes, which count from the answer to this login on.
    this.game.sessions.set(this.player, this);
    const key = randomInt(1, 0x10000);
    const chatToken = chatTokenOf(this.player, this.game.clock.seconds, secret);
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
