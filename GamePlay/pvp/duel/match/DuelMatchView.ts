import { tab } from "#content/tab";
import { playClip } from "#engine/clip";
import { BaseView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import type { DuelTarget, Init } from "#proto/gen/messages";
import { FormationType } from "#shared/FormationType";
import { heroPicture } from "#uikit/icons/heroPicture";
import { playerName } from "#uikit/playerName";
import { portraitOf } from "#uikit/players";
import type prefab from "./DuelMatchView.prefab";

/** ms between two faces; when the right one is there, and when the duel begins, in faces. */
const [FACE, FOUND, DUEL] = [100, 30, 40];
/** Nobody else can be challenged meanwhile. */
const LOCK = "a duel is found";
const HERO = 1;

interface Data {
  target: Init<DuelTarget>;
  /** The player's, before the duel. */
  points: number;
  found: () => void;
}

/** The search for an opponent: faces whirl, and one stays. A screen: the line-up, from which players may come, goes away. */
export class DuelMatchView extends BaseView<typeof prefab, Data> {
  override readonly music = "music/rush";
  private readonly faces = Object.values(tab.heroBase)
    .filter((row) => row!.is && row!.type === HERO)
    .slice(0, 9)
    .map((row) => heroPicture(row!.id));
  override preloadResList = ["tex/duel/own", "tex/duel/rival", "tex/ui/duel/burst", ...this.faces];

  override oninit(): void {
    const { ui } = this;
    const user = getModel("UserModel");
    this.lock(LOCK);
    const power = this.power;
    ui.own.show({
      portrait: portraitOf(user.getAvatarInfo()),
      name: playerName(user.getUserName()),
      power,
      points: this.inData.points,
    });
    ui.told.text = I18N("谁来应战？");
    ui.bang.visible = false;
    playClip(ui.show.node, "come");
    let face = -1;
    const whirl = () => {
      // Never the same one twice in a row.
      face = (face + 1 + Math.floor(Math.random() * (this.faces.length - 1))) % this.faces.length;
      ui.rival.guess(this.faces[face]!);
    };
    whirl();
    let beat = 0;
    const next = () => {
      beat++;
      if (beat < FOUND) whirl();
      else if (beat === FOUND) this.reveal(power);
      else if (beat === DUEL) this.goOn();
    };
    this.delayCall(FACE, next, DUEL, "faces");
  }
  private get power(): number {
    const formation = getModel("FormationModel");
    return [0, 1].reduce((sum, team) => sum + formation.getPowerByFormationType(FormationType.DuelAttack, team), 0);
  }
  private reveal(own: number): void {
    const { ui, inData } = this;
    const { name = "", power = 0, score = 0, avatar } = inData.target;
    const taste = power > own ? "red" : "green";
    ui.rival.show({ portrait: portraitOf(avatar), name: playerName(name), power, points: score, taste });
    ui.told.text = I18N("找到啦！");
    ui.bang.visible = true;
    playClip(ui.show.node, "found");
    playClip(ui.rival.node, "land");
  }
  private goOn(): void {
    this.close();
    this.inData.found();
  }
}
