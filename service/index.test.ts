/*
 * Asks a fresh service for a network's configuration, once with a known network and once with an
 * unknown one.
 */
import whiteLabel from '../config/white-label.json';
import { createService } from './index';

/**
 * Each call makes its own service, so nothing that one request changes reaches the next.
 */
const get = (path: string) => createService().handle(new Request(`http://localhost${path}`));

test('hands out the configuration of the network that the build belongs to, and of no other', async () => {
  const path = '/settings/v1.0/app_config?networkRef=';
  expect(await (await get(path + whiteLabel.config.networkId)).json()).toMatchObject({ title: whiteLabel.config.name });

  const other = await get(`${path}00000000-0000-0000-0000-000000000000`);
  expect(other.status).toBe(404);
  expect(await other.json()).toEqual({ error: { type: 'EXCEPTION_NETWORK_NOT_FOUND' } });
});
