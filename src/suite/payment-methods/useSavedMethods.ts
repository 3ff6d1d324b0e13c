import { useState } from 'react';
import { useAction } from '@/components/helpers/useAction';
import { useRequest } from '@/store/useRequest';
import type { PaymentMethod, PaymentMethodLists } from '@/suite/payments/types';
import { fetchPaymentMethodSetupDelete } from './requests';

/** What differs between a member's methods and a company's. */
export interface MethodsOwner<Scope> {
  companyRef?: string;
  fetchLists: (scope: Scope) => Promise<PaymentMethodLists>;
  organizationRef: string;
  remove: (paymentMethodId: string) => Promise<void>;
  /** Whose lists to ask for. */
  scope: Scope;
  /** Absent for people who have no place of their own at the location. */
  setDefault?: (paymentMethodId: string) => Promise<void>;
}

const nothing: PaymentMethodLists = { paymentMethodSetups: [], paymentMethods: [] };

/** Saved cards and accounts, those still being added, and what can be done to them. */
export function useSavedMethods<Scope extends object>(owner: MethodsOwner<Scope>) {
  const request = useRequest(owner.fetchLists, owner.scope);
  const { answer, error, isLoading } = request;
  // What has become of the answer since.
  const [later, setLater] = useState<PaymentMethodLists>();
  const change = (edit: (lists: PaymentMethodLists) => Partial<PaymentMethodLists>) =>
    setLater((former = answer ?? nothing) => ({ ...former, ...edit(former) }));

  const setAsDefault = useAction(async (paymentMethodId: string) => {
    await owner.setDefault?.(paymentMethodId);
    change(({ paymentMethods }) => ({
      paymentMethods: paymentMethods.map((method) => ({ ...method, isDefault: method.id === paymentMethodId })),
    }));
  });

  const remove = useAction(
    async (paymentMethodId: string) => {
      await owner.remove(paymentMethodId);
      change(({ paymentMethods }) => ({ paymentMethods: paymentMethods.filter(({ id }) => id !== paymentMethodId) }));
    },
    { key: (id) => id },
  );

  const removeSetup = useAction(
    async (paymentMethodSetupId: string) => {
      await fetchPaymentMethodSetupDelete({ paymentMethodSetupId });
      change(({ paymentMethodSetups }) => ({
        paymentMethodSetups: paymentMethodSetups.filter(({ id }) => id !== paymentMethodSetupId),
      }));
    },
    { key: (id) => id },
  );

  return {
    /** Nothing is known, and why. */
    error: later ? undefined : error,
    isLoading: !later && isLoading,
    lists: later ?? answer ?? nothing,
    refresh: async () => {
      const lists = await owner.fetchLists(owner.scope);
      setLater(lists);
      return lists;
    },
    remove,
    removeSetup,
    request,
    replace: (changed: PaymentMethod) =>
      change(({ paymentMethods }) => ({
        paymentMethods: paymentMethods.map((method) => (method.id === changed.id ? changed : method)),
      })),
    setAsDefault,
  };
}

export type SavedMethods = ReturnType<typeof useSavedMethods>;
