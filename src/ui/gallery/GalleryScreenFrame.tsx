import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color } from '../tokens/color';

/** Room for a component that fills its parent. */
export function GalleryScreenFrame({ height = 560, children }: { height?: number; children: ReactNode }) {
  return (
    <View style={{ height, overflow: 'hidden', borderWidth: 1, borderColor: Color.gray100, borderRadius: 8 }}>
      {children}
    </View>
  );
}
