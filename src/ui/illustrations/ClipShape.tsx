import type { ComponentType, PropsWithChildren } from 'react';
import { ClipPath, Defs } from 'react-native-svg';

// Its browser types forget that it has children.
export const Definitions = Defs as unknown as ComponentType<PropsWithChildren>;

/** A shape by whose id groups can be cut out. */
export const ClipShape = ({ id, children }: PropsWithChildren<{ id: string }>) => (
  <Definitions>
    <ClipPath id={id}>{children}</ClipPath>
  </Definitions>
);
