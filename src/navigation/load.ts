import type { ComponentType } from 'react';
import { type Later, later } from '@/platform/later';
import { type ScreenName, screens } from './table';
import type { PageRow } from './types';

type ScreenModule = { default: ComponentType<Record<string, unknown>> };

export const getRow = (name: ScreenName): PageRow => screens[name];

const modules = new Map<ScreenName, Later<ScreenModule>>();

/** Phones have the code already; browsers fetch it. */
export function getModule(name: ScreenName): Later<ScreenModule> {
  const known = modules.get(name);
  if (known) return known;
  // The table can't name the components' types without going round in circles; openers are checked against them.
  const module = later(() => getRow(name).load?.() as Promise<ScreenModule>);
  modules.set(name, module);
  return module;
}

/** For a screen whose code comes with the app's first script. */
export function setLoaded(name: ScreenName, component: ComponentType) {
  const module = { default: component };
  modules.set(name, { get: () => module, load: async () => module });
}
