import { plain } from '@/store/request';

/** The numbers that the network can send from. */
export const fetchTwilioPhoneNumbersGet = plain({
  path: '/integrations/twilio/v1.0/phone_numbers',
  list: 'phoneNumbers',
  query: ({ networkId }: { networkId: string }) => ({ networkRef: networkId }),
  answer: ({ phoneNumbers }: { phoneNumbers: string[] }) =>
    phoneNumbers.map((number) => ({ id: number, name: number })),
});
