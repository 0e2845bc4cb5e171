import type { NodeData } from "#engine/data";
import { afterLayout } from "#engine/layout";
import { TableView } from "#engine/list/TableView";
import type { Node } from "#engine/Node";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { IconUtils } from "#uikit/IconUtils";
import { streetName } from "../pvp/streets/streetName";
import type { TalkLine } from "./ChatModel";
import { showSaying } from "./cells";
import { KEPT } from "./channels";
import type { TalkCell } from "./parts";
import { timeOf } from "./times";

/** ms between two lines after which the time is said. */
const PAUSE = 5 * 60_000;

/** Whoever is from elsewhere says so. */
function fromStreet(name: string, street: string): string {
  const home = streetName(street);
  return home && home !== getModel("UserModel").getServerName() ? format(Lang("CHAT_FROM"), name, home) : name;
}

/** A talk, oldest line first. It stays at its end, or where the reader has scrolled to. */
export class ChatScrollView extends TableView<TalkCell> {
  /** Lines wait below what the reader sees. */
  onWaiting: (are: boolean) => void = () => {};
  onHead: (line: TalkLine) => void = () => {};
  onLink: (line: TalkLine) => void = () => {};
  private said: readonly TalkLine[] = [];

  constructor(node: Node, d: NodeData) {
    super(node, d);
    this.setPrefabCallback(({ mine }: TalkLine) => (mine ? d.mine : d.cell));
    this.scrollController.on("scrolling", () => this.isScrollEnd() && this.onWaiting(false));
  }

  /** Whoever reads the end still does so when there is less room. */
  override arrange(): void {
    const isEnd = this.isScrollEnd();
    super.arrange();
    if (isEnd) afterLayout(() => this.scrollToEnd(0));
  }
  isScrollEnd(): boolean {
    const { cells, said } = this;
    return !said.length || cells.at(-1)?.at === said.length - 1;
  }
  scrollToEnd(seconds = 0.3): void {
    this.scrollController.scrollToFooter(seconds);
  }
  /** Another talk, from its end. */
  setData(lines: readonly TalkLine[]): void {
    this.put(lines);
    this.onWaiting(false);
    this.scrollToEnd(0);
  }
  /** The same talk, as it is now. Whoever reads further up is not disturbed: what has grown too old goes later. */
  follow(lines: readonly TalkLine[]): void {
    const last = this.said.at(-1)?.id ?? 0;
    const news = lines.filter(({ id }) => id > last);
    const first = lines[0]?.id ?? 0;
    // Whoever was blocked meanwhile is silent at once.
    const heard = this.said.filter(({ sender }) => !getModel("BlackListModel").isInBlackList(sender));
    const isLonger = heard.filter(({ id }) => id >= first).length === lines.length - news.length;
    if (isLonger && !news.length && heard.length === this.said.length) return this.modelController.update();
    const isEnd = this.isScrollEnd();
    const all = [...heard, ...news];
    this.put(isLonger && !(isEnd && all.length > 2 * KEPT) ? all : lines);
    if (isEnd || news.some(({ mine }) => mine)) this.scrollToEnd();
    else if (news.length) this.onWaiting(true);
  }

  private put(lines: readonly TalkLine[]): void {
    this.said = lines;
    const taps = { head: (line: TalkLine) => this.onHead(line), link: (line: TalkLine) => this.onLink(line) };
    this.show(lines, (cell, line, i) => this.fill(cell, line, lines[i - 1]), {
      ...taps,
      talk: taps.link,
      join: taps.link,
    });
  }
  private fill(cell: TalkCell, line: TalkLine, before?: TalkLine): void {
    const hasTime = !before || line.time - before.time >= PAUSE;
    cell.time.visible = hasTime;
    if (hasTime) cell.when.text = timeOf(line.time);
    const { name, serverName, avatarInfo } = getModel("ChatModel").getSenderInfo(line.sender);
    cell.name.text = line.sender ? fromStreet(name, serverName) : I18N("街头喇叭");
    if (line.sender) IconUtils.setHeadPicByAvatarInfo(cell.head, avatarInfo, true);
    else cell.head.show({ face: "tex/chat/crier" });
    showSaying(cell, line.said);
  }
}
