/*
 * Asks the server for the sticker application's status each time the screen gains focus and
 * reduces the answer to three flags, so that callers need not know the status strings.
 */
import { useGetStickerApplicationStatusLazyQuery } from "~/api/generated";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { afterChange } from "~/core/requests/afterChange";

/** While the status is not known, the member cannot apply. */
export function useStickerStatus() {
  const [read, { data }] = useGetStickerApplicationStatusLazyQuery({
    fetchPolicy: "network-only",
    context: afterChange,
  });
  useOnFocus(() => void read());

  // Undefined until the first answer, which leaves all three flags false.
  const status = data?.getStickerApplicationStatus?.status;
  return {
    canApply: status === "CanFirstApply" || status === "CanSecondApply",
    isSecondApplication: status === "CanSecondApply",
    hasApplied: status === "Applied",
  };
}
