/*
 * Runs the shared screen checks with "Woman" as their argument.
 */
import { testEveryScreen } from "./everyScreen";

testEveryScreen("Woman");
