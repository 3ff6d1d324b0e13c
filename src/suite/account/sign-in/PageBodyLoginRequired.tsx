import { useIntl } from 'react-intl';
import { ButtonBigPrimary, ButtonsBigWrapper, PageBodyNoData } from '../../../components';
import { useScreen } from '../../../navigation/useScreen';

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
