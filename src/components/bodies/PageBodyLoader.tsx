import { Loader } from '../base/Loader';

export function PageBodyLoader({ description }: { description?: string }) {
  return <Loader description={description} />;
}

export default PageBodyLoader;
