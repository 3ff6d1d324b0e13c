/*
 * Tests text inputs the way a person uses them: where a field's name stands, how numbers are read
 * and written in each language, and what an emptied number falls back to. Small wrapper components
 * keep the value in state, because the inputs are controlled and would not show the effect of a
 * change otherwise. The number tests type first and blur last, since the tidied text is expected
 * only after the blur.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { IntlProvider } from 'react-intl';
import { ListItemInputNumber } from '../list-items/ListItemInputNumber';
import { Field, type FieldProps } from './Field';

test('a field says its name once: inside while it is empty, above its text otherwise', () => {
  render(<Field label="Title" onChange={jest.fn()} placeholder="Title" value="" />);
  const field = screen.getByLabelText('Title');
  // The drawn label is `aria-hidden`, so without `includeHiddenElements` this query would find
  // nothing in either state and prove nothing.
  expect(screen.queryByText('Title', { includeHiddenElements: true })).toBeNull();
  expect(field.props.placeholder).toBe('Title');
  fireEvent(field, 'focus');
  expect(screen.getByText('Title', { includeHiddenElements: true })).toBeTruthy();
  expect(field.props.placeholder).toBeUndefined();
});

function Price({ initial, ...rest }: Pick<FieldProps, 'hasThousandths' | 'onChange'> & { initial: string }) {
  const [price, setPrice] = useState(initial);
  const change = (text: string) => {
    setPrice(text);
    rest.onChange(text);
  };
  return <Field {...rest} label="Price" onChange={change} type="number" value={price} />;
}

// In German "2,500" means 2500, but with `hasThousandths` the same text means 2.5. The last row
// expects three decimals without that flag, from a value that starts with three.
test.each([
  { initial: '1250.5', locale: 'en', plain: '2500', shown: '1250.5', typed: '2,500', written: '2500' },
  { initial: '1250.5', locale: 'de', plain: '2500', shown: '1250,5', typed: '2,500', written: '2500' },
  { initial: '0', locale: 'es', plain: '3500', shown: '0', typed: '03.500', written: '3500' },
  { initial: '1250.5', locale: 'de', plain: 'free', shown: '1250,5', typed: 'free', written: 'free' },
  { hasThousandths: true, initial: '0', locale: 'de', plain: '2.5', shown: '0', typed: '2,500', written: '2,5' },
  // Half an hour at 3.75 credits.
  { initial: '1.875', locale: 'de', plain: '1.876', shown: '1,875', typed: '1,876', written: '1,876' },
])(
  'in $locale a price reads "$shown"; "$typed" means "$plain" to the form and is written "$written"',
  ({ hasThousandths, initial, locale, plain, shown, typed, written }) => {
    const onChange = jest.fn();
    render(
      <IntlProvider locale={locale}>
        <Price hasThousandths={hasThousandths} initial={initial} onChange={onChange} />
      </IntlProvider>,
    );
    const field = screen.getByLabelText('Price');
    expect(field.props.value).toBe(shown);
    // Types one character more each time: "2", "2,", "2,5" and so on, so every half-finished
    // number also goes through the state of `Price`.
    for (const end of typed.split('').keys()) fireEvent.changeText(field, typed.slice(0, end + 1));
    expect(onChange).toHaveBeenLastCalledWith(plain);
    expect(screen.getByLabelText('Price').props.value).toBe(typed);
    fireEvent(field, 'blur');
    expect(screen.getByLabelText('Price').props.value).toBe(written);
  },
);

function TaxRate() {
  const [rate, setRate] = useState<number>();
  return <ListItemInputNumber label="Tax Rate" onChange={setRate} value={rate ?? 19} />;
}

test('a field for a number can be emptied, and shows what was there before if it is left like that', () => {
  render(
    <IntlProvider locale="en">
      <TaxRate />
    </IntlProvider>,
  );
  const field = screen.getByLabelText('Tax Rate');
  for (const text of ['1', '']) {
    fireEvent.changeText(field, text);
    expect(field.props.value).toBe(text);
  }
  // The loop typed "1" before it emptied the field, so 19 shows that the stored rate was cleared
  // and not left at 1.
  fireEvent(field, 'blur');
  expect(field.props.value).toBe('19');
  for (const text of ['7', '7.', '7.5', '7.5%']) fireEvent.changeText(field, text);
  fireEvent(field, 'blur');
  expect(field.props.value).toBe('7.5');
});
