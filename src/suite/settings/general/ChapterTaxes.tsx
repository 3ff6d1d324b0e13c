/*
 * Draws the tax part of the general settings: a main switch for taxEnabled and, while it is on,
 * the rate and the choice between inclusive and exclusive tax. The fields are bound through the
 * helpers of the settings, and values serves to word the help.
 */
import { useIntl } from 'react-intl';
import { SectionGroupSelect } from '@/components/sections/SectionGroupSelect';
import type { Settings } from '../OrganizationSettings';
import { Chapter } from './Chapter';
import { SectionPercentage } from './SectionPercentage';

export function ChapterTaxes({ input, select, toggle, values }: Settings) {
  const intl = useIntl();
  // The two choices stand for true and false, so each has a text of its own as key. The helper
  // text follows the current value, and a missing one reads as exclusive.
  return (
    <Chapter
      {...toggle('taxEnabled')}
      label={intl.formatMessage({ defaultMessage: 'Taxes' })}
      textHelper={intl.formatMessage({ defaultMessage: 'Enable taxes for prices and bills.' })}
    >
      <SectionPercentage
        {...input('taxRate', 0)}
        footer={intl.formatMessage({ defaultMessage: 'The tax rate applies to all prices and bills.' })}
        label={intl.formatMessage({ defaultMessage: 'Tax Rate' })}
      />
      <SectionGroupSelect
        {...select('taxIsInclusive')}
        items={[
          { key: 'TAX_INCLUSIVE_VALUE', label: intl.formatMessage({ defaultMessage: 'Inclusive' }), value: true },
          { key: 'TAX_EXCLUSIVE_VALUE', label: intl.formatMessage({ defaultMessage: 'Exclusive' }), value: false },
        ]}
        label={intl.formatMessage({ defaultMessage: 'Tax Options' })}
        modeAndroid="dialog"
        textHelper={
          values.taxIsInclusive
            ? intl.formatMessage({ defaultMessage: 'Inclusive tax is part of the price.' })
            : intl.formatMessage({ defaultMessage: 'Exclusive tax is applied on top of the price.' })
        }
      />
    </Chapter>
  );
}
