/*
 * Lays out a scrolling lane with three shops, an awning over it and a strip of 166 left free at
 * the bottom.
 */
import { box, holder, prefab, scroll } from "#engine/prefab";
import { awning } from "#uikit/pieces";
import { lane, laneShop } from "./parts";

/** On low screens the lane scrolls; on high ones there is more sky. */
const [BAR, LEAST] = [166, 1394];

/**
 * The hill starts 28 below the lane's bottom and is 1422 high, so its top lies at 1394; on taller
 * screens the rest stays above it.
 */
export default prefab(
  "camp",
  { w: "fill", h: "fill" },
  {
    lane: scroll(
      { left: 0, right: 0, top: 0, bottom: BAR },
      {
        _lane: box(
          { w: "fill", h: "fill" },
          {
            _least: holder({ w: 1, h: LEAST }),
            _hill: box(
              { left: 0, right: 0, bottom: -28, h: LEAST + 28 },
              {
                ...lane(),
                camp: laneShop("right", 892),
                treasure: laneShop("left", 476),
                vtuber: laneShop("right", 60),
              },
            ),
          },
        ),
      },
    ),
    _roof: awning(),
  },
);
