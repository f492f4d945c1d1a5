import { type ReactNode, useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { normalizePx } from '../../theme/screen';
import { spacing } from '../../theme/theme';
import { SidewaysRow } from '../pages/SidewaysRow';
import { FileTile, type ViewedFile } from './FileTile';

interface FileStripProps {
  files: ViewedFile[];
  /** Called with the file's index in `files`. */
  onRemove?: (index: number) => void;
  /** Follows the files. */
  children?: ReactNode;
}

export const TILE_HEIGHT = normalizePx(136);

/** Files side by side. The newest, at the end, scrolls into view. */
export const FileStrip = ({ files, onRemove, children }: FileStripProps) => {
  const strip = useRef<ScrollView>(null);
  return (
    <SidewaysRow
      ref={strip}
      onContentSizeChange={() => strip.current?.scrollToEnd()}
      contentContainerStyle={[styles.content, (files.length > 0 || Boolean(children)) && styles.filled]}
    >
      {files.map((file, index) => (
        <FileTile key={file.uri} {...file} height={TILE_HEIGHT} onRemove={onRemove && (() => onRemove(index))} />
      ))}
      {children}
    </SidewaysRow>
  );
};

const styles = StyleSheet.create({
  content: { gap: spacing.s, paddingLeft: spacing.m, paddingRight: spacing.s },
  filled: { paddingTop: spacing.s },
});
