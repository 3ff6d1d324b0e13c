/*
 * Shows a form for a new location of the current network and creates it on Save. The form starts
 * from the presets in the store, so often just the name has to be typed, and the rule on `title`
 * is the one that Save waits for. A submit sends the values together with the network's id, then
 * reports success and closes the modal.
 */
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { alertSuccess } from '@/components/feedback/alerts';
import { useForm } from '@/components/helpers/useForm';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { createButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { localeItems, timezoneItems } from '@/suite/organizations/locale-items';
import { NameField } from '@/suite/organizations/NameField';
import { fetchOrganizationCreate } from '@/suite/organizations/requests';
import { getNetworkId, getOrganizationPresets } from '@/suite/organizations/selectors';
import { CURRENCY_LIST, getCurrencyLabel } from '@/suite/payments/currencies';
import { isFilled } from '@/utils/checks';

export default function ModalOrganizationCreate() {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  // The id isn't a form value: it is read from the store at each render and joins the values when
  // they are sent.
  const networkRef = useAppSelector(getNetworkId) ?? '';
  const presets = useAppSelector(getOrganizationPresets);
  // Each choice falls through `??`, which skips null and undefined alone. Without a preset
  // currency the first entry of `CURRENCY_LIST` is taken, and `?.` keeps an empty list from
  // throwing. The language falls back to the one the app is shown in, not to the first item.
  const form = useForm({
    initial: {
      currencyCode: presets.currencyCode ?? CURRENCY_LIST[0]?.code ?? '',
      locale: presets.locale ?? intl.locale,
      timezoneId: presets.timezoneId ?? timezoneItems[0]?.value ?? '',
      title: '',
    },
    rules: { title: isFilled },
  });
  const create = () =>
    form.submit(async (values) => {
      // The steps after this one wait for the request. If the dispatch rejects, neither the
      // success message nor `close` is reached, and the modal stays open with what was typed.
      await dispatch(fetchOrganizationCreate({ organization: { ...values, networkRef } }));
      alertSuccess({ text: intl.formatMessage({ defaultMessage: 'Location is added successfully.' }) });
      await close();
    });
  // The currency list is mapped at each render because its labels depend on `intl`. The code
  // serves as both key and value, so codes in `CURRENCY_LIST` must be unique.
  return (
    <>
      <NavBarForModals
        rightButtons={[createButton('NAVBAR_BUTTON_ORGANIZATION_CREATE_SAVE', create, form.canSubmit)]}
      />
      <ModalBodyScrollView>
        <SectionGroup>
          <NameField {...form.input('title')} autoFocus />
          <ListItemSelect
            {...form.select('locale')}
            iconLeftNameAndroid="language"
            isBorderBottom
            items={localeItems}
            label={intl.formatMessage({ defaultMessage: 'Language' })}
          />
          <ListItemSelect
            {...form.select('timezoneId')}
            iconLeftNameAndroid="access-time"
            isBorderBottom
            isSearchBar
            items={timezoneItems}
            label={intl.formatMessage({ defaultMessage: 'Timezone' })}
          />
          <ListItemSelect
            {...form.select('currencyCode')}
            iconLeftNameAndroid="account-balance"
            isSearchBar
            items={CURRENCY_LIST.map(({ code }) => ({ key: code, label: getCurrencyLabel(code, intl), value: code }))}
            label={intl.formatMessage({ defaultMessage: 'Currency' })}
          />
        </SectionGroup>
      </ModalBodyScrollView>
    </>
  );
}
