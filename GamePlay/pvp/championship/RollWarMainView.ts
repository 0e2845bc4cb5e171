/*
 * Holds the championship's four pages and moves between them. TabLayers gets the list of tabs and
 * a changeView() for the pages, by which one page can send the player to another. Page numbers
 * count from 0 in changeView() and from 1 in choose().
 */
import { BaseView, ReflashMergeType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { type LayerTab, TabLayers } from "#uikit/TabLayers";
import { takeWonBets } from "./bets/betting";
import { CROWD, higher, SKY } from "./board/heights";
import { Roll_Wall_Status } from "./phases";
import type prefab from "./RollWarMainView.prefab";
import { Tab } from "./ways";

const model = () => getModel("RollWarModel");
const tabs: readonly LayerTab[] = [
  { group: "rollWar", layer: "RollWarLayer1", red: () => model().getZanRed() },
  { group: "rollWar", layer: "RollWarLayer2", red: () => model().getGuessRed() },
  { group: "rollWar", layer: "RollWarLayer3" },
  {
    group: "rollWar",
    layer: "RollWarLayer4",
    // Without a group for the current round this gives the text that tells why the brackets are
    // closed; undefined leaves them open.
    closed: () => (model().getCurrStageInfo().group ? undefined : Lang("ROLL_WAR_ME_17")),
  },
];

/** The championship: its hall of fame, the match to bet on, the player's own ones, and the brackets. */
export class RollWarMainView extends BaseView<typeof prefab, { tabIdx?: number | undefined } | undefined> {
  override readonly music = "music/rush";
  override reflashType: number = ReflashMergeType.Part;
  private pages!: TabLayers;

  override oninit(): void {
    const { ui } = this;
    this.pages = new TabLayers(this, ui.tabs, ui.layers, tabs, () => ({
      changeView: (tab: number) => this.changeView(tab),
    }));
    this.pages.opened = takeWonBets;
    this.atEnd(() => getModel("ChatModel").reqExitRollWarChannel(), "crowd");
    this.resize();
    const status = model().getRollWarStatus();
    const isOn = status === Roll_Wall_Status.Score || status === Roll_Wall_Status.Final;
    // A tabIdx of 2, say, becomes choose(3). Without a tabIdx the bets open while the score or
    // final phase runs, and the hall at other times.
    this.pages.choose(this.inData?.tabIdx ? this.inData.tabIdx + 1 : isOn ? Tab.Bets : Tab.Hall);
    this.keepDrawn(() => this.pages.showReds(), "RollWarModel");
  }
  override resize(): void {
    const { crowd, sky, floor } = this.ui;
    crowd.node.replace({ top: CROWD - higher() });
    sky.node.replace({ h: SKY - higher() });
    // Twenty less than the sky's height, as in the prefab, so that the floor begins behind the
    // sky's lower edge whatever higher() is.
    floor.node.replace({ top: SKY - 20 - higher() });
  }
  /** To another tab, from 0. */
  changeView(tab: number): void {
    this.pages.choose(tab + 1);
  }
}
