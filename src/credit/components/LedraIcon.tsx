interface LedraIconProps {
  width?: number;
  height?: number;
  color?: string;
  backgroundColor?: string;
}

/** The logo of store credit. */
export const LedraIcon = (_props: LedraIconProps) => null;
