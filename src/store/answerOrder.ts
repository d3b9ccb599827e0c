/**
 * Keeps the answers of overlapping requests in order. `start` gives the check to make when the
 * answer is there: false when a newer request has been answered before it.
 */
export function createAnswerOrder() {
  let lastStarted = 0;
  let lastAnswered = 0;
  return {
    start() {
      lastStarted += 1;
      const own = lastStarted;
      return () => {
        if (own < lastAnswered) return false;
        lastAnswered = own;
        return true;
      };
    },
    /** Answers that are still to come count as old. */
    forgetPending() {
      lastStarted += 1;
      lastAnswered = lastStarted;
    },
  };
}

/**
 * Lets only the answer to the newest request through. `start` gives the check to make when an answer
 * is there.
 */
export function createNewestOnly() {
  let newest = 0;
  return {
    start() {
      newest += 1;
      const own = newest;
      return () => own === newest;
    },
  };
}

export type NewestOnly = ReturnType<typeof createNewestOnly>;
