import { feature } from "../../feature";

export const views = () => import("./screens");

feature({ views });
