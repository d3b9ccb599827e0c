import { appI18n, translationKeys } from '../i18n/i18n';
import { showToast } from './orv/toasts/showToast';
import { useAction } from './useAction';
import { useIsMounted } from './useIsMounted';

const { pdfDownload } = translationKeys.Account.balance.errors;

/** Fetches a document once at a time, and says so when there is none. */
export function useDownload(fetchDocument: () => Promise<boolean>, failure = pdfDownload) {
  const isMounted = useIsMounted();
  const { run: download, isRunning: isDownloading } = useAction(async () => {
    const isThere = await fetchDocument();
    if (!isThere && isMounted.current) {
      showToast({ type: 'error', text1: appI18n.string(failure) });
    }
  });
  return { download, isDownloading };
}
