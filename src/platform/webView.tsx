import type { StyleProp, ViewStyle } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';

export interface WebViewProps {
  uri?: string;
  html?: string;
  style?: StyleProp<ViewStyle>;
  /** Called with each text that the page posts. */
  onMessage?: (message: string) => void;
  /** What screen readers call the content in a browser. */
  title?: string;
  /** A document of the site itself, which may do what every page of the site may. */
  isOwn?: boolean;
  /** The view is as high as its content: the screen around it scrolls. */
  isStill?: boolean;
}

/** Shows a web page or HTML text inside a screen. */
export function WebView({ uri, html, style, onMessage, isStill }: WebViewProps) {
  return (
    <NativeWebView
      source={uri ? { uri } : { html: html ?? '' }}
      style={style}
      scrollEnabled={!isStill}
      overScrollMode={isStill ? 'never' : undefined}
      showsVerticalScrollIndicator={!isStill}
      onMessage={onMessage && ((event) => onMessage(event.nativeEvent.data))}
    />
  );
}
