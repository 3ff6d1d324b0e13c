/*
 * Lays out the page of one offer, with the bar on top and a scrolling body that callers extend
 * through `children` and `footer`. The offer comes from the caller, and `request` matters only
 * while there is none. Deleting and sharing each have a hook whose running state disables the
 * matching buttons. Texts, ids and the link's target are passed in, so that benefits and products
 * can share the layout.
 */
import type { ReactNode } from 'react';
import { type TypedMessageDescriptor, useIntl } from 'react-intl';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { ScrollViewRefreshable } from '@/components/bodies/PageBodySafeAreaScrollView';
import { PageBodySafeAreaViewColumn } from '@/components/bodies/PageBodySafeAreaViewColumn';
import { ButtonsFooterWrapper } from '@/components/buttons/ButtonsFooterWrapper';
import { useShareLink } from '@/components/feedback/useShareLink';
import { deleteInMenu, editInMenu, shareButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { SectionRecord } from '@/components/sections/SectionRecord';
import { TextDescription } from '@/components/texts/TextDescription';
import type { fetchDynamicLinkGet } from '@/store/requests';
import type { RecordRequest } from '@/store/useRequest';
import { NoAccess } from '@/suite/account/NoAccess';
import { RecordAbsent } from '@/suite/account/RecordAbsent';
import { useRecordDeletion } from '@/suite/organizations/useRecordDeletion';
import type { Offer } from './types';

interface Props {
  buttonIds: Record<'delete' | 'edit' | 'share', string>;
  /** What stands under the description. */
  children?: ReactNode;
  /**
   * Called by the description with the wanted locale; the offer's own locale is handed over beside
   * it.
   */
  fetchTranslationGet: (locale: string) => Promise<{ text: string }>;
  /** The button that the page is for. */
  footer?: ReactNode;
  hasAccess: boolean;
  isAdmin: boolean;
  /**
   * Taken from the request's own parameters, so that the two types can't drift apart.
   */
  linkTarget: Parameters<typeof fetchDynamicLinkGet>[0];
  offer: Offer | undefined;
  onDelete: () => Promise<unknown>;
  onEdit: () => void;
  onShare: () => void;
  request: RecordRequest;
  texts: Record<'deleteText' | 'deleteTitle' | 'failed' | 'missing' | 'share', TypedMessageDescriptor>;
}

/** The page of one benefit or product. */
export function OfferDetails(props: Props) {
  const { buttonIds, hasAccess, isAdmin, linkTarget, offer, onDelete, onEdit, request, texts } = props;
  const intl = useIntl();
  const share = useShareLink();
  // Only `deletion.ask` is given to the bar, so a tap leads to the question with these texts and
  // not straight to `onDelete`.
  const deletion = useRecordDeletion(
    { text: intl.formatMessage(texts.deleteText), title: intl.formatMessage(texts.deleteTitle) },
    onDelete,
  );
  // Tells the caller of the tap first, then starts the sharing without waiting for it;
  // `share.isRunning` disables the button meanwhile.
  const shareOffer = () => {
    props.onShare();
    void share.run(intl.formatMessage(texts.share), linkTarget);
  };

  const renderBody = () => {
    // Ahead of the check for the offer, which may leave the store during the deletion and would
    // then be reported as missing.
    if (deletion.isRunning) return <PageBodyLoader />;
    // An offer that is held is shown whatever the request's state; without one, `RecordAbsent`
    // gets the request and the texts for both outcomes, failed and missing.
    if (!offer) {
      return (
        <RecordAbsent
          request={request}
          textFailed={intl.formatMessage(texts.failed)}
          textMissing={intl.formatMessage(texts.missing)}
        />
      );
    }
    // Access is judged only once there is an offer, so a missing one is reported as such to
    // everybody. The spread hands over more than `OfferBody` takes; the later `offer` replaces the
    // one that could be undefined.
    return hasAccess ? <OfferBody {...props} offer={offer} /> : <NoAccess />;
  };
  // No offer, no buttons. Sharing is there for everyone, deleting and editing for administrators.
  return (
    <>
      <NavBarForPages
        rightButtons={
          offer !== undefined && [
            shareButton(buttonIds.share, shareOffer, !share.isRunning),
            isAdmin && deleteInMenu(buttonIds.delete, deletion.ask, !deletion.isRunning),
            isAdmin && editInMenu(buttonIds.edit, onEdit, !deletion.isRunning),
          ]
        }
      />
      {renderBody()}
    </>
  );
}

/**
 * The offer is required here, so the body needs no check of its own.
 */
type BodyProps = Pick<Props, 'children' | 'fetchTranslationGet' | 'footer'> & { offer: Offer };

function OfferBody({ children, fetchTranslationGet, footer, offer }: BodyProps) {
  // The footer stays below the scroll view and doesn't move with it. Without one the scroll view
  // is last in the column, which `endsInScroll` tells the wrapper. The description is large only
  // where no `children` follow it.
  return (
    <PageBodySafeAreaViewColumn endsInScroll={!footer}>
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
