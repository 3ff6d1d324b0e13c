/*
 * Asks for a name and creates a company with it at the given location. The form passes the title
 * to the request, the reply brings the new company's id, and the caller gets that id through
 * onCreated once the modal is closing.
 */
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { createButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { isFilled } from '@/utils/checks';
import { CompanyNameField } from './CompanyNameField';
import { fetchCompanyCreate } from './requests';

interface Props {
  onCreated: (companyId: string) => void;
  organizationId: string;
}

export default function ModalOrganizationCommunityCompanyCreate({ onCreated, organizationId }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const form = useForm({ initial: { title: '' }, rules: { title: isFilled } });
  const create = () =>
    form.submit(async ({ title }) => {
      const { company } = await dispatch(fetchCompanyCreate({ company: { organizationRef: organizationId, title } }));
      // The id exists only in the reply, so the request is awaited first. If it fails, the await
      // throws, the modal isn't closed and onCreated isn't called.
      await close(() => onCreated(company.id));
    });
  return (
    <>
      <NavBarForModals rightButtons={[createButton('NAVBAR_BUTTON_COMPANY_CREATE_SAVE', create, form.canSubmit)]} />
      <ModalBodyScrollView>
        <CompanyNameField {...form.input('title')} autoFocus />
      </ModalBodyScrollView>
    </>
  );
}
