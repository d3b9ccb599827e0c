import { useEffect, useState } from 'react';

/** The page is seen first. */
const DELAY = 1000;

const openWords = ['true', '1'];
const closeWords = ['false', '0'];

/** Links can open the offer for a listing, and close it again. Each does so once. */
export function useOfferLink(
  makeOfferCheckout: string | undefined,
  canOffer: boolean,
  show: (isOpen: boolean) => void,
): void {
  const [followed, setFollowed] = useState<string>();
  const word = makeOfferCheckout === followed ? '' : (makeOfferCheckout ?? '');
  const shouldOpen = canOffer && openWords.includes(word);
  const shouldClose = closeWords.includes(word);
  useEffect(() => {
    if (!shouldOpen && !shouldClose) return;
    const follow = () => {
      setFollowed(word);
      show(shouldOpen);
    };
    const timer = setTimeout(follow, shouldOpen ? DELAY : 0);
    return () => clearTimeout(timer);
  }, [shouldOpen, shouldClose, word, show]);
}
