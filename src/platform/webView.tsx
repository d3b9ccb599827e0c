import type { StyleProp, ViewStyle } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';

export interface WebViewProps {
  uri?: string;
  html?: string;
  style?: StyleProp<ViewStyle>;
  /** Called with each text that the page posts. */
  onMessage?: (message: string) => void;
}

/** Shows a web page or HTML text inside a screen. */
export function WebView({ uri, html, style, onMessage }: WebViewProps) {
  return (
    <NativeWebView
      source={uri ? { uri } : { html: html ?? '' }}
      style={style}
      onMessage={onMessage && ((event) => onMessage(event.nativeEvent.data))}
    />
  );
}
