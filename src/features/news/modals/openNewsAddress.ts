import type { ActionNews } from "~/api/records";
import { openURL } from "~/core/links/openURL";

/** Answers whether anything was opened. An address that the system refuses is left alone. */
export const openNewsAddress = (news: ActionNews) => openURL(news.primaryButtonUrl).catch(() => false);
