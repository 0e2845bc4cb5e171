// What players choose for this device. Whoever else plays on it has choices of their own.
import { AudioManager } from "#main/AudioManager";
import { ViewManager } from "#main/ViewManager";
import { checkSavePowerShow } from "#uikit/overlays/savePower";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { BattleConst } from "../battle/sim/BattleConst";
import { FpsManager } from "./FpsManager";

interface Choice {
  apply(on: boolean): void;
  /** Until the player has chosen. */
  first?(): boolean;
  /** How it is kept. */
  kept?(on: boolean): unknown;
}

class Setting {
  constructor(
    private readonly key: string,
    private readonly choice: Choice,
  ) {}

  get on(): boolean {
    const { first = () => true, kept = (on) => on } = this.choice;
    const value = getLoaclDataWithUId(this.key);
    return value === null ? first() : value === kept(true);
  }
  set on(on: boolean) {
    const { kept = (on) => on } = this.choice;
    setLoaclDataWithUId(this.key, kept(on));
    this.apply();
  }
  apply(): void {
    this.choice.apply(this.on);
  }
}

export const settings = {
  music: new Setting("GAME_SET_MUSIC", {
    first: () => AudioManager.musicEnabled,
    apply(on) {
      AudioManager.musicEnabled = on;
    },
  }),
  sound: new Setting("GAME_SET_AUDIO", {
    first: () => AudioManager.soundEnabled,
    apply(on) {
      AudioManager.soundEnabled = on;
    },
  }),
  taps: new Setting("GAME_SET_CLICK_EFFECT", {
    kept: Number,
    apply: (on) => ViewManager.Instance().SetShowClickEffect(Number(on)),
  }),
  /** Kept as its opposite: power saving is off. */
  savePower: new Setting("GMAE_SET_SEHNG_DIAN", {
    kept: (on) => !on,
    apply(on) {
      FpsManager.SetFrameRate(on ? 30 : 60);
      checkSavePowerShow();
    },
  }),
  damage: new Setting("GAME_SET_BATTLE_SHOW_DAMAGE", {
    apply(on) {
      BattleConst.SHOW_DAMAGE = on;
    },
  }),
};

/** When the player has come in. */
export function applySettings(): void {
  for (const setting of Object.values(settings)) setting.apply();
}
