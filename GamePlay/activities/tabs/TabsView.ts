import { tab } from "#content/tab";
import { type AnyView, BaseView, ShowTips } from "#main/BaseView";
import { getModel, ModelManager } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { type ActLayerInitData, pageModels, pageOf, type Run } from "../pages";
import { inOrder } from "./inOrder";
import type { tabbed } from "./tabbed";

const OVER = "CHAT_TIPS_ACTSTATUS_3";
const SCROLL = 0.2;

/** A tab for each activity that runs, and the page of the chosen one. `actId`: the one to begin with. */
export abstract class TabsView extends BaseView<ReturnType<typeof tabbed>, { actId?: number } | undefined> {
  override readonly music = "music/counter";
  private runs: Run[] = [];
  private chosen: Run | undefined;
  private page: AnyView | undefined;

  protected abstract listed(): Run[];

  override oninit(): void {
    this.runs = inOrder(this.listed());
    // First: a page can change its own dot as it opens.
    for (const model of pageModels) {
      ModelManager.registerListener(model, this, () => this.delayCall(0, this.keepUp, 1));
      this.atEnd(() => ModelManager.unregisterListener(model, this));
    }
    const asked = this.inData?.actId;
    this.choose(this.runs.find(({ actId }) => actId === asked) ?? this.first());
    this.delayCall(1000, () => this.compare());
  }
  /** What is new, then where something waits. */
  private first(): Run | undefined {
    const model = getModel("ActivityModel");
    return this.runs.find((run) => model.isNew(run)) ?? this.runs.find((run) => model.redOf(run)) ?? this.runs[0];
  }

  /** Before the page hears of a change: its activity may be over. */
  private readonly keepUp = (): void => {
    this.compare();
    this.refreshRedPoint();
  };
  override onReshow(): void {
    this.compare();
  }
  /** A new day brings new records of the same activities. */
  private readonly isChosen = ({ openId }: Run): boolean => openId === this.chosen?.openId;
  /** Activities begin and end while somebody looks. */
  private compare(): void {
    if (this.covered) return;
    const before = this.runs;
    this.runs = inOrder(this.listed());
    if (before.length === this.runs.length && before.every(({ openId }, i) => openId === this.runs[i]!.openId)) return;
    if (this.runs.some(this.isChosen)) return this.refreshRedPoint();
    ShowTips(Lang(OVER));
    ViewManager.Instance().CloseAllHintView();
    this.closeAllDialog();
    this.choose(this.first());
  }

  private choose(run: Run | undefined): void {
    const seconds = this.chosen ? SCROLL : 0;
    this.chosen = run;
    this.page?.destroy();
    this.page = undefined;
    // Nothing runs any more.
    if (!run) return this.delayCall(0, () => this.close(), 1);
    getModel("ActivityModel").saveNewFlags(run.actId);
    this.refreshRedPoint();
    // The one before it stays in sight: there are others on that side, too.
    this.ui.tabs.scrollTo(Math.max(this.runs.indexOf(run) - 1, 0), seconds);
    this.open(run);
  }
  private open(run: Run): void {
    const { openId, actId, acType } = run;
    const data: ActLayerInitData = { openId, actId, acType, actData: run, parentView: this };
    const made = (page: AnyView) => {
      // The player may have gone on while it loaded.
      if (!this.isChosen(run) || this.page) return page.destroy();
      this.page = page;
      this.mountLayer(page);
      const top = page.getTopNodeData();
      if (top || this.topUserInfo) this.refreshTopNode(undefined, top ?? {});
    };
    ViewManager.Instance().CreatePanelLayer("activity", pageOf(run)!.layer, made, data, (root) => {
      root.place = { t: "box", w: "fill", h: "fill" };
      this.ui.page.node.add(root);
    });
  }

  /** Draws the tabs as they stand now. */
  readonly refreshRedPoint = (): void => {
    const model = getModel("ActivityModel");
    this.ui.tabs.show(
      this.runs,
      ({ tab: button }, run, i) => {
        const { title, actIcon = "" } = tab.activity[run.actId]!;
        button.show({
          name: I18N(title),
          icon: actIcon,
          chosen: this.isChosen(run),
          red: model.isNew(run) ? "new" : model.redOf(run),
          last: i === this.runs.length - 1 || this.isChosen(this.runs[i + 1]!),
        });
      },
      { tab: (run) => this.isChosen(run) || this.choose(run) },
    );
  };
}
