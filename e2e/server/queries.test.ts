import { type DocumentNode, print } from "graphql";
import * as Op from "~/api/generated";
import { expect, test } from "../stage/walk";
import { phoneOf } from "./phone";

const firstPage = { input: { page: 1 } };

test("every query of the app is answered, for a man and for a woman", async ({ stage }) => {
  for (const id of [1, 2]) {
    const phone = await phoneOf(stage, id);
    const [match] = (await phone.ask(Op.AllAcceptedMatchesDocument, firstPage)).data.allAcceptedMatches.matches;
    const inputs: Record<string, object> = {
      GetOtherUserInput: { userId: match.opponentUserId },
      GetUserVelmoriaJumboTicketsCountByRoundInput: { round: 1 },
      MyApproachingMatchesInput: { page: 1, sortType: "Recommend" },
      SearchHobbyTagsInput: { keyword: "ね" },
      ...Object.fromEntries(
        ["AcceptedMatches", "GetMatchedUsersHavingMessages", "RejectedMatches", "TicketHistory"].map((name) => [
          `${name}Input`,
          { page: 1 },
        ]),
      ),
    };
    const numbers = { id: 1, matchId: match.id, someoneId: 2, newsId: 1, opponentUserId: 3, hobbyTagCategoryId: 1 };

    for (const [name, document] of Object.entries(Op)) {
      const text = name.endsWith("Document") ? print(document as DocumentNode) : "";
      if (!text.startsWith("query")) continue;
      const input = inputs[/\$input: (\w+)/.exec(text)?.[1] ?? ""] ?? {};
      const { errors } = await phone.ask(text, { ...numbers, input, startAtMonthDate: 0 });
      expect.soft(errors, name).toBeUndefined();
    }
  }
});
