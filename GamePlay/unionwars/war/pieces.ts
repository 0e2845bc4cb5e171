// Makes the war's pieces known to prefabs.
import { registerKinds } from "#engine/build";
import { GuildCard } from "./GuildCard";
import { ClashDoor } from "./home/ClashDoor";
import { ClashPlate } from "./home/ClashPlate";
import { ClashStall } from "./home/ClashStall";
import { ClashStreet } from "./home/ClashStreet";
import { ClashTop } from "./home/ClashTop";
import { LogSide } from "./log/LogSide";
import "./textStyles";
import { WarPost } from "./WarPost";
import { WarGuild, WarSky } from "./WarSky";
import { WarStats } from "./WarStats";

/**
 * The keys are the very names that prefabs pass to `piece`, as in `piece("WarPost", …)`, so both
 * must change together.
 */
const pieces = {
  ClashDoor,
  ClashPlate,
  ClashStall,
  ClashStreet,
  ClashTop,
  GuildCard,
  LogSide,
  WarGuild,
  WarPost,
  WarSky,
  WarStats,
};
type Registered = typeof pieces;
/**
 * Adds these names to the engine's own interface, for type checks only; it has no effect at run
 * time.
 */
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
// Runs on import, so this module has to be loaded before a prefab with one of these pieces is
// built.
registerKinds(pieces);
