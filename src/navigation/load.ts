import type { ComponentType } from 'react';
import { type ScreenName, screens } from './table';
import type { ModalRow, PageRow } from './types';

type ScreenComponent = ComponentType<Record<string, unknown>>;

export const getRow = (name: ScreenName): PageRow | ModalRow => screens[name];

const loaded = new Map<ScreenName, ScreenComponent>();

export const getLoaded = (name: ScreenName) => loaded.get(name);

export async function loadScreen(name: ScreenName): Promise<ScreenComponent | undefined> {
  const module = await getRow(name).load?.();
  // The table can't name the components' types without going round in circles; openers are checked against them.
  const component = module?.default as ScreenComponent | undefined;
  if (component) loaded.set(name, component);
  return component;
}
