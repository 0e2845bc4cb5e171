/**
 * The texts of a feature. A key that the code knows stands for three: Chinese, English, German. Everything else is keyed by
 * its Chinese text, as code and tables say it, and has two: English, German.
 */
export type Texts = {
  readonly [said: string]:
    | readonly [english: string, german: string]
    | readonly [chinese: string, english: string, german: string];
};
