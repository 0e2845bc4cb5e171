import { label } from "#engine/prefab";
import { stars } from "#uikit/pieces";
import { entrance } from "../../heroes/show/parts";
import { gains, gunWays } from "./parts";

export default entrance(
  "新主炮到店",
  { stars: stars({ size: "L" }), manners: label("", "side"), worth: gains(), ways: gunWays() },
  "太好了！",
);
