// What screens ask of a battle reaches its logic and its picture by these names.
import type { BattleLayout } from "../layouts/common/BattleLayout";
import type { Scrolling_Diagonal } from "../layouts/diagonal/Scrolling_Diagonal";
import type { BattleLogic_JWKOF_Creater } from "../layouts/modes/BattleLogic_JWKOF_Creater";
import type { BattleLogic_Mainline_Creater } from "../layouts/modes/BattleLogic_Mainline_Creater";
import type { BattleAgent } from "../sim/BattleAgent";
import type { BattleRenderer } from "./renderer";

/** Of the logic, each with the answer of a mode that does not have it. */
const ofLogic = {
  GetPawnsCount: 0,
  GetPawnsHP: 0,
  GetPawnsMaxHP: 0,
  GetPawnsMaxHPWithOutBoss: 0,
  GetHerosCount: 0,
  GetHerosHP: 0,
  GetHerosMaxHP: 0,
  GetHeros: undefined,
  GetSiegeHP: undefined,
  GetSiegeMaxHP: 0,
  getPlayerSkills: undefined,
  GetAutoCastSkill: undefined,
  addCastPlayerSkill: undefined,
  SetAutoBattle: undefined,
  GetAutoBattle: undefined,
  SetSurrender: undefined,
  GetBattleInfo: undefined,
  GetBattleResult: undefined,
  GetBattleFrames: undefined,
  DebugSetSelectTarget: undefined,
} satisfies { [K in keyof BattleLayout]?: unknown };
/**
 * Outside a mode that has a main line, both ticks read 0 and SceneBeginMove does nothing.
 */
const ofMainLine = { GetBattleTick: 0, GetLastBattleTick: 0, SceneBeginMove: undefined };
/** Where a second line-up stands. */
const ofEnemySide = { GetEnemyHerosMaxHP: 0, GetEnemyHerosHP: 0, GetEnemyFighter: undefined };
const ofStoredMatch = { OnBattleEndReplay: undefined };
/** Where one boss, or one hero to defend, decides. */
const ofPawnSide = { GetMainPawn: undefined };

/**
 * A list is enough here, with no answers beside the names: a battle without a picture still has a
 * renderer object, and that one has all these methods.
 */
const ofRenderer = [
  "Resize",
  "PreLoadRes",
  "GetRenderNode",
  "ClearBgObjs",
  "SetUINode",
  "SetGoldIcon",
  "ClearGoldIcon",
  "SetBoxIcon",
  "SetDiamondIcon",
  "SetLogicNodeScale",
  "GetLogicNodeScale",
  "GetRenderNodeOffset",
  "SetSkillPosNode",
  "SetCovered",
  "ShowTowerDoorAnim",
] as const satisfies (keyof BattleRenderer)[];

/**
 * Signatures come from the classes that own the methods, names from the tables above, so a name
 * added to a table gets its method and its type together. GetMainPawn is the exception: its type
 * is written by hand.
 */
type Operations = Pick<BattleLayout, keyof typeof ofLogic> &
  Pick<BattleLogic_Mainline_Creater, keyof typeof ofMainLine> &
  Pick<Scrolling_Diagonal, keyof typeof ofEnemySide> &
  Pick<BattleLogic_JWKOF_Creater, keyof typeof ofStoredMatch> & { GetMainPawn(): BattleAgent | undefined } & Pick<
    BattleRenderer,
    (typeof ofRenderer)[number]
  >;

abstract class Pair {
  /**
   * A subclass must supply both before an operation is called; they are read at the call, not when
   * the class is made.
   */
  abstract readonly logic: BattleLayout;
  abstract readonly render: BattleRenderer;
}
type Call = (...args: unknown[]) => unknown;
/**
 * The methods go on the prototype, so all battle instances share them, and a subclass that defines
 * one of these names itself takes precedence.
 */
const methods = Pair.prototype as unknown as Record<string, Call>;

/**
 * On a name in two tables the later table's answer would win.
 */
const forLogic = { ...ofLogic, ...ofMainLine, ...ofEnemySide, ...ofStoredMatch, ...ofPawnSide };
for (const [name, neutral] of Object.entries(forLogic))
  methods[name] = function (this: Pair, ...args) {
    const logic = this.logic as unknown as Record<string, Call | undefined>;
    // The neutral answer stands in only for a missing method; an undefined that the logic itself
    // returns is passed on. GetEnemyHerosHP, for example, gives 0 in a mode without a second
    // line-up.
    return logic[name] ? logic[name](...args) : neutral;
  };
for (const name of ofRenderer)
  methods[name] = function (this: Pair, ...args) {
    // The cast concerns types alone, so the method still runs with the renderer as its `this`.
    return (this.render[name] as Call)(...args);
  };

/** Base of battle instances: everything above, typed. */
export const BattleOperations = Pair as abstract new () => Pair & Operations;
