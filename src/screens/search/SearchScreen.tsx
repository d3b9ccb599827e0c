/*
 * Stacks two category lists, the popular ones above the others, each below a heading and with a
 * divider between them. Both lists receive the same `pushToBuyScreen`, so the way into the listing
 * is decided here and the lists supply only the parameters.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { RootScreens } from '../../config/routes';
import { ScreenWrapper } from '../../frame/ScreenWrapper';
import { appI18n, translationKeys } from '../../i18n/i18n';
import { OrvDivider } from '../../ui/orv/OrvDivider';
import { OrvText } from '../../ui/orv/OrvText';
import { mainColumn } from '../../ui/theme/commonStyles';
import { CommonTextStyles } from '../../ui/theme/textStyles';
import type { PageOpener } from '../../utils/search/submitSearch';
import { MoreCategoryList } from './categories/MoreCategoryList';
import { PopularCategoryList } from './categories/PopularCategoryList';

/** The first page of the Search tab: shortcuts into the Buy listing. */
export function SearchScreen() {
  const navigation = useNavigation<PageOpener>();
  // `push` adds a new entry to the stack even if a Buy page is already on it, so going back leads
  // here again. `page` comes after the spread and therefore wins over one in `params`.
  const pushToBuyScreen = (params: Record<string, string>) =>
    navigation.push(RootScreens.buy, { ...params, page: '1' });

  const { popularCategories, moreCategories } = translationKeys.search;
  return (
    <ScreenWrapper pageTitle="search" isLoading={false} isScrollViewEnabled>
      <View style={mainColumn}>
        <Heading text={appI18n.string(popularCategories)} />
        <PopularCategoryList pushToBuyScreen={pushToBuyScreen} />
        <OrvDivider dividerStyles={styles.divider} />
        <Heading text={appI18n.string(moreCategories)} />
        <MoreCategoryList pushToBuyScreen={pushToBuyScreen} />
      </View>
    </ScreenWrapper>
  );
}

/**
 * The role lets screen readers announce the text as a heading.
 */
function Heading({ text }: { text: string }) {
  return (
    <OrvText role="heading" style={styles.heading}>
      {text}
    </OrvText>
  );
}

const styles = StyleSheet.create({
  heading: { ...CommonTextStyles.subtitle1Text, padding: 16 },
  divider: { marginVertical: 0 },
});
