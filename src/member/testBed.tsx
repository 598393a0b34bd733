// For tests only: the member's real providers over a small stand-in for the server.
import { ApolloClient, ApolloProvider, HttpLink, InMemoryCache } from "@apollo/client";
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act } from "@testing-library/react-native";
import {
  buildSchema,
  graphql,
  type GraphQLOutputType,
  isEnumType,
  isListType,
  isNonNullType,
  isObjectType,
} from "graphql";
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import { createAfterChangeStep } from "~/core/requests/afterChange";
import { clearAuth, setAuth } from "~/core/signIn/signInRecord";
import { CurrentUserProvider } from "./current/CurrentUserProvider";

const schema = buildSchema(jest.requireActual("node:fs").readFileSync("src/api/schema.graphql", "utf8"));

/** What a field holds when a test does not care. */
function blankOf(fieldType: GraphQLOutputType) {
  if (!isNonNullType(fieldType)) return null;
  const type = fieldType.ofType;
  if (isListType(type)) return [];
  if (isObjectType(type)) return {};
  if (isEnumType(type)) return type.getValues()[0]?.value;
  return { Boolean: false, Int: 0, Float: 0, Date: 0 }[String(type)] ?? "";
}

type Request = { operation: string; variables: Record<string, unknown>; token: string | undefined };

/** By the name of the root field: its value, or a function that gives it, late if it likes, or throws. */
type Answers = Record<string, object | boolean | null | ((request: Request) => unknown)>;

/** Takes the place of the network. `answers` can be changed at any time. */
export function fakeServer(answers: Answers) {
  const received: Request[] = [];

  globalThis.fetch = async (_url, init) => {
    const { query, operationName: operation, variables } = JSON.parse(init?.body as string);
    const token = new Headers(init?.headers).get("authorization")?.replace("Bearer ", "");
    const request = { operation, variables, token };
    received.push(request);

    const result = await graphql({
      schema,
      source: query,
      variableValues: variables,
      rootValue: answers,
      fieldResolver(source, _args, _context, { fieldName, returnType }) {
        const value = source[fieldName];
        return (typeof value === "function" ? value(request) : value) ?? blankOf(returnType);
      },
    });
    return { status: 200, json: async () => result, text: async () => JSON.stringify(result) } as Response;
  };

  return {
    answers,
    received,
    sent: (operation: string) => received.filter((request) => request.operation === operation),
  };
}

export function refuse(): never {
  throw new Error("refused");
}

/** An answer that comes when the test says so. */
export function lateAnswer() {
  let settle = (_answer: unknown) => {};
  const promise = new Promise((resolve) => (settle = resolve));
  return {
    wait: () => promise,
    /** An error refuses. */
    async give(answer: unknown) {
      settle(answer);
      await pass();
    },
  };
}

/** Lets time pass on the fake clock, in small steps, so that each drawing can start the next request. */
export async function pass(ms = 0) {
  await act(() => jest.advanceTimersByTimeAsync(ms));
  for (let step = 0; step < 12; step++) await act(() => jest.advanceTimersByTimeAsync(1));
}

export async function signIn(
  userId: number,
  { refreshToken }: { refreshToken?: string } = { refreshToken: "refresh" },
) {
  await act(() => setAuth({ userId, accessToken: String(userId), refreshToken }));
  await pass();
}

export function MemberTestBed({ children }: { children: ReactNode }) {
  const [client] = useState(
    () =>
      new ApolloClient({
        link: createAfterChangeStep().concat(new HttpLink()),
        cache: new InMemoryCache(),
        devtools: { enabled: false },
      }),
  );
  return (
    <ApolloProvider client={client}>
      <CurrentUserProvider>{children}</CurrentUserProvider>
    </ApolloProvider>
  );
}

const Stack = createNativeStackNavigator();
const otherRoutes = [
  "Identification",
  "IdentificationIntro",
  "QuickTrustWebView",
  "IncomeCertificationIntro",
  "JobCertificationIntro",
  "PaidPlan",
  "Inquiry",
];

/** The same for a hook that needs a screen: `children` are the first one. */
export function ScreenTestBed({ children }: { children: ReactNode }) {
  return (
    <MemberTestBed>
      <NavigationContainer ref={rootNavigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Tested">{() => children}</Stack.Screen>
          {otherRoutes.map((name) => (
            <Stack.Screen key={name} name={name} component={View} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </MemberTestBed>
  );
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  await clearAuth();
});
