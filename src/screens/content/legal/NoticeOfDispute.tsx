import { StyleSheet } from 'react-native';
import { env } from '../../../config/env';
import { WebView } from '../../../platform/webView';

const FORM = '/assets/files/noticeofdispute/Velmor-Notice-of-Dispute.pdf';

/** The form with which an arbitration begins, to print and fill in. */
export function NoticeOfDispute() {
  return (
    <WebView uri={env.cloudFrontURL + FORM} title="Notice of Dispute" isOwn style={styles.page} />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
