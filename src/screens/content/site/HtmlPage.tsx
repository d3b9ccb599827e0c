/*
 * Writes a finished piece of HTML into the element behind a View, then moves to the section named
 * in the route. The order of the two effects matters: the fragment can only be found once the HTML
 * is in place.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { env } from '../../../config/env';
import { continueFrom } from '../../../platform/focus';
import { GoToURL } from '../../../ui/urlOpener';
import { useDocumentHead } from '../useDocumentHead';

/** A page of the site whose whole content is HTML of ours. Only browsers can show it. */
export function HtmlPage({ title, html }: { title: string; html: string }) {
  useDocumentHead({ title: `${title} | Velmor` });
  const view = useRef<View>(null);
  const { fragment } = (useRoute().params ?? {}) as { fragment?: string };
  useEffect(() => {
    const element = view.current as Partial<HTMLElement> | null;
    // Without innerHTML there is nothing to fill, so the View stays empty.
    if (!element || !('innerHTML' in element)) return;
    element.innerHTML = html;
    element.onclick = openInApp;
  }, [html]);
  useEffect(() => {
    const element = view.current as Partial<HTMLElement> | null;
    // Escaped, as a quote in the fragment would otherwise end the selector's string early.
    const section = fragment && element?.querySelector?.(`[id="${CSS.escape(fragment)}"]`);
    if (!section) return;
    section.scrollIntoView();
    continueFrom(section as unknown as View);
  }, [fragment]);
  return <View ref={view} nativeID="page-content" />;
}

/** Links to pages of the site open here, without loading the app anew. */
function openInApp(event: MouseEvent): void {
  const link = (event.target as Element).closest('a');
  const isPlain = !(event.ctrlKey || event.metaKey || event.shiftKey || event.altKey);
  // Such clicks keep the browser's own behaviour, for instance a new tab with Ctrl held.
  if (!link || link.target || !isPlain || link.origin !== new URL(env.envURL).origin) return;
  event.preventDefault();
  GoToURL(link.pathname + link.search + link.hash)();
}
