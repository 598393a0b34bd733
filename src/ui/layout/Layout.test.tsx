/*
 * Renders boxes with shorthand props and checks the native style that results: the narrower
 * spacing prop wins even at 0, `style` outranks a prop, and `Container` overrides a width handed
 * to it.
 */
import { render, screen } from "@testing-library/react-native";
import { Container, Layout } from "./Layout";

test.each([
  { element: <Layout p={10} px={0} />, look: { paddingTop: 10, paddingBottom: 10, paddingLeft: 0, paddingRight: 0 } },
  { element: <Layout m={4} my={8} mt={0} />, look: { marginTop: 0, marginBottom: 8, marginLeft: 4, marginRight: 4 } },
  { element: <Layout w="40px" h="50%" gap={4} style={{ gap: 8 }} />, look: { width: 40, height: "50%", gap: 8 } },
  { element: <Container w="50%" />, look: { width: "100%", height: "100%" } },
])("$element.props gives $look", ({ element, look }) => {
  render(element);
  expect(screen.root).toHaveStyle(look as object);
});
