import type { ComponentType } from 'react';
import { EXCEPTION_NO_INTERNET } from '@/store/error-types';
import { getErrorWithType } from '@/store/errors';
import { type ScreenName, screens } from './table';
import type { PageRow } from './types';

type ScreenComponent = ComponentType<Record<string, unknown>>;

export const getRow = (name: ScreenName): PageRow => screens[name];

const loaded = new Map<ScreenName, ScreenComponent>();

export const getLoaded = (name: ScreenName) => loaded.get(name);

/** For a screen whose code comes with the app's first script. */
export const setLoaded = (name: ScreenName, component: ScreenComponent) => loaded.set(name, component);

/** Phones have the code already; browsers fetch it. */
export async function loadScreen(name: ScreenName): Promise<ScreenComponent | undefined> {
  const module = await getRow(name)
    .load?.()
    .catch((error: unknown) => {
      throw globalThis.navigator?.onLine === false ? getErrorWithType(EXCEPTION_NO_INTERNET) : error;
    });
  // The table can't name the components' types without going round in circles; openers are checked against them.
  const component = module?.default as ScreenComponent | undefined;
  if (component) loaded.set(name, component);
  return component;
}
