/*
 * Centres the photo with the name below it, and hands that same name to the screen's frame.
 * Without a photoUrl a tap opens nothing, and without a name the title row is left out.
 */
import { CenterRowWrapper } from '@/components/layout/CenterRowWrapper';
import { openImages } from '@/components/media/openImages';
import { UserPhotoWithMarginVertical } from '@/components/media/UserPhoto';
import { useScreenName } from '@/components/nav-bars/ScreenFrame';
import { TextUniversalTitle } from '@/components/sections/SectionTitle';

interface Props {
  name?: string;
  photoUrl?: string | null;
}

/** A person's photo, which a tap enlarges, above the name. */
export function ProfileHead({ name, photoUrl }: Props) {
  // Called even when there is no name, since a hook can't be conditional.
  useScreenName(name);
  return (
    <>
      <CenterRowWrapper>
        <UserPhotoWithMarginVertical
          label={name}
          onPhotoTap={() => photoUrl && openImages({ media: [{ url: photoUrl }] })}
          url={photoUrl}
        />
      </CenterRowWrapper>
      {name && (
        <CenterRowWrapper>
          <TextUniversalTitle label={name} />
        </CenterRowWrapper>
      )}
    </>
  );
}
