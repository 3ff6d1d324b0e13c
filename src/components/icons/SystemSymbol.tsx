/*
 * Holds the props that both platform variants share, and draws nothing where this variant is used.
 */
import type { SFSymbol } from 'expo-symbols';

export type SystemSymbolName = SFSymbol;

export interface SystemSymbolProps {
  color?: string;
  name: SystemSymbolName;
  size: number;
}

/** Only iOS has system symbols. */
export function SystemSymbol(_props: SystemSymbolProps) {
  return null;
}
