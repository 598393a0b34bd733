import { storedPicture } from "~/core/settings/webAddresses";

export const APPEAL_DURATION_MS = 3_600_000;

/** How an appeal looks to others. 16 wide to 15 high. */
export const appealSamplePicture = () => storedPicture("appeal-sample.jpg");
