import { useEffect, useState } from 'react';
import { renewPage } from './update';

/** Phones have every script; browsers fetch most when they are first needed, and may not get them. */
export class ScriptMissing extends Error {
  constructor(
    path: string,
    /** The server has a newer build by now, whose scripts have other names. */
    readonly isOutdated: boolean,
  ) {
    super(`${path} can't be fetched.`);
    this.name = 'ScriptMissing';
  }
}

/** A module that the app's start does without. */
export interface Later<Module extends object> {
  /** Nothing until it has been loaded. */
  get: () => Module | undefined;
  load: () => Promise<Module>;
}

export function later<Module extends object>(fetchModule: () => Promise<Module>): Later<Module> {
  let known: Module | undefined;
  return {
    get: () => known,
    load: async () => {
      known ??= await fetchModule();
      return known;
    },
  };
}

interface Loading<Module> {
  failure?: unknown;
  module?: Module;
}

/** Why something isn't there, and the way to it. */
export interface Missing {
  isOutdated: boolean;
  retry: () => void;
}

interface Options {
  /** The screen does without it, and isn't given up for it. */
  isDecoration?: boolean;
  /** False while it wouldn't be used. */
  isNeeded?: boolean;
}

/** Without `Suspense`, because React holds back what follows a fallback for a third of a second. */
export function useLater<Module extends object>(
  { get, load }: Later<Module>,
  { isDecoration = false, isNeeded = true }: Options = {},
): { missing?: Missing; module?: Module } {
  const [{ failure, module }, setLoading] = useState((): Loading<Module> => ({ module: get() }));
  const isWaiting = isNeeded && !module && !failure;
  useEffect(() => {
    if (!isWaiting) return;
    const fail = (error: unknown) => {
      const isOutdated = error instanceof ScriptMissing && error.isOutdated;
      // The page goes on loading until it is gone.
      if (isDecoration || !isOutdated || !renewPage()) setLoading({ failure: error });
    };
    load().then((loaded) => setLoading({ module: loaded }), fail);
  }, [isDecoration, isWaiting, load]);
  if (!failure) return { module };
  // What is wrong with the module itself is a crash.
  if (!(failure instanceof ScriptMissing)) throw failure;
  return { missing: { isOutdated: failure.isOutdated, retry: () => setLoading({}) } };
}
