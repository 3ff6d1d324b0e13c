/*
 * Registers the survey modal with its title; its code is imported only when `load` is called.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

export const surveyScreens = {
  ModalSurveySend: {
    load: () => import('./ModalSurveySend'),
    title: defineMessage({ id: 'suite-modal-survey-send-title', defaultMessage: 'New Feedback' }),
  },
} as const satisfies Screens;
