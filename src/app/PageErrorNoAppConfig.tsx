/*
 * Shows a page with an explanation and a single button when the app has no configuration to start
 * from. `Root` shows it once fetching has failed and no saved configuration is there, and passes
 * `loadAppConfig` as the button's action.
 */
import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { PageBodyNoData } from '@/components/bodies/PageBodyNoData';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '@/components/buttons/ButtonsBigWrapper';
import { useTheme } from '@/utils/theme';

export function PageErrorNoAppConfig({ onRetryAppConfigGetTap }: { onRetryAppConfigGetTap: () => void }) {
  const intl = useIntl();
  const { colors } = useTheme();
  // Stands in place of the navigator, so it fills the screen and paints the background itself.
  return (
    <View style={{ backgroundColor: colors.background, flex: 1 }}>
      <PageBodyNoData
        button={
          <ButtonsBigWrapper>
            <ButtonBigPrimary
              label={intl.formatMessage({ defaultMessage: 'Try again' })}
              onTap={onRetryAppConfigGetTap}
            />
          </ButtonsBigWrapper>
        }
        text={intl.formatMessage({
          id: 'components-page-error-no-app-config-text',
          defaultMessage: 'Could not start the app. Check your internet connection and try again.',
        })}
        title={intl.formatMessage({ defaultMessage: 'Something Happened' })}
      />
    </View>
  );
}
