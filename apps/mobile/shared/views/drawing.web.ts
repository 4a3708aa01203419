import { createElement } from 'react';
import { StyleSheet } from 'react-native';
import type { SvgProps } from 'react-native-svg';

type Drawing = typeof import('./drawing');

/** What the start draws stands in the page as it is: the library comes with the first page that needs more. */
export const Svg = (({ style, pointerEvents, ...props }: SvgProps) =>
  createElement('svg', {
    ...props,
    style: { ...StyleSheet.flatten(style), pointerEvents },
  })) as unknown as Drawing['Svg'];
export const Circle = 'circle' as unknown as Drawing['Circle'];
export const Path = 'path' as unknown as Drawing['Path'];
