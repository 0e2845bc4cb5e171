import { skeletons } from "../../content/art/characters/skeletons";
import { type Share, store } from "./bundle";

/** The data of all skeletons; their parts are pictures as all others. */
export const skeletonFiles = (): Share => ({
  files: Object.fromEntries(
    Object.entries(skeletons).map(([path, { data }]) => {
      const file = store("res", `${path.replace("/", "_")}.json`, JSON.stringify(data));
      return [path, { type: "skeleton" as const, file }];
    }),
  ),
});
