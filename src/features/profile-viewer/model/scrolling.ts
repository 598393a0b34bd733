/** The page of which at least 60 % shows. Between two pages there is none. */
export function pageInView(offset: number, pageWidth: number) {
  const position = offset / pageWidth;
  const nearest = Math.round(position);
  return Math.abs(position - nearest) <= 0.4 ? nearest : undefined;
}

/** The header's buttons then lie over the profile, and need their circles. */
export const isScrolledDown = (y: number) => y > 8;

// Only iOS lets a page be pulled below its top.
const closingPull = -48;

/** Whether the finger holds the page past the closing point. A fling changes nothing. */
export const isPulledAfterScroll = (y: number, { isDragging, isPulled }: { isDragging: boolean; isPulled: boolean }) =>
  isDragging ? y < closingPull : isPulled;

export const closesOnRelease = (y: number) => y <= closingPull;
