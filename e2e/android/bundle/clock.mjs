// The phone's time. It stands still while the app waits for an answer, and else goes straight to the next timer.
// So a run waits for nothing, and its outcome does not depend on how busy the machine is.
import { runInContext } from "node:vm";

/** Lets everything go on that needs no time: promises, and answers that have arrived. */
export const turn = () => new Promise((resolve) => setImmediate(resolve));

export function createClock({ startsAt, onError }) {
  const timers = new Map();
  const answers = new Set();
  let elapsed = 0;
  let lastId = 0;

  function start(run, delay, every) {
    const id = ++lastId;
    // Whatever the delay, some time goes by: else one who waits for `Date` with empty delays would wait for ever.
    timers.set(id, { id, run, every, due: elapsed + Math.max(1, Number(delay) || 0) });
    return id;
  }

  /** The first timer that is due up to then; of two at the same time, the older one. */
  function nextTimer(until) {
    let next;
    for (const timer of timers.values()) if (timer.due <= until && !(timer.due >= next?.due)) next = timer;
    return next;
  }

  function fire(timer) {
    elapsed = Math.max(elapsed, timer.due);
    timers.delete(timer.id);
    if (timer.every) timers.set(timer.id, { ...timer, due: elapsed + Math.max(1, timer.every) });
    try {
      timer.run();
    } catch (error) {
      onError(error);
    }
  }

  const now = () => startsAt + elapsed;

  return {
    elapsed: () => elapsed,
    now,
    /** Lets `Date` in a context follow the phone's time. */
    setDateOf(context) {
      const RealDate = runInContext("Date", context);
      RealDate.now = now;
      runInContext("globalThis", context).Date = new Proxy(RealDate, {
        construct: (target, args, asked) => Reflect.construct(target, args.length > 0 ? args : [now()], asked),
      });
    },
    setTimeout: (run, delay, ...args) => start(() => run(...args), delay),
    setInterval: (run, delay, ...args) => start(() => run(...args), delay, Number(delay) || 1),
    clear: (id) => void timers.delete(id),

    /** Holds the phone's time until `answer` has come. */
    async hold(answer) {
      answers.add(answer);
      try {
        return await answer;
      } finally {
        answers.delete(answer);
      }
    },

    /** Lets that much of the phone's time go by. */
    async pass(milliseconds) {
      const until = elapsed + milliseconds;
      for (;;) {
        await turn();
        const timer = nextTimer(answers.size > 0 ? elapsed : until);
        if (timer) fire(timer);
        else if (answers.size > 0) await Promise.race(answers).catch(() => {});
        else break;
      }
      elapsed = until;
    },
  };
}
