import { View } from 'react-native';
import { getTheme, useTheme } from '@/utils/theme';
import { SvgPicture } from './SvgPicture';
import { getDoorViewBox, type SceneName } from './scenes';
import { useSceneSvg } from './useSceneSvg';

interface Props {
  height?: number;
  /** Runs down to the edge of its card, so that its lower corners are square. */
  isStanding?: boolean;
  scene: SceneName;
  width?: number;
}

/** An interior, seen through an arch. */
export function Door({ height = 208, isStanding = false, scene, width = 176 }: Props) {
  const { isDark, source } = useTheme();
  const svg = useSceneSvg(scene, getTheme(source, isDark), getDoorViewBox(scene, width, height));
  return (
    <View
      style={{
        borderBottomEndRadius: isStanding ? 0 : 20,
        borderBottomStartRadius: isStanding ? 0 : 20,
        borderTopEndRadius: width / 2,
        borderTopStartRadius: width / 2,
        height,
        overflow: 'hidden',
        width,
      }}
    >
      {svg && <SvgPicture height={height} svg={svg} width={width} />}
    </View>
  );
}
