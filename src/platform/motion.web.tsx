import { View, type ViewProps } from 'react-native';

// Browsers do it by themselves, by rules of the page: see `public/index.html`.
const appearing: object = { dataSet: { motion: 'appearing' } };
const gliding: object = { dataSet: { motion: 'gliding' } };

export const useGlide =
  (isOn: boolean) =>
  <Value,>(off: Value, on: Value) =>
    isOn ? on : off;

export const GlidingView = (props: ViewProps) => <View {...props} {...gliding} />;

export const AppearingView = (props: ViewProps) => <View {...props} {...appearing} />;
