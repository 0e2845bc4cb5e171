import { Setting } from "#content/tab";
import { ShowDialog } from "#main/BaseView";
import { clone } from "#main/lists";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import type { BattleResultRecord, Init, ServerBattleInfo } from "#proto/gen/messages";
import type { ServerBattleInfo as BattleRecord } from "../../battle/fighters/server";
import type { BattleInstance } from "../../battle/flow/BattleInstance";
import { BattleView } from "../../battle/screens/BattleView";
import { sidesOf } from "../../battle/screens/results/sidesOf";
import { BattleEvent, BattleMode } from "../../battle/sim/enums";
import type { BattleResultRecord as MatchResult } from "../../battle/sim/types";
import { wholeMatch } from "../rounds/wholeMatch";
import type prefab from "./JWKOFBattleView.prefab";

export interface StoredMatch {
  battleData: Init<ServerBattleInfo>;
  /** How it ended, and what that was worth to either side. */
  battleEndInfo: Init<BattleResultRecord> & { ownerScore?: number; targetScore?: number };
  /** The player whom the viewer has bet on. */
  myBetId?: number;
  /** The opener tells the end itself. */
  notShowBattleResult?: boolean;
  closeBattleCall?: () => void;
}

/** Setting: seconds that anybody has to watch one round. */
const LONG = 4520;

/** A match of the championship, which is decided already: every round follows what the server knows of the last. */
export class JWKOFBattleView extends BattleView<typeof prefab, StoredMatch> {
  protected override readonly mode = BattleMode.JWKOF;
  protected override readonly speedKey = "JWKOFBattleSpeed";
  protected override readonly aims = false;
  // The banner is there with the first shot.
  override preloadResList = ["tex/ui/duel/cloth"];
  private ended = false;

  private get result(): MatchResult {
    return this.inData.battleEndInfo as MatchResult;
  }
  /** The player may be on either side, or only watch: then the left one counts as the own. */
  private get mine(): 0 | 1 {
    const { target } = this.inData.battleData;
    return target?.[0]?.id === getModel("UserModel").getUserId() ? 1 : 0;
  }

  override oninit(): void {
    super.oninit();
    const battle = this.battleInstance;
    if (!battle) return;
    battle.SetBattleCallback(BattleEvent.NEXT_ROUND, () => this.nextRound(battle));
    const { own, enemy, sign } = this.screen;
    own.friend = !this.mine;
    enemy.friend = !!this.mine;
    sign.visible = false;
    this.InitBattle({ ...clone(this.inData.battleData), typeId: this.mode } as BattleRecord);
  }
  private nextRound(battle: BattleInstance): void {
    const server = battle.GetBattleInfo().serverInfo!;
    // It went another way than on the server, which knows no further round.
    if (this.result.rounds!.length <= server.battleRound!) return this.onBattleEnd();
    battle.OnBattleEndReplay(this.result);
    this.delayCall(1, () => battle.Init(server as unknown as BattleRecord), 1, "next round");
  }

  /** Each round has its own teams. */
  protected override refreshPlayerNode(battle: BattleInstance): void {
    super.refreshPlayerNode(battle);
    const { rounds } = this.ui;
    const { fighters, serverInfo } = battle.GetBattleInfo();
    const bet = fighters.findIndex(({ id }) => id === this.inData.myBetId);
    rounds.bet = bet < 0 ? undefined : (bet as 0 | 1);
    rounds.show(serverInfo!);
    this.delayCall(1000 * Setting[LONG], () => battle.Skip(), 1, "long round");
  }
  /** Nobody has a hand in it. */
  override updateSkillState(): void {
    this.screen.skills.visible = false;
  }
  protected override updateProgress(battle: BattleInstance): void {
    super.updateProgress(battle);
    const { own, enemy } = this.screen;
    if (this.ended) (this.result.win ? enemy : own).hp = [0, 1];
  }

  protected override onBattleEnd(): void {
    const { inData, result, mine } = this;
    this.ended = true;
    this.deleteDelayCallByKey("long round");
    this.updateProgress(this.battleInstance!);
    const back = () => {
      this.close();
      inData.closeBattleCall?.();
    };
    if (inData.notShowBattleResult) return this.delayCall(1, back, 1, "end");
    const { ownerScore = 0, targetScore = 0 } = inData.battleEndInfo;
    const won = result.win === !mine;
    const whole = wholeMatch(result);
    const battleReplay = { result, info: inData.battleData };
    const scores = { fighterScore1: ownerScore, fighterScore2: targetScore };
    const data = {
      result: whole,
      mine,
      report: () => ShowDialog("rollArena", "RollArenaLogDetailDialog", { battleReplay, ...scores }),
      about: I18N("卷王争霸"),
      match: { sides: sidesOf(whole, { points: ownerScore }, { points: targetScore }) },
      back,
    };
    if (won) ShowDialog("battleView", "BattleWinDialog", data);
    // Decided long ago: no advice helps any more.
    else ShowDialog("battleView", "BattleFailDialog", { ...data, rewards: [] });
  }
}
