import type { PlayerCard } from "#net/HttpUtils";
import { isRobot } from "#uikit/smallHelpers";
import { streetName } from "../streets/streetName";

/** Somebody of another street also says which. */
export const nameOf = ({ uid, name, serverName }: PlayerCard): string =>
  isRobot(uid) || !serverName ? name : `[${streetName(serverName)}] ${name}`;
