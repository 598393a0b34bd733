import type { ScrollViewProps } from "react-native";
import { ScrollView } from "react-native-gesture-handler";

/** For a horizontal list in a top tab, as its `renderScrollComponent`: with the list's own, a quick flick changes the tab. */
export const renderRowScroll = (props: ScrollViewProps) => <ScrollView {...props} />;
