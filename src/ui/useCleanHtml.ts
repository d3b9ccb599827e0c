import { useEffect, useState } from 'react';
import { logFailure } from '../api/http/failures';
import { cleanHtml } from '../utils/cleanHtml';

/** HTML from outside, ready to be shown: see `cleanHtml`. Empty until it is clean. */
export function useCleanHtml(html = ''): string {
  const [cleaned, setCleaned] = useState({ from: '', html: '' });
  useEffect(() => {
    let isWanted = true;
    cleanHtml(html).then(
      (clean) => isWanted && setCleaned({ from: html, html: clean }),
      (error) => logFailure('cleanHtml', error),
    );
    return () => {
      isWanted = false;
    };
  }, [html]);
  return cleaned.from === html ? cleaned.html : '';
}
