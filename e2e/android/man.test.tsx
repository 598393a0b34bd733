import { testEveryScreen } from "./everyScreen";

testEveryScreen("Man");
