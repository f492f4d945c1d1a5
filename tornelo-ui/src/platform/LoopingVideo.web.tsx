import { type CSSProperties, createElement } from 'react';
import { StyleSheet } from 'react-native';
import type { LoopingVideoProps } from './LoopingVideo';

export const LoopingVideo = ({ uri, style }: LoopingVideoProps) =>
  createElement('video', {
    src: uri,
    autoPlay: true,
    loop: true,
    muted: true,
    playsInline: true,
    style: { objectFit: 'contain', ...StyleSheet.flatten(style) } as CSSProperties,
  });
