/*
 * Assembles the form in which an offer is created or edited, from the bar with its single button
 * down to the access settings. It holds no state: the caller owns the form, and each section reads
 * and changes the same form object. The presence of an offer chooses between saving and creating,
 * and the ordering decides whether the confirmation section appears.
 */
import type { ReactNode } from 'react';
import type { TypedMessageDescriptor } from 'react-intl';
import { ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { createButton, saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import type { RecordRequest } from '@/store/useRequest';
import type { Category, Offer } from '../types';
import { SectionAccess } from './SectionAccess';
import { SectionCategory } from './SectionCategory';
import { SectionConfirmation } from './SectionConfirmation';
import { type OfferFormState, SectionOffer } from './SectionOffer';
import type { Ordering } from './values';

/**
 * The sections each ask for a few of these keys, so the whole record can be passed to them
 * unchanged.
 */
export type OfferFormTexts = Record<
  | 'access'
  | 'category'
  | 'emailOrganization'
  | 'emailProvider'
  | 'featured'
  | 'featuredHint'
  | 'locationsEmpty'
  | 'locationsHint',
  TypedMessageDescriptor
>;

interface Props {
  buttonIds: Record<'create' | 'save', string>;
  categories: readonly Category[];
  /** What loads them. */
  categoriesRequest: RecordRequest;
  /** How members get what is offered. */
  children: ReactNode;
  /**
   * Adds canSubmit to what the sections use, because only the button in the bar needs it.
   */
  form: OfferFormState & { canSubmit: boolean };
  kind: 'benefit' | 'service';
  /** Without it a new one is made. */
  offer?: Offer;
  /**
   * Called by both buttons, so the caller has to tell creating from saving itself.
   */
  onSave: () => void;
  /**
   * Has to match what the form's rules are given: getOfferRules checks the e-mail addresses only
   * for orders in the app, which is also when their section shows.
   */
  ordering: Ordering;
  organizationId: string;
  /** Stands under the title. */
  subtitle?: ReactNode;
  texts: OfferFormTexts;
}

/** Everything that administrators decide about a benefit or a product. */
export function OfferForm(props: Props) {
  const { buttonIds, categories, children, form, offer, onSave, ordering, organizationId, texts } = props;
  return (
    <>
      <NavBarForModals
        rightButtons={[
          offer
            ? saveButton(buttonIds.save, onSave, form.canSubmit)
            : createButton(buttonIds.create, onSave, form.canSubmit),
        ]}
      />
      <ModalBodyKeyboardAwareScrollView>
        <SectionOffer form={form} kind={props.kind} offer={offer}>
          {props.subtitle}
        </SectionOffer>
        <SectionCategory categories={categories} form={form} request={props.categoriesRequest} texts={texts} />
        {children}
        {ordering.isInApp && <SectionConfirmation form={form} texts={texts} />}
        <SectionAccess form={form} organizationId={organizationId} texts={texts} />
      </ModalBodyKeyboardAwareScrollView>
    </>
  );
}
