/** Phones bring it to whoever needs it. */
export const useRadioKeys = (_isRadio: boolean, _isChecked: boolean): object | undefined => undefined;
