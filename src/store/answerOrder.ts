/** Gives each request the check to make when its answer is there: whether it still counts. */
export interface AnswerOrder {
  start(): () => boolean;
}

/**
 * Keeps the answers of overlapping requests for the same thing in order: none counts once a newer
 * request has been answered.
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

/** Lets only the answer to the newest request through: the others were for something else. */
export function createNewestOnly(): AnswerOrder {
  let newest = 0;
  return {
    start() {
      newest += 1;
      const own = newest;
      return () => own === newest;
    },
  };
}
