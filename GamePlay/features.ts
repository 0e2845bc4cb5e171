// Every feature of the game: one line each.
import "#uikit/register";
import "./startup";
import "./battle/flow";
import "./battle/screens";
import "./items";
import "./battle/render";
import "./showcase";
import "./formations";
import "./heroes";
import "./pve";
import "./shell";
import "./gear";
