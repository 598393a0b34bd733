import { type DocumentNode, Kind, print, visit } from "graphql";
import * as client from "../generated";
import * as staff from "./generated";

const namesIn = (module: object, pattern: RegExp) => Object.keys(module).filter((name) => pattern.test(name));

test("the staff console's set is complete", () => {
  expect([/Document$/, /FragmentDoc$/, /^use/].map((pattern) => namesIn(staff, pattern).length)).toEqual([95, 24, 179]);
});

// Left to its defaults, the generator writes spreads without the fragments behind them.
test.each([
  ["staff console", staff],
  ["client", client],
])("every document of the %s defines each fragment that it spreads, once", (_set, module) => {
  for (const [name, value] of Object.entries(module)) {
    if (!/(Document|FragmentDoc)$/.test(name)) continue;
    const document = value as DocumentNode;
    const spread = new Set<string>();
    visit(document, { FragmentSpread: (node) => void spread.add(node.name.value) });
    const defined = document.definitions
      .slice(1)
      .flatMap((node) => (node.kind === Kind.FRAGMENT_DEFINITION ? [node.name.value] : []));
    expect({ name, fragments: defined.sort() }).toEqual({ name, fragments: [...spread].sort() });
  }
});

// Two different fragments of one name make the GraphQL client warn when both sets are loaded.
test("what both sets share is equal to the letter, and a mere namesake is not", () => {
  expect(print(staff.ProfileItemWithScreeningFragmentDoc)).toBe(print(client.ProfileItemWithScreeningFragmentDoc));
  expect(print(staff.CreateHobbyTagDocument)).toBe(print(client.CreateHobbyTagDocument));
  expect(print(staff.CreateUserHobbyTagDocument)).toBe(print(client.CreateUserHobbyTagDocument));
  expect(print(staff.HobbyTagsDocument)).not.toBe(print(client.HobbyTagsDocument));
});
