import type { Place } from "#engine/data";
import { box, col, label, row } from "#engine/prefab";
import { button, itemCell, named } from "#uikit/pieces";
import { detailTabNames } from "./detailTabs";
import { raisePage } from "./parts";

const belonging = <T extends string, N extends string>(thing: T, name: N, o: Place) =>
  col(
    { w: 150, bottom: 24, gap: 6, hidden: true, ...o },
    {
      _thing: box({ w: 96, h: 96 }, named(thing, itemCell({ w: 96, h: 96 }))),
      _name: box(
        { pic: "tex/ui/pill/night", h: 36 },
        { _pad: row({ pad: 14 }, named(name, label("", "chipSmall", { fit: "shrink" }))) },
      ),
    },
  );

export default raisePage(detailTabNames, {
  // Only of heroes in the team.
  swap: button("无损换人", { color: "second", size: "S", right: 16, top: 122, hidden: true }),
  own: belonging("ownThing", "ownName", { left: 8 }),
  ride: belonging("rideThing", "rideName", { right: 8 }),
});
