/*
 * Fetches a bill's PDF on a tap and opens it under the bill's title, with the button disabled
 * until that has ended.
 */
import { useIntl } from 'react-intl';
import { ButtonFilledTonalAndroid } from '@/components/buttons/MaterialButtons';
import { useAction } from '@/components/helpers/useAction';
import { openPdf } from '@/platform/pdf';
import { fetchBillPdf } from './requests';
import type { Bill } from './types';

/** The bill as a document. */
export function ButtonBillPdf({ bill: { id, title } }: { bill: Bill }) {
  const intl = useIntl();
  // The fetch is passed as a function, so nothing is asked of the service before openPdf calls it.
  const open = useAction(() => openPdf({ fetchDocument: () => fetchBillPdf({ billId: id }), fileName: title }));
  return (
    <ButtonFilledTonalAndroid
      isDisabled={open.isRunning}
      isLoading={open.isRunning}
      label={intl.formatMessage({ defaultMessage: 'View PDF' })}
      onTap={() => open.run()}
    />
  );
}
