import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { IntlProvider } from 'react-intl';
import { ListItemInputNumber } from '../list-items/ListItemInputNumber';
import { Field } from './Field';

test('a field says its name once: inside while it is empty, above its text otherwise', () => {
  render(<Field label="Title" onChange={jest.fn()} placeholder="Title" value="" />);
  const field = screen.getByLabelText('Title');
  expect(screen.queryByText('Title', { includeHiddenElements: true })).toBeNull();
  expect(field.props.placeholder).toBe('Title');
  fireEvent(field, 'focus');
  expect(screen.getByText('Title', { includeHiddenElements: true })).toBeTruthy();
  expect(field.props.placeholder).toBeUndefined();
});

function Price({ onChange }: { onChange: (price: string) => void }) {
  const [price, setPrice] = useState('1250.5');
  const change = (text: string) => {
    setPrice(text);
    onChange(text);
  };
  return <Field label="Price" onChange={change} type="number" value={price} />;
}

test.each([
  ['en', '1250.5', '2,500', '2500', '2500'],
  ['de', '1250,5', '2,500', '2.5', '2,5'],
  ['de', '1250,5', '1.250', '1250', '1250'],
  ['de', '1250,5', 'free', 'free', 'free'],
])(
  'in %s a price reads "%s"; "%s" means "%s" to the form and is written "%s"',
  (locale, shown, typed, plain, after) => {
    const onChange = jest.fn();
    render(
      <IntlProvider locale={locale}>
        <Price onChange={onChange} />
      </IntlProvider>,
    );
    const field = screen.getByLabelText('Price');
    expect(field.props.value).toBe(shown);
    fireEvent.changeText(field, typed);
    expect(onChange).toHaveBeenLastCalledWith(plain);
    expect(screen.getByLabelText('Price').props.value).toBe(typed);
    fireEvent(field, 'blur');
    expect(screen.getByLabelText('Price').props.value).toBe(after);
  },
);

function TaxRate() {
  const [rate, setRate] = useState(19);
  return <ListItemInputNumber label="Tax Rate" onChange={setRate} value={rate} />;
}

test('an emptied field for a number shows the nought that it counts as, once it is left', () => {
  render(
    <IntlProvider locale="en">
      <TaxRate />
    </IntlProvider>,
  );
  const field = screen.getByLabelText('Tax Rate');
  fireEvent.changeText(field, '');
  expect(field.props.value).toBe('');
  fireEvent(field, 'blur');
  expect(field.props.value).toBe('0');
});
