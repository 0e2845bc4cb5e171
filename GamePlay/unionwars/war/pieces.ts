// Makes the war's pieces known to prefabs.
import { registerKinds } from "#engine/build";
import { LogSide } from "./log/LogSide";
import "./textStyles";
import { WarPost } from "./WarPost";
import { WarGuild, WarSky } from "./WarSky";
import { WarStats } from "./WarStats";

const pieces = { LogSide, WarGuild, WarPost, WarSky, WarStats };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
