/*
 * The shared packs page, saying that it is made daily.
 */
import { packsPage } from "./packsPage";

export default packsPage("每天现做！");
