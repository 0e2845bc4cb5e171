import { tab } from "#content/tab";
import type { CellOf } from "#engine/list/TableView";
import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import type { OtherUserInfo } from "#proto/gen/messages";
import { FormationType } from "#shared/FormationType";
import { SEATS } from "#shared/FormationUtils";
import { fitList } from "#uikit/fitList";
import { faceLook } from "#uikit/icons/faceLook";
import { headPath, setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { setPowerNumberShow } from "#uikit/numbers";
import { playerName } from "#uikit/playerName";
import { closeWithGuild } from "../../../union/closeWithGuild";
import { CHOSEN_POSTS, postRow } from "../posts";
import type { Fighter, Grid } from "../UnionGvgModel";
import type prefab from "./UnionGvgDefForDialog.prefab";

/** Units from where somebody is seized until they come along, and around a stall that they are dropped on. */
const [SLOP, NEAR] = [30, 90];
const AS_PLACED = 1;
const COLUMNS = 4;
type PostCell = CellOf<View<"UnionGvgDefForDialog">["ui"]["posts"]>;

/** Who stands on the six posts in front. Leaders choose: a tap on somebody and on a stall, or one drags them there. */
export class UnionGvgDefForDialog extends BaseDialog<typeof prefab, { canOprate: boolean }> {
  private readonly model = getModel("UnionGvgModel");
  private people: readonly Fighter[] = [];
  private chosen = 0;
  private hasChanged = false;
  private flying: Node | undefined;

  override oninit(): void {
    const { ui } = this;
    const { canOprate } = this.inData;
    closeWithGuild(this);
    ui.rules.text = canOprate ? I18N("点一位伙计，再点据点；拖过去也行") : I18N("大厨和副厨{12:00}以前排班");
    ui.legend.show(Object.keys(tab.unionPvpPost).map(Number), ({ pill, kind, about }, post) => {
      const { name, des } = postRow(post);
      pill.pic = `tex/war/post/${post}`;
      kind.text = Lang(name);
      about.text = Lang(des);
    });
    this.people = [...this.model.fightersOf(this.model.getEnterMe())].sort((a, b) => (b.power ?? 0) - (a.power ?? 0));
    ui.close.onTap(() => {
      if (this.hasChanged) ShowTips(I18N("排好了！"));
      this.close();
    });
    ui.team.visible = false;
    fitList(ui.members, Math.ceil(this.people.length / COLUMNS));
    this.keepDrawn(() => this.draw(), "UnionGvgModel");
    if (this.people[0]) this.choose(this.people[0].id);
  }

  // ---- what is seen
  private get grids(): Grid[] {
    return this.model.gridsToArray(this.model.getEnterMe()).slice(0, CHOSEN_POSTS);
  }
  private draw(): void {
    const { ui, grids } = this;
    const people = new Map(this.people.map((one) => [one.id, one]));
    ui.posts.show(grids, (cell, grid) => this.fill(cell, grid, people.get(grid.playerId ?? 0)));
    const titles = new Map(grids.map(({ playerId, title }) => [playerId, title]));
    ui.members.show(
      this.people,
      (cell, { id, name = "", avatarInfo }) => {
        const post = titles.get(id);
        cell.chosen.visible = id === this.chosen;
        setHeadPicByAvatarInfo(cell.head, avatarInfo);
        cell.pill.visible = !!post;
        cell.pill.pic = `tex/war/post/${post ?? 3}`;
        cell.post.text = Lang(postRow(post).name);
        cell.name.text = id === getModel("UserModel").getUserId() ? I18N("我") : playerName(name);
        this.letDrag(cell.head.node, id);
      },
      { head: ({ id }) => this.choose(id) },
    );
  }
  private fill(cell: PostCell, grid: Grid, holder: Fighter | undefined): void {
    const { canOprate } = this.inData;
    cell.roof.pic = `tex/war/roof/${grid.title || 3}`;
    cell.kind.text = Lang(postRow(grid.title).name);
    cell.head.visible = !!holder;
    if (holder) setHeadPicByAvatarInfo(cell.head, holder.avatarInfo);
    cell.name.text = holder ? playerName(holder.name ?? "") : I18N("空着");
    const isTheirs = holder?.id === this.chosen;
    cell.counter.pic = canOprate && !isTheirs ? "tex/war/counter" : "tex/war/counterOff";
    cell.act.text = !canOprate || isTheirs ? "" : holder ? I18N("换上") : I18N("上岗");
    cell.place.onTap(canOprate ? () => this.place(this.chosen, grid.id) : undefined);
    if (holder) this.letDrag(cell.head.node, holder.id, () => this.place(this.chosen, grid.id));
  }

  // ---- who they are
  private choose(id: number): void {
    this.chosen = id;
    this.draw();
    ask("PlayerServer", "GetOtherUserInfo", { uid: id, fType: FormationType.ClashDefense }, ({ userInfo }) => {
      if (!this._closeFlag && this.chosen === id && userInfo) this.drawTeam(userInfo);
    });
  }
  private drawTeam({ name = "", power = 0, formation, hero, grids }: OtherUserInfo): void {
    const { ui } = this;
    ui.team.visible = true;
    ui.name.text = playerName(name);
    ui.power.text = setPowerNumberShow(power);
    const { grid = {} } = formation?.team[0] ?? {};
    const team = SEATS.flatMap((seat) => {
      const itemId = grid[seat]?.heroId;
      if (!itemId) return [];
      const { star, skinId } = hero[itemId] ?? {};
      return { itemId, star, skinId, level: grids[seat]?.level ?? 1 };
    });
    // Too small for more than who it is, and how far they are.
    ui.heroes.show(team, ({ face }, one) => face.show({ ...faceLook(one), camp: "", job: "" }));
  }

  // ---- where they stand
  private place(playerId: number, gridId: number): void {
    ask("ClashServer", "SetTitle", { playerId, gridId, typ: AS_PLACED }, () => {
      this.hasChanged = true;
      if (!this._closeFlag) this.draw();
    });
  }
  private letDrag(node: Node, id: number, tapped = () => this.choose(id)): void {
    if (!this.inData.canOprate) return;
    const over = () => {
      const dragged = !!this.flying;
      this.flying?.destroy();
      this.flying = undefined;
      return dragged;
    };
    node.tap = undefined;
    node.touch = {
      start: () => true,
      drag: () => true,
      move: (t) => {
        const far = Math.max(Math.abs(t.x - t.startX), Math.abs(t.y - t.startY));
        if (!this.flying && far > SLOP) this.flying = this.lift(id);
        const at = this.ui.flying.node.toLocal(t.x, t.y);
        this.flying?.setPositionXY(at.x, at.y);
      },
      end: (t) => (over() ? this.drop(id, t.x, t.y) : tapped()),
      cancel: () => void over(),
    };
  }
  private lift(id: number): Node {
    const node = this.ui.flying.node.add(new Node("flying"));
    const { avatarInfo } = this.people.find((one) => one.id === id) ?? {};
    new Sprite(node, { t: "sprite", pic: headPath(avatarInfo?.avatar) });
    node.setSize(96, 96);
    return node;
  }
  private drop(id: number, x: number, y: number): void {
    const target = this.ui.posts.cells.findIndex(({ place }) => {
      const at = place.node.toWorld();
      return Math.abs(at.x - x) < NEAR && Math.abs(at.y - y) < NEAR;
    });
    const grid = this.grids[target];
    if (grid && grid.playerId !== id) this.place(id, grid.id);
  }
}
