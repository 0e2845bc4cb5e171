import { loadBundle, loadFile } from "#engine/assets";
import { texts } from "#engine/text";
import { I18N, LocalizationManager } from "#main/text";
import { chooseLanguage, playersLanguage } from "../shell/language/languages";
import { askedOnce } from "./address";

/** The player's language, with the few texts that show before the others are there. */
export async function speakFirst(): Promise<void> {
  const wish = askedOnce("language");
  if (wish) chooseLanguage(wish);
  const language = playersLanguage();
  await loadBundle(`localization_${language}`);
  LocalizationManager.use(language, (await loadFile("json", "firstTexts")) as Record<string, string>);
  texts.translate = I18N;
}
