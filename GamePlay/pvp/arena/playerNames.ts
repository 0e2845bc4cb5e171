import type { PlayerCard } from "#net/HttpUtils";
import { playerName } from "#uikit/playerName";
import { isRobot } from "#uikit/smallHelpers";
import { streetName } from "../streets/streetName";

/** Somebody of another street also says which. */
export const nameOf = ({ uid, name, serverName }: Pick<PlayerCard, "uid" | "name" | "serverName">): string =>
  isRobot(uid) || !serverName ? playerName(name) : `[${streetName(serverName)}] ${playerName(name)}`;
