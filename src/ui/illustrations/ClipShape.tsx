import type { ComponentType, PropsWithChildren } from 'react';
import { ClipPath, Defs } from 'react-native-svg';

// The library's types for browsers don't know that it has children.
export const Definitions = Defs as unknown as ComponentType<PropsWithChildren>;

/** Cuts out a part of a group in this shape. The group refers to the shape by its id. */
export const ClipShape = ({ id, children }: PropsWithChildren<{ id: string }>) => (
  <Definitions>
    <ClipPath id={id}>{children}</ClipPath>
  </Definitions>
);
