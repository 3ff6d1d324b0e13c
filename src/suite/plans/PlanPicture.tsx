import { PicturePlaceholder } from '../../components/illustrations/PicturePlaceholder';
import type { SceneName } from '../../components/illustrations/scenes';

const interiors: readonly SceneName[] = ['lounge', 'nook', 'booth', 'meeting'];

interface Props {
  title: string | null | undefined;
}

/** A plan keeps its own interior on every page. It fills its box. */
export function PlanPicture({ title }: Props) {
  const sum = [...(title ?? '')].reduce((total, character) => total + character.charCodeAt(0), 0);
  return <PicturePlaceholder scene={interiors[sum % interiors.length]} />;
}
