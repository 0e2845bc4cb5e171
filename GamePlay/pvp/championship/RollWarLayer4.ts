import { tween } from "#engine/tween";
import { BaseLayer, ReflashMergeType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import type { WarRollPair } from "#proto/gen/messages";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { playerName } from "#uikit/playerName";
import { showDuel } from "../showDuel";
import { showMeeting } from "./board/showMeeting";
import { LAST, Roll_Group_Type } from "./brackets";
import type prefab from "./RollWarLayer4.prefab";

const { Group, Qualify, Final } = Roll_Group_Type;
const stages = [Group, Qualify, Final];
/** The brackets of the groups leave room for their pager. */
const [BELOW_PAGER, BELOW_TABS] = [250, 170];
const FADE = 0.25;
/** The brackets are told anew after each round. */
const WITH_BRACKETS = 1;

/** The knock-out from the last 64 to the champion. */
export class RollWarLayer4 extends BaseLayer<typeof prefab> {
  override reflashType: number = ReflashMergeType.Part;
  private readonly model = getModel("RollWarModel");
  /** From 1. */
  private groupIdx = 1;

  override oninit(): void {
    const { ui, model } = this;
    for (const i of stages.keys()) ui.stages.rename(i, Lang(`ROLL_WAR_LIST_${i + 2}`));
    const { group } = model.getCurrStageInfo();
    ui.stages.choose(Math.max(stages.indexOf(group), 0));
    ui.stages.changed = () => this.drawStage();
    ui.left.onTap(() => this.turn(-1));
    ui.right.onTap(() => this.turn(1));
    this.registerListenerInView("RollWarModel", this, (tag) => {
      if (this.rootNode.visible && (tag === "startBattle" || tag === "startGuess")) this.ask();
    });
    this.drawStage();
    this.ask();
  }
  override onShow(): void {
    this.ask();
  }
  private ask(): void {
    this.model.getPlayerData(() => !this._closeFlag && this.drawStage(), WITH_BRACKETS);
  }
  private get stage(): Roll_Group_Type {
    return stages[this.ui.stages.chosen]!;
  }

  private drawStage(): void {
    const { ui, model, stage } = this;
    ui.pager.visible = stage === Group;
    ui.bracket.visible = stage !== Final;
    ui.finals.visible = stage === Final;
    ui.bracket.node.replace({ top: stage === Group ? BELOW_PAGER : BELOW_TABS });
    this.groupIdx = model.getCurrStageInfo().myGroupIdx;
    if (stage === Final) this.drawFinals();
    else this.drawBracket();
  }
  private turn(by: number): void {
    this.groupIdx = Math.min(Math.max(this.groupIdx + by, 1), this.model.groupLength);
    this.drawBracket();
    const { node } = this.ui.bracket;
    node.opacity = 0;
    tween(node).to(FADE, { opacity: 255 }).start();
  }
  private drawBracket(): void {
    const { ui, model, stage, groupIdx } = this;
    ui.group.text = format(I18N("第{0}组"), groupIdx);
    ui.left.visible = groupIdx > 1;
    ui.right.visible = groupIdx < model.groupLength;
    const { player: matches = {} } = model.getGroupData(stage)[stage === Group ? groupIdx - 1 : 0] ?? {};
    for (const [i, card] of [ui.m1, ui.m2, ui.m3, ui.m4, ui.m5, ui.m6, ui.m7].entries()) card.show(matches[i + 1]);
    const winner = matches[LAST]?.winner;
    const card = model.getPlayerInfo(winner);
    ui.winner.visible = ui.winnerName.visible = !!winner;
    ui.winnerName.text = card ? playerName(card.name) : "";
    setHeadPicByAvatarInfo(ui.champion, card?.avatarInfo, true);
  }
  private drawFinals(): void {
    const [third, last] = this.model.getGroupData(Final).map(({ player }) => player?.[1]);
    const rows: { title: string; pair: Partial<WarRollPair> | undefined }[] = [
      { title: "ROLL_WAR_ROUND_LAST", pair: last },
      { title: "ROLL_WAR_ROUND_THIRD", pair: third },
    ];
    this.ui.finals.show(
      rows,
      (cell, { title, pair }) => {
        const { player1, player2, winner } = pair ?? {};
        cell.caption.text = Lang(title);
        showMeeting(cell, [player1, player2], winner);
        cell.again.visible = !!winner;
      },
      {
        again: ({ pair }) => {
          const { battleId, player1, player2, score1, score2 } = pair as WarRollPair;
          const attacker = { playerId: player1, score: score1 };
          showDuel({ battleId, attacker, defender: { playerId: player2, score: score2 } });
        },
      },
    );
  }
}
