/*
 * A row of small links to the legal pages, each opening its route by navigation.
 */
import { useNavigation } from "@react-navigation/native";
import { Layout } from "~/ui/layout/Layout";
import { Link } from "~/ui/press/Link";

/**
 * `as const` keeps each route a literal type, so `navigate` is not handed a plain string. The
 * route is also the React key.
 */
const pages = [
  { text: "プライバシーポリシー", route: "Privacy" },
  { text: "利用規約", route: "Terms" },
  { text: "特定商取引法に基づく表示", route: "Trade" },
] as const;

export function LegalLinks() {
  const navigation = useNavigation();
  return (
    <Layout py={12} flexDirection="row" justifyContent="space-evenly">
      {pages.map(({ text, route }) => (
        <Link
          key={route}
          text={text}
          fontSize={10}
          hitSlop={{ top: 12, bottom: 12, left: 4, right: 4 }}
          onPress={() => navigation.navigate(route)}
        />
      ))}
    </Layout>
  );
}
