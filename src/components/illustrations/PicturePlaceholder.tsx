import { StyleSheet, View } from 'react-native';
import { useTheme } from '../../utils/theme';
import { SvgPicture } from './SvgPicture';
import { getSceneSvg, type SceneName } from './scenes';

const rooms = ['meeting', 'lounge', 'booth', 'hall'] as const satisfies readonly SceneName[];

interface Props {
  /** The record's id: each keeps its own interior. */
  id?: string;
  /** A certain interior in place of that. */
  scene?: SceneName;
}

function getScene(id: string): SceneName {
  const sum = [...id].reduce((total, character) => total + character.charCodeAt(0), 0);
  return rooms[sum % rooms.length] ?? 'lounge';
}

/** An interior in place of the photo that a record lacks; it fills its box. */
export function PicturePlaceholder({ id = '', scene = getScene(id) }: Props) {
  const theme = useTheme();
  return (
    <View style={StyleSheet.absoluteFill}>
      <SvgPicture height="100%" svg={getSceneSvg(scene, theme)} width="100%" />
    </View>
  );
}
