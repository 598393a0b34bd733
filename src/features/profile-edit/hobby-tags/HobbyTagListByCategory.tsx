/*
 * Lists the tags of one category below the room that is left and the tags already attached. The
 * category id comes from the route and serves both the header title and the query in CategoryTags.
 * All areas follow the current user's list, so a tag attached below also appears in the box above.
 */
import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import { useHobbyTagsQuery } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import type { RootRouteProp } from "~/core/navigation/routes";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useMasterData } from "~/member/master/useMasterData";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { Loading } from "~/ui/waiting/LoadingOverLay";
import { AttachableCountArea, AttachedTagsArea } from "./AttachedTagsArea";
import { CreateTagOffer, NO_TAGS_FOUND } from "./CreateTagOffer";
import { HobbyTagAttachers } from "./HobbyTagAttacher";
import { TagPage } from "./TagPage";

export function HobbyTagListByCategory({ route }: { route: RootRouteProp<"HobbyTagListByCategory"> }) {
  const navigation = useNavigation();
  const hobbyTagCategoryId = route.params?.hobbyTagCategoryId;
  const { attachedHobbyTagList } = useCurrentUser().hobbyTag;
  const { hobbyTagCategories } = useMasterData().hobbyTagCategory;

  const title = hobbyTagCategories.find(({ id }) => id === hobbyTagCategoryId)?.name ?? "";
  // A layout effect sets the title before the new draw is shown. An id that the master data does
  // not know gives an empty title.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  // This comes after the hooks, which have to run in the same order on each draw. An id of 0
  // counts as missing too.
  if (!hobbyTagCategoryId) return null;
  return (
    <TagPage gap={24}>
      <AttachableCountArea hobbyTags={attachedHobbyTagList} />
      {attachedHobbyTagList.length > 0 && <AttachedTagsArea hobbyTags={attachedHobbyTagList} />}
      <CategoryTags hobbyTagCategoryId={hobbyTagCategoryId} />
    </TagPage>
  );
}

function CategoryTags({ hobbyTagCategoryId }: { hobbyTagCategoryId: number }) {
  // A list that was seen before stands at once, and is joined by the tags published since.
  const { data, loading, refetch } = useHobbyTagsQuery({
    variables: { hobbyTagCategoryId },
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
  });
  // The data is tested before loading, because a cached list arrives with loading still true while
  // the network is asked; the other order would hide it behind the spinner. After a failure
  // without data, a retry sets loading again and so replaces the error view.
  if (!data) return loading ? <Loading /> : <ErrorRetryView onRetry={() => refetch().catch(reportError)} />;
  if (data.hobbyTags.length === 0) return <CreateTagOffer text={NO_TAGS_FOUND} />;
  return <HobbyTagAttachers hobbyTags={data.hobbyTags} />;
}
