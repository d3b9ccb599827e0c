import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { Pressable, StyleSheet, View } from 'react-native';
import { OrvIcomoonIcon } from '../../ui/icons/OrvIcomoonIcon';
import { BrandLogoSVG } from '../../ui/orv/BrandLogo';
import { color } from '../../ui/theme/tokens';

export interface AppHeaderProps extends NativeStackHeaderProps {
  initialRouteName: string;
  jumpTo: (tab: string) => void;
}

export function AppHeader({ navigation, route, initialRouteName }: AppHeaderProps) {
  return (
    <View style={styles.bar}>
      {route.name !== initialRouteName && (
        <Pressable role="button" accessibilityLabel="Back" onPress={() => navigation.goBack()}>
          <OrvIcomoonIcon name="arrow_back" size={24} color={color.lightForeground1} />
        </Pressable>
      )}
      <View style={styles.logo}>
        <BrandLogoSVG SVGFill={color.lightForeground1} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    height: 60,
    paddingHorizontal: 16,
    backgroundColor: color.lightBackground1,
    borderBottomWidth: 1,
    borderBottomColor: color.lightStroke2,
  },
  logo: { width: 90, height: 28 },
});
