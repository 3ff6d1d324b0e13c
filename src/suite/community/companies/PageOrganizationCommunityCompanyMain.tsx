/*
 * Shows one company of a location: its name and people to everybody, and to administrators also
 * its plan, its entries and the ways to edit or delete it. The page reads the company from the
 * store, while requests on opening and on reappearing keep it fresh. Deleting starts in the
 * administrators' part, which asks for confirmation and then calls back to the page. The page runs
 * the request and closes itself, so it is also the one to show that a deletion is under way.
 */
import { defineMessage, useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ButtonFullListItem } from '@/components/buttons/ButtonFullListItem';
import { ButtonsRowColumn } from '@/components/buttons/ButtonsRowColumn';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useAction } from '@/components/helpers/useAction';
import { deleteOnAndroid, editButton, menuButton, onAndroid } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { ScreenProps } from '@/navigation/table';
import { useReappeared, useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import type { RecordRequest } from '@/store/useRequest';
import { useRequest } from '@/store/useRequest';
import { getIsAdmin, getMembershipByOrganizationIdAndUserId } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { CompanyAbsent } from './CompanyAbsent';
import { CompanyHead } from './CompanyHead';
import { fetchCompanyDelete, fetchCompanyGet } from './requests';
import { SectionCompanyEntries } from './SectionCompanyEntries';
import { SectionCompanyMembers } from './SectionCompanyMembers';
import { SectionCompanyPlan } from './SectionCompanyPlan';
import { getCompanyById } from './selectors';
import type { Company } from './types';

/**
 * Shared by the menu in the navigation bar and the button at the foot of the page, so that both
 * read the same.
 */
const deleteWithMembers = defineMessage({
  id: 'suite-page-organization-community-company-main-action-delete-with-members',
  defaultMessage: 'Delete with members',
});

export default function PageOrganizationCommunityCompanyMain({
  companyId,
  organizationId,
}: ScreenProps<'PageOrganizationCommunityCompanyMain'>) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  // May be there at once from an earlier visit, or undefined until the request below has brought
  // it.
  const company = useAppSelector((state) => getCompanyById(state, companyId));
  const request = useRequest(fetchCompanyGet, { companyId });
  // Credits and bills may have changed on the pages above.
  useReappeared(() => {
    // A failed refresh is dropped on purpose: the company from the store can still be shown, and
    // without the catch the rejection would go unhandled.
    dispatch(fetchCompanyGet({ companyId })).catch(() => undefined);
  });
  // With true the company's members are deleted too, with false they stay at the location without
  // a company. A failed request throws before close, so the page stays open.
  const remove = useAction(async (isDeleteMembers: boolean) => {
    await dispatch(fetchCompanyDelete({ companyId, isDeleteMembers }));
    await close();
  });

  // Has to come before the check for the company. Once the deletion takes it out of the store, the
  // page would otherwise say that the company is absent until it has closed.
  if (remove.isRunning) return <PageBodyLoader />;
  // The viewer's role at this location says nothing of another one's companies.
  if (company?.organizationRef !== organizationId) return <CompanyAbsent request={request} />;
  // The company is certain to be defined here, since an undefined one has no organizationRef to
  // equal organizationId and was turned away above.
  if (isAdmin) return <CompanyForAdmin company={company} onDelete={remove.run} request={request} />;
  return (
    <PageBodySafeAreaScrollView>
      <CompanyHead company={company} request={request} />
      <SectionCompanyMembers company={company} request={request} />
    </PageBodySafeAreaScrollView>
  );
}

interface AdminProps {
  company: Company;
  /**
   * Expected to be called only after the person has confirmed; nothing further up asks again.
   */
  onDelete: (isDeleteMembers: boolean) => void;
  request: RecordRequest;
}

/** The same with everything that can be done to the company. */
function CompanyForAdmin({ company, onDelete, request }: AdminProps) {
  const intl = useIntl();
  const { openModal } = useScreen();
  // Being a component of its own lets this part use hooks that need a loaded company. In the page
  // itself they would have to follow the early returns, which React forbids.
  const organization = useOrganization(company.organizationRef);
  const ask = useDeletionQuestions(company, onDelete);
  // Both deletions are offered in one of two places: through the Android helpers in the navigation
  // bar, or as buttons at the foot on other platforms. Either way they go through the same
  // questions.
  return (
    <>
      <NavBarForPages
        rightButtons={[
          editButton('NAVBAR_BUTTON_COMMUNITY_COMPANY_MAIN_SETTINGS', () =>
            openModal('ModalOrganizationCommunityCompanySettings', { company, organization }),
          ),
          onAndroid(
            menuButton(
              'NAVBAR_BUTTON_COMMUNITY_COMPANY_MAIN_DELETE_WITH_MEMBERS',
              deleteWithMembers,
              ask.deleteWithMembers,
            ),
          ),
          deleteOnAndroid('NAVBAR_BUTTON_COMMUNITY_COMPANY_MAIN_DELETE', ask.deleteAlone),
        ]}
      />
      <PageBodySafeAreaScrollView>
        <CompanyHead company={company} request={request} />
        <SectionCompanyMembers company={company} isAdmin request={request} />
        <SectionCompanyPlan company={company} organization={organization} />
        <SectionCompanyEntries company={company} organization={organization} />
        {Platform.OS !== 'android' && (
          <SectionGroup>
            <ButtonsRowColumn>
              <ButtonFullListItem
                isDestructive
                label={intl.formatMessage({ defaultMessage: 'Delete' })}
                onTap={ask.deleteAlone}
                typeAndroid="outlined"
              />
              <ButtonFullListItem
                isDestructive
                label={intl.formatMessage(deleteWithMembers)}
                onTap={ask.deleteWithMembers}
                typeAndroid="outlined"
              />
            </ButtonsRowColumn>
          </SectionGroup>
        )}
      </PageBodySafeAreaScrollView>
    </>
  );
}

/**
 * Prepares both confirmations and returns the functions that ask them. Nothing is deleted by
 * calling these, only by the answer.
 */
function useDeletionQuestions({ id, organizationRef }: Company, onDelete: (isDeleteMembers: boolean) => void) {
  const intl = useIntl();
  // Compares the viewer's own company at this location with this one. A viewer without a
  // membership has undefined here, which never equals the id, and so gets the general text.
  const isOwn = useAppSelector(
    (state) => getMembershipByOrganizationIdAndUserId(state, organizationRef)?.companyRef === id,
  );
  const confirm = useConfirmation();
  const alone = {
    text: intl.formatMessage({
      id: 'alert-confirmation-organization-company-delete-text',
      defaultMessage: 'Are you sure you want to delete this company? This action is irreversible.',
    }),
    title: intl.formatMessage({
      id: 'alert-confirmation-organization-company-delete-title',
      defaultMessage: 'Delete Company',
    }),
  };
  // By default both questions have the same title, so the text has to make clear that people are
  // deleted as well.
  const withMembers = {
    text: isOwn
      ? intl.formatMessage({
          defaultMessage:
            'You are a member of this company yourself: you would lose your own membership and could no longer manage this location. This action is irreversible.',
        })
      : intl.formatMessage({
          id: 'alert-confirmation-organization-company-delete-with-members-text',
          defaultMessage:
            'Are you sure you want to delete the company together with its members? This action is irreversible.',
        }),
    title: intl.formatMessage({
      id: 'alert-confirmation-organization-company-delete-with-members-title',
      defaultMessage: 'Delete Company',
    }),
  };
  return {
    // The request hangs on the callback given to confirm. The flag is what separates the two:
    // false keeps the members, true deletes them.
    deleteAlone: () => confirm(alone, () => onDelete(false)),
    deleteWithMembers: () => confirm(withMembers, () => onDelete(true)),
  };
}
