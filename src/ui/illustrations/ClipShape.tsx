import type { ComponentType, PropsWithChildren } from 'react';
import { ClipPath, Defs } from 'react-native-svg';

// `Defs` accepts children, but the library's types for browsers don't say so.
export const Definitions = Defs as unknown as ComponentType<PropsWithChildren>;

/** Hides the parts of a drawing that are outside this shape. The drawing refers to the shape by its `id`. */
export const ClipShape = ({ id, children }: PropsWithChildren<{ id: string }>) => (
  <Definitions>
    <ClipPath id={id}>{children}</ClipPath>
  </Definitions>
);
