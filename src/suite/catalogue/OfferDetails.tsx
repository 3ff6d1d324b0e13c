import type { ReactNode } from 'react';
import { type TypedMessageDescriptor, useIntl } from 'react-intl';
import { PageBodyLoader } from '../../components/bodies/PageBodyLoader';
import { ScrollViewRefreshable } from '../../components/bodies/PageBodySafeAreaScrollView';
import { PageBodySafeAreaViewColumn } from '../../components/bodies/PageBodySafeAreaViewColumn';
import { ButtonsFooterWrapper } from '../../components/buttons/ButtonsFooterWrapper';
import { useConfirmation } from '../../components/feedback/useConfirmation';
import { useShareLink } from '../../components/feedback/useShareLink';
import { useAction } from '../../components/helpers/useAction';
import { deleteInMenu, editInMenu, shareButton } from '../../components/nav-bars/bar-buttons';
import { NavBarForPages } from '../../components/nav-bars/NavBarForPages';
import { SectionRecord } from '../../components/sections/SectionRecord';
import { TextDescription } from '../../components/texts/TextDescription';
import { useScreen } from '../../navigation/useScreen';
import type { fetchDynamicLinkGet } from '../../store/requests';
import { NoAccess } from '../account/NoAccess';
import { RecordAbsent, type RecordRequest } from '../organizations/RecordAbsent';
import type { Offer } from './types';

interface Props {
  buttonIds: Record<'delete' | 'edit' | 'share', string>;
  /** What stands under the description. */
  children?: ReactNode;
  fetchTranslationGet: (locale: string) => Promise<{ text: string }>;
  /** The button that the page is for. */
  footer?: ReactNode;
  hasAccess: boolean;
  /** Whether the person may use the feature at all. */
  hasFeatureAccess: boolean;
  isAdmin: boolean;
  linkTarget: Parameters<typeof fetchDynamicLinkGet>[0];
  offer: Offer | undefined;
  onDelete: () => Promise<unknown>;
  onEdit: () => void;
  onShare: () => void;
  request: RecordRequest;
  texts: Record<'deleteText' | 'deleteTitle' | 'failed' | 'missing' | 'share', TypedMessageDescriptor> & {
    /** In place of the words for a page without permission. */
    noFeatureAccess?: TypedMessageDescriptor;
  };
  typeMissing: string;
}

/** The page of one benefit or product. */
export function OfferDetails(props: Props) {
  const { buttonIds, hasAccess, hasFeatureAccess, isAdmin, linkTarget, offer, onDelete, onEdit, request, texts } =
    props;
  const intl = useIntl();
  const confirm = useConfirmation();
  const { close } = useScreen();
  const share = useShareLink();
  const remove = useAction(async () => {
    await onDelete();
    await close();
  });
  const askToDelete = () =>
    confirm({ text: intl.formatMessage(texts.deleteText), title: intl.formatMessage(texts.deleteTitle) }, remove.run);
  const shareOffer = () => {
    props.onShare();
    void share.run(intl.formatMessage(texts.share), linkTarget);
  };

  const renderBody = () => {
    if (!hasFeatureAccess)
      return <NoAccess text={texts.noFeatureAccess && intl.formatMessage(texts.noFeatureAccess)} />;
    if (remove.isRunning) return <PageBodyLoader />;
    if (!offer) {
      return (
        <RecordAbsent
          request={request}
          textFailed={intl.formatMessage(texts.failed)}
          textMissing={intl.formatMessage(texts.missing)}
          typeMissing={props.typeMissing}
        />
      );
    }
    return hasAccess ? <OfferBody {...props} offer={offer} /> : <NoAccess />;
  };
  return (
    <>
      <NavBarForPages
        rightButtons={
          hasFeatureAccess &&
          offer !== undefined && [
            shareButton(buttonIds.share, shareOffer, !share.isRunning),
            isAdmin && deleteInMenu(buttonIds.delete, askToDelete, !remove.isRunning),
            isAdmin && editInMenu(buttonIds.edit, onEdit, !remove.isRunning),
          ]
        }
      />
      {renderBody()}
    </>
  );
}

type BodyProps = Pick<Props, 'children' | 'fetchTranslationGet' | 'footer'> & { offer: Offer };

function OfferBody({ children, fetchTranslationGet, footer, offer }: BodyProps) {
  return (
    <PageBodySafeAreaViewColumn>
      <ScrollViewRefreshable>
        <SectionRecord id={offer.id} kind="offer" title={offer.title} url={offer.coverUrl}>
          <TextDescription fetchTranslationGet={fetchTranslationGet} isLarge={!children} locale={offer.locale}>
            {offer.description}
          </TextDescription>
        </SectionRecord>
        {children}
      </ScrollViewRefreshable>
      {footer && <ButtonsFooterWrapper>{footer}</ButtonsFooterWrapper>}
    </PageBodySafeAreaViewColumn>
  );
}
