/*
 * Opens the option form on a new option with default prices.
 */
import { useState } from 'react';
import { type OptionModalProps, ServiceOptionForm } from './ServiceOptionForm';
import { createServiceOption } from './values';

export default function ModalOrganizationServiceOptionCreate(props: OptionModalProps) {
  // Passed uncalled, so React runs it once and the option keeps its id across renders.
  const [option] = useState(createServiceOption);
  return <ServiceOptionForm {...props} buttonId="NAVBAR_BUTTON_SERVICE_OPTION_CREATE_SAVE" isNew option={option} />;
}
