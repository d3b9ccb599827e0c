import { useEffect, useEffectEvent, useState } from 'react';
import { isUnanswered } from '../../api/http/failures';
import { type Found, joinSending, type Sending, sendOnce } from '../../auth/session/sendings';
import { useIsUnderWay, useSendingKey } from '../../auth/session/underWay';
import type { FollowSending, Outcome } from '../../auth/session/useOutcome';
import { useIsShown } from '../../frame/useIsShown';
import { notePaymentEnd } from '../paying/paymentEnds';

interface SendingOptions<Result, News> {
  /** One for each type of result: whichever window is open under a kind hears of it. */
  kind: 'purchase' | 'offer' | 'answer';
  /** The listing that it is about. */
  lotId: string;
  title?: string;
  follow: FollowSending;
  /**
   * Takes down what has changed, unless the sender has left. Until the page in front has loaded it
   * anew, the button could send it again.
   */
  onEnd(found: Result | 'absent'): void;
  /**
   * Takes what became of it: see `Follower`. Gives it as a toast tells it, and as the window shows it.
   * A window that has nothing to show for it closes.
   */
  hear(found: Found<Result>, isOwn: boolean): { outcome: Outcome; news?: News };
  close?(): void;
}

interface Once<Result, Before> extends Pick<Sending<Result, Before>, 'what' | 'ask'> {
  /** What was there before it, for `ask` to compare with. */
  before: Before;
  /** Where the answer was lost, gives nothing or what the call has given. */
  submit(): Promise<Result | undefined>;
  /** Tells success from a refusal, which is looked up once: it may have happened all the same. */
  isDone(result: Result): boolean;
}

/**
 * What a window sends once, whatever was closed, left or opened since. Hold it in the window, which is
 * mounted while it is open: it also hears of what was on its way before.
 */
export function useSending<Result, News>(options: SendingOptions<Result, News>) {
  const { kind, lotId, title, follow, onEnd, hear, close } = options;
  const key = useSendingKey(kind, lotId);
  const isUnderWay = useIsUnderWay(key);
  const [news, setNews] = useState<News>();
  const isShown = useIsShown();

  const makeFollower = () => {
    const { isSenderHere, tell } = follow(title);
    return {
      isSenderHere,
      hear(found: Found<Result>, isOwn: boolean) {
        if (found && isSenderHere()) {
          onEnd(found);
          notePaymentEnd();
        }
        const { outcome, news: next } = hear(found, isOwn);
        tell(outcome, () => next !== undefined && isShown());
        if (next === undefined && isShown()) close?.();
        setNews(next);
      },
    };
  };
  const join = useEffectEvent(() => {
    if (key && isUnderWay) joinSending({ ...makeFollower(), key, ask: async () => undefined });
  });
  useEffect(() => {
    join();
  }, []);

  const send = <Before>({ what, before, ask, submit, isDone }: Once<Result, Before>) => {
    if (!key) return;
    const follower = makeFollower();
    sendOnce<Result, Before>({
      ...follower,
      key,
      what,
      ask,
      async send(goOut) {
        await goOut(before);
        const answer = await submit();
        if (!answer || isUnanswered(answer) || isDone(answer)) return answer;
        const found = follower.isSenderHere() ? await ask(before) : undefined;
        return found && found !== 'absent' && isDone(found) ? found : answer;
      },
    });
  };
  return { isUnderWay, news, forgetNews: () => setNews(undefined), send };
}
