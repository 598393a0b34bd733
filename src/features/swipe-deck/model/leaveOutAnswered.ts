type LoggedSwipe = { userId: number; answer: Promise<unknown>; answeredAt?: number; hasFailed?: boolean };

/** A screen's swipes and when each was answered, in an order of its own: the phone's clock may jump. */
export function createSwipeLog() {
  let clock = 0;
  const swipes: LoggedSwipe[] = [];

  return {
    /** Hand it the request as the card's throw starts. It gives that request back. */
    track<Answer>(userId: number, request: Promise<Answer>) {
      const settle = (hasFailed: boolean) => () => Object.assign(swipe, { answeredAt: ++clock, hasFailed });
      const swipe: LoggedSwipe = { userId, answer: request.then(settle(false), settle(true)) };
      swipes.push(swipe);
      return request;
    },
    /** Take it as a list is asked for. */
    now: () => clock,
    /** The members of whose swipe a list that was asked for at that moment may not know. */
    lateFor: (askedAt: number) =>
      swipes
        .filter(({ answeredAt = Infinity, hasFailed }) => answeredAt > askedAt && !hasFailed)
        .map(({ userId }) => userId),
    /** Ends, and never fails, when all swipes so far have their answer. */
    allAnswered: () => Promise.all(swipes.map(({ answer }) => answer)),
  };
}

type SwipeLog = ReturnType<typeof createSwipeLog>;

/** An arriving list without those who were swiped too late for it to know, unless that swipe failed. */
export function leaveOutAnswered<User extends { id: number }>(users: readonly User[], log: SwipeLog, askedAt: number) {
  const late = log.lateFor(askedAt);
  return users.filter(({ id }) => !late.includes(id));
}
