/*
 * Ties battle modes to the classes that run them. It exports nothing: loading the module is what
 * makes the register calls, each handing over a class rather than an instance, so nothing is built
 * here. A mode may share its class with others, and then the mode itself is what can tell their
 * battles apart.
 */
import { BattleLogic } from "../../sim/BattleLogic";
import { BattleMode } from "../../sim/enums";
import { BattleLogic_Arena_Creater } from "./BattleLogic_Arena_Creater";
import { BattleLogic_CustomCenter_Creater } from "./BattleLogic_CustomCenter_Creater";
import { BattleLogic_CustomDiagonal_Creater } from "./BattleLogic_CustomDiagonal_Creater";
import { BattleLogic_Draw_Creater } from "./BattleLogic_Draw_Creater";
import { BattleLogic_DungeonCoin_Creater } from "./BattleLogic_DungeonCoin_Creater";
import { BattleLogic_DungeonKpi_Creater } from "./BattleLogic_DungeonKpi_Creater";
import { BattleLogic_Exploration_Creater } from "./BattleLogic_Exploration_Creater";
import { BattleLogic_JWDuel_Creater } from "./BattleLogic_JWDuel_Creater";
import { BattleLogic_JWKOF_Creater } from "./BattleLogic_JWKOF_Creater";
import { BattleLogic_Mainline_Boost } from "./BattleLogic_Mainline_Boost";
import { BattleLogic_MBoss_Creater } from "./BattleLogic_MBoss_Creater";
import { BattleLogic_Tower_Creater } from "./BattleLogic_Tower_Creater";
import { BattleLogic_UBoss_Creater } from "./BattleLogic_UBoss_Creater";

BattleLogic.register(BattleMode.Mainline, BattleLogic_Mainline_Boost);
BattleLogic.register(BattleMode.CustomCenter, BattleLogic_CustomCenter_Creater);
BattleLogic.register(BattleMode.Tower, BattleLogic_Tower_Creater);

BattleLogic.register(BattleMode.DungeonCoin, BattleLogic_DungeonCoin_Creater);
BattleLogic.register(BattleMode.DungeonKpi, BattleLogic_DungeonKpi_Creater);
BattleLogic.register(BattleMode.UBoss, BattleLogic_UBoss_Creater);

// Five modes run on this one class, so a change to it reaches ArenaPeak, PkPreview, UGvg and
// Employ too.
BattleLogic.register(BattleMode.Arena, BattleLogic_Arena_Creater);
BattleLogic.register(BattleMode.ArenaPeak, BattleLogic_Arena_Creater);
BattleLogic.register(BattleMode.PkPreview, BattleLogic_Arena_Creater);
BattleLogic.register(BattleMode.UGvg, BattleLogic_Arena_Creater);
BattleLogic.register(BattleMode.Employ, BattleLogic_Arena_Creater);
BattleLogic.register(BattleMode.DrawShow, BattleLogic_Draw_Creater);
BattleLogic.register(BattleMode.CustomDiagonal, BattleLogic_CustomDiagonal_Creater);
BattleLogic.register(BattleMode.Rogue, BattleLogic_Exploration_Creater);
BattleLogic.register(BattleMode.MBoss, BattleLogic_MBoss_Creater);
// RoundDuel is abstract and cannot be built, so it gets no mode of its own.
BattleLogic.register(BattleMode.JWDuel, BattleLogic_JWDuel_Creater);
BattleLogic.register(BattleMode.JWKOF, BattleLogic_JWKOF_Creater);
