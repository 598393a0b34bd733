import { type DocumentNode, gql as parse } from "@apollo/client";

/** The tag of the generated documents. Each is parsed at its first use: all at once took a third of the app's start. */
export function gql(texts: TemplateStringsArray, ...fragments: DocumentNode[]): DocumentNode {
  let parsed: DocumentNode | undefined;
  const document = () => (parsed ??= parse(texts, ...fragments));
  return {
    kind: "Document" as DocumentNode["kind"],
    get definitions() {
      return document().definitions;
    },
    get loc() {
      return document().loc;
    },
  };
}
