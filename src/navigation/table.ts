import { areaScreens } from '@/areas';
import type { PathParams, Screens } from './types';

const hasKitPage = __DEV__ || process.env.EXPO_PUBLIC_KIT_PAGE === '1';

/** The kit's own screens. Only development builds hold the page that shows all of it. */
const kitScreens = {
  ModalMultiselectNative: {
    guard: 'none',
    isForOpener: true,
    isViewOnly: true,
    load: () => import('@/components/pickers/ModalMultiselectNative'),
  },
  ModalSelectItemsAndroid: {
    guard: 'none',
    isForOpener: true,
    load: () => import('@/components/pickers/SelectItems'),
  },
  PageKit: {
    guard: 'none',
    path: '/suite/kit',
    load: hasKitPage ? () => import('@/components/kit-page/PageKit') : undefined,
  },
  PageSelectItemsIOS: {
    guard: 'none',
    isForOpener: true,
    load: () => import('@/components/pickers/SelectItems'),
  },
} as const satisfies Screens;

export const screens = { ...kitScreens, ...areaScreens };

type Table = typeof screens;
type Simplify<Type> = { [Key in keyof Type]: Type[Key] };
type QueryOf<Row> = Row extends { query: readonly (infer Key extends string)[] } ? { [key in Key]?: string } : unknown;

export type ScreenName = keyof Table;
export type PageName = Extract<ScreenName, `Page${string}`>;
export type ModalName = Extract<ScreenName, `Modal${string}`>;

/** The pages that have a path. */
export type LinkName = { [Name in ScreenName]: Table[Name] extends { path: string } ? Name : never }[ScreenName];

/** What a link gives the screen: its path's ids and its query. */
export type ScreenProps<Name extends ScreenName> = Simplify<
  PathParams<Table[Name] extends { path: infer Path } ? Path : ''> & QueryOf<Table[Name]>
>;

/** What an opener must hand over: the properties that the screen's component declares. */
export type OpenProps<Name extends ScreenName> = Table[Name] extends {
  load: () => Promise<{ default: (props: infer Props extends object) => unknown }>;
}
  ? Props
  : ScreenProps<Name> & { [property: string]: unknown };

/** The last argument of a call that may leave it out when all its properties are optional. */
export type PropsArgument<Props> = Partial<Props> extends Props ? [props?: Props] : [props: Props];
