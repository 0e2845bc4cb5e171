/*
 * Lays out a dialog with a time beside a clock, a rate, a link about videos and two cost buttons.
 * Both value labels start empty and are filled by the dialog's code.
 */
import { label, row, sprite } from "#engine/prefab";
import { costButton, dialog, foot } from "#uikit/pieces";
import { noVideosLink } from "../../draws/noVideosLink";

export default dialog(
  "mineDig",
  "MINER_MAIN_28",
  {
    _time: row(
      { gap: 10 },
      {
        _clock: sprite("tex/ui/icon/clock", { w: 38, h: 38 }),
        _word: label("MINER_MAIN_12", "body"),
        time: label("", "value"),
      },
    ),
    _luck: row({ gap: 8 }, { _word: label("MINER_MAIN_19", "side"), rate: label("", "gain") }),
    noVideos: noVideosLink({ w: 300 }),
    _foot: foot({ video: costButton(), pay: costButton() }),
  },
  "sell",
);
