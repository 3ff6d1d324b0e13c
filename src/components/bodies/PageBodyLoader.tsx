/*
 * Shows the loader, with an optional description, in place of a page's content.
 */
import { BodyTitle } from '../base/BodyTitle';
import { Loader } from '../base/Loader';

export function PageBodyLoader({ description }: { description?: string }) {
  return (
    <BodyTitle>
      <Loader description={description} />
    </BodyTitle>
  );
}
