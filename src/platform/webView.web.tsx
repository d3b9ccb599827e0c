import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { WebViewProps } from './webView';

/**
 * What content from elsewhere may do: run scripts and send forms, but not reach the app around it.
 * The pages that its links open in new windows are ordinary ones.
 */
const SANDBOX = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';

export function WebView(props: WebViewProps) {
  const { uri, html, style, onMessage, title = 'content', isOwn, isStill } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  useEffect(() => {
    if (!onMessage) return;
    const handle = (event: MessageEvent) => {
      if (event.source !== frame.current?.contentWindow) return;
      if (typeof event.data === 'string') onMessage(event.data);
    };
    window.addEventListener('message', handle);
    return () => window.removeEventListener('message', handle);
  }, [onMessage]);
  return (
    <View style={style}>
      <iframe
        ref={frame}
        title={title}
        src={uri}
        srcDoc={uri ? undefined : html}
        sandbox={isOwn ? undefined : SANDBOX}
        scrolling={isStill ? 'no' : undefined}
        style={{ border: 0, width: '100%', height: '100%' }}
      />
    </View>
  );
}
