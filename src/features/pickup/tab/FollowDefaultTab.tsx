import { TabActions } from "@react-navigation/native";
import { type ReactNode, useEffect, useEffectEvent } from "react";

type Props = {
  /** The top tabs' own. */
  navigation: { dispatch(action: ReturnType<typeof TabActions.jumpTo>): void };
  tab: string | undefined;
  onFollowed(): void;
  children: ReactNode;
};

/** Switches to the tab that a link or another screen has asked for. An initial route name would work only once. */
export function FollowDefaultTab({ navigation, tab, onFollowed, children }: Props) {
  const follow = useEffectEvent((name: string) => {
    navigation.dispatch(TabActions.jumpTo(name));
    onFollowed();
  });
  useEffect(() => {
    if (tab) follow(tab);
  }, [tab]);
  return children;
}
