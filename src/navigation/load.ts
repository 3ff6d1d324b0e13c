import type { ComponentType } from 'react';
import { type ScreenName, screens } from './table';
import type { ModalRow, PageRow } from './types';

type ScreenComponent = ComponentType<Record<string, unknown>>;

export const getRow = (name: ScreenName): PageRow | ModalRow => screens[name];

const loaded = new Map<ScreenName, ScreenComponent>();
const loading = new Map<ScreenName, Promise<ScreenComponent | undefined>>();

export const getLoaded = (name: ScreenName) => loaded.get(name);

async function load(name: ScreenName) {
  const module = await getRow(name).load?.();
  // The table can't name the components' types without going round in circles; openers are checked against them.
  const component = module?.default as ScreenComponent | undefined;
  if (component) loaded.set(name, component);
  return component;
}

/** Loads a screen's code, once more when that has failed before. */
export function loadScreen(name: ScreenName): Promise<ScreenComponent | undefined> {
  const promise = load(name);
  loading.set(name, promise);
  return promise;
}

/** The loading that runs or has failed; a screen that is drawn again must not start another. */
export const getLoading = (name: ScreenName) => loading.get(name) ?? loadScreen(name);
