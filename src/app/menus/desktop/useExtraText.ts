import { useEffect, useState } from 'react';
import { ExtraTextType } from '../../../config/enums';
import type { NavPageItem } from '../../../config/navMenus';
import { CENTS, convertNumberToCurrency } from '../../../utils/money/currency';

/** The value beside an entry's title, asked for when the entry is shown. */
export function useExtraText({ extras }: NavPageItem) {
  const { extraTextGenerator, extraTextType, extraTextDefaultValue } = extras ?? {};
  const [extraText, setExtraText] = useState<string>();

  useEffect(() => {
    let isShown = true;
    extraTextGenerator?.().then((value) => {
      if (!isShown) return;
      if (extraTextType !== ExtraTextType.currency) setExtraText(String(value ?? ''));
      else setExtraText(value ? convertNumberToCurrency(value, CENTS) : extraTextDefaultValue);
    });
    return () => {
      isShown = false;
    };
  }, [extraTextGenerator, extraTextType, extraTextDefaultValue]);

  return { extraText, isLoading: Boolean(extraTextGenerator) && extraText === undefined };
}
