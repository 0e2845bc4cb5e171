/*
 * Shows the knock-out in three tabs: the group brackets, the qualifying bracket and the finals.
 * ask() fetches the data through the model and ends in drawStage(), which places the scenery and
 * calls drawBracket() or drawFinals(). A change of tab runs drawStage() too, while the arrows run
 * drawBracket() alone, because drawStage() sets groupIdx back to the player's own group.
 */
import { tween } from "#engine/tween";
import { BaseLayer, ReflashMergeType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { higher } from "./board/heights";
import { Roll_Group_Type } from "./brackets";
import type prefab from "./RollWarLayer4.prefab";

const { Group, Qualify, Final } = Roll_Group_Type;
const stages = [Group, Qualify, Final];
const FADE = 0.25;
/** The brackets are told anew after each round. */
const WITH_BRACKETS = 1;
const BETS = 1;
/** Under the upper edge: where the crowd begins over brackets and over finalists, and how far the floor is below that. */
const [OVER_TREE, OVER_FINALS, FLOOR] = [108, 322, 204];
/** What is kept free above all, the panel's place under the crowd, and the sign's over a panel and alone. */
const [EDGE, PANEL, ON_PANEL, ALONE] = [48, 192, -50, -12];

/** The knock-out from the last 64 to the champion. */
export class RollWarLayer4 extends BaseLayer<typeof prefab, { changeView?: (tab: number) => void } | undefined> {
  override reflashType: number = ReflashMergeType.Part;
  private readonly model = getModel("RollWarModel");
  /** From 1. */
  private groupIdx = 1;
  /** The bracket that is seen. */
  private shown = "";

  override oninit(): void {
    const { ui, model } = this;
    // Index 0 to 2 gives the keys ROLL_WAR_LIST_2 to ROLL_WAR_LIST_4; drawBracket() takes the
    // middle one again as the title of Qualify.
    for (const i of stages.keys()) ui.stages.rename(i, Lang(`ROLL_WAR_LIST_${i + 2}`));
    const { group } = model.getCurrStageInfo();
    // indexOf() gives -1 for a group that is none of the three, such as 0, and the first tab is
    // chosen then.
    ui.stages.choose(Math.max(stages.indexOf(group), 0));
    ui.stages.changed = () => this.drawStage();
    ui.left.onTap(() => this.turn(-1));
    ui.right.onTap(() => this.turn(1));
    ui.finals.toBets = () => this.inData?.changeView?.(BETS);
    this.registerListenerInView("RollWarModel", this, (tag) => {
      if (!this.rootNode.visible) return;
      if (tag === "startBattle" || tag === "startGuess") this.ask();
      else if (tag === "guess" && this.stage === Final) this.drawFinals();
    });
    this.drawStage();
    this.ask();
    this.delayCall(1000, () => this.stage === Final && ui.finals.tellTime());
  }
  override onShow(): void {
    this.ask();
  }
  override resize(): void {
    const { ui, stage } = this;
    // With higher() at 0 the brackets put the crowd at 108, the floor at 312, the panel at 252 and
    // the plate at 202; the finals put the crowd at 322, the floor at 526 and the plate at -12.
    const crowd = (stage === Final ? OVER_FINALS : OVER_TREE) - higher();
    ui.crowd.node.replace({ top: crowd });
    ui.floor.node.replace({ top: crowd + FLOOR });
    const panel = crowd + PANEL - EDGE;
    ui.brackets.node.replace({ top: panel });
    ui.plate.node.replace({ top: stage === Final ? ALONE : panel + ON_PANEL });
  }
  private ask(): void {
    this.model.getPlayerData(() => !this._closeFlag && this.drawStage(), WITH_BRACKETS);
  }
  private get stage(): Roll_Group_Type {
    return stages[this.ui.stages.chosen]!;
  }

  /** From the player's own group on. */
  private drawStage(): void {
    const { ui, model, stage } = this;
    ui.brackets.visible = stage !== Final;
    ui.finals.visible = stage === Final;
    this.groupIdx = model.getCurrStageInfo().myGroupIdx;
    this.resize();
    if (stage === Final) this.drawFinals();
    else this.drawBracket();
  }
  private turn(by: number): void {
    // Kept between 1 and groupLength: a step back from group 1 stays at 1.
    this.groupIdx = Math.min(Math.max(this.groupIdx + by, 1), this.model.groupLength);
    this.drawBracket();
    const { node } = this.ui.tree;
    node.opacity = 0;
    tween(node).to(FADE, { opacity: 255 }).start();
  }
  private drawBracket(): void {
    const { ui, model, stage, groupIdx } = this;
    const isGroup = stage === Group;
    ui.title.text = isGroup ? format(I18N("第{0}组"), groupIdx) : Lang("ROLL_WAR_LIST_3");
    ui.groups.visible = isGroup;
    ui.left.visible = isGroup && groupIdx > 1;
    ui.right.visible = isGroup && groupIdx < model.groupLength;
    const groups = Array.from({ length: model.groupLength }, (_, i) => i + 1);
    ui.dots.show(groups, ({ dot }, group) => {
      dot.pic = group === groupIdx ? "tex/ui/championship/dotOn" : "tex/ui/championship/dot";
    });
    // Groups count from 1 and the list from 0, so group 3 is entry 2; Qualify reads entry 0.
    const { player: matches = {} } = model.getGroupData(stage)[isGroup ? groupIdx - 1 : 0] ?? {};
    // Nothing to compare with before the first answer.
    const which = matches[1] ? `${stage}.${groupIdx}` : "";
    // The flag is true when another bracket takes the place of the one seen, or when match 1 is
    // not there yet. Drawing the same bracket again, as after a round, gives false.
    ui.tree.show(matches, !which || which !== this.shown);
    this.shown = which;
  }
  private drawFinals(): void {
    // The list has the match for third place first and the last match second; both are undefined
    // before the data is there.
    const [third, last] = this.model.getGroupData(Final).map(({ player }) => player?.[1]);
    this.ui.title.text = Lang("ROLL_WAR_ROUND_LAST");
    this.ui.finals.show(last, third);
  }
}
