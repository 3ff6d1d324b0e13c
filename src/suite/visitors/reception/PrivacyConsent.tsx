/*
 * Says that going on means agreeing to the privacy policy, and links to it. A tap on the link
 * first asks the surrounding `IdleWatch` for more time, then opens the policy within the app.
 */
import { useIntl } from 'react-intl';
import { ActionLinkBlue } from '@/components/buttons/ActionLinkBlue';
import { openURLEmbedded } from '@/components/feedback/openURL';
import { StyledText } from '@/components/texts/StyledText';
import { useAppSelector } from '@/store/store';
import { getAppPrivacyUrl } from '@/suite/account/legal-links';
import { useTheme } from '@/utils/theme';
import { useReading } from './IdleWatch';

/** Stands above the button with which a guest leaves name and address. */
export function PrivacyConsent() {
  const intl = useIntl();
  const { colors } = useTheme();
  // Comes from the nearest `IdleWatch` above; outside of one it does nothing.
  const read = useReading();
  const privacyUrl = useAppSelector(getAppPrivacyUrl);
  return (
    <StyledText material="textAppearanceBodySmall" styleColor={colors.onSurfaceVariant} styleTextAlign="center">
      {intl.formatMessage(
        {
          id: 'utils-gdpr-agree-to-privacy',
          defaultMessage: 'By continuing, you agree to {privacyPolicyInstrumental}.',
        },
        {
          privacyPolicyInstrumental: (
            // Within the app: guests mustn't get to whatever else the tablet holds.
            <ActionLinkBlue
              href={privacyUrl}
              hrefOpenMobile={(url) => {
                // Raises the wait from one minute to five, as reading brings no touches to the
                // form. The next touch there sets it back to one.
                read();
                openURLEmbedded(url);
              }}
              key="privacy"
            >
              {intl.formatMessage({ id: 'privacy-policy-instrumental', defaultMessage: 'Privacy Policy' })}
            </ActionLinkBlue>
          ),
        },
      )}
    </StyledText>
  );
}
