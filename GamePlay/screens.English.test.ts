import { testScreens } from "./testing/screens";

testScreens("English");
