/** The type of main guns, whose rows stand among those of the heroes. */
export const MAIN_GUN = 2;
