import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ActionIconAndroid } from '@/components/buttons/ActionIconAndroid';
import { SectionTitle } from '@/components/sections/SectionTitle';
import { TextUniversalMarkdownMedium } from '@/components/texts/TextMarkdown';
import { getTabCloser } from '@/platform/links';
import { useAppSelector } from '@/store/store';
import { useTheme } from '@/utils/theme';

/**
 * What stands at the network's domain for everybody to read, until the network puts up a page of its own. Guests at a
 * reception read it on the device of somebody else, so that no way leads from here into the app, only back to where the
 * link was.
 */
export default function PageLegalText({ name }: { name: 'privacy' | 'terms' }) {
  const intl = useIntl();
  const { colors } = useTheme();
  const text = useAppSelector(({ appConfigReducers }) => appConfigReducers.appConfig?.[name]);
  const titles = {
    privacy: intl.formatMessage({ defaultMessage: 'Privacy Policy' }),
    terms: intl.formatMessage({ defaultMessage: 'Terms of Use' }),
  };
  const close = getTabCloser();
  return (
    <View role="main" style={{ backgroundColor: colors.background, flex: 1 }}>
      {close && (
        <View style={{ alignItems: 'flex-start', padding: 4 }}>
          <ActionIconAndroid
            iconNameAndroid="close"
            label={intl.formatMessage({ defaultMessage: 'Close' })}
            onTap={close}
          />
        </View>
      )}
      <PageBodySafeAreaScrollView styleMaxWidth={640}>
        <SectionTitle label={titles[name]} />
        <TextUniversalMarkdownMedium hasLinks={false} isLarge selectable>
          {text || intl.formatMessage({ defaultMessage: 'This is missing or has been deleted.' })}
        </TextUniversalMarkdownMedium>
      </PageBodySafeAreaScrollView>
    </View>
  );
}
