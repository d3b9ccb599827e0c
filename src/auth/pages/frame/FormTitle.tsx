import { OrvText, type OrvTextProps } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';

export function FormTitle(props: OrvTextProps) {
  return <OrvText role="heading" style={CommonTextStyles.display5Text} {...props} />;
}
