/*
 * Draws errors as a `ToastCard` with its own colour and a bolder second line. The fixed props
 * follow the spread, so the caller's can't replace them.
 */
import { StyleSheet } from 'react-native';
import { color, fontFamily, fontSize, fontWeight } from '../../theme/tokens';
import { ToastCard, type ToastCardProps } from './ToastCard';

export function ErrorToast(props: ToastCardProps) {
  return (
    <ToastCard
      {...props}
      testID="error-toast"
      backgroundColor={color.lightError2}
      text2Style={styles.secondLine}
    />
  );
}

const styles = StyleSheet.create({
  secondLine: {
    color: color.white,
    fontFamily: fontFamily.AreaNormal,
    fontSize: fontSize.small,
    fontWeight: fontWeight.bolder,
  },
});
