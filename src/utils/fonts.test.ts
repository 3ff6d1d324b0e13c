import { Platform } from 'react-native';
import { fontMaterialStyles, getFontStyle } from './fonts';

const materials = Object.keys(fontMaterialStyles) as (keyof typeof fontMaterialStyles)[];

test.each(['android', 'ios'] as const)('on %s no line of a text is lower than its letters', (system) => {
  jest.replaceProperty(Platform, 'OS', system);
  const low = materials.filter((material) => {
    const { fontSize = 0, lineHeight = 0 } = getFontStyle(material);
    return lineHeight < fontSize * 1.1;
  });
  expect(low).toEqual([]);
});
