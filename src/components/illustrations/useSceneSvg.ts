import { useEffect, useState } from 'react';
import type { Theme } from '@/utils/theme';
import { getSceneSvg, type SceneName, type Scenes, scenes } from './scenes';

let known: Scenes = scenes;

async function loadMore(): Promise<Scenes> {
  const { moreScenes } = await import('./more-scenes');
  known = { ...scenes, ...moreScenes };
  return known;
}

/** An interior as SVG text; nothing until it has loaded. */
export function useSceneSvg(name: SceneName, theme: Theme, viewBox?: string): string | undefined {
  const [loaded, setLoaded] = useState(() => known);
  const scene = loaded[name];
  const isMissing = !scene;
  useEffect(() => {
    if (isMissing) void loadMore().then(setLoaded);
  }, [isMissing]);
  return scene && getSceneSvg(scene, theme, viewBox);
}
