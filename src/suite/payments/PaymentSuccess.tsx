import { useIntl } from 'react-intl';
import { PageBodyNoData } from '@/components/bodies/PageBodyNoData';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '@/components/buttons/ButtonsBigWrapper';
import { Celebration } from '@/components/illustrations/Celebration';
import { useSentWork } from '@/components/nav-bars/ScreenFrame';

interface Props {
  /** While the tap on "Done" does its work. */
  isClosing?: boolean;
  onDone: () => void;
  text?: string;
  title: string;
}

/** Stands in place of a form when something was paid or booked. */
export function PaymentSuccess({ isClosing, onDone, text, title }: Props) {
  const intl = useIntl();
  useSentWork();
  return (
    <PageBodyNoData
      button={
        <ButtonsBigWrapper>
          <ButtonBigPrimary
            isLoading={isClosing}
            label={intl.formatMessage({ defaultMessage: 'Done' })}
            onTap={onDone}
          />
        </ButtonsBigWrapper>
      }
      headline={title}
      image={<Celebration />}
      isNews
      text={text}
    />
  );
}
