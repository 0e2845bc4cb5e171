import { screen } from "#engine/screen";
import { ShowTips } from "#main/BaseView";
import { I18N } from "#main/text";
import type { SeatLook } from "../board/BoardSeat";
import { RunBoard } from "./RunBoard";

/** Down to the end of the bench, with the foot; somebody needs so much room below it. */
const [ABOVE, LEAST] = [1150, 200];

/** On the way: only those who came along, with their wounds. */
export class Formation_Explore2 extends RunBoard {
  private get onlyTeam(): boolean {
    return !!this.inData.extendParam?.onlyTeam;
  }
  override oninit(): void {
    super.oninit();
    this.ui.seated.visible = false;
    const { heroes, rest } = this.ui;
    heroes.visible = !this.onlyTeam;
    const room = screen.h - ABOVE;
    if (!this.onlyTeam || room < LEAST) return;
    rest.node.replace({ h: room });
    rest.show(I18N("谁累了就点谁，备战位的来顶班。"));
  }
  protected finish(): void {
    this.inData.callback?.();
  }
  protected override healthOf(heroId: number): number {
    return this.run.getHeroHpByHeroId(heroId);
  }
  protected override getFormationPowerData(): number {
    return this.onlyTeam ? this.run.getAllPower() : super.getFormationPowerData();
  }
  /** Without a list of its own it offers those from the bench. */
  protected override listed(): readonly number[] {
    const mayCome = (id: number) => (this.onlyTeam ? this.run.checkHeroInStandBy(id) : this.isPlaced(id));
    return super.listed().filter(mayCome);
  }
  protected override switchCommanderList(heroId: number): void {
    if (this.listed().length) super.switchCommanderList(heroId);
    else ShowTips(I18N("当前备战位上没有英雄,请先上阵英雄"));
  }
  protected override seatLook(seat: number): SeatLook {
    const look = super.seatLook(seat);
    if (!look.hero) return look;
    const hp = this.healthOf(look.hero.id);
    return { ...look, hp, grey: hp <= 0, mark: hp <= 0 ? I18N("累倒了") : undefined };
  }
}
