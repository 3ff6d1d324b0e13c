import { useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { ModalBodyColumn } from '@/components/bodies/ModalBodyScrollView';
import { PageBodyNoData } from '@/components/bodies/PageBodyNoData';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '@/components/buttons/ButtonsBigWrapper';
import { IllustrationStatusSuccessSvg } from '@/components/illustrations/IllustrationStatusSuccessSvg';
import { InputCode } from '@/components/inputs/InputCode';
import { useSentWork } from '@/components/nav-bars/ScreenFrame';
import { useScreen } from '@/navigation/useScreen';
import { getErrorTypeForSuite } from '@/store/error-texts';
import { EXCEPTION_USER_HAS_NO_PERMISSION } from '@/store/error-types';
import { FETCH_FAILURE_UNAUTHORIZED, isAnswerLost, toTypedError } from '@/store/errors';
import { useCodeForm } from '@/suite/account/sign-in/useCodeForm';
import type { Visit } from '../types';
import { IdleWatch } from './IdleWatch';

interface Props {
  organizationId: string;
  renderDone: (visit: Visit, wasDone: boolean) => { headline: string; text?: string };
  send: (visit: { code: string; organizationId: string }) => Promise<Visit>;
  /** The service says by this error that it was done before, and whose visit it is. */
  typeDone: string;
}

/** The tablet's own person may have left the team, or been signed out. */
const notAboutTheCode = new Set<unknown>([EXCEPTION_USER_HAS_NO_PERMISSION, FETCH_FAILURE_UNAUTHORIZED]);

/** A guest types the code of a visit, which is sent with its last digit; then the tablet greets them. */
export function VisitCodeStep({ organizationId, renderDone, send, typeDone }: Props) {
  const intl = useIntl();
  const { close } = useScreen();
  const [done, setDone] = useState<{ visit: Visit; wasDone: boolean }>();
  useSentWork(done !== undefined);
  const { error, input, isBusy } = useCodeForm((code) =>
    send({ code, organizationId }).then(
      (visit) => setDone({ visit, wasDone: false }),
      (thrown) => {
        const { fields, type } = toTypedError(thrown);
        if (type !== typeDone || !fields.visit) throw thrown;
        setDone({ visit: fields.visit as Visit, wasDone: true });
      },
    ),
  );

  const label = intl.formatMessage({ defaultMessage: 'Code' });
  // A guest with the right code mustn't read that it is wrong.
  const isTold = isAnswerLost(error) || notAboutTheCode.has(error?.type);
  const textError = isTold
    ? getErrorTypeForSuite(error ?? {}, intl)
    : intl.formatMessage({ defaultMessage: 'Type a valid {label}.' }, { label });
  return (
    <IdleWatch isBusy={isBusy} onIdle={close} typed={input.value}>
      {done ? (
        <PageBodyNoData
          button={
            <ButtonsBigWrapper>
              <ButtonBigPrimary label={intl.formatMessage({ defaultMessage: 'Done' })} onTap={() => close()} />
            </ButtonsBigWrapper>
          }
          image={<IllustrationStatusSuccessSvg />}
          isNews
          {...renderDone(done.visit, done.wasDone)}
        />
      ) : (
        <ModalBodyColumn>
          <View style={styles.middle}>
            <InputCode {...input} autoFocus isBig label={label} textError={textError} />
          </View>
        </ModalBodyColumn>
      )}
    </IdleWatch>
  );
}

const styles = StyleSheet.create({
  // The middle of the whole card, with its bar.
  middle: { flex: 1, justifyContent: 'center', paddingBottom: 48 },
});
