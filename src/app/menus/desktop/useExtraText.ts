/*
 * Runs the entry's generator once it is mounted and turns the answer into text, as currency when
 * it is a number so marked.
 */
import { useEffect, useState } from 'react';
import { ExtraTextType } from '../../../config/enums';
import type { NavPageItem } from '../../../config/navMenus';
import { CENTS, convertNumberToCurrency } from '../../../utils/money/currency';

/** The value beside an entry's title, asked for when the entry is shown. */
export function useExtraText({ extras }: NavPageItem) {
  const { extraTextGenerator, extraTextType } = extras ?? {};
  const [extraText, setExtraText] = useState<string>();

  useEffect(() => {
    // An answer that comes after unmounting or a changed generator is dropped.
    let isShown = true;
    extraTextGenerator?.().then((value) => {
      if (!isShown) return;
      const isAmount = extraTextType === ExtraTextType.currency && typeof value === 'number';
      setExtraText(isAmount ? convertNumberToCurrency(value, CENTS) : String(value ?? ''));
    });
    return () => {
      isShown = false;
    };
  }, [extraTextGenerator, extraTextType]);

  // undefined means not yet answered; a null answer becomes an empty text, so loading ends.
  return { extraText, isLoading: Boolean(extraTextGenerator) && extraText === undefined };
}
