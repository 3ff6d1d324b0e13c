import type { SyntheticEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import type { ImageByUrlProps } from './ImageByUrl';

const filling = { height: '100%', position: 'absolute', width: '100%' } as const;

const hide = ({ currentTarget }: SyntheticEvent<HTMLElement>) => {
  currentTarget.hidden = true;
};

/** The browser's own picture: pages with hundreds of them scroll without a late frame. */
export function ImageByUrl({
  alt = '',
  resizeMode = 'cover',
  style,
  styleAspectRatio,
  styleHeight,
  styleWidth = '100%',
  url,
}: ImageByUrlProps) {
  const { colors } = useTheme();
  return (
    <View
      style={[
        styles.box,
        {
          aspectRatio: styleAspectRatio,
          backgroundColor: colors.surfaceVariant,
          height: styleHeight,
          width: styleWidth,
        },
        style,
      ]}
    >
      <img
        alt={alt}
        decoding="async"
        draggable={false}
        key={url}
        // A picture that isn't there leaves the tint, as it does on phones.
        onError={hide}
        src={url}
        style={{ ...filling, objectFit: resizeMode === 'contain' ? 'contain' : 'cover' }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
