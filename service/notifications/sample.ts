import type { Notification } from '../../src/suite/notifications/types';

export const createNotificationData = () => ({ notifications: [] as (Notification & { userRef: string })[] });
