import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { setMetaData } from '../../platform/documentHead';

interface DocumentHead {
  title?: string;
  description?: string;
  viewport?: string;
}

/** Names the window after the page, and describes the page while it is in front. */
export function useDocumentHead({ title, description, viewport }: DocumentHead): void {
  const navigation = useNavigation();
  useEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);
  useFocusEffect(
    useCallback(
      () => setMetaData({ ...(description && { description }), ...(viewport && { viewport }) }),
      [description, viewport],
    ),
  );
}
