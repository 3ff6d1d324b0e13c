import { useIntl } from 'react-intl';
import { PageBodyNoData } from '@/components/bodies/PageBodyNoData';
import { ButtonBigSecondary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '@/components/buttons/ButtonsBigWrapper';
import { IllustrationStatusFailureSvg } from '@/components/illustrations/IllustrationStatusSuccessSvg';
import { useScreen } from '@/navigation/useScreen';

interface Props {
  /** Where the page itself goes on, rather than closing. */
  onReturn?: () => void;
  /** Why nothing was paid. */
  text: string;
  title?: string;
}

/** Stands in place of a page or a form whose payment has failed, and leads back. */
export function PaymentFailure({ onReturn, text, title }: Props) {
  const intl = useIntl();
  const { close } = useScreen();
  return (
    <PageBodyNoData
      button={
        <ButtonsBigWrapper>
          <ButtonBigSecondary
            label={intl.formatMessage({ defaultMessage: 'Go Back' })}
            onTap={() => (onReturn ? onReturn() : close())}
          />
        </ButtonsBigWrapper>
      }
      image={<IllustrationStatusFailureSvg />}
      isNews
      text={text}
      title={title ?? intl.formatMessage({ defaultMessage: 'Payment Failed' })}
    />
  );
}
