import { useState } from 'react';
import { useForm } from '@/components/helpers/useForm';
import { CODE_MAX_LENGTH } from '@/components/inputs/InputCode';
import { type TypedError, toTypedError } from '@/store/errors';

/** A one-time code that is sent by itself as soon as it is complete. `input` goes to an `InputCode`. */
export function useCodeForm(check: (code: string) => Promise<unknown>) {
  const [error, setError] = useState<TypedError>();
  const form = useForm({ initial: { code: '' } });

  const refuse = (thrown: unknown) => {
    setError(toTypedError(thrown));
    form.reject('code');
  };
  const onChange = (code: string) => {
    form.change({ code });
    if (code.length === CODE_MAX_LENGTH) void form.submit(() => check(code), refuse);
  };
  return { error, input: { ...form.input('code'), onChange }, isBusy: form.isBusy };
}
