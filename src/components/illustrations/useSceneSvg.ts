import { later, useLater } from '@/platform/later';
import type { Theme } from '@/utils/theme';
import { getSceneSvg, type SceneName, type Scenes, scenes } from './scenes';

const more = later(() => import('./more-scenes'));

/** An interior as SVG text; nothing until it has loaded. */
export function useSceneSvg(name: SceneName, theme: Theme, viewBox?: string): string | undefined {
  const first = (scenes as Scenes)[name];
  const { module } = useLater(more, { isDecoration: true, isNeeded: !first });
  const scene = first ?? (module?.moreScenes as Scenes | undefined)?.[name];
  return scene && getSceneSvg(scene, theme, viewBox);
}
