/*
 * Registers with BattleInstance the class that plays each battle mode, once, as the module loads.
 * It is imported for this effect alone.
 */
import { BattleMode } from "../../sim/enums";
import { BattleInstance } from "../BattleInstance";
import { BattleInstance_Mainline } from "./BattleInstance_Mainline";
import { BattleInstance_Show } from "./BattleInstance_Show";
import { BattleInstance_JWDuel, BattleInstance_JWKOF } from "./rounds";
import "../../layouts/modes";

// These modes share the base class as it is, with its own way to end a battle.
for (const mode of [
  BattleMode.Arena,
  BattleMode.Tower,
  BattleMode.DungeonCoin,
  BattleMode.DungeonKpi,
  BattleMode.ArenaPeak,
  BattleMode.PkPreview,
  BattleMode.Rogue,
  BattleMode.MBoss,
  BattleMode.UBoss,
  BattleMode.UGvg,
  BattleMode.Employ,
  BattleMode.DrawShow,
])
  BattleInstance.register(mode, BattleInstance);
BattleInstance.register(BattleMode.Mainline, BattleInstance_Mainline);
BattleInstance.register(BattleMode.JWDuel, BattleInstance_JWDuel);
BattleInstance.register(BattleMode.JWKOF, BattleInstance_JWKOF);
// Both modes end without a report to the server.
BattleInstance.register(BattleMode.CustomCenter, BattleInstance_Show);
BattleInstance.register(BattleMode.CustomDiagonal, BattleInstance_Show);
