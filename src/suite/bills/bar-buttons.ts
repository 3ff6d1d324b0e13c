/*
 * Decides which navigation bar buttons the bill screens get from the flags they pass in. Each
 * function gives false to whoever isn't an administrator, and otherwise a list with one button.
 */
import { defineMessage } from 'react-intl';
import { type BarInput, deleteInMenu, notOnAndroid, textButton } from '../../components/nav-bars/bar-buttons';
import type { BarButtonIf } from '../../components/nav-bars/ScreenFrame';

const createBill = defineMessage({ defaultMessage: 'Create Bill' });

/** A bill that is still being written, because its month isn't over, can't be deleted. */
export const getBillButtons = (
  bar: BarInput<'isAdmin' | 'isFinalized' | 'isOpen' | 'isSending' | 'onDelete'>,
): BarButtonIf[] | false =>
  bar.isAdmin &&
  (bar.isFinalized || !bar.isOpen) && [deleteInMenu('NAVBAR_BUTTON_COMPANY_BILL_DELETE', bar.onDelete, !bar.isSending)];

export const getCompanyBillsButtons = (bar: BarInput<'isAdmin' | 'isCreating' | 'onCreate'>): BarButtonIf[] | false =>
  bar.isAdmin && [
    notOnAndroid(textButton('NAVBAR_BUTTON_COMPANY_BILL_CREATE', createBill, bar.onCreate, !bar.isCreating)),
  ];

export const getMemberBillsButtons = (bar: BarInput<'isAdmin' | 'onCreate'>): BarButtonIf[] | false =>
  bar.isAdmin && [notOnAndroid(textButton('NAVBAR_BUTTON_USER_BILL_CREATE', createBill, bar.onCreate))];
