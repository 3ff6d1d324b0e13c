/*
 * Passes its props on to `UserPhoto`, with `size` as the diameter.
 */
import { UserPhoto } from '../media/UserPhoto';

interface Props {
  label?: string;
  photoUrl?: string | null;
  size: number;
}

export function ButtonPhoto({ label, photoUrl, size }: Props) {
  return <UserPhoto diameter={size} label={label} url={photoUrl} />;
}
