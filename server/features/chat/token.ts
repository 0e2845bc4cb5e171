// Who may come into the chat: whoever is logged in to the game, from the run of the game that was last logged in.
import { randomUUID } from "node:crypto";
import type { Call, World } from "../../Feature";

/** Lets this run in, also after the line was down, until another one logs in. */
export function chatTokenOf({ own, id }: Call, run: number): string {
  if (own.chatPass.run !== run || !own.chatPass.word) own.chatPass = { run, word: randomUUID() };
  return `${id}.${own.chatPass.word}`;
}
export function holderOf(world: World, token: string): { player: number; run: number } | undefined {
  const [id, word] = token.split(".");
  const { chatPass } = world.for(Number(id))?.own ?? {};
  return word && chatPass?.word === word ? { player: Number(id), run: chatPass.run } : undefined;
}
