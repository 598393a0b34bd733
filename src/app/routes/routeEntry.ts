import type { NativeStackNavigationOptions, NativeStackScreenProps } from "@react-navigation/native-stack";
import type { ComponentType } from "react";
import type { RootStackParamList, RouteName } from "~/core/navigation/routes";

export type Options = NativeStackNavigationOptions;

type ScreenProps<Name extends RouteName> = NativeStackScreenProps<RootStackParamList, Name>;

export type RouteEntry<Name extends RouteName> = {
  /** A function, so that the screen's code is loaded when it is first opened. */
  getComponent(): ComponentType<ScreenProps<Name>>;
  options?: Options | ((props: ScreenProps<Name>) => Options);
  /** Without it, opening the route that is on top keeps that screen and only swaps its parameters. */
  getId?(route: { params: RootStackParamList[Name] }): string;
};

export type RouteTable = { [Name in RouteName]: RouteEntry<Name> };
