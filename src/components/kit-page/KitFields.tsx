/*
 * Lays out text, number, phone, code, select and switch inputs in valid, invalid, disabled and
 * long-label states. Fields bound to state in KitFields redraw with what is typed, and the Input
 * helper does the same for rows of the New Member group by holding its own text. The rest get a
 * constant value and the do-nothing ignore handler, so the value passed to them stays the same
 * whatever is typed.
 */
import { useState } from 'react';
import { InputCode } from '../inputs/InputCode';
import { InputPhoneNumber } from '../inputs/InputPhoneNumber';
import { ListItemInputNumber } from '../list-items/ListItemInputNumber';
import { ListItemInputLink, ListItemInputText } from '../list-items/ListItemInputText';
import { SectionGroup } from '../sections/SectionGroup';
import {
  SectionGroupInputEmail,
  SectionGroupInputText,
  SectionGroupInputTextarea,
} from '../sections/SectionGroupInputText';
import { SectionGroupSelect } from '../sections/SectionGroupSelect';
import { SectionGroupSwitch } from '../sections/SectionGroupSwitch';
import { ignore, KitSection, longLabel } from './KitSection';

/** A field that keeps what is typed into it. */
function Input({
  value = '',
  ...rest
}: Omit<Parameters<typeof ListItemInputText>[0], 'onChange' | 'value'> & { value?: string }) {
  // The prop seeds the state on the first render alone: Company starts as "Northlight Studio", the
  // rows without a value as an empty string. A later change of the prop would not replace the
  // text.
  const [text, setText] = useState(value);
  // Spread first, so that nothing in rest can replace the state-bound value and handler.
  return <ListItemInputText {...rest} onChange={setText} value={text} />;
}

export function KitFields() {
  const [isOn, setIsOn] = useState(true);
  // Kept as a string, so a leading zero survives.
  const [code, setCode] = useState('204');
  // The letters make the first render invalid: '18.oo' includes an 'o', so isValid is false. Once
  // both are gone, as in 18.00, the field turns valid; the check looks for a lowercase o and is no
  // general number check.
  const [price, setPrice] = useState('18.oo');
  // The newline escape makes the textarea open with two lines.
  const [details, setDetails] = useState('Northlight Studio GmbH\nMühlenstraße 14, 10243 Berlin');
  return (
    <KitSection title="Fields and one-row groups">
      <SectionGroupSwitch
        isChecked={isOn}
        isModeButtonAndroid
        label="Rooms"
        onChange={setIsOn}
        textHelper="Members can book rooms."
      />
      <SectionGroupInputText
        isPaddingLeftAndroid
        isValid={!price.includes('o')}
        label="Price, EUR"
        onChange={setPrice}
        textErrorAndroid="Type a valid amount."
        type="number"
        value={price}
      />
      <SectionGroupInputTextarea
        header="Billing"
        label="Billing Details"
        onChange={setDetails}
        placeholder="Billing Details"
        textHelper="Indicate company name, address, and any other legal information to appear on bills."
        value={details}
      />
      <SectionGroupInputEmail
        footer="Additional email to send bills and receipts in addition to company managers."
        iconLeftNameAndroid="email"
        onChange={ignore}
        value="accounts@northlight.example"
      />
      <SectionGroup header="New Member">
        <Input isBorderBottom isRequired label="First Name" />
        <Input isBorderBottom placeholder="Last Name" />
        <Input isBorderBottom label="Password" type="password" />
        <ListItemInputLink isBorderBottom label="Website" onChange={ignore} value="https://northlight.example" />
        <ListItemInputNumber isBorderBottom label={longLabel} onChange={ignore} value={12.5} />
        <Input isDisabled label="Company" value="Northlight Studio" />
      </SectionGroup>
      <InputPhoneNumber isValid={false} onChange={ignore} value="600 100 200" />
      <SectionGroupInputTextarea
        isDisabled
        isPaddingLeftAndroid
        label="Comment"
        numberOfLines={1}
        onChange={ignore}
        value={longLabel}
      />
      <InputCode label="Code" onChange={setCode} value={code} />
      <InputCode
        isValid={false}
        label="Code"
        onChange={ignore}
        textError="The code is invalid."
        textHelper="The code was sent to your email."
        value="123456"
      />
      <SectionGroupSelect
        items={[{ key: 'month', label: '1 month', value: 'month' }]}
        label="Book Ahead"
        onChange={ignore}
        selected="month"
        textHelper="Members will be able to book ahead up to the selected period above."
      />
    </KitSection>
  );
}
