// Every feature of the game: one line each.
import "./uikit/register";
import "./showcase";
