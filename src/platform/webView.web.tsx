import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { WebViewProps } from './webView';

/**
 * A frame that can run scripts and send forms but can't reach the app around it. The pages that its
 * links open in new windows are ordinary ones.
 */
export function WebView({ uri, html, style, onMessage }: WebViewProps) {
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
        title="content"
        src={uri}
        srcDoc={uri ? undefined : html}
        sandbox="allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox"
        style={{ border: 0, width: '100%', height: '100%' }}
      />
    </View>
  );
}
