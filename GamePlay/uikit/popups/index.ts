// Pop-ups that many features open, but nobody in the first minutes.
import { feature } from "../../feature";

export const views = () => import("./screens");

feature({ views });
