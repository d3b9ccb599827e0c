import { useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/**
 * What is open above a list of the account: the item that was pressed, or the one that the page's
 * link names. A link opens its item once, as soon as that is in the list.
 */
export function useOpened<Item extends object>(
  linkedId: string | undefined,
  find: (id: string) => Item | undefined,
) {
  const navigation = useNavigation<{ setParams: (params: object) => void }>();
  const [opened, open] = useState<Item>();
  const [followedId, setFollowedId] = useState<string>();
  if (linkedId !== followedId) {
    const linked = linkedId ? find(linkedId) : undefined;
    if (linked) open(linked);
    if (linked || !linkedId) setFollowedId(linkedId);
  }

  const forgetLink = useCallback(
    () => navigation.setParams({ lotid: undefined, offerid: undefined }),
    [navigation],
  );
  const close = useCallback(() => {
    open(undefined);
    forgetLink();
  }, [forgetLink]);
  return { opened, open, close, forgetLink };
}
