/*
 * Lists a member's stored documents for the control door and measures uploads from their bytes.
 * Other pictures get no width or height, and the order is that in which the world holds them.
 */
import { inspectPicture } from "../pictures/servedPicture";
import type { World } from "../world/world";

/** What the storage holds of one member, oldest first. */
export function documentsOf(world: World, userId: number) {
  const own = [...world.documents].filter(([, document]) => document.userId === userId);
  return Promise.all(
    own.map(async ([path, { kind, picture, submissionId }]) => {
      const size = picture.kind === "upload" ? await inspectPicture(picture.bytes) : undefined;
      return { path, kind, width: size?.width, height: size?.height, isSubmitted: submissionId !== undefined };
    }),
  );
}

export type ListedDocument = Awaited<ReturnType<typeof documentsOf>>[number];
