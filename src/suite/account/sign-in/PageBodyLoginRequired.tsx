import { useIntl } from 'react-intl';
import { PageBodyNoData } from '@/components/bodies/PageBodyNoData';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '@/components/buttons/ButtonsBigWrapper';
import { useScreen } from '@/navigation/useScreen';

/** Stands in place of what only signed-in people can use. */
export function PageBodyLoginRequired() {
  const intl = useIntl();
  const { openModal } = useScreen();
  return (
    <PageBodyNoData
      button={
        <ButtonsBigWrapper>
          <ButtonBigPrimary
            label={intl.formatMessage({ defaultMessage: 'Log In' })}
            onTap={() => openModal('ModalAuthPopup')}
          />
        </ButtonsBigWrapper>
      }
      text={intl.formatMessage({ defaultMessage: 'Please authenticate to access the page.' })}
      title={intl.formatMessage({ defaultMessage: 'Log In Required' })}
    />
  );
}
