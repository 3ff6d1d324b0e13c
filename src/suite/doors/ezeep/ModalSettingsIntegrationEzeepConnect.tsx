/*
 * Asks for the username and password of an ezeep account and connects it to a location. The form
 * holds both values and their rules; the footer button hands connect to form.submit, and
 * useAccountChange gets the onDone with which the page that opened the modal hears of the outcome.
 */
import { useIntl } from 'react-intl';
import { ModalBodyColumn, ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { FooterSubmit } from '@/components/buttons/FooterSubmit';
import { useForm } from '@/components/helpers/useForm';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { ConnectProps } from '@/suite/integrations/types';
import { useAccountChange } from '@/suite/integrations/useAccountChange';
import { isFilled } from '@/utils/checks';
import type { EzeepAccount } from './types';

export default function ModalSettingsIntegrationEzeepConnect({ onDone, organizationId }: ConnectProps<EzeepAccount>) {
  const intl = useIntl();
  // The key 'ezeep' is the same one that the update form and the settings page pass, so all three
  // deal with one integration.
  const { connect } = useAccountChange('ezeep', { organizationId }, onDone);
  // The names have to agree in three places: the initial values, the rules and the calls to
  // form.input below. Both fields start empty and have to pass isFilled.
  const form = useForm({ initial: { username: '', password: '' }, rules: { username: isFilled, password: isFilled } });
  // Serves as label, as placeholder and inside the error, where "Type a {label}." becomes "Type a
  // Username."
  const username = intl.formatMessage({
    id: 'suite-page-organization-settings-integrations-ezeep-account-username',
    defaultMessage: 'Username',
  });
  const password = intl.formatMessage({ defaultMessage: 'Password' });
  return (
    <ModalBodyColumn>
      <ModalBodyKeyboardAwareScrollView>
        <SectionGroup>
          <ListItemInputText
            {...form.input('username')}
            autoCapitalize="none"
            autoCorrect={false}
            autoFocus
            iconLeftNameAndroid="account-box"
            isBorderBottom
            label={username}
            placeholder={username}
            textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a {label}.' }, { label: username })}
          />
          <ListItemInputText
            {...form.input('password')}
            autoCapitalize="none"
            iconLeftNameAndroid="vpn-key"
            label={password}
            placeholder={password}
            textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a {label}.' }, { label: password })}
            type="password"
          />
        </SectionGroup>
      </ModalBodyKeyboardAwareScrollView>
      <FooterSubmit
        form={form}
        label={intl.formatMessage({ defaultMessage: 'Connect' })}
        onTap={() => form.submit(connect)}
      />
    </ModalBodyColumn>
  );
}
