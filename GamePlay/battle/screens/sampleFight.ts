import { ask } from "#net/ask";
import type { Of } from "#net/ServerManager";
import type { Init, Requests, ServerBattleInfo } from "#proto/gen/messages";
import { type About, sidesOf } from "./results/sidesOf";

/** For samples: the battle that the server begins for the sample's player. */
export const sampleFight = <S extends keyof Requests, M extends keyof Requests[S] & string>(
  service: S,
  method: M,
  request: Of<S, M, 0>,
): Promise<Init<ServerBattleInfo>> =>
  new Promise((begun) =>
    ask(service, method, request, (reply) => begun((reply as unknown as { info: ServerBattleInfo }).info)),
  );

const seen = (playerName: string, avatar: number) => ({
  playerName,
  avatarInfo: { avatar },
  gun: [],
  hero: [],
  skill: [],
});
/** For samples of results: two players have met. */
export function sampleMatch(win: boolean, own: About = {}, enemy: About = {}) {
  const result = {
    win,
    battleTime: 42,
    totalTime: 0,
    stat: [seen("百年老字号面馆传人", 2001), seen("Captain Confetti", 2007)],
  };
  return { result, sides: sidesOf(result, own, enemy), back: () => {} };
}
