import { useState } from 'react';
import {
  ListItemInputLink,
  ListItemInputNumber,
  ListItemInputText,
  SectionGroup,
  SectionGroupInputEmail,
  SectionGroupInputText,
  SectionGroupInputTextarea,
  SectionGroupSelect,
  SectionGroupSwitch,
} from '..';
import { ignore, KitSection, longLabel } from './KitSection';

export function KitFields() {
  const [isOn, setIsOn] = useState(true);
  const [text, setText] = useState('');
  const [price, setPrice] = useState('18.oo');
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
        <ListItemInputText isBorderBottom isRequired label="First Name" onChange={setText} value={text} />
        <ListItemInputText isBorderBottom onChange={setText} placeholder="Last Name" value={text} />
        <ListItemInputText isBorderBottom label="Password" onChange={setText} type="password" value={text} />
        <ListItemInputLink isBorderBottom label="Website" onChange={ignore} value="https://northlight.example" />
        <ListItemInputNumber isBorderBottom label={longLabel} onChange={ignore} value={12.5} />
        <ListItemInputText isDisabled label="Company" onChange={ignore} value="Northlight Studio" />
      </SectionGroup>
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
