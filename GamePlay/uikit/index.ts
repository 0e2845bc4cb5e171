// The pieces, and the screens that every feature uses.
import { ui_pre_download } from "#main/registry";
import { feature } from "../feature";
import "./kinds";
import { GlobalHintView } from "./GlobalHintView";
import { ComItemDetailHint } from "./popups/items/ComItemDetailHint";
import { Wd1_1 } from "./popups/questions/Wd1_1";
import { Wd1_2 } from "./popups/questions/Wd1_2";
import { Wd1_3 } from "./popups/questions/Wd1_3";
import { Wd1_4 } from "./popups/questions/Wd1_4";
import { Wd1_6N } from "./popups/questions/Wd1_6N";
import { Wd2_3 } from "./popups/questions/Wd2_3";
import { Wd2_7 } from "./popups/questions/Wd2_7";
import { CommonPowerChange } from "./popups/rewards/CommonPowerChange";
import { GetReward } from "./popups/rewards/GetReward";
import { Wd2_11_1 } from "./popups/rewards/Wd2_11_1";
import { Wd100_1 } from "./popups/rewards/Wd100_1";
import { Wd5_7_Out, Wd5_7_Rsmall, Wd5_7_small, Wd5_8_small } from "./popups/tips/textTips";
import { Wd5_7 } from "./popups/tips/Wd5_7";
import "./viewExtend";

/**
 * Shorthand makes each class's name its key. `openItem.ts` asks for `ComItemDetailHint` by the
 * same name as a string, so renaming a class here means changing such strings as well.
 */
export const views = {
  ComItemDetailHint,
  CommonPowerChange,
  GetReward,
  GlobalHintView,
  Wd1_1,
  Wd1_2,
  Wd1_3,
  Wd1_4,
  Wd1_6N,
  Wd2_3,
  Wd2_7,
  Wd2_11_1,
  Wd5_7,
  Wd5_7_Out,
  Wd5_7_Rsmall,
  Wd5_7_small,
  Wd5_8_small,
  Wd100_1,
};

// Runs as soon as this module is loaded. All imports above are evaluated first, also `./kinds` and
// `./viewExtend`, which are imported for their effects alone.
feature({ views });
// Names the view by a string, so the type of `views` doesn't guard it against a renamed class.
ui_pre_download("common", "GetReward");
