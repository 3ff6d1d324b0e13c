/*
 * Flattens the rendered tree into lines of text that tests can compare. getLinesOf walks down
 * until it meets something that is read as one item, makes a line of it and goes no deeper;
 * getLines then tidies the spaces and drops empty lines.
 */
import { screen } from '@testing-library/react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';

type Node = ReactTestRendererJSON | string;

/**
 * Texts nested in a Text join without a gap, as they are one sentence; those side by side in
 * another element get a space between them.
 */
const getText = (node: Node): string =>
  typeof node === 'string' ? node : (node.children ?? []).map(getText).join(node.type === 'Text' ? '' : ' ');

/** These say nothing by themselves. */
const groups = ['list', 'listitem', 'menu', 'none', 'radiogroup', 'summary', 'tablist', 'text', 'toolbar'];

function getLinesOf(node: Node): string[] {
  if (typeof node === 'string') return [];
  const { children, props, type } = node;
  // What a phone writes into its own bar.
  if (type === 'RNSScreenStackHeaderConfig') {
    return props.hidden ? [] : [props.title && `title · ${props.title}`, ...(children ?? []).flatMap(getLinesOf)];
  }
  const isHidden =
    props.accessibilityElementsHidden || props['aria-hidden'] || props.importantForAccessibility?.startsWith('no-hide');
  if (isHidden) return [];
  const label = props.accessibilityLabel ?? props['aria-label'];
  if (type === 'TextInput') return [`input ${label ?? props.placeholder}: ${props.value ?? ''}`];
  const role = props.accessibilityRole ?? props.role;
  // An unnamed group or plain container is passed through to its children, while one with a label
  // becomes a single line that hides them.
  if (!label && type !== 'Text' && (!role || groups.includes(role))) return (children ?? []).flatMap(getLinesOf);
  // Only states that are exactly true are told, as in "button · Save · disabled".
  const states = Object.entries({ ...props.accessibilityState }).flatMap(([state, isOn]) =>
    isOn === true ? state : [],
  );
  return [[groups.includes(role) ? '' : role, label ?? getText(node), ...states].filter(Boolean).join(' · ')];
}

/** What a screen reader finds in view, in its order: roles, names and states. */
export const getLines = () =>
  [screen.toJSON()]
    .flat()
    .flatMap((node) => (node ? getLinesOf(node) : []))
    .map((line) => line.replace(/\s+/g, ' ').trim())
    .filter(Boolean);
