/*
 * The shared packs page, greeting with how fresh the food is.
 */
import { packsPage } from "./packsPage";

export default packsPage("很新鲜！");
