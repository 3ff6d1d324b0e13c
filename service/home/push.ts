import type { PushAction } from '@/suite/home/push/types';
import type { Data } from '../data';
import { removeWhere } from '../lists';
import { openRoute, route } from '../router';

interface Push {
  action: PushAction;
  /** As if the person had tapped the notification. */
  isTapped?: boolean;
  userRef: string;
}

/** What the service would send to a person's phone. */
export function push(data: Data, { action, isTapped, userRef }: Push) {
  data.pushMessages.push({ data: { action: JSON.stringify(action) }, isTapped, userRef });
}

export const pushRoutes = [
  /** Browsers in development fetch their messages here. */
  route('GET', '/push/v1.0/messages', ({ data, user }) => {
    const isOwn = ({ userRef }: { userRef: string }) => userRef === user.id;
    const messages = data.pushMessages.filter(isOwn);
    removeWhere(data.pushMessages, isOwn);
    return { messages };
  }),
  /** Whoever runs the service can send one by hand. */
  openRoute('POST', '/push/v1.0/messages', ({ body, data }) => push(data, body<Push>())),
];
