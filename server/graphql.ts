/*
 * Turns an HTTP request into a GraphQL answer. answerOperation reads the body and the caller and
 * lets answerAsStaged decide between refusing and carrying out. When it is carried out, execute
 * runs the operation through yoga, whose resolvers pass each field to the family that defines it.
 * The schema is built while this module loads, so a mistake in it stops the server at the start.
 */
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { addResolversToSchema } from "@graphql-tools/schema";
import { buildSchema, type ExecutionResult, getOperationAST, type GraphQLFieldResolver, parse } from "graphql";
import { createYoga } from "graphql-yoga";
import { answerAsStaged, type Handled, laidOver } from "./control/nextAnswers";
import { appeals } from "./families/appeals";
import { campaigns } from "./families/campaigns";
import { certification } from "./families/certification";
import { configuration } from "./families/configuration";
import { currentMember } from "./families/currentMember";
import { footprints } from "./families/footprints";
import { likes } from "./families/likes";
import { matches } from "./families/matches";
import { members } from "./families/members";
import { messages } from "./families/messages";
import { news } from "./families/news";
import { ownProfile } from "./families/ownProfile";
import { pickup } from "./families/pickup";
import { pickupLikes } from "./families/pickupLikes";
import { recommend } from "./families/recommend";
import { referrals } from "./families/referrals";
import { registration } from "./families/registration";
import { search } from "./families/search";
import { settings } from "./families/settings";
import { signIn } from "./families/signIn";
import { tickets } from "./families/tickets";
import { topPicks } from "./families/topPicks";
import { videoCalls } from "./families/videoCalls";
import { type Incoming, json, jsonBodyOf } from "./http";
import type { Service } from "./service";
import { isRecord } from "./world/members/layOver";
import { refusal, TOKEN_EXPIRED, UNAUTHORIZED } from "./world/refusal";
import { type Caller, callerOf } from "./world/joining/tokens";
import type { Visit, World } from "./world/world";

/**
 * If two families define the same field in the same group, the one that stands earlier here
 * answers.
 */
const families = [
  appeals,
  campaigns,
  certification,
  configuration,
  currentMember,
  footprints,
  likes,
  matches,
  members,
  messages,
  news,
  ownProfile,
  pickup,
  pickupLikes,
  recommend,
  referrals,
  registration,
  search,
  settings,
  signIn,
  tickets,
  topPicks,
  videoCalls,
];

/**
 * The visit has no `me` yet. The resolver adds it from the caller once a member is known.
 */
type Context = { visit: Visit; caller: Caller };
type Operation = { query?: string; operationName?: string; variables?: unknown };

/**
 * Finds the handlers once, while the schema is built, not on each request. The returned resolver
 * tries forAnyone first, so those fields work without a valid token.
 */
function resolverOf(field: string): GraphQLFieldResolver<unknown, Context> {
  const forAnyone = families.map((family) => family.forAnyone?.[field]).find(Boolean);
  const forMembers = families.map((family) => family.forMembers?.[field]).find(Boolean);

  return (_root, args, { visit, caller }, { operation }) => {
    if (forAnyone) return forAnyone(args as never, visit);
    // Stands before the two cases below, so a caller who is not signed in gets a 401 even for a
    // field that nobody has built. The 501 is seen by members alone.
    if (!caller.member) throw refusal(undefined, caller.refusedWith, { statusCode: 401 });
    if (forMembers) return forMembers(args as never, { ...visit, me: caller.member });
    const name = operation.name ? `${operation.name.value} (${field})` : field;
    throw refusal("LocalServerError:NotBuilt", `The local server cannot answer ${name} yet.`, { statusCode: 501 });
  };
}

// Not `makeExecutableSchema`: it takes the type Subscription, a member's plan, for the root of subscriptions.
function createSchema() {
  const schema = buildSchema(readFileSync(join(__dirname, "../src/api/schema.graphql"), "utf8"));
  const [queries = [], mutations = []] = [schema.getQueryType(), schema.getMutationType()].map((type) =>
    Object.keys(type?.getFields() ?? {}),
  );

  // A misspelt resolver would otherwise never be called, and its field would merely look unbuilt.
  // The check names such resolvers and stops the start.
  const stray = families
    .flatMap((family) => Object.keys({ ...family.forAnyone, ...family.forMembers }))
    .filter((field) => !queries.includes(field) && !mutations.includes(field));
  if (stray.length > 0) throw new Error(`The schema has no field for the resolvers ${stray.join(", ")}.`);

  const resolversOf = (fields: string[]) => Object.fromEntries(fields.map((field) => [field, resolverOf(field)]));
  return addResolversToSchema({ schema, resolvers: { Query: resolversOf(queries), Mutation: resolversOf(mutations) } });
}

const yoga = createYoga<Context>({
  schema: createSchema(),
  // Several screens show the server's message as it comes.
  maskedErrors: { errorMessage: "エラーが発生しました", isDev: false },
  graphiql: false,
});

/**
 * Goes through yoga's HTTP handling without opening a connection, so parsing, validation and
 * status codes are those of a real request. The address serves only to make the request complete.
 */
export async function execute(operation: Operation, context: Context) {
  const request = { method: "POST", headers: { "content-type": "application/json" }, body: JSON.stringify(operation) };
  const response = await yoga.fetch("http://localhost/graphql", request, context);
  return { status: response.status, result: JSON.parse(await response.text()) as ExecutionResult };
}

/** The renewal of a token and checks by hand send no name beside the text. */
function nameOf({ query = "", operationName }: Operation) {
  // The name sent beside the text wins. A text with several operations and no such name gives
  // "anonymous", and one that cannot be parsed, an empty one included, gives "unreadable" instead
  // of failing the request.
  try {
    return operationName ?? getOperationAST(parse(query))?.name?.value ?? "anonymous";
  } catch {
    return "unreadable";
  }
}

/**
 * Only the first error is looked at. If its message is one of the two for a refused sign-in, the
 * status comes from the world's settings and replaces the given one.
 */
function handled(world: World, result: Pick<ExecutionResult, "data" | "errors">, status = 200): Handled {
  const message = result.errors?.[0]?.message;
  const isSignInRefused = message === UNAUTHORIZED || message === TOKEN_EXPIRED;
  return {
    reply: json(result, isSignInRefused ? world.settings.unauthorizedStatus : status),
    outcome: message ?? "ok",
  };
}

/** A staged answer stands for the operation's one field, or for all its data when it names the fields itself. */
function withAnswer(data: Record<string, unknown>, answer: unknown) {
  // Take data with the single field `ticket`. The answer { count: 3 } is laid over the value of
  // `ticket`, while { ticket: { count: 3 } } is laid over all the data, unless that value has a
  // field `ticket` of its own. Object() lets the check work when the value is null.
  const [field, ...others] = Object.keys(data);
  const isForAllData =
    !field || others.length > 0 || (isRecord(answer) && field in answer && !(field in Object(data[field])));
  return (
    isForAllData ? laidOver(data, answer) : { [field]: laidOver(data[field], answer) }
  ) as ExecutionResult["data"];
}

export function answerOperation(incoming: Incoming, service: Service) {
  const { world } = service;
  const operation = jsonBodyOf<Operation>(incoming);
  const caller = callerOf(world, incoming.headers.authorization);
  const received = { operation: nameOf(operation), as: caller.userId, variables: operation.variables ?? {} };

  return answerAsStaged(service, received, {
    refuse: (error) => handled(world, { data: null, errors: [error] }),
    async carryOut(answer) {
      const { result, status } = await execute(operation, { visit: { world, origin: incoming.url.origin }, caller });
      // The operation has already run by now, so its changes to the world stay even when a staged
      // answer covers its result. Without data, as after an error in the request, the answer is
      // not laid on.
      if (answer !== undefined && result.data) result.data = withAnswer(result.data, answer);
      return handled(world, result, status);
    },
  });
}
