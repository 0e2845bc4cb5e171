import { tab } from "#content/tab";
import type { Names } from "#engine/prefab";
import { I18N } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { setNumberShow } from "#uikit/numbers";
import { Pressable } from "#uikit/pieces/Pressable";
import type { wallFrameKids } from "./parts";
import type { Best, Deed, Unit } from "./rows";

const words: { [d in Deed]: string } = { damage: "伤害", healed: "治疗", hurt: "承伤" };
/** People's pictures, and how large they are in a frame so wide. Their faces are in the middle. */
const [W, H, ZOOM] = [600, 580, 0.95 / 272];
/** Whose face is lower than all others'. */
const low = ["granny", "lionGranny"];

/** Who was best in something. */
export class WallFrame extends Pressable<Names<ReturnType<typeof wallFrameKids>>> {
  show(deed: Deed, best: Best | undefined): void {
    const { ground, person, thing, word, icon, value } = this.ui;
    const { pic, quality, isPerson } = best ? look(best.unit) : nobody;
    ground.pic = `tex/report/ground/${quality}`;
    person.visible = isPerson;
    thing.visible = !isPerson;
    if (isPerson) {
      const scale = this.node.w * ZOOM;
      person.pic = pic;
      person.node.replace({
        w: scale * W,
        h: scale * H,
        y: scale * (low.some((name) => pic.endsWith(`/${name}`)) ? 55 : 20),
      });
    } else thing.show(pic);
    word.text = I18N(words[deed]);
    icon.pic = `tex/report/${deed}`;
    value.text = setNumberShow(best?.most ?? 0);
  }
}

interface Look {
  pic: string;
  quality: number;
  isPerson: boolean;
}
/** Somebody thinks that he belongs there. */
const nobody: Look = { pic: "tex/report/own", quality: 1, isPerson: false };
function look({ kind, stat }: Unit): Look {
  const { id } = stat;
  if (kind === "skill")
    return { pic: `tex/ui/iconSkill/${id}`, quality: tab.skillPlayer[id]?.pz ?? 1, isPerson: false };
  const { art = 0, qu = 1 } = tab.heroBase[id] ?? {};
  const skin = kind === "hero" ? tab.skin[stat.skinId ?? 0]?.heroArt : undefined;
  return {
    pic: HeroesUtils.getHeroLihui(tab.heroArt[skin ?? art]?.art ?? "courier"),
    quality: qu,
    isPerson: kind === "hero",
  };
}
