/*
 * Puts together the page of general settings: language and timezone, currency, credits, billing
 * and taxes. OrganizationSettings calls the function given as its child with one settings object,
 * and the sections bind their fields through its helpers. The currency is the exception: it gets
 * just its code and can't be changed here.
 */
import { useIntl } from 'react-intl';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { ScreenProps } from '@/navigation/table';
import { SupportLink } from '@/suite/messaging/SupportLink';
import { localeItems, timezoneItems } from '@/suite/organizations/locale-items';
import { getCurrencyName } from '@/suite/payments/currencies';
import { OrganizationSettings, type Settings } from '../OrganizationSettings';
import { ChapterBilling } from './ChapterBilling';
import { ChapterCredits } from './ChapterCredits';
import { ChapterTaxes } from './ChapterTaxes';

/**
 * Kept outside the component, so OrganizationSettings gets the same object on each render.
 */
const defaults = { bankDetails: '', billingAddress: '', chargeCardEnabled: false, taxIsInclusive: false };

/**
 * The sections get the whole settings object, so values and helpers come from one place and a
 * section holds no copy of its own.
 */
export default function PageOrganizationSettingsGeneral(props: ScreenProps<'PageOrganizationSettingsGeneral'>) {
  return (
    <OrganizationSettings {...props} defaults={defaults}>
      {(settings) => (
        <>
          <SectionLocale {...settings} />
          <SectionCurrency currencyCode={settings.values.currencyCode} />
          <ChapterCredits {...settings} />
          <ChapterBilling {...settings} />
          <ChapterTaxes {...settings} />
        </>
      )}
    </OrganizationSettings>
  );
}

/**
 * Both rows sit in one group, which is why the first alone has a border below it. The timezones
 * come with a search bar.
 */
function SectionLocale({ select }: Settings) {
  const intl = useIntl();
  return (
    <SectionGroup>
      <ListItemSelect
        {...select('locale')}
        iconLeftNameAndroid="language"
        isBorderBottom
        items={localeItems}
        label={intl.formatMessage({ defaultMessage: 'Language' })}
        modeAndroid="dialog"
      />
      <ListItemSelect
        {...select('timezoneId')}
        iconLeftNameAndroid="access-time"
        isSearchBar
        items={timezoneItems}
        label={intl.formatMessage({ defaultMessage: 'Timezone' })}
      />
    </SectionGroup>
  );
}

/** Everything that was ever paid is in it, so only the service's own people can change it. */
function SectionCurrency({ currencyCode }: { currencyCode: string }) {
  const intl = useIntl();
  // With an element among its values, formatMessage gives back a list of texts and elements, and
  // React asks for a key on elements in a list.
  const contactSupport = (
    <SupportLink key="support">{intl.formatMessage({ defaultMessage: 'contact support' })}</SupportLink>
  );
  // The link is a value of the sentence and not appended to it, so a translation can put it where
  // its grammar needs it.
  return (
    <SectionGroup
      footer={intl.formatMessage({ defaultMessage: 'To change currency, {contactSupport}.' }, { contactSupport })}
    >
      <ListItemLabelValue
        iconLeftNameAndroid="account-balance"
        label={intl.formatMessage({ defaultMessage: 'Currency' })}
        value={getCurrencyName(currencyCode, intl)}
      />
    </SectionGroup>
  );
}
