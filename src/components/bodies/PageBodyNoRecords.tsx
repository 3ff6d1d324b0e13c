import { useIntl } from 'react-intl';
import { getErrorTypeForSuite } from '@/store/error-texts';
import type { RecordRequest } from '@/store/useRequest';
import type { RefreshProps } from '../base/Body';
import { ButtonBigPrimary } from '../buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '../buttons/ButtonsBigWrapper';
import { PageBodyError } from './PageBodyError';
import { PageBodyLoader } from './PageBodyLoader';
import { PageBodyNoData } from './PageBodyNoData';

interface Props {
  /** Makes the first record, for those who may. */
  button?: { label: string; onTap: () => void } | false;
  request: RecordRequest & Pick<RefreshProps, 'onRefresh'>;
  text?: string;
  /** Says that they couldn't be loaded; without it, why. */
  textFailed?: string;
  title: string;
}

/** Stands in place of a list that has nothing to show, and says whether that is for now, for a failure or for good. */
export function PageBodyNoRecords({ button, request, text, textFailed, title }: Props) {
  const intl = useIntl();
  const { error, isLoading, isRefreshing, onRefresh, refresh } = request;
  if (isLoading || isRefreshing) return <PageBodyLoader />;
  if (error) return <PageBodyError onRetry={refresh} text={textFailed ?? getErrorTypeForSuite(error, intl)} />;
  return (
    <PageBodyNoData
      button={
        button && (
          <ButtonsBigWrapper>
            <ButtonBigPrimary {...button} />
          </ButtonsBigWrapper>
        )
      }
      onRefresh={onRefresh}
      text={text}
      title={title}
    />
  );
}
