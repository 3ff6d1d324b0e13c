import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { SvgPicture } from './SvgPicture';
import { getSquareViewBox, type SceneName } from './scenes';
import { useSceneSvg } from './useSceneSvg';

/** What can lack a photo, with the interiors that stand for it. */
const interiors = {
  desk: ['deskWindow', 'deskCorner', 'deskStanding', 'deskGarden', 'deskLong', 'deskBench'],
  event: ['breakfast', 'talk', 'yoga', 'soup'],
  offer: ['nook', 'lounge'],
  room: ['meeting', 'lounge', 'booth', 'hall'],
} as const satisfies Record<string, readonly SceneName[]>;

export type RecordKind = keyof typeof interiors;

interface Props {
  /** The record's id: each keeps its own interior. */
  id?: string;
  /** Its box is about as wide as high. */
  isSquare?: boolean;
  kind?: RecordKind;
  /** A certain interior in place of that. */
  scene?: SceneName;
}

function getScene(kind: RecordKind, id: string): SceneName {
  const sum = [...id].reduce((total, character) => total + character.charCodeAt(0), 0);
  return interiors[kind][sum % interiors[kind].length] ?? 'lounge';
}

/** An interior in place of the photo that a record lacks; it fills its box. */
export function PicturePlaceholder({ id = '', isSquare = false, kind = 'room', scene = getScene(kind, id) }: Props) {
  const svg = useSceneSvg(scene, useTheme(), isSquare ? getSquareViewBox(scene) : undefined);
  return <View style={StyleSheet.absoluteFill}>{svg && <SvgPicture height="100%" svg={svg} width="100%" />}</View>;
}
