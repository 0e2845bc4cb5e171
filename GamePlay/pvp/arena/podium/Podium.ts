import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { I18N } from "#main/text";
import { shortNumber } from "#uikit/numbers";
import type { podiumKids, winnerKids } from "./parts";

export interface WinnerLook {
  name: string;
  /** A picture of tex/hero. */
  portrait: string;
  power?: number;
  /** Points, and the cap of their league. */
  score?: { cap: string; points: number };
  onTap: () => void;
}

export class Winner extends Piece<Names<ReturnType<typeof winnerKids>>> {
  /** Nobody stands there yet. */
  show(look: WinnerLook | undefined): void {
    const { who, name, flash, power, cap, score } = this.ui;
    who.visible = !!look;
    if (look) who.show(look.portrait);
    who.onTap(look?.onTap);
    name.text = look?.name ?? I18N("虚位以待");
    flash.visible = look?.power !== undefined;
    power.text = look?.power === undefined ? I18N("暂无") : shortNumber(look.power, 1e5, 1);
    cap.visible = score.visible = !!look?.score;
    cap.pic = look?.score?.cap ?? "";
    score.text = look?.score?.points ?? "";
  }
  /** So high over the podium's foot are the rim on which somebody stands, and the plate; and so tall is whoever stands there. */
  stand(rim: number, plate: number, tall: number): void {
    const { steamers, who, medal, plate: sign } = this.ui;
    steamers.node.replace({ bottom: rim + 32 - 430 });
    who.node.replace({ bottom: rim - 14, h: tall });
    medal.node.replace({ bottom: rim - 50 });
    sign.node.replace({ bottom: plate });
  }
}

const places = ["first", "second", "third"] as const;
/** By place: sideways, and where rim and plate are when there is room. */
const [sides, rims, plates] = [
  [0, -232, 236],
  [212, 172, 148],
  [64, 26, 12],
];
/** The height for which that is made, and what heroes need at least and at most. */
const [ROOM, LEAST, MOST] = [500, 190, [300, 268, 258]];
const PLATE = 112;

export class Podium extends Piece<Names<ReturnType<typeof podiumKids>>> {
  show(winners: readonly (WinnerLook | undefined)[]): void {
    for (const [i, place] of places.entries()) this.ui[place].show(winners[i]);
  }
  /** On small screens there are fewer steamers, and plates stand in a row. */
  fit(room: number): void {
    const low = room < ROOM - 60;
    for (const [i, place] of places.entries()) {
      const winner = this.ui[place];
      const plate = low ? 8 : plates[i]!;
      winner.node.replace({ x: sides[i] });
      const rim = low ? Math.max(Math.min(rims[i]!, room - LEAST), plate + PLATE - 8 * i) : rims[i]!;
      winner.stand(rim, plate, Math.min(room - rim + 14, MOST[i]!));
    }
  }
}
